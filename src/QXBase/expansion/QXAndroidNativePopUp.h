#pragma once
#include <map>
#include <memory>
#include <string>

#include "QXBase/QXBaseLanguage.h"
#include "engine/data/Asset.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// A yes-or-no dialog of Android. The plug-in that shows it finds this component by the name of its object, and calls
/// OnDialogPopUpCallBack.
class QXAndroidNativePopUp : public Component {
  DESCRIBED(QXAndroidNativePopUp, Component, "QX.Starter2.AndroidNative.QXAndroidNativePopUp")
 public:
  enum class UserResponse { YES, NO };
  Event<UserResponse> OnPopupComplete;
  void CreateAndroidNativePopUp(const std::string& title, const std::string& message, const std::string& yes, const std::string& no);
  void OnDialogPopUpCallBack(const std::string& buttonIndex);  ///< "0" means yes, everything else no
  void RaiseOnPopupComplete(UserResponse state) { OnPopupComplete(state); }
};
std::string NameOf(QXAndroidNativePopUp::UserResponse response);

/// Shows yes-or-no dialogs of Android, and reports the answers.
class QXAndroidNativePopUpManager {
 public:
  using UserResponse = QXAndroidNativePopUp::UserResponse;
  Event<UserResponse> OnUserResponse;
  void Initialize(std::string title, std::string message, std::string yes, std::string no);
  void TriggerNativePopUp();
  void UserResponded(UserResponse response) { OnUserResponse(response); }

 private:
  void HandleOnPopupComplete(UserResponse response);
  std::string popUpTitle, popUpMessage, yesButtonText, noButtonText;
  Ref<SceneObject> androidDialog;
};

/// Texts of the dialog that explains why the game needs access to the storage, by language.
class QXAndroidNativePopUpTexts : public DataAsset {
  DESCRIBED(QXAndroidNativePopUpTexts, DataAsset, "QX.Starter2.AndroidNative.QXAndroidNativePopUpTexts")
 public:
  struct Texts {
    std::string heading, mainText, yes, no;
    void Describe(Description& d);
  };
  std::map<QXBaseLanguage, Texts> texts;
};

struct QXAndroidNativePopUpLocalisation {
  static void GetPopUpLocalisation(std::string& heading, std::string& mainText, std::string& ok, std::string& cancel);
};

}  // namespace QX::Base
