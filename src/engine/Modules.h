#pragma once

namespace engine {

// Each function registers what a module has: classes, loaders, and calls in the loop. StartEngine calls them in this order.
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
