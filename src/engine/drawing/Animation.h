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

/// Curves that animate positions, colours and other values of objects. Each track names its object by a path below the animated
/// one. Loaded from a file in assets/data with "type": "AnimationClip".
class AnimationClip : public DataAsset {
  DESCRIBED(AnimationClip, DataAsset, "AnimationClip")
 public:
  struct Track {
    std::string path;
    AnimatedValue value = AnimatedValue::X;
    Curve curve;
    void Describe(Description& d);
  };
  /// A method that is called on a component of the animated object after `time` seconds.
  struct Call {
    float time = 0;
    std::string method, text;
    std::optional<float> number;
    void Describe(Description& d);
  };
  float length = 1;
  WrapMode wrap = WrapMode::Once;
  std::vector<Track> tracks;
  std::vector<Call> calls;

  /// Converts a playing time, which may go on beyond the clip's end, to a time between 0 and `length`.
  float Place(float time) const;
  bool IsOver(float time, float speed = 1) const;
  /// Shortens a playing time above 1000 seconds by whole rounds of the clip, as large floats are imprecise.
  float SubtractRounds(float time) const;
  /// Sets the animated values of `root` and the objects below it to those at `time`. An `amount` below 1 mixes these with the
  /// present values.
  void Apply(SceneObject& root, float time, float amount = 1) const;
  /// Returns the calls that are due between two playing times, in order. In a looping clip, a call may be due several times.
  std::vector<const Call*> CallsBetween(float from, float to) const;
  /// Calls `call.method` of the object's first component that has it. Logs an error if there is none.
  void Make(const Call& call, SceneObject& on) const;
};

/// Plays animation clips on its object and the objects below it, after all other updates. Clips are found by their assets' names,
/// with or without the folder.
class ClipPlayer : public Component {
  DESCRIBED(ClipPlayer, Component, "ClipPlayer")
 public:
  static constexpr int updateOrder = 100;
  std::vector<std::shared_ptr<AnimationClip>> clips;  ///< the first one is played if no name is given
  bool playOnStart = false;

  /// The playing state of one clip, valid while the ClipPlayer has the clip. `time` (in seconds) goes on beyond the end of a
  /// looping clip. It is 0 again after the clip has ended.
  struct State {
    std::shared_ptr<AnimationClip> clip;
    std::string name;
    float time = 0, speed = 1;
    float weight = 1;          ///< share by which this clip overrides those started earlier, 0 to 1
    bool enabled = false;
    int order = 0;             ///< higher for clips that were started later
    float Length() const { return clip->length; }
    float NormalizedTime() const { return clip->length > 0 ? time / clip->length : 0; }
    void SetNormalizedTime(float t) { time = t * clip->length; }
  };
  /// Plays the clip `name` (empty: the first one) from its present `time`, and stops all others. Returns false if there is none.
  bool Play(std::string_view name = {});
  void CrossFade(std::string_view name, float seconds);
  void Queue(std::string_view name);       ///< starts the clip as soon as no clip plays
  void Stop();                             ///< stops and rewinds all clips
  bool IsPlaying(std::string_view name = {}) const;
  void AddClip(std::shared_ptr<AnimationClip> clip, std::string name);
  State* Find(std::string_view name = {});  ///< null if there is no such clip
  std::vector<State*> States();
  void Sample();                           ///< immediately applies the playing clips to the objects

  void Awake() override;
  void Start() override;
  void Update() override;

 private:
  void AddMissingClips();
  void Begin(State& state);
  void End(State& state);
  void EndOthers(const State& but);
  void Fade(float seconds);
  std::vector<std::unique_ptr<State>> states;
  std::vector<std::string> queue;
  State* fading = nullptr;  // the clip that CrossFade fades in, or null
  float fadeSpeed = 0;
  int started = 0;
};

/// States that each play a clip, and rules for changing between them. Loaded from a file in assets/data with "type":
/// "StateMachine".
class StateMachine : public DataAsset {
  DESCRIBED(StateMachine, DataAsset, "StateMachine")
 public:
  enum class Test { Is, IsNot, Above, Below, Triggered };
  struct Rule {
    std::string from, to;      ///< an empty `from` stands for any state
    std::string parameter;     ///< if empty, the rule applies when the state's clip is over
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
  std::vector<State> states;   ///< the machine starts in the first one
  std::vector<Rule> rules;
};
const EnumInfo& EnumOf(StateMachine::Test);

/// Runs a state machine, which animates its object and the objects below it, after all other updates.
class Animator : public Component {
  DESCRIBED(Animator, Component, "Animator")
 public:
  static constexpr int updateOrder = 100;
  std::shared_ptr<StateMachine> machine;
  void SetBool(std::string_view name, bool value) { SetNumber(name, value); }
  void SetNumber(std::string_view name, float value);
  void SetTrigger(std::string_view name);              ///< sets a parameter until a rule has used it
  float Number(std::string_view name) const;
  void Play(std::string_view state, float normalizedTime = 0);
  const std::string& State() const { return state; }
  /// Immediately changes the state if a rule applies, then advances its clip by this time.
  void Evaluate(float seconds);
  void Start() override;
  void Update() override;

 private:
  const StateMachine::State* Current() const;
  void FollowRules();
  std::string state;
  float time = 0;
  std::map<std::string, float, std::less<>> parameters;
};

}  // namespace engine
