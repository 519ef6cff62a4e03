/*
 * Renders two short intro films without showing them live. The program first lets a Python script
 * draw the pictures into a temporary folder. For each film, Make then schedules all movements as
 * delayed tweens, captures the screen and steps the engine in turn, and hands each picture to
 * Film, which encodes it and joins it with the sound through GStreamer.
 */
#include <gst/app/gstappsrc.h>
#include <gst/gst.h>

#include <cstdio>
#include <filesystem>

#include "engine/Engine.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"

// Makes the maker's intro film, once in Latin letters and once in Chinese: ninja -C build intro && build/intro
using namespace engine;

namespace {

// Two engine steps must last the 1/30 second that Film gives each picture, or the movements drift
// away from the sound.
constexpr int Width = 1600, Height = 720, StepsAFrame = 2;
constexpr float Length = 3.5f;
const Color Paper(1, 0xF3 / 255.0f, 0xDC / 255.0f, 1);  // the background colour of the scene that shows the film

// The orders decide what covers what: confetti has 5, Brollo 10, the letters 20 and more, and
// Pobble 40.
PictureRenderer* Put(const std::string& picture, Vec2 at, int order, float scale = 1) {
  auto* renderer = SceneObject::Create(picture)->Add<PictureRenderer>();
  renderer->picture = Resources::Load<Picture>(picture);
  renderer->sortingOrder = order;
  renderer->Owner().SetPosition(at);
  renderer->Owner().SetLocalScale({scale, scale, 1});
  return renderer;
}

void DropLetters(const std::string& script, int count, float distance) {
  for (int i = 0; i < count; ++i) {
    // Centres the row on x = 0: six letters at a distance of 1.86 run from -4.65 to 4.65. The last
    // of them starts at 0.05 + 0.9 * 5 / 6 = 0.8 seconds and lands at 1.1, just when Brollo rises.
    const float x = (float(i) - float(count - 1) / 2) * distance, when = 0.05f + 0.9f * float(i) / float(count);
    auto* letter = &Put(script + std::to_string(i), {x, 8}, 20 + i)->Owner();
    // The letter falls faster and faster, and is squashed for a moment when it lands: wider by
    // 0.18 and flatter by 0.22.
    tween::MoveY(letter, -0.9f, 0.3f).SetEase(Ease::InQuad).SetDelay(when).OnComplete([letter] {
      tween::PunchScale(letter, {0.18f, -0.22f, 0}, 0.5f, 4, 0.8f);
    });
  }
}

/// Makes a character wave from the second `from` on, by switching between two pictures.
void Wave(const std::string& friendName, SceneObject* owner, float from) {
  auto* renderer = owner->Get<PictureRenderer>();
  // The last switch comes 13 * 0.17 = 2.21 seconds after the first. Even for Brollo, who begins at
  // 1.3, that is past the film's end, so the waving doesn't stop early.
  for (int i = 0; i < 14; ++i)
    tween::Delayed(from + 0.17f * float(i), [=] { renderer->picture = Resources::Load<Picture>(friendName + std::to_string(i % 2)); });
}

void BringFriends() {
  auto* brollo = &Put("Brollo0", {-3.8f, -9}, 10, 1.35f)->Owner();
  tween::MoveY(brollo, 0.35f, 0.45f).SetEase(Ease::OutBack).SetDelay(1.1f);
  Wave("Brollo", brollo, 1.3f);
  auto* pobble = &Put("Pobble0", {13.5f, -0.9f}, 40, 1.25f)->Owner();
  // The three hops end at 2.1 seconds, and the waving sets in just before.
  tween::Delayed(1.4f, [pobble] { tween::Jump(pobble, {4.3f, 0.7f}, 1.6f, 3, 0.7f); });
  Wave("Pobble", pobble, 2.05f);
}

void ThrowConfetti() {
  for (int i = 0; i < 14; ++i) {
    // 14 steps of 0.449 make 6.286, a full circle. Hearts fly farther than stars, and the factor
    // 1.7 below stretches the circle to the wide picture.
    const float angle = float(i) * 0.449f, far = i % 2 ? 3.9f : 3.2f;
    // The scale of 0 hides the piece until its time comes.
    auto* piece = &Put(i % 2 ? "Heart" : "Star", {0, 0.4f}, 5, 0)->Owner();
    const Vec3 to{std::cos(angle) * far * 1.7f, 0.4f + std::sin(angle) * far, 0};
    tween::Delayed(2.4f, [=] {
      tween::Scale(piece, 0.9f, 0.35f).SetEase(Ease::OutBack);
      tween::Move(piece, to, 0.5f).SetEase(Ease::OutCubic);
      tween::Turn(piece, i % 2 ? 20 : -30, 0.6f);
    });
  }
}

/// Fades out all pictures at the end. Only the background is left, which is the same as that of the scene.
void FadeOut() {
  // Finds only pictures that exist by now, so this has to run after the functions that put them
  // there. The fade lasts from 3.14 to 3.44 seconds, which leaves the bare background for the last
  // picture.
  for (auto* renderer : Scenes::FindAll<PictureRenderer>())
    tween::Value([=] { return renderer->color.a; }, [=](float a) { renderer->color.a = a; }, 0, 0.3f).SetDelay(Length - 0.36f);
}

// Add expects pictures of Width by Height in RGBA, in their order. Finish must come last, as it
// completes the file.
class Film {
 public:
  Film(const std::string& file, const std::string& sound) {
    // Two branches meet in the muxer: the encoded pictures, and the sound, which is already Vorbis
    // and is copied without encoding it again. The queues let one branch go on while the muxer
    // waits for the other.
    const std::string line = "appsrc name=pictures format=time caps=video/x-raw,format=RGBA,width=" + std::to_string(Width) + ",height=" +
                             std::to_string(Height) + ",framerate=30/1 ! videoconvert ! video/x-raw,format=I420,colorimetry=bt601 ! theoraenc quality=48 speed-level=0 ! queue max-size-time=0 ! "
                             "oggmux name=mux ! filesink location=\"" + file + "\" filesrc location=\"" + sound +
                             "\" ! oggdemux ! vorbisparse ! queue ! mux.";
    GError* error = nullptr;
    pipeline = gst_parse_launch(line.c_str(), &error);
    if (error) throw std::runtime_error(error->message);
    source = gst_bin_get_by_name(GST_BIN(pipeline), "pictures");
    gst_element_set_state(pipeline, GST_STATE_PLAYING);
  }
  void Add(const Pixels& pixels) {
    // Copies the pixels, so the caller's may vanish at once. The push below takes over the buffer,
    // which is why it isn't released here.
    GstBuffer* buffer = gst_buffer_new_memdup(pixels.rgba.data(), pixels.rgba.size());
    // Multiplying before dividing keeps rounding errors from adding up: picture 3 starts at
    // exactly 100000000 nanoseconds.
    GST_BUFFER_PTS(buffer) = count++ * GST_SECOND / 30;
    GST_BUFFER_DURATION(buffer) = GST_SECOND / 30;
    gst_app_src_push_buffer(GST_APP_SRC(source), buffer);
  }
  void Finish() {
    gst_app_src_end_of_stream(GST_APP_SRC(source));
    // Waits without a time limit until the file's end is written or something fails. Stopping the
    // pipeline earlier would cut the film off.
    GstMessage* end = gst_bus_timed_pop_filtered(GST_ELEMENT_BUS(pipeline), GST_CLOCK_TIME_NONE, GstMessageType(GST_MESSAGE_EOS | GST_MESSAGE_ERROR));
    if (GST_MESSAGE_TYPE(end) == GST_MESSAGE_ERROR) throw std::runtime_error("the film could not be written");
    gst_message_unref(end);
    gst_element_set_state(pipeline, GST_STATE_NULL);
  }

