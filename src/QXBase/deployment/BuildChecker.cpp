/*
 * Builds the record of this build's settings once and logs it. The first GetData call makes a
 * LoggedBuildData, whose member Filler fills from the settings file, and later calls return the
 * same object. Filler reports a missing or malformed setting by an exception. FilledOrPlaceholder
 * catches it and returns the placeholder record as a whole, so real and made-up values are not
 * mixed.
 */
#include "QXBase/deployment/BuildChecker.h"

#include <stdexcept>

#include "QXBase/Single.h"
#include "QXBase/deployment/QXDeployRuntimeUtils.h"
#include "QXBase/deployment/RuntimeSettingsLoader.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "common/logging/QXLogger.h"
#include "engine/data/LetterCase.h"
#include "engine/data/Numbers.h"

namespace QX::Deploy {
namespace {

using engine::NameOf;
using BuildData = BuildChecker::BuildData;
using Settings = CommonRuntimeSettings;

constexpr const char* Tag = "BuildChecker";

class Filler {
 public:
  BuildData Fill() {
    BuildData data;
    data.EngineVersion = Read(Settings::EngineVersion);
    data.VCSVersion = Read(Settings::VCSVersion);
    const std::string platform = Read(Settings::Platform), plan = Read(Settings::Plan), environment = Read(Settings::BuildEnvironment);
    // The order here is platform, plan, environment, unlike the order of the struct's members. A
    // name without a class gives an Unknown object rather than an exception, so it doesn't bring
    // in the placeholders.
    data.DeploymentInfo = {QXDeployRuntimeUtils::GetPlatform(platform), QXDeployRuntimeUtils::GetPlan(plan),
                           QXDeployRuntimeUtils::GetBuildEnvironment(environment)};
    data.BundleVersion = Read(Settings::BundleVersion);
    data.BundleIdentifier = Read(Settings::BundleIdentifier);
    data.BundleVersionCode = Number(Read(Settings::BundleVersionCode));
    data.AdvertisementEnabled = Flag(Read(Settings::AdvertisementEnabled));
    data.isOBBEnabled = Flag(Read(Settings::IsOBBEnabled));
    return data;
  }

 private:
  std::string Read(Settings key) {
    std::string value;
    if (!loader.GetValue(NameOf(key), value)) throw std::invalid_argument("there is no " + NameOf(key));
    return value;
  }
  static int Number(const std::string& text) {
    if (const auto number = engine::Numbers::Read<int>(text)) return *number;
    throw std::invalid_argument("\"" + text + "\" is no whole number");
  }
  static bool Flag(const std::string& text) {
    // True, TRUE and true all count as set, while 1 or an empty text throws.
    const std::string lower = engine::LowerCase(text);
    if (lower != "true" && lower != "false") throw std::invalid_argument("\"" + text + "\" is neither True nor False");
    return lower == "true";
  }
  // One loader serves all reads, so a valid file is parsed only once per Filler.
  RuntimeSettingsLoader loader;
};

BuildData PlaceholderData() {
  QXLogger::LogWarning(Tag, "Fake data");
  // The values follow the order of BuildData's members: "222" is the VCS version, "1.0.0" the
  // engine version and "111" the bundle version.
  return {"222", "1.0.0", DeploymentInfo::Default(), "111", "com.brollo.unknown", 1, false, false};
}

BuildData FilledOrPlaceholder() {
  try {
    return Filler().Fill();
  } catch (const std::exception& e) {
    QXLogger::LogError(Tag, std::string("BuildChecker.Determine: There is a problem filling the build data!("
                       "BuildChecker.FillPlatformData: Fields missing or could not parse value \r\n ") + e.what() +
                       ") Will use automatically generated data instead.");
    return PlaceholderData();
  }
}

template <class T> std::string FullName(const char* space, const T& object) {
  // Null is caught first, as typeid needs an object to find its class. A Google plan gives
  // QX.Deploy.Plans.Google, null an empty text.
  return object ? std::string(space) + QX::Base::ShortNameOf(typeid(*object)) : "";
}
const char* Shown(bool flag) { return flag ? "True" : "False"; }

void LogData(const BuildData& d) {
  const auto line = [](const char* name, const std::string& value) { QXLogger::Log(Tag, std::string("buildData.") + name + "=" + value); };
  line("bundleVersion", d.BundleVersion);
  line("engineVersion", d.EngineVersion);
  line("vcsVersion", d.VCSVersion);
  line("deploymentInfo.environment", FullName("QX.Deploy.BuildEnvironment.", d.DeploymentInfo.Environment));
  line("deploymentInfo.platform", FullName("QX.Base.Runtime.Platforms.", d.DeploymentInfo.Platform));
  line("deploymentInfo.plan", FullName("QX.Deploy.Plans.", d.DeploymentInfo.Plan));
  line("advertisementpEnabled", Shown(d.AdvertisementEnabled));
  line("bundleIdentifier", d.BundleIdentifier);
  line("isOBBEnabled", Shown(d.isOBBEnabled));
}

struct LoggedBuildData {
  // Members are initialised before the constructor's body runs, so LogData sees the finished
  // record.
  BuildData data = FilledOrPlaceholder();
  LoggedBuildData() { LogData(data); }
};

}  // namespace

const BuildData& BuildChecker::GetData() { return QX::Base::Single<LoggedBuildData>::Get().data; }

}  // namespace QX::Deploy
