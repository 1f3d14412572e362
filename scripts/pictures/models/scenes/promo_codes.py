"""Friends who came with a code from their phone."""

from little import *


def tall_phone():
    """Its foot is at the origin."""
    with at(0, 0, 1.5):
        plate(1.72, 3.1, clay(NAVY, 0.3, 0.5), 0.2, 0.3)
        plate(1.54, 2.92, clay("#BDEBFB", 0.5), 0.03, 0.22, y=-0.19)
        plate(0.5, 0.1, clay(NAVY, 0.3), 0.03, 0.05, y=-0.21, z=1.32)
        plate(1.24, 0.3, clay(ORANGE, 0.4, 0.3), 0.06, 0.14, y=-0.21, z=-1.12)
        line(-0.3, -1.12, 0.6, clay(WHITE, 0.5), -0.28, 0.04)
        for z, width in ((-0.5, 1.1), (-0.74, 0.74)):
            line(-0.55, z, width, clay(WHITE, 0.5), -0.23, 0.055)


def draw():
    hole = rounded(5.2, 2.3, 0.7, 0, -0.75)
    island(7.2, 4.6, "#7CC65C", hole)
    with at(0, 1.1, 0.02, turn=-7):
        tall_phone()
        with at(0, -0.42, 2.06, roll=-7, size=1.22):
            coupon(BLUE)
            with at(-0.24, -0.2, 0):
                percent(0.78, clay(WHITE, 0.4))
            with at(0.68, -0.17, 0):
                heart((0, 0, 0), 0.15, clay(YELLOW, 0.4), thick=0.3)
    for x, pose, looks in (
        (-1.45, {**CHEER, "right_elbow": (0.42, -0.05, 1.0), "right_hand": (0.6, -0.1, 1.2)}, dict(GUEST, bottom=YELLOW)),
        (1.45, CHEER, dict(FRIEND, swimsuit=PINK)),
    ):
        with at(x, -0.5, -0.8, turn=x * -9, size=1.3):
            figure(pose, **looks, face="joy")
    duck_ring(-0.1, -1.15, 0.0, turn=22, size=0.72)
    beach_ball(2.1, -1.3, 0.1, 0.22)
    with at(size=0.84):
        palm(-3.1, 1.5, 3.2, lean=0.2)
        palm(3.3, 1.7, 2.9, lean=-0.2)
    umbrella(1.95, 0.9, size=0.8, height=1.9)
    for x, y in ((-3.1, 0.7), (3.1, 0.5)):
        foliage((x, y, 0.2), 0.32, blossom=PINK, leaves=300, size=0.1)
    sparkle(-1.5, 2.9, 0.24, y=0.9)
    sparkle(1.3, 3.3, 0.18, PINK, y=0.9)
    soft_shadow(0, 0, -0.56, 4.0, 2.5)


spread(draw, wide=8.4, target=1.3, rise=6.5, size=(390, 260))
