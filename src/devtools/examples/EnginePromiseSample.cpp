/*
 * Runs promise routines to their end and shows their use with a picture that loads later.
 * LoadSprite starts a routine that puts a picture or an error into the promise, and PromiseRunner
 * then settles it, which calls the handlers.
 */
#include "devtools/examples/EnginePromiseSample.h"

#include "QXBase/Single.h"
#include "engine/data/Log.h"

namespace QXCommon::Promises {

void PromiseRunner::Run(std::shared_ptr<RoutinePromise> promise) {
  QX::Base::SingleComponent(instance).StartRoutine(RunToItsEnd(std::move(promise)));
}

Routine PromiseRunner::RunToItsEnd(std::shared_ptr<RoutinePromise> promise) {
  co_await NextFrame();
  // An exception becomes the promise's error instead of ending this routine, so that Finish still
  // runs.
  try { co_await std::move(promise->Coroutine); }
  catch (...) { promise->Error = Log::Caught(); }
  promise->Finish();
}

std::shared_ptr<EnginePromise<EnginePromiseSample::Sprite>> EnginePromiseSample::LoadSprite(const std::string& imagePath) {
  promise = EnginePromise<Sprite>::Start(LoadAsynchronousResource(this, imagePath));
  return promise;
}

Routine EnginePromiseSample::LoadAsynchronousResource(Ref<EnginePromiseSample> self, std::string imagePath) {
  const auto kept = self->promise;  // another call of LoadSprite may replace it
  co_await NextFrame();
  if (Resources::Exists(Picture::Info(), imagePath)) kept->Result = Resources::Load<Picture>(imagePath);
  else kept->Error = "Could not find asset at path " + imagePath;
}

void EnginePromiseUsageSample::Describe(Description& d) {
  Component::Describe(d);
  d("UsePromise", &EnginePromiseUsageSample::UsePromise);
}

void EnginePromiseUsageSample::UsePromise() {
  // The routine waits a frame first, so both handlers are stored before either can be called.
  Owner().GetOrAdd<EnginePromiseSample>()
      ->LoadSprite("mySprite")
      ->Then([](auto&) { Log::Info("Sprite is loaded"); })
      .Catch([](auto& problem) { Log::Info(problem.what()); });
}

}  // namespace QXCommon::Promises
