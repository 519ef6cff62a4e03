/*
 * Adds placeholder services to the parents' area and takes them away again. The base constructor
 * creates a service's page, then the derived constructor publishes an event with a name, an order
 * and a piece of UI, along with a way to open the page. The example keeps its services in two
 * vectors, and removing one runs its destructor. That calls Disable, which destroys the page and
 * asks for the service's removal under the same name.
 */
#include "devtools/examples/QXMyCenterExample.h"

#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/ui/Screens.h"
#include "QXMyCenter/QXMyCenter.h"
#include "common/logging/QXLogger.h"
#include "devtools/examples/ExampleLoader.h"
#include "engine/ui/Controls.h"

namespace QX::MyCenter::Example {
namespace {
template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }
constexpr int FirstOrder = 90;
}  // namespace

// Example services

void ExampleServiceOverlay::Describe(Description& d) {
  Component::Describe(d);
  d("closeButton", closeButton)("serviceNameText", serviceNameText);
}

// Hides the page until Show is called, so creating a service does not cover the screen.
void ExampleServiceOverlay::Initialize(const std::string& name) {
  Owner().SetActive(false);
  serviceNameText->text = name;
  closeButton->onClick.AddOnce(this, &ExampleServiceOverlay::Hide);
}
void ExampleServiceOverlay::Show() {
  Owner().SetActive(true);
  // Registers the page for the back key only while it is shown. Hide takes it off again.
  BackKey::Push(this);
}
void ExampleServiceOverlay::Hide() {
  BackKey::Remove(this);
  Owner().SetActive(false);
}
// The back key does the same as the close button.
bool ExampleServiceOverlay::OnBack() {
  Hide();
  return true;
}

ServiceExampleBase::ServiceExampleBase(const std::string& name) : id(name), serviceOverlay(MakeScreen<ExampleServiceOverlay>("ExampleServiceOverlay")) {
  serviceOverlay->Initialize(name);
  // Lets the event disable the service while its object still sits in the example's vector.
  // Disable ends this subscription.
  GetEvent<OnAllServicesDisabled>().Subscribe(this, &ServiceExampleBase::Disable);
}

void ServiceExampleBase::Disable() {
  // A service whose page is gone counts as disabled, so the destructor can follow an earlier
  // Disable without a second removal request.
  if (!serviceOverlay) return;
  GetEvent<OnAllServicesDisabled>().Unsubscribe(this, &ServiceExampleBase::Disable);
  Destroy(&serviceOverlay->Owner());
  GetEvent<OnServiceRemovalRequested>().Publish(id);
}

UIRect* ServiceExampleBase::MakeContent(const char* templateName, const std::string& words) {
  auto* made = MakeScreen<UIRect>(templateName);
  // Includes inactive objects in the search, so the template's label is found even if it is
  // hidden. The template must contain a label.
  made->Owner().GetBelow<Label>(Inactive::Include)->text = words;
  return made;
}

SecondaryServiceExample::SecondaryServiceExample(const std::string& name, int order) : ServiceExampleBase(name) {
  // The callback holds a Ref to the page and tests it, so a call after the page is destroyed does
  // nothing.
  GetEvent<OnSecondaryServiceInitialized>().Publish(name, order, MakeContent("ExampleSecondaryServiceContent", name),
                                                    [overlay = Ref(ServiceOverlay())] { if (overlay) overlay->Show(); });
}

PrimaryServiceExample::PrimaryServiceExample(const std::string& name, int order) : ServiceExampleBase(name) {
  auto* button = MakeContent("ExamplePrimaryServiceButton", name);
  // Connects the button to the page itself, unlike the secondary service, which hands over a
  // callback.
  button->Get<Button>()->onClick.AddOnce(ServiceOverlay(), &ExampleServiceOverlay::Show);
  GetEvent<OnPrimaryServiceInitialized>().Publish(name, order, button);
}

// The parents' area

using Self = QXMyCenterExample;

void Self::Describe(Description& d) {
  FrameworkExample::Describe(d);
  d("AnimateInMyCenter", &Self::AnimateInMyCenter)("AnimateOutMyCenter", &Self::AnimateOutMyCenter)("OpenMyCenter", &Self::OpenMyCenter);
  d("AddSecondaryService", &Self::AddSecondaryService)("AddPrimaryService", &Self::AddPrimaryService);
  d("RemoveSecondaryService", &Self::RemoveSecondaryService)("RemovePrimaryService", &Self::RemovePrimaryService);
}

void Self::OnDestroy() {
  // The services go first, so their removal requests are published before the area is unloaded.
  secondaryExamples.clear();
  primaryServiceExamples.clear();
  QXMyCenter::Instance().UnloadMyCenter();
}
void Self::AnimateInMyCenter() { QXMyCenter::ShowMyCenter(); }
void Self::AnimateOutMyCenter() { QXMyCenter::HideMyCenter(); }
void Self::OpenMyCenter() { QXMyCenter::Instance().TryOpenMyCenter(); }

void Self::AddSecondaryService() {
  const int count = int(secondaryExamples.size());
  // Names count from one and orders from FirstOrder: with two services present, the next is "Small
  // Placeholder 3" with order 92. Removal takes the newest, so the next one added gets its name
  // and order again.
  secondaryExamples.push_back(std::make_unique<SecondaryServiceExample>("Small Placeholder " + std::to_string(count + 1), count + FirstOrder));
}
void Self::AddPrimaryService() {
  const int count = int(primaryServiceExamples.size());
  // Counts apart from the secondary services, so the first primary service has order 90 as well.
  primaryServiceExamples.push_back(std::make_unique<PrimaryServiceExample>("Big Placeholder " + std::to_string(count + 1), count + FirstOrder));
}

void ExampleChangeSceneButton::Describe(Description& d) {
  Component::Describe(d);
  d("GoToSceneScene", &ExampleChangeSceneButton::GoToSceneScene);
}
void ExampleChangeSceneButton::GoToSceneScene(std::string sceneName) {
  // Logged before the scene changes, so it tells what was on screen when the button was pressed.
  QXLogger::Log(std::string("Is a framework module on screen: ") + (QXBase::IsOnScreen() ? "True" : "False"));
  ExampleLoader::LoadScene(sceneName);
}

}  // namespace QX::MyCenter::Example
