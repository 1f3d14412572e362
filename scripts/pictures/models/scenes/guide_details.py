"""The small things that guests look for in a listing."""

from guide import *


def details_01():
    """Room for many."""
    in_the_water()
    behind()
    young = dict(skin="deep", bottom=BLUE, hair="short", hair_colour="#2A1F2B")
    blonde = dict(skin="fair", swimsuit=TEAL, hair="long", hair_colour="#DDA84F")
    crowd = (
        (-1.9, 0.85, 10, dict(DAD, bottom=ORANGE, face="joy"), 1),
        (-0.62, 1.5, 8, dict(MUM, swimsuit=YELLOW, face="closed"), 0),
        (0.16, 0.95, 0, dict(GUEST, bottom=TEAL, face="joy"), 1),
        (0.96, 1.55, -8, dict(FRIEND, swimsuit=BLUE, face="joy"), 1),
        (1.9, 0.95, -12, dict(HOST, swimsuit=PINK, face="closed"), 0),
        (-1.15, -0.15, 14, dict(young, face="joy"), 0),
        (1.1, -0.1, -14, dict(blonde, face="joy"), 1),
    )
    for x, y, turn, looks, up in crowd:
        rest = {"elbow": (0.4, -0.08, 0.92), "hand": (0.42, -0.28, 0.8)}
        with at(x, y, -0.68, turn=turn):
            figure(
                {**CHEER, "elbow": (0.4, -0.05, 1.12), "hand": (0.42, -0.08, 1.46)} if up else rest, **looks
            )
    duck_ring(-0.02, -0.75, 0.02, turn=-24, size=0.72)
    camera((0, -6.8, 1.6), (0, 0.4, 0.72), lens=54, blur=0.9, focus=(0, 0.3, 0.8))
    shoot(350, 262.5, exposure=1.22)


def details_02():
    """A bright washroom."""
    sky((0, "#FFFFFF"), (0.9, "#E8F7FB"), strength=0.75)
    panel((-3, -4.5, 4.2), (0, 0, 0.8), 2.4, 360, "#FFF1DC")
    fill_light(40, x=2)
    slab([(-9, -9), (9, -9), (9, 2), (-9, 2)], -0.2, 0, paving("#F6E3CF", 0.5))
    slab([(-9, 1.2), (9, 1.2), (9, 1.5), (-9, 1.5)], 0, 5, clay("#FFE1CC", 0.95))
    tiles = clay("#7FD3D6", 0.2, 0.6)
    box((0, 1.19, 0), (18, 0.03, 1.2), clay(WHITE, 0.7), 0)
    for i in range(18):
        for k in range(5):
            box((-3.0 + i * 0.34, 1.19, 0.0 + k * 0.24), (0.325, 0.04, 0.225), tiles, 0.012)
    box((0, 1.17, 1.2), (18, 0.1, 0.05), clay(WHITE, 0.4), 0.015)
    white = clay(WHITE, 0.15, 0.8)
    # Basin and mirror
    with at(-0.72, 0.85):
        wood = clay("#D69A62", 0.55, grain=0.15)
        box((0, 0, 0.1), (1.2, 0.6, 0.62), wood, 0.03)
        for x in (-0.29, 0.29):
            box((x, -0.3, 0.17), (0.54, 0.03, 0.48), clay("#E3AC77", 0.55, grain=0.15), 0.015)
            ball((x * 0.3, -0.335, 0.42), 0.025, clay(WHITE, 0.2))
        box((0, 0, 0.72), (1.28, 0.66, 0.06), white, 0.02)
        with at(0, -0.04, 0.78):
            lathe([(0, 0.04), (0.2, 0.05), (0.28, 0.15), (0.31, 0.15), (0.24, 0.0), (0, 0)], white)
        tube(
            [(0, 0.25, 0.78), (0, 0.25, 1.06), (0, 0.16, 1.1), (0, 0.06, 1.04)],
            0.024,
            clay("#F3C36A", 0.2, metal=0.7),
        )
        disc((0, 0.3, 1.74), 0.45, clay("#F3C36A", 0.3, metal=0.5), 0.05)
        disc((0, 0.27, 1.74), 0.405, clay("#CFEFFA", 0.06, 1.0, glow=0.2), 0.03)
        vase(-0.48, 0.08, 0.78, 0.7)
        folded_towels(0.45, 0.02, 0.78, (ORANGE, WHITE), size=0.5)
    # Its lid is down.
    with at(0.92, 0.55):
        box((0, 0.38, 0.42), (0.56, 0.24, 0.5), white, 0.07)
        box((0, 0.38, 0.91), (0.6, 0.28, 0.06), white, 0.025)
        ball((0, 0.36, 0.975), (0.05, 0.05, 0.02), clay("#F3C36A", 0.2, metal=0.7))
        lathe([(0, 0), (0.2, 0), (0.17, 0.12), (0.24, 0.36), (0.28, 0.42), (0, 0.42)], white)
        with at(0, -0.04, 0.42, size=(1, 1.22, 1)):
            lathe(
                [(0, 0.09), (0.24, 0.085), (0.29, 0.06), (0.3, 0.03), (0.29, 0), (0, 0)],
                clay("#FFF9F0", 0.2, 0.6),
            )
    pot(1.86, 0.5, 0.95, WHITE)
    with at(0.0, -0.25, 0.0):
        box((-0.5, 0, 0), (1.3, 0.62, 0.035), clay(TEAL, 0.98, grain=0.6, grain_size=40), 0.016)
    camera((0.1, -5.0, 1.35), (0.2, 0.3, 0.9), lens=58, blur=0.5, focus=(0, 0.6, 1))
    shoot(350, 262.5, exposure=1.06)


