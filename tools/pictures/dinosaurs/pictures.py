"""The playground's dinosaurs: the big one with the trampoline belly, the small ones, and their stage."""
from dinosaurs import big, small, stage
from drawing import drawn


def pictures():
    return drawn({"dinosaurs": [big, small, stage]})
