"""The garden of the hosting guide, the people who live and visit there, and their things."""

import kit
from scene import *

NAVY = "#12283A"
WHITE = "#FFFFFF"
ORANGE = "#FF7A45"
YELLOW = "#FFC53D"
BLUE = "#0A72C9"
TEAL = "#19B5A6"
PINK = "#F2559A"

# The host, and guests whom one meets again on other pages.
HOST = dict(skin="tan", hair="bun", hair_colour="#3E2A26")
HOST_DRESSED = dict(HOST, top=TEAL, sleeves=0.4, bottom="#FFFDF6", trousers=0.95, shoes=ORANGE)
GUEST = dict(skin="brown", hair="curls", hair_colour="#2A1F2B")
FRIEND = dict(skin="fair", hair="pony", hair_colour="#B8582F")
DAD = dict(skin="fair", hair="short", hair_colour="#6B4226")
MUM = dict(skin="deep", hair="bob", hair_colour="#2A1F2B")

SITTING = {
    "hips": (0, 0.06, 0.18),
    "waist": (0, 0.06, 0.33),
    "chest": (0, 0.02, 0.52),
    "neck": (0, 0, 0.68),
    "head": (0, -0.03, 0.94),
    "shoulder": (0.2, 0.02, 0.57),
    "elbow": (0.34, 0.06, 0.38),
    "hand": (0.26, -0.16, 0.3),
    "hip": (0.1, 0, 0.14),
    "knee": (0.13, -0.36, 0.12),
    "foot": (0.14, -0.42, -0.24),
}
CHEER = {"elbow": (0.44, -0.05, 1.14), "hand": (0.5, -0.08, 1.48)}


def bathing(hole, **water):
    look = dict(
        shallow="#A6F3F2", deep="#2CBCE2", net=0.5, scale=1.1, surface=surface_paint("#C2F3F7", 0.07, 1.3)
    )
    terrace(hole, **{**look, **water})


def behind(house=2.2, umbrellas=True, far=0.0):
    """House, hedge and palms beyond the water."""
    villa(house, 13 + far)
    hedge(-16, 16, 14.4 + far, 2.4)
    for x, y, height, lean in ((-2.9, 8.6, 4.2, -0.4), (-4.6, 9.6, 5.2, 0.6), (3.7, 8.0, 4.3, 0.5)):
        palm(x, y + far, height, lean=lean)
    cloud(-16, 60, 17, 3)
    cloud(14, 70, 24, 3.4)
    for x, c in ((-4.6, PINK), (5.0, PINK)):
        foliage((x, 4.9 + far, 0.4), 0.72, blossom=c)
    if umbrellas:
        umbrella(-2.2, 5.4 + far, size=1.25, height=2.2)
        lounger(-1.2, 5.4 + far, 12)
        pot(3.2, 5.3 + far, 1.1)


def in_the_water():
    """The photographer stands in the pool too."""
    afternoon(3.6, (-0.5, 0.62, -0.8))
    bathing(rounded(8.4, 9, 1.0, 0, -0.2))


def beside_the_water(near=1.3, wide=10.0):
    """People stand on the terrace at the origin, the pool behind them."""
    afternoon(3.4, (-0.5, 0.62, -0.8))
    bathing(rounded(wide, 5.2, 0.9, 0, near + 2.6))


def lawn(across=(-4.5, 4.5), deep=(-3.4, 6), blades=60000):
    slab([(-60, -20), (60, -20), (60, 90), (-60, 90)], -0.4, 0.0, clay("#6DBB52", 1.0))
    grass(across, deep, blades=blades)


def pickets(left, right, y, gap=None, height=0.95):
    white = clay(WHITE, 0.7)
    count = round((right - left) / 0.3)
    for i in range(count + 1):
        x = left + i * 0.3
        if gap and gap[0] < x < gap[1]:
            continue
        box((x, y, 0), (0.17, 0.05, height), white, 0.015)
        ball((x, y, height), (0.085, 0.025, 0.1), white)
    spans = [(left, gap[0]), (gap[1], right)] if gap else [(left, right)]
    for a, b in spans:
        for z in (0.25, 0.68):
            box(((a + b) / 2, y + 0.04, z), (b - a, 0.05, 0.09), white, 0.01)


# Things


