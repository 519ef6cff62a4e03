#pragma once
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "engine/drawing/PictureCache.h"

typedef struct _RsvgHandle RsvgHandle;

namespace engine {

/// The parsed SVG of a Picture, and its rasters in the cache.
struct Picture::Drawing : std::enable_shared_from_this<Picture::Drawing> {
  Drawing(RsvgHandle* handle, Vec2 units) : units(units), handle(handle) {}
  /// Parses the SVG only when it is first drawn, as many pictures of a place are never seen during a visit.
  Drawing(std::string svg, std::string file, Vec2 units) : units(units), svg(std::move(svg)), file(std::move(file)) {}
  Drawing(const Drawing&) = delete;
  ~Drawing();
  /// Draws the picture, stretched over width x height pixels. Returns premultiplied RGBA, top row first, with `border` more pixels
  /// on each side that repeat the edge. Thread-safe.
  std::vector<std::uint8_t> Render(int width, int height, int border) const;

  const Vec2 units;  ///< the picture's size in SVG units

  void Parse() const;    ///< does nothing if the SVG is already parsed; thread-safe
  /// Returns a coarse copy for PictureMask. The first call makes it. `size` must be the picture's size in world units. Thread-safe.
  const Pixels& Mask(Vec2 size) const;

  mutable std::vector<Raster> rasters;  ///< sorted, smallest first; only for the main thread
  mutable bool waiting = false;         ///< true while a new raster of this drawing is being made

 private:
  mutable std::once_flag maskMade;
  mutable Pixels mask;
  mutable std::mutex renderLock;  // only one thread at a time may use the handle
  mutable RsvgHandle* handle = nullptr;
  mutable std::string svg, file;  // the SVG to parse and its file, until `handle` is set
  RsvgHandle* Handle() const;     // Parses the SVG if necessary. Only call it while holding `renderLock`.
};

/// Creates Picture and Texture objects from files.
class PictureLoader {
 public:
  /// Returns null and logs the reason if the file can't be read.
  static std::shared_ptr<Asset> Read(const std::string& file);
  /// Returns the picture that is shown instead of a missing one.
  static std::shared_ptr<Asset> Placeholder();
  static std::shared_ptr<Asset> ReadTexture(const std::string& file);  ///< reads a PNG or JPEG
  /// Returns null and logs the reason if the SVG is broken.
  static RsvgHandle* Open(const std::string& svg, const std::string& file);
  static RsvgHandle* OpenPlaceholder();
  static std::shared_ptr<Picture> Parse(const std::string& svg, const std::string& file);
};

}  // namespace engine
