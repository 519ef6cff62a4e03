#pragma once
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "engine/drawing/PictureCache.h"

typedef struct _RsvgHandle RsvgHandle;

namespace engine {

/// The parsed SVG behind a Picture, and what the cache has rasterised of it.
struct Picture::Drawing : std::enable_shared_from_this<Picture::Drawing> {
  Drawing(RsvgHandle* handle, Vec2 units) : units(units), handle(handle) {}
  /// Parsed when it is first drawn: a place has many pictures that are never seen on a visit.
  Drawing(std::string svg, std::string file, Vec2 units) : units(units), svg(std::move(svg)), file(std::move(file)) {}
  Drawing(const Drawing&) = delete;
  ~Drawing();
  /// Premultiplied RGBA, top row first: the drawing stretched over width x height pixels, with `border` more on
  /// each side that repeat its edge. Any thread.
  std::vector<std::uint8_t> Render(int width, int height, int border) const;

  const Vec2 units;  ///< its size in SVG units

  void Parse() const;    ///< unless it is done; any thread
  /// A coarse copy for PictureMask, made once. `size`: the picture's, in the world. Any thread.
  const Pixels& Mask(Vec2 size) const;

  mutable std::vector<Raster> rasters;  ///< smallest first; main thread only
  mutable bool waiting = false;         ///< for a better one

 private:
  mutable std::once_flag maskMade;
  mutable Pixels mask;
  mutable std::mutex renderLock;  // a handle serves one thread at a time
  mutable RsvgHandle* handle = nullptr;
  mutable std::string svg, file;  // as long as there is none
  RsvgHandle* Handle() const;     // with the lock held
};

/// Reads picture files; the one who fills Picture in.
class PictureLoader {
 public:
  /// Null, with the file and the place of the mistake in the log, when it can't be read.
  static std::shared_ptr<Asset> Read(const std::string& file);
  /// What is seen where a picture is missing.
  static std::shared_ptr<Asset> Placeholder();
  static std::shared_ptr<Asset> ReadTexture(const std::string& file);  ///< PNG or JPEG
  static RsvgHandle* Open(const std::string& svg, const std::string& file);  ///< null, with a log line, when it is broken
  static RsvgHandle* OpenPlaceholder();
  static std::shared_ptr<Picture> Parse(const std::string& svg, const std::string& file);
};

}  // namespace engine
