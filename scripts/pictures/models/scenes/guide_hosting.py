"""A booking from the first question to the goodbye."""

from guide import *


def hosting_01():
    """At home, on the sofa: the question takes the upper right."""
    sky((0, "#FFF3E6"), (0.5, "#FFE3CF"), (0.9, "#FFD9C4"), strength=0.7)
    panel((-3.5, -4.5, 4.5), (0, 0, 0.8), 2.6, 420, "#FFE9CF")
    fill_light(50, x=2)
    slab([(-9, -9), (9, -9), (9, 2), (-9, 2)], -0.2, 0, clay("#E8B98A", 0.6, grain=0.1))
    slab([(-9, 1.5), (9, 1.5), (9, 1.8), (-9, 1.8)], 0, 5, clay("#FFC3A8", 0.95))
    box((0, 1.47, 0), (18, 0.06, 0.16), clay(WHITE, 0.6), 0.01)
    with at(0, -0.35, 0.012):
        lathe([(0, 0.02), (1.75, 0.02), (1.8, 0)], clay("#FFF4E4", 0.98, grain=0.5, grain_size=40))
    sofa, cushion = clay(BLUE, 0.9, grain=0.12, grain_size=60), clay(
        "#1B84DB", 0.9, grain=0.12, grain_size=60
    )
    with at(-0.35, 0.62):
        box((0, 0.1, 0.1), (2.3, 0.95, 0.32), sofa, 0.1)
        box((0, 0.48, 0.2), (2.3, 0.3, 0.92), sofa, 0.14)
        for x in (-0.5, 0.5):
            box((x, -0.02, 0.38), (0.98, 0.8, 0.18), cushion, 0.08)
        for x in (-1.2, 1.2):
            box((x, 0.08, 0.1), (0.28, 0.98, 0.62), sofa, 0.13)
        box((0.78, 0.22, 0.56), (0.46, 0.16, 0.44), clay(YELLOW, 0.9), 0.075, turn=(-16, 0, 14))
    with at(-0.62, 0.36, 0.54, turn=12):
        legs = {"knee": (0.13, -0.42, 0.13), "foot": (0.15, -0.46, -0.43)}
        figure(
            {**SITTING, **legs, "elbow": (0.32, -0.06, 0.36), "hand": (0.1, -0.34, 0.5)},
            **FRIEND,
            top=ORANGE,
            sleeves=0.9,
            bottom="#FFFDF6",
            trousers=0.92,
            shoes=TEAL,
            face="joy",
            nod=9,
        )
        phone((0, -0.4, 0.6), turn=180, tilt=-16, colour=TEAL)
    pot(1.62, 1.0, 1.2, WHITE)
    with at(0.9, 1.46, 1.62):
        box((0, 0, 0), (0.74, 0.05, 0.56), clay(WHITE, 0.5), 0.02)
        with at(0, -0.04, 0.26, size=0.95):
            emblem()
    camera((0.1, -5.0, 1.3), (0.08, 0.3, 0.98), lens=62, blur=1.0, focus=(-0.6, 0, 1))
    shoot(350, 262.5, exposure=1.1)


def hosting_03():
    beside_the_water()
    behind(1.6, umbrellas=False, far=3)
    with at(-0.5, 0, 0, turn=8, size=1.08):
        figure(
            {
                "left_elbow": (-0.46, -0.04, 1.1),
                "left_hand": (-0.56, -0.1, 1.44),
                "right_elbow": (0.38, -0.14, 0.86),
                "right_hand": (0.26, -0.36, 0.98),
            },
            **HOST_DRESSED,
            face="joy",
            lean=-6,
        )
        phone((0.24, -0.42, 1.08), turn=168, tilt=-12)
    for x, y, z, c in ((1.0, 0.6, 1.5, ORANGE), (1.42, 0.8, 1.86, YELLOW), (1.62, 0.5, 1.36, PINK)):
        balloon(x, y, z, c, 1.1, 1.3)
    box((1.32, 0.6, 0), (0.34, 0.34, 0.3), clay(WHITE, 0.6), 0.03)
    for x in (0, 90):
        with at(1.32, 0.6, 0, turn=x):
            box((0, 0, 0), (0.07, 0.35, 0.305), clay(TEAL, 0.5), 0.01)
    for _ in range(50):
        place = (random.uniform(-1.8, 1.9), random.uniform(-0.6, 1.5), random.uniform(0.7, 2.3))
        paint = clay(random.choice((ORANGE, YELLOW, TEAL, PINK, WHITE)), 0.5, glow=0.15)
        box(place, (0.05, 0.032, 0.006), paint, 0, turn=[random.uniform(0, 360) for _ in range(3)])
    camera((0, -5.6, 1.35), (0.08, 0.3, 1.0), lens=62, blur=1.4, focus=(-0.4, 0, 1))
    shoot(350, 262.5, exposure=1.14)