def phone(place, turn=0.0, tilt=0.0, colour=ORANGE, size=1.0):
    """Held upright in a hand, its screen towards -y."""
    with at(*place, turn, tilt, size=size):
        box((0, 0, -0.13), (0.17, 0.026, 0.31), clay(colour, 0.35, 0.4), 0.012)
        box((0, -0.0135, -0.115), (0.145, 0.004, 0.28), clay("#DDF4FF", 0.2, glow=0.5), 0.001)
        for x in (0.03, -0.02):
            ball((x if x > 0 else 0.03, 0.015, 0.12 if x > 0 else 0.075), 0.014, clay(NAVY, 0.1, 1))


def tick(place, size, paint, turn=0.0, tilt=0.0, thick=0.13):
    """Faces -y."""
    with at(*place, turn, tilt, size=size):
        tube([(-0.42, 0, 0.02), (-0.12, 0, -0.28)], thick, paint)
        # One ball where they meet: two in one place would be speckled.
        tube([(-0.12, 0, -0.28), (0.44, 0, 0.34)], thick, paint, ends=False)
        ball((0.44, 0, 0.34), thick, paint)


def cross(place, size, paint, turn=0.0, tilt=0.0, thick=0.13):
    with at(*place, turn, tilt, size=size):
        tube([(-0.3, 0, -0.3), (0.3, 0, 0.3)], thick, paint)
        tube([(-0.3, 0, 0.3), (0.3, 0, -0.3)], thick, paint)


def disc(place, radius, paint, thick=0.08, turn=0.0, tilt=0.0):
    """A button that faces -y."""
    r, t = radius, thick / 2
    with at(*place, turn, tilt + 90):
        lathe(
            [(0, t), (r * 0.9, t), (r * 0.97, t * 0.7), (r, 0), (r * 0.97, -t * 0.7), (r * 0.9, -t), (0, -t)],
            paint,
        )


def coin(place, size=0.2, turn=0.0, tilt=0.0, roll=0.0):
    gold = clay("#FFC02E", 0.28, 0.6, glow=0.06)
    with at(*place, turn, tilt, roll, size):
        lathe(
            [(0, 0.13), (0.72, 0.13), (0.78, 0.2), (0.96, 0.2), (1, 0.14), (1, -0.14), (0.96, -0.2)]
            + [(0.78, -0.2), (0.72, -0.13), (0, -0.13)],
            gold,
            sharp=True,
        )
        for side in (-1, 1):
            with at(z=side * 0.13, tilt=-90):
                heart((0, 0, 0), 0.42, clay("#FFDD77", 0.3, 0.5), thick=0.2)


def rolled_towels(x, y, z=0.0, colours=(ORANGE, WHITE, TEAL), turn=0.0, size=1.0):
    """Two, and one on top."""
    with at(x, y, z, turn, size=size):
        for (dx, dz), colour in zip(((-0.13, 0.12), (0.13, 0.12), (0, 0.34)), colours):
            cloth = clay(colour, 0.95, grain=0.35, grain_size=30)
            with at(dx, 0, dz, tilt=90):
                lathe(
                    [(0, 0.28), (0.09, 0.28), (0.125, 0.25), (0.125, -0.25), (0.09, -0.28), (0, -0.28)], cloth
                )
                swirl = [
                    (
                        math.cos(i * 0.5) * (0.015 + i * 0.0036),
                        math.sin(i * 0.5) * (0.015 + i * 0.0036),
                        0.283,
                    )
                    for i in range(26)
                ]
                tube(swirl, 0.006, clay(mix(colour, NAVY, 0.18), 0.95), steps=2)


def folded_towels(x, y, z=0.0, colours=(TEAL, WHITE, ORANGE), turn=0.0, size=1.0):
    with at(x, y, z, turn, size=size):
        for i, colour in enumerate(colours):
            cloth = clay(colour, 0.95, grain=0.3, grain_size=30)
            for k in range(2):
                box((0, 0, i * 0.13 + k * 0.06), (0.56, 0.4, 0.066), cloth, 0.032)


