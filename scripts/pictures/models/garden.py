"""What grows and stands around the water."""

from kit import *


def palm(x, y, height, colour="#2F9A4F", lean=0.6, fronds=15, turn=0.0):
    with at(x, y, turn=turn):
        spine = [(lean * t * t, 0, height * t) for t in (0, 0.3, 0.65, 1)]
        tube(spine, [0.2, 0.15, 0.12, 0.13], clay("#B98A62", 0.8, grain=0.8, grain_size=5), ends=False)
        with at(lean, 0, height):
            for i in range(4):
                ball((math.cos(i * 1.7) * 0.16, math.sin(i * 1.7) * 0.16, -0.14), 0.12, clay("#8C6238", 0.6))
            for i in range(fronds):
                rise = 1.25 - 1.35 * (i / fronds)
                _frond(
                    i * 2.4 + random.uniform(-0.2, 0.2),
                    rise,
                    height * random.uniform(0.42, 0.5) + 0.5,
                    mix(colour, "#9ED04B", random.uniform(0, 0.45)),
                )


def _frond(heading, rise, length, colour):
    rib = []
    for i in range(25):
        t = i / 24
        rib.append(Vector((length * t * (1 - 0.18 * t), 0, length * (rise * 0.62 * t - 0.85 * t * t))))
    vertices, faces = [], []
    for i in range(1, 25):
        t = i / 24
        ahead = (rib[i] - rib[i - 1]).normalized()
        width = length * 0.3 * math.sin(math.pi * (0.1 + 0.87 * t)) ** 0.7
        for side in (-1, 1):
            out = (Vector((0, side, 0)) * 0.86 + ahead * 0.62).normalized()
            tip = rib[i] + out * width + Vector((0, 0, -width * 0.42))
            half = ahead * length * 0.019
            middle = rib[i] + out * width * 0.45 + Vector((0, 0, width * 0.02))
            first = len(vertices)
            vertices += [rib[i] - half, rib[i] + half, middle + half * 1.1, middle - half * 1.1, tip]
            faces += [(first, first + 1, first + 2, first + 3), (first + 3, first + 2, first + 4)]
    with at(turn=math.degrees(heading)):
        put(mesh_of(vertices, faces, leaf(colour)), "frond")
        tube(
            [rib[0], rib[8], rib[16], rib[24]],
            [0.035, 0.028, 0.018, 0.006],
            clay(mix(colour, "#E6D86A", 0.3)),
            ends=False,
        )


def _leaves(colour, size, count, seed):
    key = ("leaves", colour, size, count, seed)
    if key in meshes:
        return meshes[key]
    chance = random.Random(seed)
    vertices, faces, kinds = [], [], []
    for i in range(count):
        up = 1 - 2 * (i + 0.5) / count
        a = i * 2.39996
        flat = math.sqrt(1 - up * up)
        out = Vector((math.cos(a) * flat, math.sin(a) * flat, up))
        swell = (
            0.9 + 0.13 * math.sin(out.x * 5 + seed) * math.cos(out.y * 5 - seed) + chance.uniform(-0.07, 0.07)
        )
        across = out.orthogonal().normalized()
        across.rotate(Matrix.Rotation(chance.uniform(0, TURN), 3, out))
        along = out.cross(across)
        along = (along + out * chance.uniform(0.15, 0.75)).normalized()
        place = out * swell
        first = len(vertices)
        vertices += [
            place - along * size,
            place - across * size * 0.5 + out * size * 0.18,
            place + along * size,
            place + across * size * 0.5 + out * size * 0.18,
        ]
        faces += [(first, first + 1, first + 2), (first, first + 2, first + 3)]
        kinds += [chance.choice((0, 0, 1, 2))] * 2
    paints = [leaf(colour), leaf(mix(colour, "#B7DC52", 0.3)), leaf(mix(colour, "#0E5A4A", 0.3))]
    meshes[key] = mesh_of(vertices, faces, paints, kinds, smooth=False)
    return meshes[key]


def foliage(place, radius, colour="#3FA04E", blossom=None, leaves=1100, size=0.1):
    """A crown of single leaves."""
    radius = radius if isinstance(radius, tuple) else (radius,) * 3
    turn = random.uniform(0, 360)
    ball(place, tuple(r * 0.84 for r in radius), clay(mix(colour, "#0E4A3E", 0.5), 0.9))
    with at(*place, turn=turn, size=radius):
        put(_leaves(colour, size, leaves, 1 + round(turn) % 3), "leaves")
        if blossom:
            for i in range(46):
                up = 0.95 - 1.3 * i / 46
                a, flat = i * 2.4, math.sqrt(1 - min(1, up * up))
                ball(
                    (math.cos(a) * flat * 1.0, math.sin(a) * flat * 1.0, up),
                    random.uniform(0.05, 0.085),
                    clay(blossom, 0.5, glow=0.08),
                )