def hosting_04():
    beside_the_water(0.9, 9)
    behind(1.6, umbrellas=False, far=2.6)
    for x, towel in ((-2.0, TEAL), (-0.9, ORANGE), (0.2, TEAL)):
        lounger(x, 7.4, 6, towel)
    umbrella(-1.45, 7.8, (TEAL, WHITE), size=1.2, height=2.2)
    # One last round with the net.
    start_, end = Vector((-0.98, -0.12, 1.16)), Vector((0.62, 1.75, 0.02))
    tube([start_, end], 0.024, clay(WHITE, 0.4))
    tube([start_, start_.lerp(end, 0.3)], 0.034, clay(ORANGE, 0.5))
    with at(end.x + 0.18, end.y + 0.2, 0.0):
        ring(0.3, 0.035, [clay(BLUE, 0.4)])
        lathe([(0, -0.07), (0.15, -0.05), (0.28, 0)], clay("#BFE8F6", 0.8))
    with at(-1.12, 0.1, 0, turn=62):
        figure(
            {**arm("left", *start_.lerp(end, 0.06)), **arm("right", *start_.lerp(end, 0.2))},
            **HOST_DRESSED,
            face="joy",
            look=-14,
        )
    with at(1.1, -0.1, 0, turn=-12):
        wood = clay("#C98A52", 0.6, grain=0.2)
        box((0, 0, 0.34), (1.0, 0.42, 0.06), wood, 0.02)
        for x in (-0.4, 0.4):
            box((x, 0, 0), (0.07, 0.36, 0.34), wood, 0.02)
        rolled_towels(-0.12, 0, 0.4, turn=0)
        duck_ring(0.34, -0.02, 0.47, size=0.26, turn=16)
    camera((0, -5.4, 2.0), (0.1, 0.8, 0.72), lens=58, blur=1.0, focus=(0, 0.3, 0.8))
    shoot(350, 262.5, exposure=1.14)


def hosting_05():
    afternoon(3.4, (-0.5, 0.6, -0.8))
    lawn((-5, 5), (-4, 5))
    for i in range(12):
        x = math.sin(i * 0.5) * 0.16
        slab(oval(0.86, 0.58, x, -3.6 + i * 0.78), 0, 0.06, clay("#F6E3CA", 0.9), 0.02)
    pickets(-9, 9, 1.6, (-1.0, 1.0))
    white = clay(WHITE, 0.65)
    for x in (-0.98, 0.98):
        box((x, 1.6, 0), (0.15, 0.15, 2.8), white, 0.02)
    box((0, 1.6, 2.75), (2.4, 0.2, 0.14), white, 0.03)
    for i, x in enumerate((-1.2, -0.85, -0.45, 0, 0.42, 0.82, 1.2)):
        foliage((x, 1.6, 3.02 + 0.1 * math.cos(x * 1.2)), 0.33, "#3B9A50", PINK, leaves=600, size=0.13)
    foliage((-1.25, 1.55, 2.5), 0.28, "#3B9A50", PINK, leaves=600, size=0.13)
    foliage((1.25, 1.55, 2.55), 0.28, "#3B9A50", PINK, leaves=600, size=0.13)
    for x in (-0.3, 0.3):
        tube([(x, 1.55, 2.76), (x, 1.55, 2.5)], 0.012, clay("#C98A52"))
    sign(0, 1.55, 2.24)
    with at(0.92, 1.66, 0, turn=-104):
        for i in range(5):
            box((-0.12 - i * 0.2, 0, 0.06), (0.14, 0.045, 0.86), clay(TEAL, 0.6), 0.015)
        for z in (0.22, 0.7):
            box((-0.52, 0.03, z), (1.0, 0.045, 0.08), clay(TEAL, 0.6), 0.01)
    hole = rounded(5, 2.6, 0.5, -0.2, 7.6)
    slab(grown(hole, 0.5), 0, 0.1, clay("#FFF6E6", 0.8), 0.02)
    slab(hole, 0, 0.11, basin_paint("#49CDEB", "#49CDEB", 0, 1, scale=1.2, net=0.35, glow=0.12))
    villa(2.4, 12)
    hedge(-16, -1.4, 11, 2.4)
    hedge(7.4, 16, 11, 2.4)
    palm(-2.9, 7.6, 4.6, lean=0.5)
    palm(3.8, 8.6, 5.0, lean=-0.5)
    foliage((-2.6, 2.5, 0.4), 0.75, blossom=YELLOW)
    foliage((2.7, 2.4, 0.4), 0.75, blossom=YELLOW)
    cloud(-13, 60, 24, 3)
    with at(-0.5, -0.4, 0, turn=170):
        figure(
            {
                "right_elbow": (0.44, 0.0, 0.84),
                "right_hand": (0.5, -0.12, 0.62),
                **arm("left", -0.1, -0.5, 1.72),
            },
            **GUEST,
            top=YELLOW,
            sleeves=0.4,
            bottom=BLUE,
            shoes=WHITE,
            look=30,
            face="joy",
        )
        swim_ring(0.62, 0, 0.62, ORANGE, size=0.66, roll=82)
    with at(0.5, -0.2, 0, turn=196):
        figure({"right_foot": (0.13, 0.1, 0.1)}, **FRIEND, swimsuit=PINK, look=-26, face="joy")
    camera((0.0, -7.6, 1.75), (0.02, 0.6, 1.36), lens=60, blur=0.9, focus=(0, 0.6, 1))
    shoot(350, 262.5, exposure=1.16, quality=70)


