#pragma once
#include <memory>
#include <string>
#include <vector>

#include "devtools/examples/FrameworkExample.h"
#include "engine/ui/BackKey.h"

namespace engine { class Button; class Label; class UIRect; }

namespace QX::MyCenter::Example {

/// The page of an example service. It only shows a name.
class ExampleServiceOverlay : public Component, public BackKey::Handler {
  DESCRIBED(ExampleServiceOverlay, Component, "QX.MyCenter.Example.ExampleServiceOverlay")
 public:
  Ref<Button> closeButton;
  Ref<Label> serviceNameText;
  void Initialize(const std::string& name);
  void Show();
  void Hide();
  bool OnBack() override;
};

/// An example service in the parents' area. It exists there until it is disabled or destroyed.
class ServiceExampleBase {
 public:
  explicit ServiceExampleBase(const std::string& name);
  virtual ~ServiceExampleBase() { Disable(); }
  void Disable();
  const std::string& Id() const { return id; }
  ExampleServiceOverlay* ServiceOverlay() const { return serviceOverlay; }

 protected:
  static UIRect* MakeContent(const char* templateName, const std::string& words);

 private:
  std::string id;
  Ref<ExampleServiceOverlay> serviceOverlay;
};
struct PrimaryServiceExample : ServiceExampleBase { PrimaryServiceExample(const std::string& name, int order); };
struct SecondaryServiceExample : ServiceExampleBase { SecondaryServiceExample(const std::string& name, int order); };

/// Shows the parents' area, and adds example services to it.
class QXMyCenterExample : public FrameworkExample {
  DESCRIBED(QXMyCenterExample, FrameworkExample, "QX.MyCenter.Example.QXMyCenterExample")
 public:
  void AnimateInMyCenter();
  void AnimateOutMyCenter();
  void OpenMyCenter();
  void AddSecondaryService();
  void AddPrimaryService();
  void RemoveSecondaryService() { if (!secondaryExamples.empty()) secondaryExamples.pop_back(); }
  void RemovePrimaryService() { if (!primaryServiceExamples.empty()) primaryServiceExamples.pop_back(); }
  void OnDestroy() override;

 private:
  void OnModulesLaunched() override { AnimateInMyCenter(); }
  std::vector<std::unique_ptr<SecondaryServiceExample>> secondaryExamples;
  std::vector<std::unique_ptr<PrimaryServiceExample>> primaryServiceExamples;
};

/// Opens another example, even while the parents' area is visible.
class ExampleChangeSceneButton : public Component {
  DESCRIBED(ExampleChangeSceneButton, Component, "QX.MyCenter.Example.ExampleChangeSceneButton")
 public:
  void GoToSceneScene(std::string sceneName);
};

}  // namespace QX::MyCenter::Example