def tree(x, y, height, colour="#3FA04E", blossom=None):
    radius = height * 0.3
    tube(
        [(x, y, 0), (x + 0.1, y, height * 0.4), (x, y, height * 0.7)],
        [height * 0.045, height * 0.032, height * 0.025],
        clay("#8C6650", 0.9, grain=0.8, grain_size=6),
    )
    for dx, dy, dz, r in (
        (0, 0, 0.74, 1),
        (0.75, 0.1, 0.6, 0.72),
        (-0.78, 0, 0.63, 0.74),
        (0.25, -0.5, 0.58, 0.66),
        (-0.3, 0.3, 0.9, 0.7),
    ):
        foliage((x + dx * radius, y + dy * radius, height * dz), radius * r, colour, blossom)


def hedge(left, right, y, height=1.5, colour="#3B9A50", blossom=None):
    x = left
    while x < right:
        r = random.uniform(0.85, 1.1)
        foliage(
            (x, y + random.uniform(-0.15, 0.15), height * 0.45),
            (r, 0.8, height * random.uniform(0.5, 0.62)),
            colour,
            blossom,
            leaves=1300,
            size=0.085,
        )
        x += r * 1.15


def cloud(x, y, z, size=1.0):
    puff = clay("#FFFFFF", 1.0, glow=0.42)
    for dx, dz, r in (
        (-2.1, 0, 0.75),
        (-1.0, 0.45, 1.1),
        (0.25, 0.75, 1.35),
        (1.5, 0.35, 1.05),
        (2.5, 0, 0.7),
    ):
        ball((x + dx * size, y, z + dz * size), (r * size, r * size * 0.7, r * size * 0.8), puff)


def hill(x, y, width, height, colour):
    ball((x, y, -height * 0.1), (width, width * 0.4, height), clay(colour, 1.0))


def grass(across, deep, colour="#7CC65C", blades=26000, height=0.09):
    """Ground, and blades where the camera is near."""
    chance = random.Random(3)
    vertices, faces, kinds = [], [], []
    for _ in range(blades):
        x, y = chance.uniform(*across), chance.uniform(*deep)
        a = chance.uniform(0, math.pi)
        w, tall = 0.012, height * chance.uniform(0.5, 1.15)
        dx, dy = math.cos(a) * w, math.sin(a) * w
        first = len(vertices)
        vertices += [
            (x - dx, y - dy, 0),
            (x + dx, y + dy, 0),
            (x + chance.uniform(-0.04, 0.04), y + chance.uniform(-0.04, 0.04), tall),
        ]
        faces.append((first, first + 1, first + 2))
        kinds.append(chance.choice((0, 0, 1, 2)))
    paints = [leaf(colour), leaf(mix(colour, "#D6EE7A", 0.45)), leaf(mix(colour, "#2E8F4E", 0.45))]
    put(mesh_of(vertices, faces, paints, kinds, smooth=False), "grass")


def umbrella(x, y, colours=("#FF7A45", "#FFFFFF"), height=2.3, size=1.35, tilt=0.0, turn=0.0):
    with at(x, y, turn=turn, tilt=tilt):
        tube([(0, 0, 0), (0, 0, height + 0.12)], 0.03, clay("#FFFDF6", 0.4))
        cloth = [clay(c, 0.75) for c in colours]
        rim = height - size * 0.36
        lathe(
            [
                (0.02, height),
                (size * 0.35, height - size * 0.07),
                (size * 0.72, height - size * 0.2),
                (size, rim),
                (size * 1.0, rim - 0.14),
                (size * 0.97, rim - 0.14),
                (size * 0.97, rim),
                (0.02, height - 0.05),
            ],
            cloth,
            gores=12,
            sharp=True,
        )
        ball((0, 0, height + 0.1), 0.05, clay(colours[0]))


def lounger(x, y, turn=0.0, towel="#FF7A45", cushion="#FFFFFF"):
    with at(x, y, turn=turn):
        wood = clay("#C98A52", 0.6, grain=0.2)
        for dx in (-0.28, 0.28):
            for dy in (-0.75, 0.5):
                tube([(dx, dy, 0), (dx, dy, 0.28)], 0.03, wood)
        box((0, -0.12, 0.26), (0.7, 1.75, 0.06), wood, 0.02)
        box((0, -0.35, 0.32), (0.64, 1.25, 0.1), clay(cushion, 0.8), 0.045)
        box((0, 0.24, 0.34), (0.64, 0.72, 0.1), clay(cushion, 0.8), 0.045, turn=(48, 0, 0))
        box((0, -0.35, 0.405), (0.4, 1.27, 0.03), clay(towel, 0.95), 0.014)
        with at(0, 0.24, 0.34, tilt=48):
            box((0, 0.18, 0.1), (0.44, 0.24, 0.1), clay(towel, 0.9), 0.05)


