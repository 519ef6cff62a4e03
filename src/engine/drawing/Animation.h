#pragma once
#include <map>

#include "engine/data/Asset.h"
#include "engine/math/Curve.h"
#include "engine/objects/Component.h"
#include "engine/objects/Method.h"

namespace engine {

enum class AnimatedValue { X, Y, Z, Angle, ScaleX, ScaleY, Red, Green, Blue, Alpha, Active, Enabled, AnchoredX, AnchoredY };
const EnumInfo& EnumOf(AnimatedValue);
enum class WrapMode { Once, Loop, PingPong, ClampForever };
const EnumInfo& EnumOf(WrapMode);

/// Curves for the placement, colour and switches of objects, by path below the player.
/// A file in assets/data with "type": "AnimationClip".
class AnimationClip : public DataAsset {
  DESCRIBED(AnimationClip, DataAsset, "AnimationClip")
 public:
  struct Track {
    std::string path;
    AnimatedValue value = AnimatedValue::X;
    Curve curve;
    void Describe(Description& d);
  };
  struct Call {  ///< a method on any component of the player's object
    float time = 0;
    std::string method, text;
    std::optional<float> number;
    void Describe(Description& d);
  };
  float length = 1;
  WrapMode wrap = WrapMode::Once;
  std::vector<Track> tracks;
  std::vector<Call> calls;
};

/// Plays clips by name on its object and all below.
class ClipPlayer : public Component {
  DESCRIBED(ClipPlayer, Component, "ClipPlayer")
 public:
  std::vector<std::shared_ptr<AnimationClip>> clips;  ///< the first is the default one
  bool playOnStart = false;

  /// One clip's state; it stays valid while the player has the clip.
  struct State {
    std::shared_ptr<AnimationClip> clip;
    std::string name;
    float time = 0, speed = 1, weight = 1;
    bool enabled = false;
    float Length() const { return clip->length; }
    float NormalizedTime() const { return clip->length > 0 ? time / clip->length : 0; }
    void SetNormalizedTime(float t) { time = t * clip->length; }
  };
  bool Play(std::string_view name = {});   ///< false when it has no such clip
  void CrossFade(std::string_view name, float seconds);
  void Queue(std::string_view name);       ///< after the one that plays now
  void Stop();                             ///< all; rewinds them
  bool IsPlaying(std::string_view name = {}) const;
  void AddClip(std::shared_ptr<AnimationClip> clip, std::string name);
  State* Find(std::string_view name = {}); ///< null when unknown
  void Sample();                           ///< writes the present state into the objects now

  void Awake() override;
  void Start() override;
  void Update() override;

 private:
  void Advance(State& state, float seconds);
  std::vector<std::unique_ptr<State>> states;
  std::vector<std::string> queue;
  State* fading = nullptr;
  float fadeSpeed = 0;
};

/// States that each play a clip, and rules for going from one to the next.
/// A file in assets/data with "type": "StateMachine".
class StateMachine : public DataAsset {
  DESCRIBED(StateMachine, DataAsset, "StateMachine")
 public:
  enum class Test { Is, IsNot, Above, Below, Triggered };
  struct Rule {
    std::string from, to;      ///< an empty `from` is any state
    std::string parameter;     ///< empty: when the clip is over
    Test test = Test::Is;
    float value = 1;
    void Describe(Description& d);
  };
  struct State {
    std::string name;
    std::shared_ptr<AnimationClip> clip;
    float speed = 1;
    void Describe(Description& d);
  };
  std::vector<State> states;   ///< begins in the first
  std::vector<Rule> rules;
};
const EnumInfo& EnumOf(StateMachine::Test);

class Animator : public Component {
  DESCRIBED(Animator, Component, "Animator")
 public:
  std::shared_ptr<StateMachine> machine;
  void SetBool(std::string_view name, bool value) { SetNumber(name, value); }
  void SetNumber(std::string_view name, float value);  ///< whole numbers too
  void SetTrigger(std::string_view name);              ///< true until a rule has used it
  float Number(std::string_view name) const;
  void Play(std::string_view state, float normalizedTime = 0);
  const std::string& State() const { return state; }
  void Evaluate(float seconds);                        ///< goes on by this much now; 0 shows the state
  void Start() override;
  void Update() override;

 private:
  std::string state;
  float time = 0;
  std::map<std::string, float, std::less<>> parameters;
};

}  // namespace engine
