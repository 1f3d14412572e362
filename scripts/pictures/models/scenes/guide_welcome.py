"""How a booking comes about: found, asked for, enjoyed and paid."""

from guide import *


def welcome_step_1():
    afternoon(3.2, (-0.5, 0.6, -0.8))
    lawn()
    hedge(-12, 12, 6.6, 1.9, "#3B9A50", WHITE)
    tree(-4.4, 6.2, 4.6, "#4FAE4E")
    palm(3.9, 5.4, 4.4, lean=0.5)
    cloud(-13, 60, 19, 3)
    cloud(13, 70, 22, 3)
    # A phone as tall as she is, with a pool in it.
    with at(-0.55, 0.5, 0, turn=9):
        with at(0, 0, 1.06, tilt=90):
            rim(rounded(1.36, 2.12, 0.2), rounded(1.2, 1.96, 0.13), -0.1, 0.36, clay(NAVY, 0.35, 0.4))
            slab(rounded(1.22, 1.98, 0.14), -0.08, 0.02, clay("#8FDCF8", 0.9, glow=0.35))
        box((0, -0.17, 0.09), (1.2, 0.3, 0.42), clay(WHITE, 0.6), 0.02)
        box((0.0, -0.34, 0.19), (0.94, 0.08, 0.2), clay(ORANGE, 0.4), 0.09)
        box(
            (0, -0.17, 0.5),
            (1.2, 0.3, 0.3),
            basin_paint("#49CDEB", "#1FA6DC", 0.8, 0.3, scale=5, net=0.42, glow=0.14),
            0,
        )
        box((0, -0.06, 0.78), (1.2, 0.1, 0.1), clay("#FBE6C8", 0.8), 0.01)
        with at(0.33, -0.07, 0.84, size=0.2):
            palm(0, 0, 3.4, lean=0.4, fronds=13)
        with at(-0.3, -0.09, 0.86, size=0.25):
            umbrella(0, 0, height=2.1, size=1.0)
        flamingo_ring(0.06, -0.22, 0.85, turn=-50, size=0.26)
        ball((-0.1, -0.04, 1.72), (0.13, 0.04, 0.13), clay("#FFE07A", 0.5, glow=0.4))
        heart((0.42, -0.36, 1.86), 0.12, plastic("#FF4E74"), thick=0.4)
    with at(0.92, 0.1, 0, turn=-34):
        figure(
            {
                "left_elbow": (-0.4, -0.22, 0.94),
                "left_hand": (-0.42, -0.52, 0.98),
                "right_elbow": (0.44, 0.0, 0.86),
                "right_hand": (0.3, -0.16, 0.72),
                "right_foot": (0.16, 0.06, 0.06),
            },
            **GUEST,
            top=YELLOW,
            sleeves=0.4,
            bottom=BLUE,
            trousers=0.5,
            shoes=WHITE,
            face="joy",
            look=-10,
        )
    camera((0.1, -5.7, 1.25), (0.08, 0.3, 0.98), lens=60, blur=1.2, focus=(0, 0, 1))
    shoot(350, 262.5, exposure=1.12)


def welcome_step_2():
    beside_the_water()
    behind(1.6, far=3)
    with at(-0.85, 0.1, 0, turn=22):
        figure(
            {
                "right_elbow": (0.4, -0.16, 0.96),
                "right_hand": (0.5, -0.36, 1.2),
                "left_elbow": (-0.38, -0.04, 0.84),
                "left_hand": (-0.24, -0.2, 0.78),
            },
            **HOST_DRESSED,
            face="happy",
            look=14,
        )
    # Who asks for a day at the pool.
    for x, y, z, turn, ground, looks in (
        (0.72, 0.55, 1.0, -14, "#FFD9A0", dict(FRIEND, face="happy")),
        (0.52, 0.0, 0.34, -10, "#BFE8FF", dict(GUEST, face="joy")),
    ):
        with at(x, y, z, turn):
            card(1.5, 0.66, corner=0.16)
            portrait((-0.45, -0.12, 0.33), 0.24, ground, **looks)
            disc((0.13, -0.13, 0.33), 0.17, clay("#F1E7E4", 0.5), 0.08)
            cross((0.13, -0.19, 0.33), 0.17, clay("#E2506A", 0.5))
            disc((0.52, -0.13, 0.33), 0.17, clay("#22B573", 0.4, 0.3), 0.08)
            tick((0.52, -0.19, 0.33), 0.2, clay(WHITE, 0.5))
    camera((0, -5.6, 1.35), (0.06, 0.3, 0.92), lens=62, blur=1.4, focus=(0, 0, 1))
    shoot(350, 262.5, exposure=1.14)


