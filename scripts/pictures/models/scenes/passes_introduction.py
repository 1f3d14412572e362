"""What a pass is to a host: something to offer, in three sizes, that makes guests come back."""

from guide import *

WIDE, TALL = 390, 208


def a_pass(colour, size=1.0, dots=0):
    """Stands on the origin like a ticket, its face towards -y. The more dots, the more hours."""
    with at(size=size):
        with at(0, 0, 0.46, tilt=90):
            paper = slab(rounded(1.5, 0.92, 0.16), 0, 0.09, clay(colour, 0.4, 0.3), 0.03)
            for side in (-1, 1):
                cut(paper, oval(0.22, 0.22, side * 0.75, 0), -1, 1)
            slab(rounded(1.02, 0.72, 0.12), 0.07, 0.115, clay("#FFFDF6", 0.5), 0.015)
        with at(0, -0.13, 0.48 if not dots else 0.54, size=1.05 if not dots else 0.85):
            emblem()
        for i in range(dots):
            ball(((i - (dots - 1) / 2) * 0.13, -0.115, 0.2), (0.045, 0.02, 0.045), clay(ORANGE, 0.4))


def by_the_pool():
    """With much sky, so that what stands in front is seen at once."""
    beside_the_water(1.1)
    hedge(-18, 18, 13, 1.1, blossom=WHITE)
    for x, y, height, lean in ((-4.4, 11, 3.7, -0.5), (-6.0, 12, 4.4, 0.5), (4.9, 11, 3.9, 0.5), (6.6, 12, 4.5, -0.4)):
        palm(x, y, height, lean=lean)
    cloud(-9, 60, 8.5, 2.4)
    cloud(15, 70, 11, 2.8)
    umbrella(-2.7, 7.9, size=1.15, height=1.9)
    lounger(-1.7, 7.9, 12)
    foliage((3.4, 8.6, 0.35), 0.6, blossom=PINK)


def intro():
    by_the_pool()
    with at(-0.98, 0.1, 0, turn=16):
        figure(
            {
                **CHEER,
                "left_elbow": (-0.42, -0.05, 1.14),
                "left_hand": (-0.5, -0.08, 1.46),
                "right_elbow": (0.42, -0.1, 0.98),
                "right_hand": (0.62, -0.26, 1.06),
            },
            **HOST_DRESSED,
            face="joy",
            look=6,
        )
    with at(0.52, 0.0, 0.46, turn=-8, roll=-7, size=1.12):
        a_pass(BLUE)
    for x, z, size, colour, turn in (
        (-0.36, 1.62, 0.11, YELLOW, 10),
        (1.62, 1.12, 0.17, "#FF5A7E", -16),
        (-1.56, 0.82, 0.12, "#FF5A7E", 16),
    ):
        heart((x, -0.3, z), size, plastic(colour), turn=turn, thick=0.36)
    camera((0, -5.6, 1.05), (0.06, 0.3, 0.95), lens=53, blur=1.4, focus=(0, 0, 1))
    shoot(WIDE, TALL, exposure=1.14)


def memberships():
    by_the_pool()
    for x, y, turn, size, colour, dots in (
        (-1.26, 0.0, 14, 0.64, "#2BB8EE", 1),
        (-0.16, 0.2, 3, 0.78, BLUE, 2),
        (1.1, 0.05, -12, 0.92, ORANGE, 4),
    ):
        with at(x, y, 0.02, turn, size=size):
            a_pass(colour, dots=dots)
    beach_ball(-0.72, -0.5, 0.13, 0.13)
    flamingo_ring(-1.3, 2.8, -0.04, turn=-130, size=0.9)
    camera((0, -5.6, 1.2), (0.02, 0.3, 0.68), lens=52, blur=1.4, focus=(0, 0, 0.6))
    shoot(WIDE, TALL, exposure=1.14)


def how_guest_become_members():
    by_the_pool()
    with at(-0.92, 0.1, 0, turn=32):
        figure(
            {
                "right_elbow": (0.36, -0.22, 0.94),
                "right_hand": (0.4, -0.5, 1.04),
                "left_elbow": (-0.38, -0.04, 0.84),
                "left_hand": (-0.24, -0.2, 0.78),
            },
            **HOST_DRESSED,
            face="happy",
            look=8,
        )
    with at(0.0, -0.3, 0.84, turn=4, roll=-8, size=0.56):
        a_pass(BLUE)
    with at(0.92, 0.1, 0, turn=-30):
        figure(
            {
                "left_elbow": (-0.36, -0.22, 0.94),
                "left_hand": (-0.42, -0.48, 1.04),
                "right_elbow": (0.44, -0.05, 1.14),
                "right_hand": (0.52, -0.08, 1.46),
            },
            **GUEST,
            bottom=YELLOW,
            face="joy",
            look=-6,
        )
        swim_ring(0, 0, 0.66, ORANGE, 0.62)
    heart((0.02, -0.2, 1.62), 0.17, plastic("#FF5A7E"), turn=6, thick=0.36)
    camera((0, -5.6, 1.05), (0.03, 0.3, 0.95), lens=55, blur=1.4, focus=(0, 0, 1))
    shoot(WIDE, TALL, exposure=1.14)
