/*
 * Creates platforms, plans and build environments from their class names and assembles
 * DeploymentInfo from them. MakeNamed returns null for a name it can't find, and the Get methods
 * turn that null into an Unknown object.
 */
#include "QXBase/deployment/QXDeployRuntimeUtils.h"

#include "QXBase/deployment/DeploymentInfo.h"
#include "QXBase/deployment/NamedClasses.h"
#include "engine/data/LetterCase.h"

namespace QX::Deploy {
namespace {
// Unknown comes first in the template list because callers name it, while Interface is deduced
// from the argument.
template <class Unknown, class Interface> std::unique_ptr<Interface> OrUnknown(std::unique_ptr<Interface> found) {
  return found ? std::move(found) : std::make_unique<Unknown>();
}
}  // namespace

using Utils = QXDeployRuntimeUtils;

std::unique_ptr<IPlatform> Utils::GetPlatform(const std::string& name) {
  return OrUnknown<QX::Base::Runtime::Platforms::Unknown>(MakeNamed<IPlatform>(name));
}
std::unique_ptr<IPlan> Utils::GetPlan(const std::string& name) { return OrUnknown<Plans::Unknown>(MakeNamed<IPlan>(name)); }
std::unique_ptr<IBuildEnvironment> Utils::GetBuildEnvironment(const std::string& name) {
  return OrUnknown<BuildEnvironment::Unknown>(MakeNamed<IBuildEnvironment>(name));
}
std::unique_ptr<IPlan> Utils::GetPlanFromDifferentStringFormat(const std::string& name) {
  using engine::LowerCase;
  // "GOOGLE" finds Google, as both names are lowered for the comparison.
  return OrUnknown<Plans::Unknown>(MakeNamed<IPlan>([&](const std::string& other) { return LowerCase(other) == LowerCase(name); }));
}

// Only the platform and the plan are replaced; a null environment stays null.
DeploymentInfo::DeploymentInfo(std::shared_ptr<const IPlatform> platform, std::shared_ptr<const IPlan> plan,
                               std::shared_ptr<const IBuildEnvironment> environment)
    : Platform(platform ? std::move(platform) : Utils::GetPlatform("Unknown")),
      Environment(std::move(environment)),
      Plan(plan ? std::move(plan) : Utils::GetPlan("Unknown")) {}

// Calls MakeNamed itself rather than the Get methods, so an unknown name stays null here.
DeploymentInfo::DeploymentInfo(const std::string& platformName, const std::string& planName,
                               std::shared_ptr<const IBuildEnvironment> environment)
    : Platform(MakeNamed<IPlatform>(platformName)), Environment(std::move(environment)), Plan(MakeNamed<IPlan>(planName)) {}

DeploymentInfo DeploymentInfo::Default() { return {Utils::GetPlatform("Unknown"), Utils::GetPlan("Unknown"), Utils::GetBuildEnvironment("Unknown")}; }

}  // namespace QX::Deploy