def details_03():
    """A first swim."""
    in_the_water()
    behind()
    with at(-0.72, 0.35, -0.66, turn=20):
        figure(
            {
                **arm("right", -0.1, -0.15, 0.28),
                "left_elbow": (-0.42, -0.06, 0.9),
                "left_hand": (-0.5, -0.26, 0.84),
            },
            **MUM,
            swimsuit=YELLOW,
            face="joy",
            nod=8,
            look=16,
        )
    duck_ring(0.2, -0.5, 0.02, turn=-40, size=0.8)
    with at(0.2, -0.46, -0.3, turn=-8, size=0.66):
        figure(
            {"elbow": (0.42, -0.06, 1.08), "hand": (0.5, -0.16, 1.32)},
            skin="deep",
            swimsuit=ORANGE,
            hair="short",
            hair_colour="#2A1F2B",
            face="joy",
        )
    # Armbands make brave.
    with at(1.3, 0.1, -0.5, turn=-20, size=0.8):
        figure(
            {"elbow": (0.42, -0.08, 0.96), "hand": (0.6, -0.16, 1.08)},
            skin="brown",
            swimsuit=PINK,
            hair="pigtails",
            hair_colour="#2A1F2B",
            face="joy",
            look=-8,
        )
        for side in (-1, 1):
            with at(side * 0.35, -0.05, 0.98, roll=side * 66):
                ring(0.1, 0.06, [plastic(ORANGE)], squash=1.5)
    beach_ball(1.95, -0.8, 0.06, 0.2)
    camera((0.2, -5.5, 1.3), (0.22, 0.2, 0.6), lens=62, blur=1.2, focus=(0, -0.2, 0.6))
    shoot(350, 262.5, exposure=1.22)


def details_04():
    """Who says that dogs may not have a raft?"""
    in_the_water()
    behind()
    airbed(-0.2, -0.15, 0.02, turn=72, colour=TEAL, size=1.0)
    with at(-0.3, -0.2, 0.1, turn=14):
        dog(size=1.2, look=6)
    with at(1.3, 0.45, -0.66, turn=-28):
        figure(
            {
                **arm("left", 0.75, 0.1, 0.3),
                "right_elbow": (0.44, -0.05, 1.1),
                "right_hand": (0.52, -0.08, 1.42),
            },
            **GUEST,
            bottom=ORANGE,
            face="joy",
            look=-10,
        )
    tennis_ball((-0.9, -1.25, 0.02), 0.09)
    swim_ring(-2.0, 1.2, 0.0, ORANGE, size=0.9)
    camera((0.1, -5.6, 1.35), (0.16, 0.2, 0.62), lens=62, blur=1.2, focus=(0, -0.2, 0.6))
    shoot(350, 262.5, exposure=1.22)


