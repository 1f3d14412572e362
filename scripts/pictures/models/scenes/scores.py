"""A duck looks closely at how a listing does."""

from little import *


def gauge():
    """A half circle around the origin, from red to green, and its needle."""
    for i, colour in enumerate(("#FF6B57", ORANGE, YELLOW, "#8FD14F", "#22B573")):
        start_, end = math.pi * (1 - i / 5) - 0.05, math.pi * (1 - (i + 1) / 5) + 0.05
        arc = [start_ + (end - start_) * k / 8 for k in range(9)]
        tube([(math.cos(a) * 1.42, 0, math.sin(a) * 1.42) for a in arc], 0.17, clay(colour, 0.35, 0.4), steps=2)
    tube([(0, -0.12, 0), (0.72, -0.12, 0.74)], [0.1, 0.035], clay(NAVY, 0.35, 0.4))
    disc((0, -0.14, 0), 0.19, clay(NAVY, 0.35, 0.4), 0.2)


def magnifier():
    """Its glass is around the origin."""
    with at(tilt=90):
        ring(0.42, 0.07, [clay(BLUE, 0.3, 0.6)])
    disc((0, 0.02, 0), 0.4, clay("#D9F3FF", 0.15, 1), 0.03)
    tube([(-0.2, -0.04, 0.12), (-0.12, -0.04, 0.22), (0.0, -0.04, 0.27)], 0.026, clay(WHITE, 0.3, glow=0.5))
    tube([(0.34, 0, -0.34), (0.74, 0, -0.74)], 0.085, clay(ORANGE, 0.35, 0.4))


def draw():
    with at(0, 0.3, -0.42):
        gauge()
    duck_ring(-0.62, -0.5, -0.72, turn=24, size=1.0)
    with at(0.52, -0.9, -0.3, turn=-8, size=0.86):
        magnifier()
    sparkle(-1.56, 1.02, 0.2)
    sparkle(1.62, 0.98, 0.26)
    sparkle(1.3, 1.34, 0.13, WHITE)
    soft_shadow(0, 0, -0.98, 1.5, 0.6)


spread(draw, wide=4.0, target=0.1, size=(256, 193))
