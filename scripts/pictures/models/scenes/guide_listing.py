"""What a listing is made of, and how word of it spreads."""

from little import *

SKY_BLUE = "#2BB8EE"
PALE = "#D5E3EC"


def blue():
    return clay(BLUE, 0.35, 0.4)


def listing_01():
    """A card with the host's portrait."""

    def draw():
        plate(1.5, 1.86, clay(WHITE, 0.5), 0.16, 0.24)
        plate(1.22, 1.16, clay("#7FD0F5", 0.6), 0.04, 0.15, y=-0.15, z=0.2)
        # The name plate hides where the bust ends.
        plate(1.5, 0.56, clay(WHITE, 0.5), 0.36, 0.2, z=-0.65)
        with at(0, -0.18, -0.3):
            tube([(0, 0, 0), (0, 0, 0.3)], 0.13, clay(SKINS["tan"], 0.45))
            ball((0, 0, -0.06), (0.46, 0.16, 0.3), clay(ORANGE, 0.6))
        with at(0, -0.34, 0.4, size=0.4):
            head(**HOST, face="joy")
        line(-0.5, -0.56, 0.56, blue(), -0.37, 0.055)
        line(-0.5, -0.75, 0.36, clay(PALE, 0.5), -0.37, 0.045)
        badge(0.62, -0.7, blue(), tick, y=-0.48, size=0.3)

    shown(draw)


def listing_02():
    def draw():
        body, dark = clay(WHITE, 0.4, 0.3), clay("#12283A", 0.3, 0.5)
        shape = rounded(1.78, 0.62, 0.26)
        slab(shape, -0.66, 0.44, body, 0.12)
        slab(grown(shape, 0.012), -0.42, 0.12, blue(), 0.02)
        slab(rounded(0.72, 0.44, 0.12), 0.4, 0.68, body, 0.08)
        with at(0, -0.21, 0.54, tilt=90):
            slab(rounded(0.42, 0.13, 0.06), 0, 0.03, clay("#FFF4C9", 0.2, 1, glow=0.4), 0.01)
        with at(0.62, 0, 0.43):
            lathe([(0, 0.13), (0.13, 0.13), (0.16, 0.1), (0.16, 0)], clay(ORANGE, 0.35, 0.4))
        with at(-0.62, 0, 0.43):
            lathe([(0, 0.07), (0.1, 0.07), (0.12, 0.05), (0.12, 0)], clay(INK_BLUE, 0.35, 0.4))
        with at(0, -0.26, -0.14, tilt=90):
            lathe(
                [(0, 0.3), (0.36, 0.3), (0.4, 0.38), (0.46, 0.4), (0.51, 0.36), (0.52, 0.3), (0.52, 0)],
                clay(INK_BLUE, 0.35, 0.4),
            )
            lathe([(0, 0.315), (0.37, 0.315), (0.38, 0.3)], dark)
            ball((0, 0, 0.28), (0.29, 0.29, 0.12), clay(SKY_BLUE, 0.05, 1))
            ball((-0.1, 0.1, 0.38), (0.06, 0.06, 0.02), clay(WHITE, 0.2, glow=0.6))

    shown(draw, -24)


def listing_03():
    def draw():
        dark, white = clay(INK_BLUE, 0.4, 0.2), clay(WHITE, 0.45)
        plate(1.74, 1.14, blue(), 0.24, 0.18, z=-0.32)
        for roll, z in ((0, 0.36), (-17, 0.5)):
            with at(-0.8, 0, z, roll=roll):
                box((0.82, -0.12, -0.1), (1.72, 0.24, 0.2), white, 0.045)
                for i in range(4):
                    with at(0.28 + i * 0.4, 0.006, 0, tilt=90):
                        slab(
                            [(-0.14, -0.095), (0.04, -0.095), (0.14, 0.095), (-0.04, 0.095)],
                            0,
                            0.252,
                            dark,
                            0.008,
                        )
        disc((-0.76, -0.13, 0.42), 0.1, dark, 0.3)
        disc((0, -0.26, -0.32), 0.37, clay(ORANGE, 0.35, 0.4), 0.14)
        with at(0.03, -0.32, -0.32, tilt=90):
            slab([(-0.13, -0.18), (0.19, 0), (-0.13, 0.18)], 0, 0.08, white, 0.035)

    shown(draw)


