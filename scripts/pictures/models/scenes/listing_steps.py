"""What a host sees while they list their space: its guests, and the place that it is going to be."""

from little import *


def face(draw, place=(0, -4.6, 1.0), target=(0, 0, 0.72), **finish):
    """Small and round, so it shows little more than a face."""
    draw()
    camera(place, target, lens=72, blur=1.0, focus=(0, 0, 0.8))
    shoot(108, 108, **{"exposure": 1.1, **finish})


def wellness():
    def draw():
        afternoon(3.2, (-0.5, 0.62, -0.8))
        bathing(rounded(8.4, 9, 1.0, 0, -0.2), shallow="#B8F5EE", deep="#4FD0D6")
        hedge(-12, 12, 7.4, 2.6, "#2FA06A", "#FFFFFF")
        with at(0, 0, -0.92, turn=8):
            figure(
                {"elbow": (0.44, 0.04, 0.92), "hand": (0.62, -0.1, 0.94)},
                skin="brown",
                swimsuit=TEAL,
                hair="bun",
                hair_colour="#2A1F2B",
                face="closed",
                look=-4,
            )
        for x, y in ((-0.34, -0.72), (0.3, -0.86), (0.44, -0.6)):
            blossom((x, y, -0.03), 0.11, PINK)
        steam(0, 0.8, 0, 1.5, 1.7, 0.3, "#FFFFFF")

    face(draw, target=(0, 0, 0.3), place=(0, -3.3, 0.75))


def family():
    def draw():
        in_the_water()
        hedge(-12, 12, 8.4, 2.4)
        with at(-0.36, 0.3, -0.62, turn=14):
            figure({**CHEER, "right_elbow": (0.42, -0.1, 0.9), "right_hand": (0.56, -0.3, 0.98)}, **DAD, face="joy")
        duck_ring(0.42, -0.25, 0.0, turn=-34, size=0.78)
        with at(0.42, -0.2, -0.42, turn=-10, size=0.74):
            figure(
                {"elbow": (0.4, -0.02, 1.16), "hand": (0.46, -0.05, 1.46)},
                skin="tan",
                swimsuit=PINK,
                hair="pigtails",
                hair_colour="#4A2A1E",
                face="joy",
            )

    face(draw, target=(0.07, 0, 0.36), place=(0.07, -3.7, 0.85))


def friends():
    def draw():
        in_the_water()
        palm(-2.0, 6.4, 4.2, lean=0.5)
        palm(2.4, 7.0, 4.6, lean=-0.4)
        with at(-0.4, 0.25, -0.62, turn=12):
            figure(
                {**CHEER, "right_elbow": (0.4, -0.1, 0.86), "right_hand": (0.3, -0.34, 0.9)},
                **GUEST,
                bottom=YELLOW,
                face="joy",
                shades=NAVY,
                lean=-5,
            )
        with at(0.42, 0.3, -0.64, turn=-12):
            figure({**CHEER}, **FRIEND, swimsuit=BLUE, face="joy", lean=6)
        beach_ball(0.02, -0.6, 0.06, 0.22)

    face(draw, target=(0.02, 0, 0.42), place=(0.02, -3.8, 0.85))


def events():
    def draw():
        sky((0, "#FFC59A"), (0.12, "#F79DA6"), (0.35, "#A98BDD"), (0.8, "#5367C9"), strength=0.9)
        sun((-0.5, 0.5, -0.6), 1.2, "#FFD2A6", 12)
        fill_light(110)
        slab([(-40, -20), (40, -20), (40, 60), (-40, 60)], -0.4, 0.0, paving("#E9C3AE"))
        hedge(-9, 9, 4.6, 2.2, "#2FA06A", "#FFFFFF")
        string_lights((-2.6, 2.2, 1.75), (0, 2.2, 1.6), 0.22, 8)
        string_lights((0, 2.2, 1.6), (2.6, 2.2, 1.75), 0.22, 8)
        for x, z, c in ((-1.02, 1.28, ORANGE), (-0.74, 1.5, YELLOW), (0.86, 1.32, TEAL), (1.12, 1.56, PINK)):
            balloon(x, 0.9, z, c, 0.95, 1.2)
        # A cake of two storeys on a laid table.
        with at(0, 0, 0):
            lathe([(0, 0.42), (0.9, 0.42), (0.93, 0.39), (0.9, 0.0), (0, 0)], clay(WHITE, 0.9))
            for radius, low, high, colour in ((0.44, 0.44, 0.7, "#FFD9E4"), (0.29, 0.7, 0.93, "#FFF6E6")):
                lathe(
                    [(0, high), (radius - 0.03, high), (radius, high - 0.03), (radius, low), (0, low)],
                    clay(colour, 0.6),
                )
                for i in range(10):
                    a = i / 10 * TURN
                    ball((math.cos(a) * radius, math.sin(a) * radius, low + 0.02), 0.05, clay(PINK, 0.5))
            for x in (-0.11, 0, 0.11):
                tube([(x, 0, 0.93), (x, 0, 1.1)], 0.017, clay(TEAL, 0.4))
                ball((x, 0, 1.14), (0.022, 0.022, 0.04), lamp("#FFD27A", 12))
        cocktail(-0.66, -0.25, 0.42, ORANGE, 0.95)
        cocktail(0.64, -0.3, 0.42, PINK, 0.95)

    face(draw, target=(0, 0, 0.86), place=(0, -3.7, 1.35), glow=0.14)


