"""What people bring to the water and to the court."""

from kit import *

WHITE = "#FFFFFF"


def swim_ring(x, y, z, colour="#FF7A45", size=1.0, turn=0.0, tilt=0.0, roll=0.0, second=WHITE, stripes=8):
    with at(x, y, z, turn, tilt, roll, size):
        ring(0.42, 0.16, [plastic(colour), plastic(second)], stripes, 0.92)


def duck_ring(x, y, z, turn=0.0, size=1.0):
    """Its head looks along -y."""
    yellow = plastic("#FFC933")
    with at(x, y, z, turn, size=size):
        ring(0.43, 0.17, [yellow], squash=0.95)
        tube([(0, -0.5, 0.05), (0, -0.56, 0.32)], [0.15, 0.12], yellow)
        ball((0, -0.58, 0.5), 0.215, yellow)
        ball((0, -0.8, 0.46), (0.115, 0.11, 0.045), plastic("#FF7A2E"))
        ball((0, -0.78, 0.425), (0.09, 0.08, 0.03), plastic("#E8611C"))
        for side in (-1, 1):
            ball((side * 0.105, -0.755, 0.57), (0.03, 0.022, 0.042), clay("#12283A", 0.1, 1))
            ball((side * 0.52, 0.02, 0.1), (0.09, 0.24, 0.12), plastic("#FFB21F"), (0, side * 16, 0))
        tube([(0, 0.5, 0.08), (0, 0.68, 0.3)], [0.12, 0.03], yellow)


def flamingo_ring(x, y, z, turn=0.0, size=1.0):
    pink = plastic("#FF6F9F")
    with at(x, y, z, turn, size=size):
        ring(0.46, 0.17, [pink], squash=0.95)
        tube(
            [(0, -0.5, 0.05), (0, -0.72, 0.35), (0, -0.52, 0.68), (0, -0.6, 0.98), (0, -0.76, 1.0)],
            [0.13, 0.1, 0.085, 0.09, 0.115],
            pink,
        )
        tube([(0, -0.82, 1.0), (0, -0.97, 0.93), (0, -0.99, 0.82)], [0.08, 0.06, 0.015], plastic("#FFF3E8"))
        ball((0, -0.985, 0.84), (0.05, 0.05, 0.07), plastic("#2A1F2B"))
        for side in (-1, 1):
            ball((side * 0.1, -0.8, 1.04), 0.026, clay("#12283A", 0.1, 1))
            ball((side * 0.54, 0.08, 0.14), (0.1, 0.3, 0.15), plastic("#FF8FB6"), (0, side * 16, 0))
        ball((0, 0.58, 0.16), (0.16, 0.14, 0.14), plastic("#FF8FB6"))


def beach_ball(x, y, z, radius=0.26, turn=(25, 20, 0)):
    colours = ["#FF7A45", WHITE, "#0A8FE0", WHITE, "#FFC53D", WHITE]
    with at(x, y, z, turn[2], turn[0], turn[1]):
        arc = [(math.sin(i / 24 * math.pi) * radius, math.cos(i / 24 * math.pi) * radius) for i in range(25)]
        lathe(arc, [plastic(c) for c in colours], sides=72, gores=6)
        ball((0, 0, radius * 0.985), radius * 0.16, plastic(WHITE))


def airbed(x, y, z, turn=0.0, colour="#FFC53D", second=WHITE, size=1.0):
    with at(x, y, z, turn, size=size):
        for i in range(7):
            dx = (i - 3) * 0.15
            tube([(dx, -0.95, 0), (dx, 0.62, 0)], 0.1, plastic(colour if i % 2 == 0 else second))
        tube([(-0.42, 0.82, 0.06), (0.42, 0.82, 0.06)], 0.15, plastic(colour))


