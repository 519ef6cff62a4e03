/*
 * Holds one EGL display and one context for the whole program. Open goes from display to
 * configuration to context and makes the context current without a surface, so drawing needs a
 * framebuffer object as its target. Each step that fails after the check for libEGL ends in Fail,
 * which closes what was opened, so a later Open starts from the beginning.
 */
#include "engine/drawing/OffscreenContext.h"

#include <epoxy/egl.h>
#include <epoxy/gl.h>

#include <string>

#include "engine/data/Log.h"

namespace engine {
namespace {

EGLDisplay display = EGL_NO_DISPLAY;
EGLContext context = EGL_NO_CONTEXT;

// Reads the EGL error before Close, whose own calls would replace it. The result is false, so that
// callers can return it directly.
bool Fail(const char* what) {
  Log::Error("no off-screen drawing: " + std::string(what) + " failed, EGL error " + std::to_string(eglGetError()));
  OffscreenContext::Close();
  return false;
}

EGLContext CreateContext(EGLConfig config) {
  const EGLint desktop[]{EGL_CONTEXT_MAJOR_VERSION, 3, EGL_CONTEXT_MINOR_VERSION, 3,
                         EGL_CONTEXT_OPENGL_PROFILE_MASK, EGL_CONTEXT_OPENGL_CORE_PROFILE_BIT, EGL_NONE};
  // The API bound here decides which kind of context eglCreateContext makes, so it is bound again
  // before the second attempt.
  if (eglBindAPI(EGL_OPENGL_API))
    if (EGLContext made = eglCreateContext(display, config, EGL_NO_CONTEXT, desktop)) return made;
  const EGLint embedded[]{EGL_CONTEXT_MAJOR_VERSION, 3, EGL_NONE};
  eglBindAPI(EGL_OPENGL_ES_API);
  return eglCreateContext(display, config, EGL_NO_CONTEXT, embedded);
}

}  // namespace

bool OffscreenContext::Open() {
  if (context) return eglMakeCurrent(display, EGL_NO_SURFACE, EGL_NO_SURFACE, context) || Fail("eglMakeCurrent");
  if (!epoxy_has_egl()) {
    Log::Error("no off-screen drawing: libEGL is missing");
    return false;
  }
  // Extensions that offer a platform belong to no display, so they can be asked for before one
  // exists.
  if (epoxy_has_egl_extension(EGL_NO_DISPLAY, "EGL_MESA_platform_surfaceless"))
    display = eglGetPlatformDisplayEXT(EGL_PLATFORM_SURFACELESS_MESA, EGL_DEFAULT_DISPLAY, nullptr);
  else
    display = eglGetDisplay(EGL_DEFAULT_DISPLAY);
  if (!display || !eglInitialize(display, nullptr, nullptr)) return Fail("eglInitialize");
  const EGLint wanted[]{EGL_SURFACE_TYPE, EGL_PBUFFER_BIT, EGL_RENDERABLE_TYPE, EGL_OPENGL_BIT, EGL_NONE};
  EGLConfig config = nullptr;
  EGLint count = 0;
  if (!eglChooseConfig(display, wanted, &config, 1, &count) || count == 0) return Fail("eglChooseConfig");
  context = CreateContext(config);
  if (!context) return Fail("eglCreateContext");
  return eglMakeCurrent(display, EGL_NO_SURFACE, EGL_NO_SURFACE, context) || Fail("eglMakeCurrent");
}

void OffscreenContext::Close() {
  if (display) {
    // A context that is still current would outlive its destruction, so it is released first.
    eglMakeCurrent(display, EGL_NO_SURFACE, EGL_NO_SURFACE, EGL_NO_CONTEXT);
    if (context) eglDestroyContext(display, context);
    eglTerminate(display);
  }
  display = EGL_NO_DISPLAY;
  context = EGL_NO_CONTEXT;
}

}  // namespace engine
