/*
 * Runs the testers' mode, in which a tier and a forced region can be chosen for the next launch.
 * Initialize loads the stored state and shows the controls at once if test mode is on. Otherwise
 * it asks a test server for permission, and the controls appear only if the server answers with
 * the agreed phrase. An external trigger can also switch the mode on. Clicks on the controls
 * change the data in dataManager, and choosing a tier or region ends in QuitWith, which closes the
 * app.
 */
#include "QXBase/QXBaseTestMode.h"

#include <array>
#include <chrono>

#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/Single.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/popups/QXGenericPopupConfiguration.h"
#include "QXBase/testmode/QXBaseTestModeControls.h"
#include "QXBase/testmode/QXTestModeConnector.h"
#include "QXBase/ui/Screens.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Http.h"
#include "engine/math/Random.h"
#include "engine/time/Loop.h"
#include "engine/time/Time.h"
#include "engine/ui/Look.h"

namespace QX::Base {
namespace {

using Tier = QXBaseTestModeTierType;
using Region = QXBaseTestModeForcedRegion;

void Log(const std::string& message) { QXLogger::Log("<color=yellow>QXBaseTestMode</color>", message); }

// The random index in HandleOnTierSelected follows the array's size, so faces can be added or
// removed freely.
constexpr std::array Faces = {"(╯°□°）╯︵ ┻━┻", "ლ(ಠ_ಠლ)", "ლ(╥﹏╥ლ)", "(╬ Ò ‸ Ó)", "щ(ºДºщ)", "( ؕؔʘ̥̥̥̥ ه ؔؕʘ̥̥̥̥ )?", "ヽ༼ ಠ益ಠ ༽ﾉ", "(ノಠ益ಠ)ノ"};
std::string Coloured(std::string_view word, const char* colour) {
  return "<b><color=" + Look::Of(colour).ToText() + ">" + std::string(word) + "</color></b>";
}
constexpr const char* Bow = " \n\n d=====(￣▽￣*)b";

/// Returns the time since the year 1, in units of 100 ns. It makes each request's address unique, so that no cache answers.
std::string Ticks() {
  using Tick = std::chrono::duration<long long, std::ratio<1, 10'000'000>>;
  // The number of 100 ns units from the year 1 to 1970: 719,162 days of 864,000,000,000 units
  // each.
  constexpr long long until1970 = 621'355'968'000'000'000;
  return std::to_string(until1970 + std::chrono::duration_cast<Tick>(std::chrono::system_clock::now().time_since_epoch()).count());
}

std::string TestModeUrl() {
  const std::string& server = MakerSettings::Get().testModeServer;
  return "http://" + server + (server.find(':') == server.npos ? ":5006" : "") + "/test_mode.txt?no_cache=";
}

}  // namespace

using Self = QXBaseTestMode;

Self& Self::Instance() { return SingleComponent(instance); }

const QXBaseTestModeData& Self::Data() const {
  // Stands in until Initialize has created dataManager, so callers can read the state at any time.
  static const QXBaseTestModeData untouched;
  return dataManager ? dataManager->Data() : untouched;
}

void Self::Initialize() {
  Log("Initializing!");
  // Has to come first: until dataManager exists, Data() returns only defaults, and the handlers
  // below use the pointer without a check.
  dataManager = std::make_unique<QXBaseTestModeDataManager>(QXBase::Instance().RuntimeCoreData.baseInformationData.forceTestModeOn);
  if (Data().IsTestModeEnabled()) {
    permissionStatus = PermissionStatus::Allowed;
    EnableControls();
  } else {
    StartPermissionRequest();
  }
  // Connected before the fetch, so that a trigger that is already waiting finds its handler.
  QXTestModeConnector::OnExternalTestModeTriggered.AddOnce(this, &Self::HandleOnExternalTestMode);
  QXTestModeConnector::FetchExternalTestModeEvent();
  // Tells listeners the starting state, even when it is off. A permission request may still be
  // running then; permission alone shows the controls but doesn't switch test mode on.
  OnTestModeToggled(Data().IsTestModeEnabled());
}

// A trigger may have arrived while the app was in the background. Before Initialize there is no
// dataManager for the handler to use, so the fetch is skipped.
void Self::OnPause(bool paused) { if (!paused && dataManager) QXTestModeConnector::FetchExternalTestModeEvent(); }

void Self::StartPermissionRequest() {
  const auto& settings = MakerSettings::Get();
  // Without a test server, or without the phrase that the server must answer, nobody gets permission.
  if (settings.testModeServer.empty() || settings.testModePhrase.empty()) return HandleOnPermissionRequestComplete(false);
  Log("Starting permission request.");
  StartRoutine(PermissionRequestRoutine(Ref<QXBaseTestMode>(this)));
}

Routine Self::PermissionRequestRoutine(Ref<QXBaseTestMode> self) {
  auto request = HttpRequest::Get(TestModeUrl() + Ticks());
  request->mostBytes = 4096;
  Http::Send(request);
  // Lets one frame pass before the clock starts, so that the time of the frame before the request
  // isn't counted.
  co_await NextFrame();
  for (float elapsed = 0; !request->done;) {
    elapsed += Time::Delta();
    if (elapsed > PermissionTimeLimit) {
      Log("Permission request timed out.");
      // Gives up on the answer. The co_return below then makes sure that the result is reported
      // only once.
      request->Abort();
      self->HandleOnPermissionRequestComplete(false);
      co_return;
    }
    co_await NextFrame();
  }
  if (!request->error.empty()) Log("Permission request failed.");
  // The whole answer must equal the phrase; even an extra line break at the end of the server's
  // file means no permission.
  self->HandleOnPermissionRequestComplete(request->error.empty() && request->response == MakerSettings::Get().testModePhrase);
}

void Self::HandleOnPermissionRequestComplete(bool allowed) {
  Log("Permission request completed.");
  permissionStatus = allowed ? PermissionStatus::Allowed : PermissionStatus::Disallowed;
  // A refusal only records the status. Controls that an external trigger has opened meanwhile
  // stay.
  if (!allowed) return;
  Log("Enabling controls.");
  EnableControls();
}

/// Creates the testers' buttons. Never called for players.
void Self::LoadControls() {
  // EnableControls can run more than once, for instance after a permission and an external
  // trigger. Returning here keeps the handlers from being added twice, which would undo each
  // toggle.
  if (controls) return;
  controls = MakeScreen<QXBaseTestModeControls>("QXBaseTestModeControls");
  // If the screen can't be made, `controls` stays null and EnableControls stops as well. A later
  // call tries again.
  if (!controls) return;
  controls->OnClickTestModeToggle.Add(this, &Self::HandleOnToggleClicked);
  controls->OnClickTestModeCloseButton.Add(this, &Self::HandleOnCloseClicked);
  controls->OnTierSelected.Add(this, &Self::HandleOnTierSelected);
  controls->OnForcedRegionSelected.Add(this, &Self::HandleOnForcedRegionSelected);
  controls->Initialize();
}

void Self::EnableControls() {
  LoadControls();
  if (!controls) return;
  controls->EnableControls(QXBase::Instance().RuntimeCoreData.baseInformationData.forceTestModeOn);
  controls->DisplayTestMode(Data());
}

void Self::HandleOnExternalTestMode(std::string) {
  // Switches the mode on whatever its state was, unlike the toggle button. It comes before
  // EnableControls, which displays the data.
  dataManager->SetIsEnabled(true);
  EnableControls();
  OnTestModeToggled(true);
}

void Self::HandleOnToggleClicked() {
  Log("Toggled!");
  dataManager->SetIsEnabled(!Data().IsTestModeEnabled());
  controls->DisplayTestMode(Data());
  OnTestModeToggled(Data().IsTestModeEnabled());
}

void Self::HandleOnCloseClicked() {
  Log("Closing controls.");
  // Hides the controls only; test mode itself stays as it was.
  controls->DisableControls(false);
  OnTestModeHidden();
}

void Self::HandleOnTierSelected(Tier tier) {
  const std::string name(NameOf(tier));
  Log("Selecting Tier " + name + ".");
  controls->DisableControls(false);
  const QXGenericPopupConfiguration popup("This app is going to quit now. The next time you open it, Test Mode is going to be set to the " + name +
                                              " tier.\n\n" + Faces[static_cast<size_t>(Random::Range(0, int(Faces.size())))],
                                          "Oh ok!", HeaderIcons::None, "", true, false);
  QXGenericPopupManager::ShowPopup(popup, [tier] {
    // Production drops the forced region, while any other tier keeps the one in use. Choosing
    // Staging with a region set therefore changes only the tier.
    Instance().QuitWith(tier, tier == Tier::Production ? Region::None : Instance().ForcedRegion());
  });
}

void Self::HandleOnForcedRegionSelected(Region region) {
  const std::string name(NameOf(region));
  Log("Selecting Forced Region: " + name);
  controls->DisableControls(false);
  if (region == Region::None) {
    const QXGenericPopupConfiguration popup("This app is going to quit now and your location will be used to determine your region on the next launch in the "
                                            + Coloured(NameOf(TierType()), "marigold") + " environment." + Bow,
                                            "OK", HeaderIcons::None, "", true, false);
    // Removing the region leaves the tier alone, so no choice of environment is needed.
    QXGenericPopupManager::ShowPopup(popup, [] { Instance().QuitWith(Instance().TierType(), Region::None); });
    return;
  }
  const QXGenericPopupConfiguration popup("This app is going to quit now. Please select which environment you'd like to use with the region " +
                                              Coloured(name, "tangerine") + "." + Bow,
                                          "Preview", "Staging", HeaderIcons::None, "", true, false);
  // A forced region comes with Preview or Staging, never with Production, which is why the popup
  // offers just these two. The callback receives true for the first button, "Preview".
  QXGenericPopupManager::ShowPopup(popup, [region](bool isPreview) { Instance().QuitWith(isPreview ? Tier::Preview : Tier::Staging, region); });
}

// Both values are set before the app quits, because they are meant for the next launch. Callers
// pass both, so the tier and region can't come from different choices.
void Self::QuitWith(Tier tier, Region region) {
  dataManager->SetTierType(tier);
  dataManager->SetForcedRegion(region);
  Loop::Quit();
}

}  // namespace QX::Base