# Whoever lies on an airbed, their feet along -y.
DRIFTING = {
    "hips": (0, -0.1, 0.17),
    "waist": (0, 0.08, 0.17),
    "chest": (0, 0.28, 0.24),
    "neck": (0, 0.42, 0.32),
    "head": (0, 0.66, 0.42),
    "shoulder": (0.2, 0.32, 0.27),
    "elbow": (0.5, 0.56, 0.3),
    "hand": (0.2, 0.8, 0.3),
    "hip": (0.1, -0.14, 0.16),
    "right_knee": (0.12, -0.5, 0.42),
    "right_foot": (0.12, -0.72, 0.1),
    "left_knee": (-0.12, -0.54, 0.16),
    "left_foot": (-0.14, -0.98, 0.12),
    "toes": (0, -0.03, 0.06),
}


def balloon(x, y, z, colour, size=1.0, string=1.2):
    with at(x, y, z, size=size):
        arc = [
            (0.0, 0.3),
            (0.13, 0.28),
            (0.225, 0.17),
            (0.245, 0.05),
            (0.2, -0.1),
            (0.1, -0.24),
            (0.025, -0.31),
            (0.05, -0.35),
            (0.0, -0.35),
        ]
        lathe(
            [(r, h) for (r, _, h), _ in smooth_path([(r, 0, h) for r, h in arc], [0] * len(arc), 5)],
            plastic(colour),
        )
        tube(
            [(0, 0, -0.34), (0.05, 0, -0.34 - string * 0.5), (0, 0, -0.34 - string)],
            0.006,
            clay(WHITE),
            ends=False,
        )


def cocktail(x, y, z, colour="#FF7A45", size=1.0):
    with at(x, y, z, size=size):
        lathe([(0, 0), (0.045, 0), (0.062, 0.16), (0, 0.16)], clay(colour, 0.1, 1, glow=0.1), sharp=True)
        lathe([(0.05, 0), (0.07, 0.2), (0.066, 0.2)], clay("#EAFBFF", 0.05, 1))
        tube([(0.01, 0, 0.1), (0.06, 0, 0.31)], 0.008, clay("#FFFFFF"))
        ball((-0.065, 0, 0.2), (0.012, 0.045, 0.045), clay("#FFC53D"))


def heart(place, size, paint, turn=0.0, tilt=0.0, roll=0.0, thick=0.3):
    """Stands up and faces -y."""
    points = []
    for i in range(72):
        t = i / 72 * TURN
        x = 16 * math.sin(t) ** 3
        y = 13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t)
        points.append((x / 17, (y + 2.5) / 17))
    rings = [(1.0, 0.0), (0.97, 0.35), (0.86, 0.68), (0.66, 0.9), (0.36, 0.99), (0.02, 1.0)]
    vertices, faces = [], []
    rows = [(s, -h) for s, h in reversed(rings)] + rings[1:]
    for scale, height in rows:
        vertices += [(x * scale, height * thick, y * scale) for x, y in points]
    for row in range(len(rows) - 1):
        for i in range(72):
            j = (i + 1) % 72
            faces.append((row * 72 + i, row * 72 + j, (row + 1) * 72 + j, (row + 1) * 72 + i))
    with at(*place, turn, tilt, roll, size):
        put(mesh_of(vertices, faces, paint), "heart")


def tennis_racket(paint="#0A72C9", grip="#12283A"):
    """Its grip is at the origin, its head up along z, facing -y."""
    tube([(0, 0, -0.1), (0, 0, 0.13)], 0.024, clay(grip, 0.8))
    frame = clay(paint, 0.25, 0.6)
    tube([(0, 0, 0.12), (0, 0, 0.2)], 0.016, frame)
    for side in (-1, 1):
        tube([(0, 0, 0.2), (side * 0.07, 0, 0.32)], 0.013, frame)
    middle, wide, tall = 0.48, 0.135, 0.175
    edge = [(math.cos(i / 32 * TURN) * wide, 0, middle + math.sin(i / 32 * TURN) * tall) for i in range(32)]
    tube(edge, 0.016, frame, closed=True, steps=2)
    cord = clay(WHITE, 0.5, glow=0.2)
    for i in range(-5, 6):
        u = i / 6
        reach = math.sqrt(1 - u * u)
        tube(
            [(u * wide, 0, middle - tall * reach), (u * wide, 0, middle + tall * reach)],
            0.0028,
            cord,
            ends=False,
        )
        tube(
            [(-wide * reach, 0, middle + u * tall), (wide * reach, 0, middle + u * tall)],
            0.0028,
            cord,
            ends=False,
        )