def listing_04():
    def draw():
        for turn, y, colour in ((7, 0.1, "#7FD0F5"), (0, 0, WHITE)):
            with at(0, y, 0, roll=turn):
                plate(1.34, 1.72, clay(colour, 0.5), 0.08, 0.14)
        for i, width in enumerate((0.52, 0.9, 0.84, 0.9, 0.4)):
            line(
                -0.46,
                0.56 - i * 0.26,
                width,
                blue() if i == 0 else clay(PALE, 0.5),
                -0.09,
                0.06 if i == 0 else 0.045,
            )
        with at(0.48, -0.36, -0.12, roll=30, size=1.12):
            lathe([(0, 0.92), (0.1, 0.92), (0.13, 0.88), (0.13, 0.74)], clay("#FF8FAE", 0.5), sides=48)
            lathe([(0.136, 0.75), (0.136, 0.62)], clay(WHITE, 0.3, 0.5), sides=48)
            lathe([(0.135, 0.63), (0.135, -0.4)], clay(ORANGE, 0.35, 0.4), sides=6, sharp=True)
            lathe([(0.135, -0.4), (0.048, -0.62)], clay("#F3D3A6", 0.7), sides=48)
            lathe([(0.049, -0.615), (0, -0.73)], clay(NAVY, 0.4), sides=48)

    shown(draw)


def listing_05():
    """House rules on a clipboard."""

    def draw():
        plate(1.46, 1.78, blue(), 0.14, 0.2, z=-0.04)
        plate(1.2, 1.46, clay(WHITE, 0.5), 0.04, 0.09, y=-0.135, z=-0.1)
        box((0, -0.17, 0.68), (0.6, 0.16, 0.2), clay(ORANGE, 0.35, 0.4), 0.06)
        with at(0, -0.15, 0.9, tilt=90):
            ring(0.1, 0.042, [clay(ORANGE, 0.35, 0.4)])
        for i, width in enumerate((0.42, 0.32, 0.42)):
            z = 0.32 - i * 0.42
            disc((-0.34, -0.19, z), 0.15, clay(SKY_BLUE, 0.4, 0.3), 0.07)
            tick((-0.34, -0.24, z), 0.19, clay(WHITE, 0.4))
            line(-0.04, z, width, clay(PALE, 0.5), -0.18, 0.05)

    shown(draw)


def listing_06():
    """Something to float on, and a dry towel after it."""

    def draw():
        flamingo_ring(-0.05, 0.3, -0.74, turn=-46, size=1.28)
        folded_towels(0.68, -0.5, -0.98, (BLUE, WHITE, SKY_BLUE), turn=16, size=1.15)

    shown(draw, 0, 0.98, shadow=(0.95, 0.6))


def pro_marketing():
    def draw():
        orange = clay(ORANGE, 0.35, 0.5)
        with at(0.02, 0, -0.14, roll=-72):
            profile = [(0.24, -0.42), (0.26, -0.1), (0.36, 0.3), (0.52, 0.58), (0.68, 0.74)]
            horn = [(p.x, p.z) for p, _ in smooth_path([(r, 0, h) for r, h in profile], [0] * 5, 8)]
            lathe(horn, blue())
            lathe([(0.66, 0.755), (0.5, 0.6), (0.32, 0.32), (0, 0.24)], clay("#D3EEFB", 0.5))
            with at(z=0.76):
                ring(0.68, 0.07, [orange])
            lathe([(0, -0.72), (0.2, -0.7), (0.27, -0.6), (0.27, -0.36), (0.24, -0.34)], orange)
        tube([(0.3, -0.02, -0.36), (0.38, -0.02, -0.8)], [0.1, 0.085], clay(INK_BLUE, 0.4))

    shown(draw, 26)
