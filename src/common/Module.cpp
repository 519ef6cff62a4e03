/*
 * Enters the classes of the common library into the engine's registry and hooks up the functions
 * that clear its static state. The registry calls are grouped by topic: touch, dragging and
 * scrolling, sound, actions, small behaviours, tween tests and examples. RegisterGame calls this
 * before the other libraries, and its flag keeps it from running twice.
 */
#include "common/Module.h"

#include "common/behaviours/ActionGroups.h"
#include "common/behaviours/AspectRatioHelper.h"
#include "common/behaviours/ColliderEventListener.h"
#include "common/behaviours/ConstantHover.h"
#include "common/behaviours/ConstantRotate.h"
#include "common/behaviours/KeepInSquareArea.h"
#include "common/behaviours/Loader.h"
#include "common/behaviours/RandomParticleStartColor.h"
#include "common/behaviours/ScreenAlign.h"
#include "common/drag/QXDrag2D.h"
#include "common/drag/QXDrag3D.h"
#include "common/example/ExamplePinch.h"
#include "common/example/ExampleScene.h"
#include "common/example/ExampleSoundCard.h"
#include "common/example/ExampleThing.h"
#include "common/logging/QXLogger.h"
#include "common/scrollers/ColliderScroller.h"
#include "common/scrollers/UIScrollView.h"
#include "common/sound/SoundChance.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXDoubleTouchSimulator.h"
#include "common/touch/QXKeyboardTouchSimulator.h"
#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/tween/QXTweenTesting.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"

namespace QXCommon {

void RegisterCommon() {
  Registry::Add<QXRaycastCamera, QXRaycastReceiver, QXKeyboardTouchSimulator, QXDoubleTouchSimulator>();
  Registry::Add<QXPlane, QXDrag2D, QXDrag3D, ColliderScroller, UIScrollView>();
  Registry::Add<SoundInfo, SoundList, SoundPlayer>();
  Registry::Add<TAction, ActionGroup, SequenceAction, CompositeAction, ColliderEventListener, ScreenAlign, KeepInSquareArea>();
  Registry::Add<AspectRatioHelper, ConstantHover, ConstantRotate, RandomParticleStartColor, Loader>();
  Registry::Add<QX::Base::Tween::QXTweenTransformTesting, QX::Base::Tween::QXTweenRectTransformTesting>();
  Registry::Add<ExampleScene, ExampleThing, ExamplePinch, ExampleSoundCard>();
  // Static variables outlive the objects of a game, so these functions must be hooked to
  // Loop::Reset, which ~Game calls. A class here that gains static state of its own needs a hook
  // too, or its old values stay after a reset.
  Loop::HookReset(&Loader::ResetStatics);
  Loop::HookReset(&QXLogger::ResetStatics);
  Loop::HookReset(&SoundPlayer::ResetStatics);
  Loop::HookReset(&SoundChance::Reset);
}

}  // namespace QXCommon
