/*
 * Adds the component classes of the examples to the Registry in three calls, so that one call of
 * RegisterExamples covers them all.
 */
#include "devtools/examples/Module.h"

#include "devtools/examples/CustomInspectorDemo.h"
#include "devtools/examples/EnginePromiseSample.h"
#include "devtools/examples/ExampleLoader.h"
#include "devtools/examples/PermissionsExample.h"
#include "devtools/examples/QXAnalyticsExample.h"
#include "devtools/examples/QXGameSettingsExample.h"
#include "devtools/examples/QXGesturesExample.h"
#include "devtools/examples/QXMyCenterExample.h"
#include "devtools/examples/QXNativeUtilityDemo.h"
#include "devtools/examples/QXWeChatExample.h"
#include "devtools/examples/SoundManagerExample.h"
#include "devtools/examples/WebViewOrientationExample.h"
#include "engine/objects/Registry.h"

namespace QXCommon {

// FrameworkExample is left out because it is abstract: its OnModulesLaunched is pure virtual. The
// service classes in QXMyCenterExample.h are left out too, as they are plain classes and not
// components.
void RegisterExamples() {
  // QXSortingProxyExample has no include of its own, as it is declared in QXGesturesExample.h.
  Registry::Add<ExampleLoader, ExamplePage, NameAsText, SoundManagerExample, QXGesturesExample, QXSortingProxyExample>();
  Registry::Add<Promises::EnginePromiseSample, Promises::EnginePromiseUsageSample, QX::Inspector::CustomInspectorDemo>();
  Registry::Add<QX::Analytics::Example::QXAnalyticsExample, QX::MyCenter::Example::QXMyCenterExample, QX::MyCenter::Example::ExampleServiceOverlay,
                QX::MyCenter::Example::ExampleChangeSceneButton, QX::Permissions::Example, QX::WeChat::QXWeChatExample,
                QX::GameSettings::QXGameSettingsExample, QX::Base::WebViewOrientationExample, QX::NativeUtilities::QXNativeUtilityDemo>();
}

}  // namespace QXCommon