 private:
  GstElement *pipeline = nullptr, *source = nullptr;
  guint64 count = 0;
};

void Make(const std::string& script, int letters, float distance, const std::string& parts, const std::string& name) {
  Stage stage({.screen = {Width, Height}, .drawing = true, .assets = parts});
  stage.AddCamera(5)->background = Paper;
  DropLetters(script, letters, distance);
  BringFriends();
  ThrowConfetti();
  FadeOut();
  const std::string file = Resources::ProjectFolder() + "videos/" + name + ".ogv";
  std::filesystem::create_directories(std::filesystem::path(file).parent_path());
  Film film(file, Resources::ProjectFolder() + "sounds/MakerIntro.ogg");
  for (float time = 0; time < Length; time += Time::Step * StepsAFrame) {
    // Captures before stepping, so that the first picture shows time 0.
    film.Add(Screen::Capture());
    stage.Step(StepsAFrame);
  }
  film.Finish();
  std::printf("%s\n", file.c_str());
}

}  // namespace

int main(int, char** arguments) {
  gst_init(nullptr, nullptr);
  StartEngine();
  const std::string parts = (std::filesystem::temp_directory_path() / "vesk-intro/").string();
  const std::string draw = std::string("python3 '") + PARTS + "' '" + parts + "'";
  if (std::system(draw.c_str()) != 0) return std::fprintf(stderr, "%s: the parts can't be drawn\n", arguments[0]), 1;
  Make("English", 6, 1.86f, parts, "IntroEnglish");
  Make("Chinese", 3, 2.6f, parts, "IntroChinese");
  // Both films load their pictures from this folder, so it goes only after the second.
  std::filesystem::remove_all(parts);
  return 0;
}
