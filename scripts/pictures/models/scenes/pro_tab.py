"""The tools that a host finds on the Pro tab, each above its card, and two small ones beside their rows."""

from little import *


def create_promo_code():
    def draw():
        with at(0.42, 0.3, 0.12, turn=-10, roll=13):
            coupon(BLUE)
        with at(-0.18, -0.1, 0.02, turn=-10, roll=-8):
            coupon(ORANGE)
            with at(-0.24, -0.2, 0):
                percent(0.78, clay(WHITE, 0.4))
            with at(0.68, -0.17, 0):
                heart((0, 0, 0), 0.15, clay(WHITE, 0.4), thick=0.3)
        coin((-1.5, -0.2, -0.56), 0.25, turn=24)
        coin((1.52, -0.2, 0.3), 0.2, turn=-30)
        sparkle(-1.5, 0.42, 0.26)
        sparkle(1.42, -0.46, 0.2, SEA)
        soft_shadow(0, 0.1, -0.92, 1.3, 0.4)

    spread(draw)


def a_pass(colour, is_front=False):
    """Its foot is at the origin."""
    with at(0, 0, 0.62):
        with at(tilt=90):
            paper = slab(rounded(1.7, 1.1, 0.18), 0, 0.12, clay(colour, 0.4, 0.3), 0.035)
            for side in (-1, 1):
                cut(paper, oval(0.26, 0.26, side * 0.85, 0), -1, 1)
            slab(rounded(1.2, 0.86, 0.14), 0.09, 0.15, clay("#FFFDF6", 0.5), 0.015)
        if is_front:
            with at(0, -0.17, 0.02, size=1.25):
                emblem()


def launch_pool_pass():
    def draw():
        with at(-0.5, 0.4, -0.62, turn=14, roll=-16, size=1.04):
            a_pass(SEA)
        with at(0.5, 0.35, -0.62, turn=-14, roll=16, size=1.04):
            a_pass(ORANGE)
        with at(0, -0.1, -0.86, size=1.14):
            a_pass(BLUE, is_front=True)
        duck_ring(1.3, -0.5, -0.7, turn=-32, size=0.68)
        beach_ball(-1.28, -0.5, -0.62, 0.27)
        sparkle(-1.76, 0.3, 0.2)
        sparkle(1.78, 0.4, 0.17, PINK)
        soft_shadow(0, 0.1, -0.9, 1.5, 0.5)

    spread(draw)


def kickboard(x, y, z, colour, turn=0.0):
    with at(x, y, z, turn):
        slab(rounded(0.44, 0.62, 0.16), 0, 0.09, clay(colour, 0.5), 0.03)


def host_swim_lessons():
    """A coach on the edge, and two who learn it."""

    def draw():
        hole = rounded(2.9, 1.5, 0.45, 0.48, 0)
        island(4.5, 2.2, "#F3DCBB", hole)
        with at(-1.5, -0.2, 0.04, turn=38, size=0.92):
            figure(
                {"right_elbow": (0.42, -0.14, 1.0), "right_hand": (0.62, -0.34, 1.12)},
                **HOST,
                top=ORANGE,
                sleeves=0.4,
                bottom=BLUE,
                face="joy",
            )
        for x, y, turn, board, looks in (
            (-0.1, -0.12, -16, YELLOW, dict(skin="brown", hair="curls", hair_colour="#2A1F2B", swimsuit=TEAL)),
            (1.14, 0.05, -26, PINK, dict(skin="fair", hair="pigtails", hair_colour="#B8582F", swimsuit=BLUE)),
        ):
            with at(x, y, -0.72, turn=turn, size=0.92):
                figure({"elbow": (0.26, -0.22, 0.88), "hand": (0.15, -0.44, 0.82)}, **looks, face="joy")
                kickboard(0, -0.58, 0.74, board)
        soft_shadow(0, 0, -0.56, 2.5, 1.25)

    spread(draw, wide=5.5, target=0.4, rise=7)


def host_experience():
    """A morning of yoga on the lawn."""

    def draw():
        island(5.0, 1.9, "#7CC65C")
        lotus = {
            **SITTING,
            "elbow": (0.36, -0.02, 0.36),
            "hand": (0.36, -0.24, 0.24),
            "knee": (0.4, -0.22, 0.08),
            "foot": (0.04, -0.36, 0.07),
            "toes": (0, -0.03, 0),
        }
        arms_up = {**lotus, "elbow": (0.36, 0.0, 0.84), "hand": (0.08, 0.0, 1.36)}
        for x, y, mat, pose, looks in (
            (-1.42, 0.1, YELLOW, lotus, dict(GUEST, top=PINK, bottom="#5B3FA0")),
            (0, -0.2, ORANGE, lotus, dict(HOST, top=TEAL, bottom="#FFFDF6")),
            (1.42, 0.1, SEA, lotus, dict(FRIEND, top=YELLOW, bottom=BLUE)),
        ):
            with at(x, y, 0.02):
                slab(rounded(1.16, 1.3, 0.06), 0, 0.05, clay(mat, 0.8), 0.02)
                with at(0, 0.1, 0.04, size=1.22):
                    figure(pose, **looks, trousers=0.9, face="closed")
        for x in (-2.2, -0.72, 0.72, 2.2):
            foliage((x, 0.72, 0.14), 0.22, blossom=PINK if abs(x) > 1 else WHITE, leaves=260, size=0.08)
        soft_shadow(0, 0, -0.56, 2.8, 1.2)

    spread(draw, wide=5.5, target=0.46, rise=4.2)


