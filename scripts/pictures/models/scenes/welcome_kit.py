"""What a host can order or print to mark their space."""

import os

from little import *

SIGN = os.path.join(os.path.dirname(os.path.abspath(__file__)), "../../../../sandbox/pictures/paper-sign.png")


def sun_and_waves(size, ink=WHITE, bulge=None):
    """The app's emblem, facing -y. With a `bulge`, it lies on a ball of that radius around the origin."""

    def on(x, z, lift=0.0):
        x, z = x * size, z * size
        return (x, -math.sqrt(bulge**2 - x * x - z * z) - lift if bulge else -lift, z)

    rows, steps = 6, 32
    vertices = [
        on(math.cos(math.pi * i / steps) * 0.65 * r / rows, 0.09 + math.sin(math.pi * i / steps) * 0.65 * r / rows, 0.02)
        for r in range(rows + 1)
        for i in range(steps + 1)
    ]
    faces = [
        (r * (steps + 1) + i, r * (steps + 1) + i + 1, (r + 1) * (steps + 1) + i + 1, (r + 1) * (steps + 1) + i)
        for r in range(rows)
        for i in range(steps)
    ]
    put(mesh_of(vertices, faces, clay(YELLOW, 0.5, glow=0.1)), "sun")
    for points in (
        [(-0.85, -0.19), (-0.42, -0.33), (0, -0.19), (0.42, -0.33), (0.85, -0.19)],
        [(-0.42, -0.73), (0, -0.59), (0.42, -0.73)],
    ):
        tube([on(x, z) for x, z in points], 0.105 * size, clay(ink, 0.5, glow=0.1))


def square(draw, place, target, lens=72, blur=0.6, **finish):
    """Shown no larger than a stamp."""
    draw()
    camera(place, target, lens=lens, blur=blur, focus=(0, 0, target[2]))
    shoot(76, 76, **{"exposure": 1.1, **finish})


def order_top_left():
    """The ball, on the water."""

    def draw():
        in_the_water()
        hedge(-12, 12, 8.4, 2.4)
        with at(0, 0, 0.52, turn=-10, tilt=-8):
            arc = [(math.sin(i / 32 * math.pi) * 0.72, math.cos(i / 32 * math.pi) * 0.72) for i in range(33)]
            with at(roll=90):
                lathe(arc, [plastic(BLUE), plastic(BLUE)], sides=72)
            for z in (-0.5, 0.5):
                reach = math.sqrt(0.72**2 - z * z)
                edge = [(math.cos(i / 48 * TURN) * reach, math.sin(i / 48 * TURN) * reach, z) for i in range(48)]
                tube(edge, 0.035, plastic(WHITE), closed=True, steps=2)
            sun_and_waves(0.5, bulge=0.72)

    square(draw, (0, -4.2, 1.1), (0, 0, 0.5))


def order_top_right():
    """The sign on a fence."""

    def draw():
        afternoon(3.4, (-0.5, 0.62, -0.8))
        lawn(blades=30000)
        hedge(-12, 12, 3.6, 2.6, "#2FA06A", PINK)
        pickets(-2.4, 2.4, 0.2, height=1.5)
        with at(0, 0, 0.86, roll=-3):
            plate(1.36, 1.1, clay(WHITE, 0.45), 0.06, 0.16)
            plate(1.24, 0.98, clay(BLUE, 0.45), 0.03, 0.12, y=-0.05)
            with at(0, -0.09, 0.0):
                sun_and_waves(0.48)

    square(draw, (0.5, -4.2, 1.15), (0, 0, 0.86))


def order_bottom_left():
    """The sign in the lawn."""

    def draw():
        afternoon(3.4, (-0.5, 0.62, -0.8))
        lawn(blades=60000)
        hedge(-12, 12, 5.4, 2.2, "#2FA06A", WHITE)
        umbrella(1.9, 3.4, size=1.1, height=2.0)
        for x in (-0.36, 0.36):
            tube([(x, 0.03, 0), (x, 0.03, 0.8)], 0.025, clay(INK_BLUE, 0.4))
        with at(0, 0, 0.92):
            plate(1.3, 0.96, clay(WHITE, 0.45), 0.06, 0.1)
            plate(1.3, 0.34, clay(ORANGE, 0.45), 0.03, 0.1, y=-0.045, z=-0.31)
            with at(0, -0.08, 0.17):
                sun_and_waves(0.34, SEA)
            arrow = clay(WHITE, 0.4, glow=0.1)
            tube([(-0.34, -0.09, -0.31), (0.34, -0.09, -0.31)], 0.035, arrow)
            tube([(0.22, -0.09, -0.2), (0.34, -0.09, -0.31), (0.22, -0.09, -0.42)], 0.035, arrow, steps=1)

    square(draw, (-0.5, -4.2, 1.2), (0, 0, 0.82))