def welcome_step_3():
    in_the_water()
    behind()
    flamingo_ring(-1.08, -0.35, 0.03, turn=62, size=0.95)
    with at(-1.08, -0.32, -0.4, turn=10, size=0.95):
        figure(
            {**CHEER, "left_elbow": (-0.42, -0.05, 0.9), "left_hand": (-0.5, -0.26, 0.82)},
            **FRIEND,
            swimsuit=BLUE,
            face="joy",
            look=8,
        )
    with at(1.2, 0.2, -0.7, turn=-16):
        figure(
            {
                "left_elbow": (-0.42, -0.05, 1.12),
                "left_hand": (-0.5, -0.12, 1.42),
                "right_elbow": (0.42, -0.1, 0.94),
                "right_hand": (0.56, -0.3, 1.0),
            },
            **DAD,
            bottom=ORANGE,
            face="joy",
            look=-10,
        )
    # The jump that everybody remembers.
    with at(0.16, 1.1, 0.62, turn=6, tilt=-6):
        figure(
            {
                "hip": (0.1, -0.04, 0.62),
                "knee": (0.2, -0.36, 0.66),
                "foot": (0.16, -0.3, 0.32),
                "elbow": (0.46, -0.04, 1.16),
                "hand": (0.58, -0.06, 1.46),
            },
            **GUEST,
            bottom=YELLOW,
            face="joy",
        )
    beach_ball(0.42, -1.0, 0.08, 0.22)
    camera((0.1, -6.1, 1.3), (0.05, 0.3, 0.94), lens=58, blur=1.1, focus=(0, 0, 0.8), shift=(0, -0.03))
    shoot(350, 262.5, exposure=1.22)


def piggy(colour="#FF8FAE"):
    """Looks along -y."""
    skin, dark = plastic(colour), clay(NAVY, 0.1, 1)
    ball((0, 0.05, 0.52), (0.46, 0.56, 0.44), skin)
    for side in (-1, 1):
        for y in (-0.24, 0.34):
            tube([(side * 0.24, y, 0.3), (side * 0.25, y, 0.08)], [0.13, 0.11], skin)
        ball((side * 0.25, -0.3, 0.9), (0.1, 0.05, 0.13), plastic("#FF6F97"), (0, side * 24, 0))
        ball((side * 0.17, -0.46, 0.66), (0.036, 0.03, 0.05), dark)
    ball((0, -0.53, 0.54), (0.16, 0.1, 0.12), plastic("#FFB0C6"))
    for side in (-1, 1):
        ball((side * 0.055, -0.625, 0.55), (0.024, 0.02, 0.038), plastic("#D94F78"))
    box((0, 0.02, 0.945), (0.07, 0.3, 0.03), clay("#9C2F55", 0.6), 0.012)


def welcome_step_4():
    beside_the_water()
    behind(1.6, far=3)
    with at(0.62, -0.25, 0, turn=-20, size=1.12):
        piggy()
    for x, y, z, turn, roll in (
        (0.6, -0.22, 1.3, 20, 0),
        (0.42, -0.1, 1.72, -30, 20),
        (0.86, 0.0, 1.98, 40, -20),
    ):
        coin((x, y, z), 0.15, turn, 78, roll)
    for x, y, n in ((1.42, -0.1, 4), (1.2, -0.62, 2), (-0.02, -0.72, 1)):
        for k in range(n):
            coin((x + 0.015 * (k % 2), y, 0.03 + k * 0.058), 0.16, k * 40)
    with at(-0.72, 0.1, 0, turn=16):
        figure(
            {**CHEER, "right_elbow": (0.44, -0.1, 1.12), "right_hand": (0.56, -0.2, 1.4)},
            **HOST_DRESSED,
            face="joy",
            look=8,
            lean=-5,
        )
    camera((0, -5.6, 1.3), (0.12, 0.3, 0.92), lens=62, blur=1.4, focus=(0, 0, 1))
    shoot(350, 262.5, exposure=1.14)


def welcome_tip():
    beside_the_water(1.1, 14)
    behind(2.6, far=3)
    umbrella(-1.05, 0.75, (TEAL, WHITE), 2.15, 1.3, tilt=4)
    with at(0.1, 0.1, 0, turn=-54):
        chaise()
        figure(
            RECLINING,
            **HOST,
            top=TEAL,
            sleeves=0.35,
            bottom="#FFFDF6",
            trousers=0.5,
            shades=NAVY,
            nod=-12,
            look=16,
        )
    with at(1.35, -0.25):
        tube([(0, 0, 0), (0, 0, 0.42)], 0.03, clay("#C98A52", 0.6))
        disc((0, 0, 0.44), 0.26, clay(WHITE, 0.5), 0.05, tilt=-90)
        cocktail(0, 0, 0.465, ORANGE, 1.15)
    flamingo_ring(1.9, 3.2, 0.0, turn=-40, size=0.9)
    camera((0.1, -5.3, 1.4), (0.16, 0.3, 0.8), lens=54, blur=1.3, focus=(0, 0, 0.7))
    shoot(350, 197, exposure=1.14)