def story(colour, draw):
    """A tall picture in a white frame."""
    plate(0.98, 1.62, clay(WHITE, 0.5), 0.1, 0.17)
    plate(0.84, 1.48, clay(colour, 0.5), 0.05, 0.12, y=-0.08)
    with at(0, -0.16, 0):
        draw()


def download_social_templates():
    def with_heart():
        heart((0, 0, 0.2), 0.25, clay(WHITE, 0.4), thick=0.3)
        line(-0.22, -0.38, 0.44, clay(WHITE, 0.5), 0, 0.045)

    def with_sun():
        with at(0, 0, 0.14, size=1.12):
            emblem()
        line(-0.24, -0.38, 0.48, clay(ORANGE, 0.5), 0, 0.05)

    def with_ring():
        with at(0, 0, 0.2, tilt=90, size=0.42):
            ring(0.42, 0.17, [plastic(WHITE), plastic(ORANGE)], 8)
        line(-0.22, -0.38, 0.44, clay(WHITE, 0.5), 0, 0.045)

    def draw():
        with at(-0.86, 0.3, 0, turn=10, roll=-11, size=0.94):
            story(PINK, with_heart)
        with at(0.86, 0.3, 0, turn=-10, roll=11, size=0.94):
            story(SEA, with_ring)
        with at(0, -0.1, 0.02, size=1.08):
            story("#BDEBFB", with_sun)
        disc((0.5, -0.5, -0.62), 0.25, clay(BLUE, 0.35, 0.4), 0.14)
        arrow = clay(WHITE, 0.4)
        tube([(0.5, -0.6, -0.5), (0.5, -0.6, -0.72)], 0.035, arrow)
        tube([(0.4, -0.6, -0.64), (0.5, -0.6, -0.74), (0.6, -0.6, -0.64)], 0.035, arrow, steps=1)
        soft_shadow(0, 0.1, -0.95, 1.4, 0.4)

    spread(draw)


def download_postcard():
    """One side shows the pool, the other waits for a greeting."""

    def draw():
        with at(0.16, 0.3, 0.08, roll=5):
            plate(2.1, 1.36, clay("#FFF6E6", 0.6), 0.06, 0.08)
            for i in range(3):
                line(0.3, 0.1 - i * 0.2, 0.56, clay("#D9C7AE", 0.6), -0.07, 0.025)
            plate(0.32, 0.38, clay(ORANGE, 0.5), 0.03, 0.04, y=-0.06, z=0.42)
        with at(-0.08, -0.1, -0.06, roll=-4):
            plate(2.1, 1.36, clay(WHITE, 0.5), 0.06, 0.08)
            plate(1.92, 1.18, clay("#AEE4FA", 0.6), 0.03, 0.05, y=-0.05)
            plate(1.92, 0.56, clay("#2CBCE2", 0.4, 0.3), 0.04, 0.05, y=-0.06, z=-0.31)
            ball((0.5, -0.09, 0.24), (0.2, 0.04, 0.2), clay(YELLOW, 0.5))
            with at(-0.34, -0.24, -0.2, tilt=14, size=0.62):
                flamingo_ring(0, 0, 0, turn=-50)
            for x, z in ((0.3, -0.3), (0.56, -0.46)):
                wave = [(x + i * 0.07, -0.11, z + math.sin(i * 1.5) * 0.025) for i in range(6)]
                tube(wave, 0.022, clay(WHITE, 0.5), steps=3)

    spread(draw, wide=2.74, target=0.03, size=(150, 95))


def beside_a_row(draw, wide):
    spread(draw, wide=wide, rise=2.6, size=(40, 40), exposure=1.0)


def message_fans():
    def draw():
        with at(0, 0, 0.06, turn=-16):
            with at(0, 0, 0.1, tilt=90):
                slab(rounded(1.86, 1.46, 0.46), 0, 0.4, clay(BLUE, 0.35, 0.4), 0.1)
                slab([(-0.62, -0.5), (-0.72, -1.06), (-0.08, -0.66)], 0.06, 0.34, clay(BLUE, 0.35, 0.4), 0.06)
            heart((0, -0.44, 0.1), 0.48, clay(WHITE, 0.4), thick=0.3)

    beside_a_row(draw, 2.08)


def manage_guests_users():
    def draw():
        for x, y, z, size, looks, shirt in (
            (0.52, 0.5, 0.26, 0.52, FRIEND, SEA),
            (-0.3, -0.2, 0.14, 0.58, GUEST, ORANGE),
        ):
            with at(x, y, z, turn=x * 20, size=size):
                ball((0, 0.1, -1.5), (1.02, 0.6, 0.66), clay(shirt, 0.6))
                head(**looks, face="happy")

    beside_a_row(draw, 2.3)