def hosting_06():
    """Seen from above: a garden with nobody else in it."""
    afternoon(3.6, (-0.5, 0.5, -0.85))
    hole = rounded(4.8, 3.5, 0.8, 0, 0.6)
    bathing(hole)
    hedge(-6, 6, 4.3, 2.6, "#3B9A50")
    for side in (-1, 1):
        with at(side * 4.1, 0, 0, turn=90):
            hedge(-4, 5, 0, 2.3, "#3B9A50")
    palm(-3.0, 3.2, 3.4, lean=0.4)
    lounger(2.2, 3.1, -10, TEAL)
    umbrella(2.9, 3.3, (TEAL, WHITE), height=2.1, size=1.05)
    pot(-2.0, 3.1, 0.9)
    airbed(-0.95, 0.75, 0.0, turn=58, colour=ORANGE, size=1.0)
    with at(-0.95, 0.75, 0.08, turn=58):
        figure(
            DRIFTING,
            **DAD,
            bottom=BLUE,
            shades=NAVY,
            nod=-52,
        )
    swim_ring(1.05, 0.2, 0.02, YELLOW, size=1.05)
    with at(1.05, 0.26, 0.0, turn=-24):
        figure(
            {
                **SITTING,
                "knee": (0.14, -0.42, 0.22),
                "foot": (0.16, -0.72, 0.04),
                "elbow": (0.42, 0.06, 0.36),
                "hand": (0.5, -0.12, 0.24),
            },
            **dict(MUM, hair="short"),
            swimsuit=PINK,
            face="closed",
            hat="straw",
            hat_colour="#F3CF86",
            nod=-14,
        )
    camera((0, -6.2, 5.0), (0.0, 0.95, 0.25), lens=56, blur=0.6, focus=(0, 0.4, 0.3))
    shoot(350, 262.5, exposure=1.18)


def hosting_07():
    """The host waters her flowers while the guests have the pool."""
    afternoon(3.6, (-0.5, 0.62, -0.8))
    bathing(rounded(9, 6, 0.9, 0, -2.4))
    behind(1.6, umbrellas=False, far=0.6)
    lounger(0.4, 3.6, 8)
    for x, c in ((-2.9, PINK), (-2.1, YELLOW)):
        foliage((x, 2.0, 0.34), 0.5, blossom=c)
    with at(-1.05, 1.7, 0, turn=-30):
        figure(
            {
                "left_elbow": (-0.38, -0.16, 0.9),
                "left_hand": (-0.4, -0.38, 0.82),
                **arm("right", -0.45, 1.5, 1.7),
            },
            **HOST_DRESSED,
            hat="straw",
            hat_colour="#F3CF86",
            face="joy",
            look=20,
        )
        with at(-0.42, -0.42, 0.52, turn=-70, size=0.9):
            can = clay(ORANGE, 0.35, 0.4)
            lathe([(0, 0), (0.15, 0), (0.15, 0.24), (0.1, 0.27), (0, 0.27)], can)
            tube([(0, -0.12, 0.08), (0, -0.28, 0.16), (0, -0.4, 0.32)], [0.035, 0.026, 0.03], can)
            tube([(0, 0.1, 0.25), (0, 0.06, 0.36), (0, -0.08, 0.26)], 0.018, can)
    with at(0.55, -1.0, -0.66, turn=10):
        figure(
            {
                "left_elbow": (-0.44, -0.12, 1.0),
                "left_hand": (-0.54, -0.26, 1.2),
                "right_elbow": (0.44, 0, 0.95),
                "right_hand": (0.6, -0.14, 0.86),
            },
            **DAD,
            bottom=BLUE,
            face="joy",
            look=-16,
        )
    with at(1.62, -0.7, -0.62, turn=-20):
        figure(
            {**CHEER, "left_elbow": (-0.44, -0.05, 1.0), "left_hand": (-0.62, -0.2, 0.98)},
            **GUEST,
            swimsuit=PINK,
            face="joy",
            look=-4,
        )
    beach_ball(-0.1, -1.5, 0.1, 0.2)
    camera((0.1, -7.5, 2.1), (0.22, 0.3, 0.62), lens=60, blur=0.6, focus=(0.4, 0, 0.6))
    shoot(350, 262.5, exposure=1.18)