def child_party():
    def draw():
        afternoon(3.2, (-0.55, 0.42, -0.8))
        lawn(blades=40000)
        hedge(-12, 12, 6.6, 2.0, "#3B9A50", "#FFFFFF")
        for x, z, c in ((-0.82, 1.0, ORANGE), (-0.62, 1.4, TEAL), (0.72, 1.08, PINK), (0.9, 1.46, YELLOW)):
            balloon(x, 0.5, z, c, 1.0, 1.3)
        with at(0, 0, -0.36, turn=-4):
            figure(
                {"elbow": (0.42, -0.05, 1.1), "hand": (0.5, -0.08, 1.42)},
                skin="tan",
                top=YELLOW,
                sleeves=0.4,
                bottom=BLUE,
                hair="bob",
                hair_colour="#4A2A1E",
                hat="party",
                hat_colour=PINK,
                face="joy",
            )
        for i in range(60):
            place = (random.uniform(-1.2, 1.2), random.uniform(-0.4, 0.8), random.uniform(0.4, 1.9))
            box(
                place,
                (0.05, 0.032, 0.006),
                clay(random.choice((ORANGE, YELLOW, TEAL, PINK, WHITE)), 0.5, glow=0.15),
                0,
                turn=[random.uniform(0, 360) for _ in range(3)],
            )

    face(draw, target=(0, 0, 0.98), place=(0, -3.5, 1.1))


def pet_swim():
    def draw():
        in_the_water()
        hedge(-12, 12, 8.4, 2.4)
        swim_ring(0, 0, 0.02, ORANGE, size=1.08, second=WHITE)
        with at(0, 0.02, -0.3, turn=-10):
            dog(size=1.12, look=4)
        tennis_ball((-0.62, -0.62, 0.03), 0.085)

    face(draw, target=(0, 0, 0.36), place=(0, -2.9, 0.95))


def little_house():
    """Of the same make as the villa, but one sees all of it."""
    box((0, 0, 0), (2.9, 1.7, 1.5), clay("#FFF8EC", 0.9), 0.03)
    for side in (-1, 1):
        with at(0, side * 0.52, 1.86, tilt=side * -32):
            box((0, 0, 0), (3.3, 1.5, 0.13), clay(ORANGE, 0.6), 0.03)
    for y in (-0.85, 0.72):
        slab([(-1.45, y), (1.45, y), (1.45, y + 0.13), (-1.45, y + 0.13)], 1.4, 1.52, clay("#FFF8EC", 0.9))
    for x in (-0.86, 0.1):
        box((x, -0.86, 0.32), (0.72, 0.06, 0.9), clay(WHITE, 0.6), 0.02)
        box((x, -0.89, 0.38), (0.6, 0.05, 0.78), glass("#9ADAF2"), 0.01)
    box((0.98, -0.87, 0), (0.52, 0.07, 1.15), clay(TEAL, 0.5), 0.02)
    ball((0.82, -0.93, 0.56), 0.035, clay(YELLOW, 0.2, metal=1.0))


