#include "engine/drawing/PictureCache.h"

#include <algorithm>
#include <cmath>
#include <condition_variable>
#include <cstring>
#include <deque>
#include <thread>
#include <unordered_set>

#include "engine/drawing/Painter.h"
#include "engine/drawing/PictureDrawing.h"

namespace engine {
namespace {

using Drawing = Picture::Drawing;

constexpr float StepsPerDoubling = 4;
// A raster is usable if its resolution is between these multiples of the wanted one. A larger raster would look rough when shrunk.
constexpr float LargestUsable = 1.5f;
constexpr float SmallestUsable = 0.97f;
constexpr int FirstPixels = 48;         // longer side of the first raster, which is made immediately, in pixels
constexpr int FewestPixels = 16;        // longer side of the smallest raster, in pixels
// Longest side of a raster, in pixels. If the graphics card allows less, the picture is less sharp along that side only.
constexpr int LongestSide = 8000;
constexpr float MostPixels = 16e6f;
constexpr int WorthCutting = 32;        // smallest empty corner that is cut off, in pixels along each edge
constexpr int Border = 2;  // pixels around a raster that repeat its edge, so that filtering never reaches its neighbour
constexpr size_t UploadPerFrame = 8u << 20;
constexpr long long SeenLately = 120;   // rasters are kept at least this many frames after their last use

struct Job {
  std::shared_ptr<const Drawing> drawing;
  int width, height;
  float pixelsPerUnit;
  Vec2 size;                         // the picture's size, in world units
  std::vector<std::uint8_t> pixels;  // the result, with a border
  bool fillsEdge = false;
  int left = 0, top = 0, right = 0, bottom = 0;  // the part of the picture that `pixels` contains
  std::array<int, 4> corners{};      // size of the empty triangle in each corner, in pixels; counterclockwise from the lower left

  void Run() {
    pixels = drawing->Render(width, height, Border);
    Trim();
    MeasureCorners();
  }

 private:
  void Trim();
  void MeasureCorners();
};

/// Cuts off empty margins, so that pictures take less room and are drawn faster. Keeps one empty pixel on each side, over which
/// edges fade.
void Job::Trim() {
  const int stride = (width + 2 * Border) * 4;
  const auto alpha = [&](int x, int y) { return pixels[size_t(y + Border) * stride + (x + Border) * 4 + 3]; };
  const auto emptyRow = [&](int y) { for (int x = 0; x < width; ++x) if (alpha(x, y)) return false; return true; };
  const auto emptyColumn = [&](int x) { for (int y = top; y < bottom; ++y) if (alpha(x, y)) return false; return true; };
  right = width, bottom = height;
  while (top < bottom - 1 && emptyRow(top)) ++top;
  while (bottom > top + 1 && emptyRow(bottom - 1)) --bottom;
  while (left < right - 1 && emptyColumn(left)) ++left;
  while (right > left + 1 && emptyColumn(right - 1)) --right;
  for (int x = 0; x < width && !fillsEdge; ++x) fillsEdge = alpha(x, 0) > 32 || alpha(x, height - 1) > 32;
  for (int y = 0; y < height && !fillsEdge; ++y) fillsEdge = alpha(0, y) > 32 || alpha(width - 1, y) > 32;
  left = std::max(left - 1, 0), top = std::max(top - 1, 0);
  right = std::min(right + 1, width), bottom = std::min(bottom + 1, height);

  const int newStride = (right - left + 2 * Border) * 4;
  std::uint8_t* to = pixels.data();
  for (int y = top; y < bottom + 2 * Border; ++y, to += newStride)
    std::memmove(to, &pixels[size_t(y) * stride + left * 4], newStride);
  pixels.resize(to - pixels.data());
  pixels.shrink_to_fit();
}

/// Measures the empty corners, for example of a wheel. Leaving out large corners makes drawing faster.
void Job::MeasureCorners() {
  const int w = right - left, h = bottom - top;
  corners.fill(w + h);
  for (int y = 0; y < h; ++y) {
    const std::uint8_t* row = &pixels[(size_t(y + Border) * (w + 2 * Border) + Border) * 4];
    int first = 0, last = w - 1;
    while (first < w && !row[first * 4 + 3]) ++first;
    if (first == w) continue;
    while (!row[last * 4 + 3]) --last;
    const int below = h - 1 - y, right = w - 1 - last;
    const int free[]{first + below, right + below, right + y, first + y};
    for (int c = 0; c < 4; ++c) corners[c] = std::min(corners[c], free[c]);
  }
  for (int& corner : corners) corner = corner < WorthCutting || fillsEdge ? 0 : std::min(corner - 2, std::min(w, h) / 2);
}

class Workers {
 public:
  ~Workers() { Stop(); }
  void Add(Job job) {
    if (threads.empty()) {
      const unsigned count = std::clamp(std::thread::hardware_concurrency() / 2, 1u, 4u);
      for (unsigned i = 0; i < count; ++i) threads.emplace_back([this] { Work(); });
    }
    std::lock_guard hold(lock);
    todo.push_back(std::move(job));
    ++open;
    wake.notify_one();
  }
  std::vector<Job> Take(size_t bytes) {
    std::lock_guard hold(lock);
    std::vector<Job> taken;
    for (size_t sum = 0; !done.empty() && sum < bytes; done.pop_front()) {
      sum += done.front().pixels.size();
      taken.push_back(std::move(done.front()));
      --open;
    }
    return taken;
  }
  bool IsBusy() {
    std::lock_guard hold(lock);
    return open > 0;
  }
  void Wait() {
    std::unique_lock hold(lock);
    finished.wait(hold, [&] { return static_cast<int>(done.size()) == open; });
  }
  void Stop() {
    {
      std::lock_guard hold(lock);
      stopping = true;
      wake.notify_all();
    }
    for (auto& t : threads) t.join();
    threads.clear();
    todo.clear();
    done.clear();
    open = 0;
    stopping = false;
  }