def hosting_09():
    beside_the_water(1.6)
    behind(1.6, far=3.3)
    meet = (0.0, -0.12, 1.42)
    with at(-0.46, 0.1, 0, turn=44):
        figure(
            {**arm("right", *meet), "left_elbow": (-0.38, 0.02, 0.84), "left_hand": (-0.3, -0.1, 0.64)},
            **HOST_DRESSED,
            face="joy",
            look=8,
        )
    with at(0.54, 0.1, 0, turn=-44):
        figure(
            {
                **arm("left", 0.07, -0.12, 1.42),
                "right_elbow": (0.4, 0.0, 0.82),
                "right_hand": (0.42, -0.1, 0.62),
            },
            **GUEST,
            top=YELLOW,
            sleeves=0.4,
            bottom=BLUE,
            shoes=WHITE,
            face="joy",
            look=-8,
        )
        # Still around the neck.
        cloth = clay(ORANGE, 0.95, grain=0.3, grain_size=30)
        tube(
            [
                (-0.17, -0.2, 0.78),
                (-0.17, -0.13, 1.02),
                (-0.1, 0.07, 1.16),
                (0.1, 0.07, 1.16),
                (0.17, -0.13, 1.02),
                (0.17, -0.2, 0.78),
            ],
            0.06,
            cloth,
        )
    with at(1.42, 0.45, 0, turn=-20, size=0.74):
        figure(
            {**CHEER, "left_elbow": (-0.4, 0, 0.84), "left_hand": (-0.36, -0.12, 0.66)},
            skin="brown",
            swimsuit=TEAL,
            hair="pigtails",
            hair_colour="#2A1F2B",
            face="joy",
            look=-10,
        )
    swim_ring(-1.45, 0.75, 0.4, ORANGE, size=0.72, tilt=78, turn=14)
    heart((0.04, -0.1, 1.8), 0.12, plastic("#FF4E74"), thick=0.4)
    camera((0, -5.6, 1.35), (0.1, 0.3, 0.98), lens=60, blur=1.4, focus=(0, 0, 1))
    shoot(350, 262.5, exposure=1.14)


def hosting_10():
    """On the table by the pool, before anybody comes."""
    afternoon(3.2, (-0.55, 0.55, -0.8))
    with at(0, 1.5, -0.75):
        bathing(rounded(12, 6, 1, 0, 4.2))
        behind(1.6, far=4)
    wood = clay("#D69A62", 0.55, grain=0.15, grain_size=8)
    for i in range(6):
        box((0, -0.75 + i * 0.3, -0.07), (3.6, 0.285, 0.07), wood, 0.02)
    folded_towels(-0.62, 0.1, 0, turn=8, size=1.15)
    duck_ring(-0.62, 0.06, 0.5, turn=20, size=0.3)
    vase(0.68, 0.32, 0, 1.35)
    with at(0.1, -0.2, 0.01, turn=-8, tilt=-14):
        card(0.52, 0.4, corner=0.03, thick=0.025)
        heart((0, -0.045, 0.2), 0.11, plastic("#FF4E74"), thick=0.16)
    camera((0, -3.5, 1.05), (0.04, 0, 0.4), lens=62, blur=2.2, focus=(0, -0.1, 0.3))
    shoot(350, 262.5, exposure=1.14)