def glass(colour="#8ACBE8", warm=False):
    if warm:
        return lamp("#FFC46B", 2.2)
    return clay(colour, 0.12, 1.0, glow=0.12)


def villa(x, y, turn=0.0, wall="#FFF8EC", wood="#C98A52", door="#FF7A45", warm=False, wide=9.0):
    """A low house under a wide roof, its garden front at y."""
    with at(x, y, turn=turn):
        plaster, timber = clay(wall, 0.9), clay(wood, 0.7)
        half = wide / 2
        box((0, 2.5, 0), (wide, 5, 2.9), plaster, 0.02)
        box((0, 2.0, 2.9), (wide + 1.6, 6.6, 0.26), clay("#FFFFFF", 0.8), 0.05)
        box((0, 2.0, 2.86), (wide + 1.5, 6.5, 0.05), timber, 0)
        panes = 5
        for i in range(panes):
            left = -half + 0.5 + i * 1.15
            box((left + 0.55, -0.02, 0.08), (1.06, 0.06, 2.5), glass(warm=warm), 0.01)
            box((left + 1.125, -0.05, 0.05), (0.06, 0.08, 2.6), clay("#2C3B52", 0.4), 0)
        for i in range(14):
            box((half - 2.75 + i * 0.2, -0.03, 0), (0.15, 0.08, 2.86), timber, 0.01)
        box((half - 1.4, -0.08, 0), (0.95, 0.1, 2.25), clay(door, 0.5), 0.02)
        ball((half - 1.75, -0.16, 1.1), 0.045, clay("#FFFFFF", 0.2, metal=1.0))


def pot(x, y, size=1.0, colour="#EE9468", green="#2F9A5F"):
    with at(x, y, size=size):
        lathe(
            [(0.0, 0.0), (0.2, 0.0), (0.28, 0.5), (0.3, 0.5), (0.3, 0.44), (0.25, 0.42), (0, 0.42)],
            clay(colour, 0.8),
            sharp=True,
        )
        for i in range(13):
            a, reach = i * 2.4, 0.25 + 0.35 * i / 13
            tall = 1.25 - 0.55 * i / 13
            with at(z=0.4, turn=math.degrees(a)):
                blade = []
                for k in range(9):
                    t = k / 8
                    w = 0.1 * math.sin(math.pi * (0.06 + 0.94 * t)) ** 0.8
                    blade += [
                        (reach * t * t * 1.6, -w, tall * t * (1 - 0.25 * t)),
                        (reach * t * t * 1.6, w, tall * t * (1 - 0.25 * t)),
                    ]
                faces = [(2 * k, 2 * k + 1, 2 * k + 3, 2 * k + 2) for k in range(8)]
                put(mesh_of(blade, faces, leaf(mix(green, "#A5D65A", random.uniform(0, 0.4)))), "blade")


def string_lights(start, end, sag=0.5, bulbs=12, colour="#FFD27A", strength=9.0, radius=0.055):
    a, b = Vector(start), Vector(end)
    wire = [a.lerp(b, t / 12) - Vector((0, 0, sag * 4 * (t / 12) * (1 - t / 12))) for t in range(13)]
    tube(wire, 0.009, clay("#2C3B52"), ends=False, steps=2)
    for i in range(bulbs):
        t = (i + 0.5) / bulbs
        place = a.lerp(b, t) - Vector((0, 0, sag * 4 * t * (1 - t) + radius * 1.25))
        ball(place, (radius, radius, radius * 1.25), lamp(colour, strength))
        ball(place + Vector((0, 0, radius * 1.2)), radius * 0.5, clay("#2C3B52"))


def lantern(x, y, z=0.0, size=1.0, strength=14.0):
    with at(x, y, z, size=size):
        dark = clay("#2C3B52", 0.4)
        box((0, 0, 0), (0.24, 0.24, 0.04), dark, 0.01)
        box((0, 0, 0.34), (0.26, 0.26, 0.04), dark, 0.01)
        lathe([(0.18, 0.37), (0.06, 0.46), (0.0, 0.47)], dark, sides=4)
        for dx in (-0.1, 0.1):
            for dy in (-0.1, 0.1):
                tube([(dx, dy, 0), (dx, dy, 0.36)], 0.012, dark, ends=False)
        ball((0, 0, 0.16), (0.055, 0.055, 0.1), lamp("#FFC267", strength))
        glow((0, -0.3, 0.45), 7 * size, radius=0.15)