def emblem(size=1.0):
    """A sun over two waves: the welcome sign needs no words. Faces -y."""
    with at(size=size):
        ball((0, 0, 0.1), (0.15, 0.03, 0.15), clay(YELLOW, 0.5))
        for i in range(7):
            a = math.pi * i / 6
            tube(
                [
                    (math.cos(a) * 0.2, 0, 0.1 + math.sin(a) * 0.2),
                    (math.cos(a) * 0.27, 0, 0.1 + math.sin(a) * 0.27),
                ],
                0.018,
                clay(YELLOW, 0.5),
            )
        for z, colour in ((-0.03, "#2BB8EE"), (-0.13, BLUE)):
            wave = [(-0.32 + i * 0.04, -0.01, z + math.sin(i * 1.18) * 0.028) for i in range(17)]
            tube(wave, 0.032, clay(colour, 0.4), steps=3)


def sign(x, y, z, turn=0.0, size=1.0, board="#FFF6E6"):
    """Hangs from two cords."""
    with at(x, y, z, turn, size=size):
        box((0, 0, -0.3), (0.9, 0.05, 0.6), clay(mix(board, "#C98A52", 0.55), 0.7, grain=0.2), 0.04)
        box((0, -0.018, -0.26), (0.82, 0.04, 0.52), clay(board, 0.8), 0.03)
        with at(0, -0.05, 0, size=1.05):
            emblem()


def car(x, y, turn=0.0, colour="#2BB8EE"):
    """A small, round one that looks along -y."""
    paint, dark = clay(colour, 0.25, 0.8), clay("#2C3B52", 0.5)
    with at(x, y, 0, turn):
        box((0, 0, 0.2), (1.5, 2.7, 0.6), paint, 0.24)
        box((0, 0.2, 0.62), (1.34, 1.6, 0.66), clay(WHITE, 0.3, 0.6), 0.26)
        for side in (-1, 1):
            box((side * 0.645, 0.2, 0.76), (0.08, 1.22, 0.34), glass("#9ADAF2"), 0.03)
            box((side * 0.65, 0.2, 0.74), (0.1, 0.07, 0.4), clay(WHITE, 0.3, 0.6), 0.01)
            for dy in (-0.82, 0.85):
                with at(side * 0.68, dy, 0.27, roll=90):
                    lathe(
                        [(0, 0.12), (0.2, 0.12), (0.27, 0.08), (0.27, -0.08), (0.2, -0.12), (0, -0.12)], dark
                    )
                    for s in (-1, 1):
                        ball((0, 0, s * 0.115), (0.13, 0.13, 0.03), clay(WHITE, 0.3))
            ball((side * 0.5, -1.33, 0.52), (0.13, 0.06, 0.13), clay("#FFF4C9", 0.1, 1, glow=0.4))
            ball((side * 0.5, 1.34, 0.52), (0.1, 0.04, 0.08), clay("#F2456B", 0.2, 1))
        box((0, -0.6, 0.76), (1.08, 0.06, 0.36), glass("#9ADAF2"), 0.03, turn=(-14, 0, 0))
        box((0, 1.0, 0.76), (1.0, 0.06, 0.32), glass("#9ADAF2"), 0.03, turn=(10, 0, 0))
        tube([(-0.2, -1.36, 0.42), (0, -1.37, 0.38), (0.2, -1.36, 0.42)], 0.02, dark)


def vase(x, y, z=0.0, size=1.0, colours=(PINK, YELLOW, WHITE), clay_colour="#FFFFFF"):
    with at(x, y, z, size=size):
        lathe(
            [
                (0, 0),
                (0.09, 0),
                (0.13, 0.09),
                (0.1, 0.2),
                (0.06, 0.27),
                (0.075, 0.31),
                (0.05, 0.31),
                (0.04, 0.26),
            ],
            clay(clay_colour, 0.35, 0.4),
        )
        for i, (dx, dz) in enumerate(((-0.15, 0.58), (0.02, 0.7), (0.17, 0.55))):
            tube([(0, 0, 0.28), (dx * 0.4, 0, 0.45), (dx, -0.02, dz)], 0.012, leaf("#3FA04E"))
            blossom((dx, -0.05, dz), 0.1, colours[i % len(colours)])
        for dx, turn in ((-0.08, 40), (0.1, -35)):
            ball((dx, 0, 0.44), (0.03, 0.015, 0.1), leaf("#4FAE4E"), (0, turn, 0))


