"""A pool with a price, one that is photographed, and three who earn with theirs."""

from guide import *


def pricing_overlay():
    """Price labels go to both sides."""
    in_the_water()
    behind(0, umbrellas=False)
    for side, colour in ((-1, ORANGE), (1, TEAL)):
        umbrella(side * 2.5, 5.6, (colour, WHITE), size=1.25, height=2.2)
        lounger(side * 1.8, 5.5, side * -10, colour)
    flamingo_ring(0.0, 0.35, 0.03, turn=-52, size=1.08)
    with at(0.0, 0.4, -0.34, turn=-6):
        figure(
            {
                "left_elbow": (-0.44, -0.02, 0.92),
                "left_hand": (-0.5, -0.26, 0.84),
                "right_elbow": (0.44, -0.05, 1.12),
                "right_hand": (0.52, -0.08, 1.46),
            },
            **GUEST,
            swimsuit=YELLOW,
            face="joy",
        )
    camera((0, -7.4, 2.6), (0, 0.6, 0.56), lens=58, blur=0.8, focus=(0, 0.3, 0.6))
    shoot(350, 262.5, exposure=1.2)


def listing_tip():
    """A good photo is worth a few steps back."""
    beside_the_water(1.0, 12)
    behind(2.6, umbrellas=False, far=3)
    umbrella(0.5, 7.0, size=1.25, height=2.2)
    lounger(1.5, 7.0, -8)
    flamingo_ring(1.2, 1.75, 0.0, turn=-36, size=1.05)
    beach_ball(0.25, 2.6, 0.1, 0.24)
    with at(-0.98, -0.1, 0, turn=62):
        figure(
            {
                "shoulder": (0.21, -0.02, 1.03),
                "elbow": (0.34, -0.22, 0.96),
                "hand": (0.14, -0.46, 1.24),
                "left_foot": (-0.14, 0.08, 0.06),
                "left_knee": (-0.13, 0.02, 0.32),
                "right_foot": (0.14, -0.1, 0.06),
                "right_knee": (0.13, -0.08, 0.32),
            },
            **HOST_DRESSED,
            face="closed",
        )
        with at(0, -0.5, 1.32, size=1.45):
            photo_camera()
    camera((0.1, -5.5, 1.4), (0.1, 0.3, 0.9), lens=55, blur=1.0, focus=(-0.6, 0, 1))
    shoot(350, 197, exposure=1.14)


def _avatar(turn, blossoms, **looks):
    """So close that one knows the face at the size of a thumb."""
    afternoon(3.0, (-0.5, 0.62, -0.7))
    fill_light(75, "#FFE2C6")
    # A lawn would tint their chins.
    slab([(-30, -20), (30, -20), (30, 40), (-30, 40)], -0.4, 0.0, clay("#F6D9C0", 0.9))
    hedge(-8, 8, 7.2, 2.3, "#5DBB57", blossoms)
    for x in (-1.5, 1.6):
        foliage((x, 5.0, 0.9), 0.7, "#7CCB62", blossom=blossoms)
    with at(0, 0, 0, turn=turn):
        figure(**looks)
    camera((0, -4.2, 1.5), (0, 0, 1.36), lens=166, blur=7, focus=(0, -0.25, 1.4))
    order["samples"] *= 4
    shoot(120, 120, exposure=1.14)


def pro_avatar_1():
    _avatar(10, PINK, **MUM, top=YELLOW, sleeves=0.4, face="joy")


def pro_avatar_2():
    _avatar(-10, YELLOW, skin="tan", hair="short", hair_colour="#3E2A26", top=BLUE, sleeves=0.4)


def pro_avatar_3():
    _avatar(8, WHITE, skin="fair", hair="long", hair_colour="#C4662E", top=TEAL, sleeves=0.4, face="closed")
