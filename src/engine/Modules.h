#pragma once

namespace engine {

// Each function registers the classes of one module and connects the module to the loop. StartEngine calls them in this order.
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