def order_bottom_right():
    """A few stickers, one of them coming off."""

    def sticker(x, z, radius, colour, turn, draw, y=0.0):
        with at(x, y, z, roll=turn):
            disc((0, 0, 0), radius, clay(WHITE, 0.35, 0.4), 0.05)
            disc((0, -0.02, 0), radius * 0.88, clay(colour, 0.35, 0.4), 0.05)
            with at(0, -0.06, 0):
                draw()

    sky((0, "#F4FAFD"), (0.4, "#DDF1FB"), (0.9, "#B9E2F8"), strength=0.85, ground="#E6EEF2")
    sun((-0.45, 0.75, -0.75), 2.5, "#FFF1DC", 8)
    fill_light(45)
    with at(0, 0.1, 0, tilt=90):
        slab(rounded(12, 12, 0.1), -0.1, 0, clay("#FFD9C2", 0.8))
    sticker(-0.36, 0.34, 0.56, BLUE, -12, lambda: sun_and_waves(0.44))
    sticker(0.46, -0.02, 0.44, PINK, 14, lambda: heart((0, 0, 0), 0.25, clay(WHITE, 0.4), thick=0.12), y=-0.08)
    sticker(-0.24, -0.5, 0.42, TEAL, 8, lambda: star(0.26), y=-0.16)
    camera((0.3, -6, 0.5), (0, 0, -0.04), lens=108)
    shoot(76, 76, exposure=1.0)


def star(size):
    outline = []
    for i in range(10):
        reach, angle = (size if i % 2 == 0 else size * 0.5), math.radians(90 + 36 * i)
        outline.append((math.cos(angle) * reach, math.sin(angle) * reach))
    with at(tilt=90):
        slab(outline, 0, 0.04, clay(YELLOW, 0.4), 0.015)


def welcome_kit_download():
    """The very sign that is downloaded, taped to a garden door."""
    afternoon(3.0, (-0.6, 0.7, -0.7))
    wood = [clay(colour, 0.75, grain=0.2, grain_size=14) for colour in ("#19A79B", "#17A094")]
    for i in range(-4, 5):
        box((i * 0.62, 0.12, -2), (0.6, 0.1, 4), wood[i % 2], 0.02)
    with at(0, 0, 0, roll=-3):
        width, tall, rows = 1.7, 2.2, 24

        def bend(z):
            return -0.05 - 0.16 * max(0.0, -z / tall) ** 2

        levels = [tall * (r / rows - 0.5) for r in range(rows + 1)]
        mesh = mesh_of(
            [(x, bend(z), z) for z in levels for x in (-width / 2, width / 2)],
            [(2 * r, 2 * r + 1, 2 * r + 3, 2 * r + 2) for r in range(rows)],
            printed(SIGN),
        )
        corners = [(x, z / tall + 0.5) for z in levels for x in (0, 1)]
        places = mesh.uv_layers.new()
        for loop in mesh.loops:
            places.data[loop.index].uv = corners[loop.vertex_index]
        put(mesh, "paper")
        for x, turn in ((-0.78, 42), (0.78, -42)):
            with at(x, -0.07, 1.02, roll=turn):
                box((0, 0, -0.08), (0.46, 0.012, 0.16), clay("#FFC53D", 0.5), 0)
    camera((0.5, -8, 0.3), (0, 0, 0), lens=104)
    shoot(132, 132, exposure=1.05)


def printed(file):
    def build(n):
        picture = n("ShaderNodeTexImage", image=bpy.data.images.load(os.path.abspath(file)))
        n.finish(
            n(
                "ShaderNodeBsdfPrincipled",
                {"Base Color": picture.outputs["Color"], "Roughness": 0.7, "Specular": 0.2},
            ).outputs[0]
        )

    return material(("printed", file), build)