def blossom(place, size, colour):
    with at(*place, tilt=-20, size=size):
        for i in range(6):
            a = i / 6 * TURN
            ball(
                (math.cos(a) * 0.62, 0, math.sin(a) * 0.62), (0.46, 0.2, 0.46), clay(colour, 0.55, glow=0.05)
            )
        ball((0, -0.14, 0), (0.34, 0.2, 0.34), clay("#FFD24A" if colour != YELLOW else ORANGE, 0.6))


def card(width, tall, colour="#FFFFFF", thick=0.09, corner=0.1):
    """Stands on the origin, its face at y = -thick."""
    with at(0, 0, tall / 2, tilt=90):
        slab(rounded(width, tall, corner), 0, thick, clay(colour, 0.5), 0.03)


def portrait(place, size, ground, **looks):
    """A head in a round frame."""
    disc(place, size, clay(ground, 0.5), 0.1 * size)
    x, y, z = place
    with at(x, y - size * 0.25, z - size * 0.08, size=size * 0.56):
        head(**looks)


def rim(outer, inner, low, high, paint):
    """A wall between two outlines of as many points."""
    count = len(outer)
    vertices = [(x, y, z) for z in (low, high) for edge in (outer, inner) for x, y in edge]
    faces = []
    for i in range(count):
        j = (i + 1) % count
        a, b, c, d = i, j, count + i, count + j
        top = 2 * count
        faces += [(a, b, top + b, top + a), (d, c, top + c, top + d), (top + a, top + b, top + d, top + c)]
        faces.append((b, a, c, d))
    thing = put(mesh_of(vertices, faces, paint, smooth=False), "rim")
    bevel = thing.modifiers.new("round", "BEVEL")
    bevel.width, bevel.segments, bevel.angle_limit = 0.03, 4, math.radians(40)
    soften(thing.data)


RECLINING = {
    "hips": (0, 0.0, 0.6),
    "waist": (0, 0.1, 0.72),
    "chest": (0, 0.21, 0.87),
    "neck": (0, 0.3, 1.01),
    "head": (0, 0.36, 1.27),
    "shoulder": (0.2, 0.25, 0.92),
    "elbow": (0.5, 0.34, 1.1),
    "hand": (0.22, 0.56, 1.2),
    "hip": (0.1, -0.04, 0.56),
    "right_knee": (0.12, -0.38, 0.82),
    "right_foot": (0.12, -0.62, 0.5),
    "left_knee": (-0.12, -0.44, 0.54),
    "left_foot": (-0.12, -0.86, 0.5),
    "toes": (0, -0.03, 0.06),
}


def chaise(towel=YELLOW, cushion=WHITE):
    """For whom RECLINING is; the feet point along -y."""
    wood = clay("#C98A52", 0.6, grain=0.2)
    for x in (-0.32, 0.32):
        for y in (-0.9, 0.5):
            tube([(x, y, 0), (x, y, 0.28)], 0.035, wood)
    box((0, -0.2, 0.25), (0.78, 1.6, 0.07), wood, 0.02)
    box((0, -0.36, 0.31), (0.72, 1.24, 0.1), clay(cushion, 0.8), 0.045)
    box((0, -0.36, 0.395), (0.5, 1.26, 0.03), clay(towel, 0.95), 0.014)
    with at(0, 0.2, 0.34, tilt=50):
        box((0, 0.55, -0.06), (0.78, 1.14, 0.06), wood, 0.02)
        box((0, 0.53, 0), (0.72, 1.08, 0.1), clay(cushion, 0.8), 0.045)
        box((0, 0.53, 0.085), (0.5, 1.1, 0.03), clay(towel, 0.95), 0.014)


def arm(side, x, y, z, shoulder=(0.21, 0, 1.03)):
    """Joints of a "left" or "right" arm whose hand is at that place in the world, or as near as it comes."""
    sign_ = 1 if side == "right" else -1
    start_ = Vector((sign_ * shoulder[0], *shoulder[1:]))
    way = kit._frames[-1].inverted() @ Vector((x, y, z)) - start_
    if way.length > 0.54:
        way *= 0.54 / way.length
    bend = Vector((sign_ * 0.5, 0.2, -1))
    bend = (bend - bend.project(way)).normalized() * math.sqrt(max(0.28**2 - (way.length / 2) ** 2, 0.0004))
    return {f"{side}_elbow": start_ + way / 2 + bend, f"{side}_hand": start_ + way}
