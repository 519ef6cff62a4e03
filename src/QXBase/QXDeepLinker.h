#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

template <class T> class Single;

/// Implemented by each part of the program that a link from outside can open.
struct IQXDeepLinker {
  virtual ~IQXDeepLinker() = default;
  virtual std::string AccessPoint() const = 0;  ///< the name that a link must contain; case doesn't matter
  virtual void OnAccessPointTriggered() = 0;
};

/// Opens the part of the program that a link from another app names. The other app stores the name in the preferences, under
/// AccessPointKey. If no part has this name, the link probably needs a newer version, so an update is offered.
class QXDeepLinker {
 public:
  static constexpr const char* AccessPointKey = "AccessPointKey";
  static QXDeepLinker& Instance();
  void Initialize();
  void TryToRunAccessPoint();  ///< called by QXBase once the modules are launched
  static bool HasAccessPointData();
  /// Acts as if a link had come from outside; only works in the editor.
  void EditorTestRunAccessPoint(const std::string& accessPoint);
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
