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

  /// Where in the clip a playing time lies, which goes on over the end.
  float Place(float time) const;
  bool IsOver(float time, float speed = 1) const;
  /// The same place some rounds earlier: after hours a float has no room for single steps.
  float KeepSmall(float time) const;
  /// Writes the state at this time into the objects below `root`. An amount below 1 mixes it with what they show.
  void Apply(SceneObject& root, float time, float amount = 1) const;
  /// The calls met on the way, in their order, however many rounds it takes.
  std::vector<const Call*> CallsBetween(float from, float to) const;
  /// Makes one call; none of the object's components having the method is logged.
  void Make(const Call& call, SceneObject& on) const;
};

/// Plays clips by name on its object and all below, after all other updates. A clip goes by its asset's name,
/// with or without the folder.
class ClipPlayer : public Component {
  DESCRIBED(ClipPlayer, Component, "ClipPlayer")
 public:
  static constexpr int updateOrder = 100;
  std::vector<std::shared_ptr<AnimationClip>> clips;  ///< the first is the default one
  bool playOnStart = false;

  /// One clip's state; it stays valid while the player has the clip. `time` goes on over the end of a clip
  /// that loops; it is 0 again when a clip has ended.
  struct State {
    std::shared_ptr<AnimationClip> clip;
    std::string name;
    float time = 0, speed = 1;
    float weight = 1;          ///< how far it covers those that were started before it
    bool enabled = false;
    int order = 0;             ///< of starting
    float Length() const { return clip->length; }
    float NormalizedTime() const { return clip->length > 0 ? time / clip->length : 0; }
    void SetNormalizedTime(float t) { time = t * clip->length; }
  };
  /// Stops all others and goes on from the clip's own time, which is the beginning after an end or Stop.
  /// False when it has no such clip.
  bool Play(std::string_view name = {});
  void CrossFade(std::string_view name, float seconds);
  void Queue(std::string_view name);       ///< after the one that plays now
  void Stop();                             ///< all; rewinds them
  bool IsPlaying(std::string_view name = {}) const;
  void AddClip(std::shared_ptr<AnimationClip> clip, std::string name);
  State* Find(std::string_view name = {}); ///< null when unknown
  std::vector<State*> States();            ///< of all clips
  void Sample();                           ///< writes the present state into the objects now

  void Awake() override;
  void Start() override;
  void Update() override;

 private:
  void TakeClips();
  void Begin(State& state);
  void End(State& state);
  void EndOthers(const State& but);
  void Fade(float seconds);
  std::vector<std::unique_ptr<State>> states;
  std::vector<std::string> queue;
  State* fading = nullptr;  // grows to its full weight; then the others end
  float fadeSpeed = 0;
  int started = 0;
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

/// Runs a state machine on its object and all below, after all other updates.
class Animator : public Component {
  DESCRIBED(Animator, Component, "Animator")
 public:
  static constexpr int updateOrder = 100;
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
  const StateMachine::State* Current() const;
  void FollowRules();
  std::string state;
  float time = 0;
  std::map<std::string, float, std::less<>> parameters;
};

}  // namespace engine