 private:
  void Work() {
    std::unique_lock hold(lock);
    while (true) {
      wake.wait(hold, [&] { return stopping || !todo.empty(); });
      if (stopping) return;
      Job job = std::move(todo.front());
      todo.pop_front();
      hold.unlock();
      if (job.drawing.use_count() > 1) {  // otherwise nobody needs the picture any more
        job.Run();
        job.drawing->Mask(job.size);  // makes the mask in advance: on the main thread, that would delay a step
      }
      hold.lock();
      done.push_back(std::move(job));  // the main thread must destroy the drawing if the job is its last user
      finished.notify_all();
    }
  }
  std::mutex lock;
  std::condition_variable wake, finished;
  std::deque<Job> todo, done;
  int open = 0;  // jobs that Take hasn't returned yet
  bool stopping = false;
  std::vector<std::thread> threads;
};

struct State {
  Workers workers;
  std::unordered_set<const Drawing*> drawings;  // all drawings that have rasters
  size_t bytes = 0;
  long long frame = 0;
};
State& S() {
  static auto& state = *new State;  // never destroyed, as pictures may exist until the program ends
  return state;
}

size_t BytesOf(const Raster& r) { return r.place ? size_t(r.place->width) * r.place->height * 4 : 0; }

Job MakeJob(const Picture& picture, float pixelsPerUnit) {
  const int longest = std::min(LongestSide, Painter::longestSide - 2 * Border);
  const auto side = [&](float units) { return std::clamp(static_cast<int>(std::ceil(units * pixelsPerUnit - 0.01f)), 1, longest); };
  return {picture.Source().shared_from_this(), side(picture.Size().x), side(picture.Size().y), pixelsPerUnit, picture.Size(), {}};
}

void Keep(const Job& job) {
  if (job.pixels.empty()) return;
  Raster raster;
  const float width = job.right - job.left, height = job.bottom - job.top;
  raster.place = Atlas::Add(job.right - job.left + 2 * Border, job.bottom - job.top + 2 * Border, job.pixels.data());
  raster.pixelsPerUnit = job.pixelsPerUnit;
  raster.fillsEdge = job.fillsEdge;
  raster.lastUsed = S().frame;
  raster.part = {float(job.left) / job.width, 1 - float(job.bottom) / job.height, width / job.width, height / job.height};
  for (int c = 0; c < 4; ++c) {
    raster.roundish |= job.corners[c] > 0;
    raster.corners[c] = {job.corners[c] / width, job.corners[c] / height};
  }
  if (raster.place) {
    const Rect& uv = raster.place->uv;
    const float dx = uv.width / raster.place->width, dy = uv.height / raster.place->height;
    raster.uv = {uv.x + Border * dx, uv.y + Border * dy, width * dx, height * dy};
  }
  auto& rasters = job.drawing->rasters;
  S().bytes += BytesOf(raster);
  S().drawings.insert(job.drawing.get());
  rasters.insert(std::ranges::upper_bound(rasters, raster.pixelsPerUnit, {}, &Raster::pixelsPerUnit), std::move(raster));
}

}  // namespace

const Raster* PictureCache::Find(const Picture& picture, float pixelsPerUnit) {
  const Drawing& drawing = picture.Source();
  const float longest = std::max(picture.Size().x, picture.Size().y);
  const float largest = std::min(LongestSide / longest, std::sqrt(MostPixels / (picture.Size().x * picture.Size().y)));
  const float wanted = std::clamp(pixelsPerUnit, std::min(FewestPixels / longest, largest), largest);
  auto& rasters = drawing.rasters;
  const auto usable = [&] {
    auto at = std::ranges::find_if(rasters, [&](auto& r) { return r.pixelsPerUnit >= wanted * SmallestUsable; });
    return at == rasters.end() ? &rasters.back() : &*at;
  };
  Raster* best = rasters.empty() ? nullptr : usable();
  if (!best || best->pixelsPerUnit < wanted * SmallestUsable || best->pixelsPerUnit > wanted * LargestUsable) {
    const float step = std::ceil(std::log2(wanted) * StepsPerDoubling - 0.1f) / StepsPerDoubling;
    const float sharp = std::min(std::exp2(step), largest);
    if (!best) {
      Job first = MakeJob(picture, std::min(sharp, FirstPixels / longest));
      first.Run();
      Keep(first);
      best = usable();
    }
    if (!drawing.waiting && best->pixelsPerUnit != sharp) {
      drawing.waiting = true;
      S().workers.Add(MakeJob(picture, sharp));
    }
  }
  best->lastUsed = S().frame;
  return best;
}

void PictureCache::Update() {
  ++S().frame;
  for (auto& job : S().workers.Take(UploadPerFrame)) {
    job.drawing->waiting = false;
    Keep(job);
  }
  if (S().bytes > budget) Trim(budget);
}

bool PictureCache::IsBusy() { return S().workers.IsBusy(); }

void PictureCache::Finish() {
  while (S().workers.IsBusy()) {
    S().workers.Wait();
    for (auto& job : S().workers.Take(~size_t(0))) {
      job.drawing->waiting = false;
      Keep(job);
    }
  }
}

void PictureCache::Trim(size_t bytes) {
  auto& s = S();
  std::vector<std::pair<long long, size_t>> unseen;  // frame of the last use, and bytes
  for (auto* drawing : s.drawings)
    for (auto& r : drawing->rasters)
      if (r.lastUsed < s.frame - SeenLately) unseen.emplace_back(r.lastUsed, BytesOf(r));
  std::ranges::sort(unseen);
  long long last = -1;  // rasters that weren't used after the frame with this number are deleted
  for (size_t left = s.bytes, i = 0; i < unseen.size() && left > bytes; ++i) {
    last = unseen[i].first;
    left -= unseen[i].second;
  }
  if (last < 0) return;
  std::erase_if(s.drawings, [&](auto* drawing) {
    std::erase_if(drawing->rasters, [&](auto& r) {
      if (r.lastUsed > last) return false;
      s.bytes -= BytesOf(r);
      return true;
    });
    return drawing->rasters.empty();
  });
}

size_t PictureCache::Bytes() { return S().bytes; }

void PictureCache::Stop() {
  auto& s = S();
  if (s.workers.IsBusy()) s.workers.Wait();
  for (auto& job : s.workers.Take(~size_t(0))) job.drawing->waiting = false;
  s.workers.Stop();
  for (auto* drawing : s.drawings) drawing->rasters.clear();
  s.drawings.clear();
  s.bytes = 0;
}

void PictureCache::Forget(const Drawing& drawing) {
  if (drawing.rasters.empty()) return;
  for (auto& r : drawing.rasters) S().bytes -= BytesOf(r);
  S().drawings.erase(&drawing);
}

}  // namespace engine
