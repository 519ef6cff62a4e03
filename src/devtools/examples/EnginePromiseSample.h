/*
 * Declares a component that hands out a shared promise for a picture and runs the loading in a
 * Routine, and a second component that uses a promise.
 */
#pragma once
#include "devtools/examples/EnginePromise.h"
#include "engine/drawing/Picture.h"

namespace QXCommon::Promises {

/// Example of a promise: loads a picture.
class EnginePromiseSample : public Component {
  NAMED(EnginePromiseSample, Component, "QXCommon.Promises.EnginePromiseSample")
 public:
  using Sprite = std::shared_ptr<Picture>;
  std::shared_ptr<EnginePromise<Sprite>> LoadSprite(const std::string& imagePath);

 private:
  // Static, with the component passed as a Ref and the path by value, so the routine keeps its own
  // copy of the path.
  static Routine LoadAsynchronousResource(Ref<EnginePromiseSample> self, std::string imagePath);
  std::shared_ptr<EnginePromise<Sprite>> promise;
};

class EnginePromiseUsageSample : public Component {
  DESCRIBED(EnginePromiseUsageSample, Component, "QXCommon.Promises.EnginePromiseUsageSample")
 public:
  void UsePromise();
};

}  // namespace QXCommon::Promises