def details_05():
    """Saturday, towards evening."""
    sky((0, "#FFD9A0"), (0.12, "#FFB59A"), (0.34, "#EFA0C0"), (0.8, "#8E8BE0"), strength=0.95)
    sun((-0.5, 0.6, -0.6), 2.6, "#FFD6A8", 6)
    fill_light(120)
    bathing(rounded(10, 4.6, 0.9, 0, 4.4), colour="#F8D3B6")
    hedge(-14, 14, 10.4, 2.3, "#2FA06A", WHITE)
    for x, y, height, lean in ((-3.6, 8.4, 4.8, 0.5), (4.0, 8.2, 5.0, -0.5), (6.8, 9.4, 5.4, 0.4)):
        palm(x, y, height, lean=lean)
    for a, b in ((-5, 0), (0, 5)):
        string_lights((a, 2.6, 2.75), (b, 2.6, 2.75), 0.42, 11)
    # A table that waits for nobody.
    wood = clay("#D69A62", 0.55, grain=0.15)
    box((0, 0.25, 0.62), (2.2, 0.8, 0.07), wood, 0.03)
    for x in (-0.95, 0.95):
        box((x, 0.25, 0), (0.09, 0.6, 0.62), wood, 0.02)
    vase(0.5, 0.34, 0.69, 0.72)
    for x, colour in ((-0.46, ORANGE), (0.06, PINK), (0.86, YELLOW)):
        cocktail(x, 0.06, 0.69, colour, 0.95)
    with at(-0.82, 0.2, 0.69):
        lathe([(0, 0.03), (0.2, 0.04), (0.24, 0.06), (0.2, 0.0), (0, 0)], clay(WHITE, 0.3, 0.4))
        for i, c in enumerate(("#F2456B", "#FFC53D", "#7CC65C", "#F2456B", "#FF7A45")):
            ball((math.cos(i * 1.26) * 0.1, math.sin(i * 1.26) * 0.1, 0.09), 0.06, clay(c, 0.3, 0.4))
    people = (
        (-1.0, 0.95, 12, dict(GUEST, top=YELLOW, sleeves=0.4, face="joy"), 1),
        (0.0, 1.0, 0, dict(FRIEND, top=TEAL, sleeves=0.2, face="closed"), 0),
        (1.0, 0.95, -12, dict(DAD, top=ORANGE, sleeves=0.4, face="joy"), 1),
    )
    for x, y, turn, looks, up in people:
        with at(x, y, 0, turn=turn):
            figure({**CHEER} if up else {"elbow": (0.38, -0.06, 0.88), "hand": (0.2, -0.28, 0.8)}, **looks)
    camera((0, -5.4, 1.55), (0, 0.4, 1.02), lens=58, blur=1.2, focus=(0, 0.4, 1))
    shoot(350, 262.5, exposure=1.14, glow=0.14)


def details_06():
    afternoon(3.4, (-0.5, 0.6, -0.8))
    slab([(-60, -20), (60, -20), (60, 90), (-60, 90)], -0.4, -0.02, clay("#7CC65C", 1.0))
    slab([(-2.2, -12), (2.6, -12), (2.6, 5), (-2.2, 5)], -0.3, 0, paving("#F1E1D0", 0.7))
    grass((-6, -2.2), (-3, 6), blades=26000)
    grass((2.6, 6), (-3, 6), blades=22000)
    villa(-1.2, 5.0, wide=9)
    hedge(3.6, 12, 6.2, 2.0, "#3B9A50", WHITE)
    hedge(-14, -6.4, 6.2, 2.0, "#3B9A50", WHITE)
    palm(4.3, 4.6, 4.4, lean=0.4)
    palm(-3.9, 4.0, 4.0, lean=-0.4)
    for x in (-2.7, 3.0):
        foliage((x, 2.6, 0.3), 0.45, blossom=PINK)
    cloud(-13, 60, 24, 3)
    car(0.72, 1.0, turn=-32)
    with at(0.72, 1.0, 1.3, turn=-32):
        swim_ring(0, -0.1, 0.1, ORANGE, size=0.85)
        duck_ring(0, 0.5, 0.1, size=0.5, turn=20)
    with at(-1.12, 0.1, 0, turn=18):
        figure(
            {**CHEER, "right_elbow": (0.4, -0.04, 0.84), "right_hand": (0.42, -0.12, 0.6)},
            **GUEST,
            top=YELLOW,
            sleeves=0.4,
            bottom=BLUE,
            shoes=WHITE,
            face="joy",
            look=6,
        )
        with at(0.44, -0.12, 0.28):
            bag()
    camera((0.1, -6.2, 1.7), (0.06, 0.4, 0.86), lens=56, blur=1.0, focus=(0, 0.2, 0.8))
    shoot(350, 262.5, exposure=1.14)


