#include "engine/video/VideoFile.h"

#include <gst/app/gstappsink.h>
#include <gst/gst.h>

#include "engine/sound/Sound.h"

// This is the only file that uses GStreamer.
namespace engine {
namespace {

// Longest wait for GStreamer. A broken file must not block the game.
constexpr GstClockTime LongestWait = 5 * GST_SECOND;

/// A GStreamer pipeline that reads a film and delivers its decoded pictures or its sound.
class Pipeline {
 public:
  Pipeline(const std::string& file, const char* description) {
    static const bool started = (gst_registry_fork_set_enabled(FALSE), gst_init(nullptr, nullptr), true);
    (void)started;
    GError* problem = nullptr;
    line = gst_parse_launch(description, &problem);
    if (problem) error = problem->message, g_error_free(problem);
    if (!line) return;
    if (GstElement* source = gst_bin_get_by_name(GST_BIN(line), "file")) {
      g_object_set(source, "location", file.c_str(), nullptr);
      gst_object_unref(source);
    }
    end = gst_bin_get_by_name(GST_BIN(line), "end");
    if (end) gst_element_set_state(line, GST_STATE_PLAYING);
  }
  ~Pipeline() {
    if (line) hangs ? gst_element_call_async(line, Stop, nullptr, nullptr) : Stop(line, nullptr);
    if (end) gst_object_unref(end);
    if (line) gst_object_unref(line);
  }
  Pipeline(const Pipeline&) = delete;

  /// Calls `take` with the next picture or piece of sound. Returns false at the end or after an error.
  template <class Take> bool Next(Take take) {
    GstSample* sample = end ? gst_app_sink_try_pull_sample(GST_APP_SINK(end), LongestWait) : nullptr;
    if (!sample) return NoteError(), false;
    GstBuffer* buffer = gst_sample_get_buffer(sample);
    const GstStructure* format = gst_caps_get_structure(gst_sample_get_caps(sample), 0);
    GstMapInfo bytes;
    const bool mapped = gst_buffer_map(buffer, &bytes, GST_MAP_READ);
    if (mapped) take(*format, *buffer, bytes), gst_buffer_unmap(buffer, &bytes);
    gst_sample_unref(sample);
    return mapped;
  }

  void Seek(double seconds) {
    if (!line) return;
    gst_element_seek_simple(line, GST_FORMAT_TIME, GstSeekFlags(GST_SEEK_FLAG_FLUSH | GST_SEEK_FLAG_ACCURATE),
                            static_cast<gint64>(seconds * GST_SECOND));
  }
  std::string error;

 private:
  static void Stop(GstElement* line, void*) { gst_element_set_state(line, GST_STATE_NULL); }

  /// Waits until the reader of the file has finished. Errors after the last picture are only reported then.
  void WaitForReader() {
    GstElement* reader = gst_bin_get_by_name(GST_BIN(line), "reader");
    GstPad* input = reader ? gst_element_get_static_pad(reader, "sink") : nullptr;
    if (input) {
      constexpr gulong step = 1000;  // microseconds between two checks
      GstClockTime waited = 0;
      for (; !HasFinished(input) && waited < LongestWait; waited += step * GST_USECOND) g_usleep(step);
      hangs = waited >= LongestWait;
      gst_object_unref(input);
    }
    if (reader) gst_object_unref(reader);
  }

  static bool HasFinished(GstPad* reader) {
    // The reader holds its stream lock until it has reported everything.
    if (gst_pad_get_task_state(reader) == GST_TASK_STARTED || !GST_PAD_STREAM_TRYLOCK(reader)) return false;
    GST_PAD_STREAM_UNLOCK(reader);
    return true;
  }

  void NoteError() {
    if (end && gst_app_sink_is_eos(GST_APP_SINK(end))) WaitForReader();
    GstMessage* message = line ? gst_bus_pop_filtered(GST_ELEMENT_BUS(line), GST_MESSAGE_ERROR) : nullptr;
    if (!message) {
      if (end && !gst_app_sink_is_eos(GST_APP_SINK(end))) hangs = true, error = "reading the film takes too long";
      return;
    }
    GError* problem = nullptr;
    gst_message_parse_error(message, &problem, nullptr);
    error = problem->message;
    g_error_free(problem);
    gst_message_unref(message);
  }
  GstElement *line = nullptr, *end = nullptr;
  bool hangs = false;  // the disk doesn't answer; then the pipeline is stopped on another thread, as that may block
};

std::shared_ptr<SoundClip> ReadSound(const std::string& file) {
  Pipeline line(file, "filesrc name=file ! oggdemux ! vorbisdec ! audioconvert ! audio/x-raw,format=S16LE,layout=interleaved "
                      "! appsink name=end sync=false");
  auto clip = std::make_shared<SoundClip>();
  while (line.Next([&](const GstStructure& format, GstBuffer&, const GstMapInfo& bytes) {
    gst_structure_get_int(&format, "channels", &clip->channels);
    gst_structure_get_int(&format, "rate", &clip->rate);
    const auto* samples = reinterpret_cast<const std::int16_t*>(bytes.data);
    clip->samples.insert(clip->samples.end(), samples, samples + bytes.size / 2);
  })) {}
  return clip->samples.empty() || clip->channels > 2 ? nullptr : clip;
}

}  // namespace

struct VideoFile::Inside {
  explicit Inside(const std::string& file)
      : line(file, "filesrc name=file ! oggdemux name=reader ! theoradec ! videoconvert ! video/x-raw,format=RGBA "
                   "! appsink name=end sync=false max-buffers=6") {}
  Pipeline line;
  std::optional<Frame> first;  // the first picture, which Open() reads to check that the file is a film
};

VideoFile::VideoFile(std::unique_ptr<Inside> inside) : inside(std::move(inside)) {}
VideoFile::~VideoFile() = default;

std::unique_ptr<VideoFile> VideoFile::Open(const std::string& file, std::string& error) {
  std::unique_ptr<VideoFile> video(new VideoFile(std::make_unique<Inside>(file)));
  auto first = video->Next();
  if (!first) {
    error = video->error.empty() ? "the film contains no pictures" : video->error;
    return nullptr;
  }
  video->inside->first = std::move(first);
  video->sound = ReadSound(file);
  return video;
}

std::optional<VideoFile::Frame> VideoFile::Next() {
  if (inside->first) return std::exchange(inside->first, std::nullopt);
  Frame frame;
  const bool came = inside->line.Next([&](const GstStructure& format, GstBuffer& buffer, const GstMapInfo& bytes) {
    gst_structure_get_int(&format, "width", &frame.pixels.width);
    gst_structure_get_int(&format, "height", &frame.pixels.height);
    frame.pixels.rgba.assign(bytes.data, bytes.data + bytes.size);
    if (GST_BUFFER_PTS_IS_VALID(&buffer)) frame.time = double(GST_BUFFER_PTS(&buffer)) / GST_SECOND;
  });
  error = inside->line.error;
  return came ? std::optional(std::move(frame)) : std::nullopt;
}

void VideoFile::Seek(double seconds) {
  inside->first.reset();
  inside->line.Seek(seconds);
}

}  // namespace engine
