#pragma once

namespace engine {

// Each lists its module's classes and hooks the module into the loop. StartEngine calls them in order.
void StartObjects();
void StartData();
void StartTime();
void StartPhysics();
void StartDrawing();
void StartUI();
void StartSound();
void StartVideo();
void StartWeb();

}  // namespace engine
