#pragma once

namespace QXCommon {

/// Registers the classes of the examples in assets/scenes/examples.
void RegisterExamples();

}  // namespace QXCommon