def bag(colour=ORANGE):
    """For the beach; its handles end at a hand."""
    box((0, 0, -0.16), (0.42, 0.18, 0.34), clay(colour, 0.85), 0.05)
    box((0, 0, -0.06), (0.425, 0.185, 0.08), clay(WHITE, 0.85), 0.02)
    for y in (-0.06, 0.06):
        tube([(-0.12, y, 0.14), (-0.08, y, 0.3), (0.08, y, 0.3), (0.12, y, 0.14)], 0.016, clay(WHITE, 0.8))
    tube([(-0.14, 0, 0.17), (0.12, 0, 0.19)], 0.055, clay(TEAL, 0.95))


def details_07():
    """The key is where the message said."""
    afternoon(3.3, (-0.5, 0.6, -0.8))
    slab([(-60, -20), (60, -20), (60, 90), (-60, 90)], -0.4, 0, paving("#F3DCBB", 0.8))
    slab([(-9, 1.5), (9, 1.5), (9, 1.9), (-9, 1.9)], 0, 5, clay("#FFF4E2", 0.95))
    timber = clay("#C98A52", 0.7)
    for i in range(30):
        box((1.35 + i * 0.2, 1.47, 0), (0.16, 0.1, 5), timber, 0.01)
    with at(-0.35, 1.45):
        box((0, 0, 0), (1.36, 0.14, 2.46), clay(WHITE, 0.6), 0.03)
        box((0, -0.05, 0), (1.16, 0.12, 2.34), clay(ORANGE, 0.45, 0.2), 0.02)
        for z in (0.22, 0.92, 1.62):
            box((0, -0.1, z), (0.86, 0.04, 0.54), clay("#FF8F60", 0.45, 0.2), 0.015)
        tube([(0.44, -0.2, 1.0), (0.44, -0.2, 1.24)], 0.026, clay("#F3C36A", 0.2, metal=0.7))
        box((0, -0.6, 0), (1.3, 0.7, 0.04), clay("#C9965A", 0.98, grain=0.6, grain_size=40), 0.015)
    # A box with a code
    with at(0.92, 1.44, 1.2, size=1.3):
        box((0, 0, 0), (0.3, 0.1, 0.44), clay(NAVY, 0.4, 0.3), 0.03)
        for i in range(9):
            ball(
                (-0.075 + i % 3 * 0.075, -0.055, 0.3 - i // 3 * 0.085),
                (0.026, 0.014, 0.026),
                clay("#BFE8FF", 0.3, glow=0.5),
            )
        ball((0.0, -0.055, 0.395), (0.02, 0.012, 0.02), clay("#35D07F", 0.3, glow=1.2))
    lantern(-1.5, 1.2, size=1.5, strength=3)
    pot(1.75, 1.05, 1.15, WHITE)
    pot(-1.9, 0.9, 1.2)
    with at(0.4, 0.62, 0, turn=66):
        figure(
            {
                **arm("left", 0.9, 0.9, 1.42),
                "right_elbow": (0.38, 0.0, 0.84),
                "right_hand": (0.36, -0.1, 0.62),
            },
            **FRIEND,
            top=TEAL,
            sleeves=0.4,
            bottom="#FFFDF6",
            trousers=0.6,
            shoes=ORANGE,
            face="joy",
            look=-16,
        )
    with at(-0.3, 0.3, 0.17, turn=12, size=1.1):
        bag(YELLOW)
    camera((0.1, -5.5, 1.35), (0.02, 0.3, 1.02), lens=60, blur=0.8, focus=(0.2, 0, 1))
    shoot(350, 262.5, exposure=1.08)