def paddle(face="#FF7A45", edge="#12283A"):
    """Held as the racket is."""
    tube([(0, 0, -0.08), (0, 0, 0.1)], 0.024, clay("#12283A", 0.8))
    with at(0, 0.016, 0.27, tilt=90):
        slab(rounded(0.25, 0.34, 0.08), 0.004, 0.028, clay(face, 0.4, 0.3), 0.006)
        slab(rounded(0.262, 0.352, 0.086), 0.009, 0.023, clay(edge, 0.4), 0.003)


def pickle_ball(place, radius=0.075, colour="#E8F03A"):
    ball(place, radius, clay(colour, 0.4, 0.3, glow=0.12))
    for i in range(34):
        up = 1 - 2 * (i + 0.5) / 34
        a, flat = i * 2.39996, math.sqrt(1 - up * up)
        out = Vector((math.cos(a) * flat, math.sin(a) * flat, up))
        with at(*(Vector(place) + out * radius * 0.97)):
            put(_disc(radius * 0.15, "#7C8A12"), "hole", out.to_track_quat("Z", "Y").to_matrix().to_4x4())


def _disc(radius, colour):
    points = [
        (math.cos(i / 16 * TURN) * radius, math.sin(i / 16 * TURN) * radius, radius * 0.28) for i in range(16)
    ]
    return mesh_of(points, [tuple(range(16))], clay(colour, 0.9))


def tennis_ball(place, radius=0.07, turn=(20, 30, 0)):
    with at(*place, turn[2], turn[0], turn[1], radius):
        ball((0, 0, 0), 1, clay("#DDF03A", 0.95, grain=0.5, grain_size=12, glow=0.1))
        seam = []
        for i in range(64):
            t = i / 64 * TURN
            a = 0.44
            p = Vector(
                (
                    math.cos(t) * (1 - a) + a * math.cos(3 * t),
                    math.sin(t) * (1 - a) - a * math.sin(3 * t),
                    2 * math.sqrt(a * (1 - a)) * math.sin(2 * t),
                )
            )
            seam.append(p.normalized() * 0.985)
        tube(seam, 0.05, clay(WHITE, 0.8, glow=0.2), closed=True, steps=2)


def soccer_ball(place, radius=0.11, turn=(20, 15, 30)):
    golden = (1 + math.sqrt(5)) / 2
    corners = [
        Vector(corner).normalized()
        for one in (-1, 1)
        for far in (-golden, golden)
        for corner in ((0, one, far), (one, far, 0), (far, 0, one))
    ]
    with at(*place, turn[2], turn[0], turn[1], radius):
        ball((0, 0, 0), 1, clay(WHITE, 0.4, 0.3, glow=0.25))
        for corner in corners:
            ball(corner * 0.72, 0.42, clay("#12283A", 0.4, 0.3))


def photo_camera(size=1.0):
    """Looks along -y."""
    with at(size=size):
        body = clay("#2A3447", 0.45)
        box((0, 0, -0.075), (0.24, 0.09, 0.15), body, 0.025)
        box((0, 0, 0.065), (0.09, 0.08, 0.05), body, 0.02)
        box((0, 0.002, -0.01), (0.245, 0.092, 0.04), clay("#FF7A45", 0.5), 0.01)
        with at(0, -0.04, 0, tilt=90):
            lathe(
                [
                    (0, 0.13),
                    (0.045, 0.125),
                    (0.055, 0.14),
                    (0.066, 0.14),
                    (0.066, 0.06),
                    (0.06, 0.05),
                    (0.06, 0),
                ],
                clay("#171E2B", 0.3, 0.5),
                sharp=True,
            )
            ball((0, 0, 0.115), (0.046, 0.046, 0.02), clay("#3D7BC9", 0.05, 1))
        ball((0.085, 0, 0.08), (0.02, 0.02, 0.012), clay(WHITE, 0.3))
