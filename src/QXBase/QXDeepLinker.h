#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

template <class T> class Single;

/// A place in the program that a link from outside can open.
struct IQXDeepLinker {
  virtual ~IQXDeepLinker() = default;
  virtual std::string AccessPoint() const = 0;  ///< the name it answers to
  virtual void OnAccessPointTriggered() = 0;
};

/// Goes where another app or a message wants the player to begin. Whoever brings the program to the front leaves the
/// place's name in the preferences; it is taken from there as soon as the modules are launched. A name that nobody
/// knows belongs to a newer version, which grown-ups are then offered.
class QXDeepLinker {
 public:
  static constexpr const char* AccessPointKey = "AccessPointKey";
  static QXDeepLinker& Instance();
  void Initialize();
  void TryToRunAccessPoint();  ///< by the framework's host, once the modules are launched
  static bool HasAccessPointData();
  void EditorTestRunAccessPoint(const std::string& accessPoint);  ///< as if it came from outside; in the editor only
  const std::string& ImplementedAccessPointsLog() const { return implementedAccessPointsLog; }

 private:
  friend class Single<QXDeepLinker>;
  QXDeepLinker() = default;
  void HandleOnLinkFound();
  void OnFindAccessPointParameterData();
  void HandleOnAllDataReceived();
  void TryOfferUpdate();
  static void OpenStore();

  bool isInitialized = false, isLaunched = false, hasWrongAccessPointRequestPending = false, hasBackendData = false;
  std::vector<std::unique_ptr<IQXDeepLinker>> deepLinkerAccessPointGates;
  std::string implementedAccessPointsLog = "Implemented AccessPoints:\n";
};

}  // namespace QX::Base
