/*
 * Opens example scenes through Loader and loads the scene "backbutton" along with each one except
 * the menu "allexamples". Start puts a static handler on the loader's event, and the handler takes
 * itself off once an example loads.
 */
#include "devtools/examples/ExampleLoader.h"

#include "common/behaviours/Loader.h"
#include "common/logging/QXLogger.h"
#include "engine/objects/Scenes.h"
#include "engine/ui/Elements.h"

namespace QXCommon {

void ExampleLoader::LoadScene(const std::string& name) { Loader::LoadScene(name); }

void ExampleLoader::Start() {
  // Removing first leaves one registration even if Start runs again before an example was opened.
  Loader::OnLoadAdditionalScenes.Remove(&LoadAdditionalScenes);
  Loader::OnLoadAdditionalScenes.Add(&LoadAdditionalScenes);  // a static function, as this object is destroyed before the event
}

void ExampleLoader::LoadAdditionalScenes(Loader*) {
  // Returning before the Remove keeps the handler registered while the menu itself loads.
  if (Loader::GetLoadingScene() == "allexamples") return;
  Loader::OnLoadAdditionalScenes.Remove(&LoadAdditionalScenes);
  Scenes::Load("backbutton", true);
}

void ExamplePage::Start() {
  QXLogger::Enable(Info().name);
  QXBrolloDebug::EnableDebugging();
  QXBrolloDebugConsole::Instance()->Owner().GetBelow<Canvas>()->order = 1;  // behind the windows of the framework's modules
}
void ExamplePage::OnDestroy() {
  QXBrolloDebug::DisableDebugging();
  QXLogger::Disable(Info().name);
}

void NameAsText::Awake() { Owner().GetBelow<Label>(Inactive::Include)->text = Name(); }

}  // namespace QXCommon
