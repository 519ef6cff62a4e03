/*
 * Works out, in each step, which part of the world a screen of another shape would show. Update
 * calls ReadData, which empties the list and hands each text to Read; Read parses the two sides
 * and appends an AspectRatioData, whose constructor calculates the corners. As the list is rebuilt
 * each time, references to its elements don't outlast the next ReadData, while the colours stay in
 * their map.
 */
#include "common/behaviours/AspectRatioHelper.h"

#include <stdexcept>

#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"

namespace QXCommon {
namespace {

constexpr const char* Separators = "x:";

int ReadSide(const std::string& text) {
  size_t end = 0;
  const int side = std::stoi(text, &end);
  // Only spaces may follow the number: "16 " passes, "9a" throws. stoi itself throws if there are
  // no digits or too many, and ReadData catches both.
  if (side <= 0 || text.find_first_not_of(' ', end) != std::string::npos) throw std::invalid_argument(text + " is no valid width or height");
  return side;
}

}  // namespace

AspectRatioData::AspectRatioData(int width, int height, std::string name, const Camera& camera)
    : aspectratio(static_cast<float>(width) / static_cast<float>(height)), name(std::move(name)) {
  const Camera& main = Camera::Main() ? *Camera::Main() : camera;
  // The area takes the full screen height, and only its width varies. On a 1920x1080 screen "4:3"
  // gives a scale of 360, so a is 720, b is 540, and the area covers columns 240 to 1680.
  const float scale = static_cast<float>(Screen::Height()) / static_cast<float>(height);
  const float a = scale * static_cast<float>(width) / 2, b = scale * static_cast<float>(height) / 2;
  const auto x = static_cast<float>(Screen::Width() / 2), y = static_cast<float>(Screen::Height() / 2);
  const auto corner = [&](float px, float py) { return main.ScreenToWorld({px, py, camera.nearPlane}); };
  lb = corner(x - a, y - b);
  rb = corner(x + a, y - b);
  lt = corner(x - a, y + b);
  rt = corner(x + a, y + b);
}

void AspectRatioHelper::Describe(Description& d) {
  Component::Describe(d);
  d("Resolutions", Resolutions);
}

void AspectRatioHelper::Update() {
  if (!Resolutions.empty()) ReadData();
}

void AspectRatioHelper::ReadData() {
  data.clear();
  for (auto& resolution : Resolutions) {
    if (resolution.find_first_of(Separators) == std::string::npos) return;
    try {
      Read(resolution);
    } catch (const std::exception& e) {
      // Logged only once, as this function is called in each step.
      Log::Once(Log::Level::Error, Path() + ": " + resolution + ": " + e.what());
    }
  }
}

void AspectRatioHelper::Read(const std::string& resolution) {
  // Without a second separator, `second` is npos and substr takes the rest of the text. "16:9:4"
  // is read as 16 and 9.
  const size_t first = resolution.find_first_of(Separators), second = resolution.find_first_of(Separators, first + 1);
  const int width = ReadSide(resolution.substr(0, first)), height = ReadSide(resolution.substr(first + 1, second - first - 1));
  const float ratio = static_cast<float>(width) / static_cast<float>(height);
  // Picked only once, or the colour would change in each step. "4:3" and "8:6" give the same
  // quotient and share one.
  if (!aspects.contains(ratio)) aspects[ratio] = {Random::Value(), Random::Value(), Random::Value(), 1};
  const auto* camera = Get<Camera>();
  if (!camera) throw std::runtime_error("You need to attach this script to an object with a camera component !");
  data.emplace_back(width, height, resolution, *camera);
}

}  // namespace QXCommon
