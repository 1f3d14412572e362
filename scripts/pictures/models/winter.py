"""Snow, and what stands in it."""

from kit import *
from mathutils import noise

# The two who sit in the warm water of every winter picture.
HE = dict(skin="tan", hair="short", hair_colour="#2A1F2B", hat="beanie", hat_colour="#FF7A45", face="joy")
SHE = dict(
    skin="fair", swimsuit="#F2559A", hair_colour="#B8582F", hat="beanie", hat_colour="#19B5C9", face="closed"
)


def stars(count=70, y=90, across=70, low=14, high=60, size=0.16):
    for _ in range(count):
        ball(
            (random.uniform(-across, across), y, random.uniform(low, high)),
            size * random.uniform(0.5, 1.2),
            lamp("#FFF6DC", 1.6),
        )


def snow_ground(y_from=-12, y_to=40, across=40, colour="#F2F5FF", flat_within=3.0):
    """Drifts, level around the origin."""
    step, vertices, faces = 0.35, [], []
    columns, rows = round(2 * across / step), round((y_to - y_from) / step)
    for j in range(rows + 1):
        for i in range(columns + 1):
            x, y = -across + i * step, y_from + j * step
            calm = min(1, max(0, (math.hypot(x, y) - flat_within) / 4))
            z = calm * (
                noise.noise((x * 0.22, y * 0.22, 1)) * 0.75 + noise.noise((x * 0.8, y * 0.8, 4)) * 0.12 + 0.25
            )
            vertices.append((x, y, z))
    for j in range(rows):
        for i in range(columns):
            a = j * (columns + 1) + i
            faces.append((a, a + 1, a + columns + 2, a + columns + 1))
    put(mesh_of(vertices, faces, clay(colour, 0.9, grain=0.25, grain_size=30)), "snow")


def snowfall(count, x, y, z, size):
    """Flakes in the air, within these ranges."""
    for _ in range(count):
        ball(
            (random.uniform(*x), random.uniform(*y), random.uniform(*z)),
            random.uniform(*size),
            clay("#FFFFFF", 0.9, glow=0.5),
        )


def pine(x, y, height, colour="#2C7A66", snow="#F7F9FF", z=0.0):
    """Boughs in tiers, each under its own snow."""
    with at(x, y, z, turn=random.uniform(0, 360)):
        tube([(0, 0, -0.2), (0, 0, height * 0.3)], height * 0.035, clay("#6B4A3E", 0.9))
        tiers = 5
        for i in range(tiers):
            low, reach = height * (0.14 + 0.165 * i), height * 0.27 * (1 - i / (tiers + 0.6))
            top = low + height * 0.3
            for paint, lift, part in (
                (
                    clay(mix(colour, "#0E2F4A", 0.12 * (tiers - i) / tiers), 0.9, grain=0.6, grain_size=8),
                    0.0,
                    1.0,
                ),
                (clay(snow, 0.9), height * 0.018, 0.8),
            ):
                sides, vertices, faces = 60, [], []
                for k in range(9):
                    t = k / 8 * part
                    for s in range(sides):
                        a = s / sides * TURN
                        wave = 1 + 0.13 * math.cos(a * 7 + i) * t**2
                        r = reach * t * wave
                        vertices.append(
                            (
                                math.cos(a) * r,
                                math.sin(a) * r,
                                top
                                - (top - low) * t**0.8
                                + lift
                                - 0.05 * height * t**3 * math.cos(a * 7 + i),
                            )
                        )
                for k in range(8):
                    for s in range(sides):
                        m = (s + 1) % sides
                        faces.append((k * sides + s, (k + 1) * sides + s, (k + 1) * sides + m, k * sides + m))
                put(mesh_of(vertices, faces, paint), "bough")


def a_frame():
    """A cabin that is all roof, warm inside."""
    wood = clay("#B9744A", 0.7, grain=0.2)
    front = [(-1.75, 0), (1.75, 0), (0, 3.1)]
    body = mesh_of(
        [(x, y, z) for y in (0, 3) for x, z in front],
        [(0, 1, 2), (5, 4, 3), (0, 2, 5, 3), (2, 1, 4, 5)],
        wood,
        smooth=False,
    )
    put(body, "cabin")
    for side in (-1, 1):
        slope = math.degrees(math.atan2(3.1, 1.75))
        with at(side * 0.98, 1.4, 1.62, roll=side * slope):
            box((0, 0, 0), (3.9, 3.7, 0.1), clay("#8A5636", 0.8), 0.02)
            box((0, 0, 0.1), (3.86, 3.72, 0.2), clay("#F7F9FF", 0.95, grain=0.2), 0.1)
    put(
        mesh_of(
            [(-1.28, -0.02, 0.16), (1.28, -0.02, 0.16), (0, -0.02, 2.5)],
            [(0, 1, 2)],
            lamp("#FFC069", 2.0),
            smooth=False,
        ),
        "window",
    )
    for x in (-0.45, 0.45):
        box((x, -0.05, 0.1), (0.06, 0.06, 1.72), wood, 0.01)
    box((0, -0.05, 1.02), (1.75, 0.06, 0.07), wood, 0.01)
    box((0, -0.05, 0.08), (2.8, 0.06, 0.09), wood, 0.01)
    glow((0, -0.9, 1.0), 60)