def onboarding_home():
    """A garden on its own ground, to stand on any colour."""
    sky((0, "#F4FAFD"), (0.4, "#DDF1FB"), (0.9, "#B9E2F8"), strength=0.9, ground="#CFEAF6")
    sun((-0.45, 0.7, -0.8), 3.0, "#FFF1DC", 6)
    fill_light(60)
    ground = rounded(6.6, 5.6, 0.9)
    hole = rounded(3.3, 1.9, 0.6, -0.5, -1.25)
    lawn_ = slab(ground, -0.5, 0.0, clay("#7CC65C", 0.95, grain=0.25, grain_size=30), 0.08)
    cut(lawn_, grown(hole, 0.3), -2, 1)
    earth = slab(grown(ground, -0.04), -0.9, -0.46, clay("#E2B07E", 0.9), 0.1)
    cut(earth, grown(hole, 0.28), -2, 1)
    edge = slab(grown(hole, 0.34), -0.4, 0.05, clay("#FFFDF6", 0.7), 0.03)
    cut(edge, hole, -2, 1)
    pool(hole, 0.7, -0.08, "#A6F3F2", "#2CBCE2", surface_paint("#C2F3F7", 0.07, 1.3), net=0.5, scale=0.9)
    with at(0.2, 1.4, 0):
        little_house()
    palm(-2.5, 1.2, 2.7, lean=-0.35)
    palm(2.65, -0.2, 2.1, lean=0.3)
    umbrella(2.05, -1.5, size=0.82, height=1.5)
    with at(size=0.62):
        lounger(3.1, -3.1, 24)
    swim_ring(-1.05, -1.35, 0.0, PINK, size=0.72)
    for x, y in ((-2.7, -0.2), (-2.55, 2.3), (2.5, 2.3), (-2.8, -2.3)):
        foliage((x, y, 0.2), 0.32, blossom=PINK, leaves=300, size=0.1)
    camera((4.6, -12.5, 8.4), (0.05, 0.1, 0.62), lens=62)
    shoot(187, 160, transparent=True, exposure=1.0)


def onboarding_home_new():
    """The place before anybody has photographed it."""
    in_the_water()
    behind()
    flamingo_ring(-1.25, 1.2, 0.0, turn=-40, size=0.95)
    beach_ball(1.3, 0.5, 0.06, 0.24)
    airbed(1.5, 2.2, 0.02, turn=62)
    camera((0, -5.2, 1.75), (0, 2.4, 0.55), lens=36, blur=0.4, focus=(0, 2, 0))
    shoot(358, 190, exposure=1.1)


def onboarding_photos():
    """A host takes the picture that guests will see first."""
    beside_the_water(0.9)
    behind(umbrellas=True)
    flamingo_ring(0.9, 2.6, 0.0, turn=-40, size=0.9)
    with at(-0.7, -0.2, 0, turn=112):
        figure(
            {
                "elbow": (0.34, -0.24, 1.0),
                "hand": (0.16, -0.46, 1.24),
            },
            **HOST_DRESSED,
            face="happy",
        )
        with at(0, -0.56, 1.3, roll=90):
            phone((0, 0, 0.13), size=1.5)
    camera((0.3, -4.4, 1.5), (0.3, 0.9, 0.86), lens=42, blur=0.8, focus=(-0.7, -0.2, 1.2))
    shoot(300, 200, exposure=1.1)


def gallery():
    """Three photos that wait for their places."""

    def photo(sky_, sea, land):
        plate(1.5, 1.18, clay(WHITE, 0.5), 0.07, 0.12)
        plate(1.32, 0.9, clay(sky_, 0.6), 0.03, 0.07, y=-0.06, z=0.06)
        plate(1.32, 0.42, clay(sea, 0.4, 0.3), 0.03, 0.07, y=-0.075, z=-0.18)
        ball((0.34, -0.11, 0.28), (0.13, 0.03, 0.13), clay(YELLOW, 0.5))
        ball((-0.36, -0.115, 0.02), (0.3, 0.03, 0.2), clay(land, 0.7))

    def draw():
        with at(-0.42, 0.25, 0.08, roll=-13):
            photo("#FFD9C2", "#F79DA6", "#B45FA0")
        with at(0.44, 0.12, 0.12, roll=11):
            photo("#CDEBFA", "#7CC65C", "#3FA04E")
        with at(0.02, -0.08, -0.12, roll=-2):
            photo("#BFE6F5", "#2CBCE2", "#2F9A4F")

    sky((0, "#F4FAFD"), (0.4, "#DDF1FB"), (0.9, "#B9E2F8"), strength=0.85, ground="#E6EEF2")
    sun((-0.45, 0.75, -0.75), 2.5, "#FFF1DC", 8)
    fill_light(45)
    draw()
    soft_shadow(0, 0.1, -0.86, 1.1, 0.4)
    camera((0, -8, 1.6), (0, 0, -0.02), lens=102)
    shoot(200, 140, transparent=True, exposure=0.98)
