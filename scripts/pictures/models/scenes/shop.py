"""What the shop sells, as a photographer shows it: on pale paper that has no edge."""

from little import *


def product(draw, target=0.0, wide=2.7, rise=2.6):
    sky((0, "#F4FAFD"), (0.4, "#DDF1FB"), (0.9, "#B9E2F8"), strength=0.8, ground="#E6EEF2")
    sun((-0.45, 0.75, -0.85), 2.3, "#FFF1DC", 10)
    fill_light(30)
    turns = [i / 16 * math.pi / 2 for i in range(17)]
    bend = [(-12, 0), *[(1.6 + math.sin(a) * 1.6, 1.6 - math.cos(a) * 1.6) for a in turns], (3.2, 14)]
    vertices = [(x, y, z - 1) for y, z in bend for x in (-14, 14)]
    faces = [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(len(bend) - 1)]
    put(mesh_of(vertices, faces, clay("#F7FCFF", 0.9)), "paper")
    draw()
    camera((0, -16, rise + target), (0, 0, target), lens=36 * math.hypot(16, rise) / wide)
    shoot(200, 200, exposure=1.1)


def welcome_sign():
    def draw():
        wood = clay("#C98A52", 0.7, grain=0.2)
        for x in (-0.6, 0.6):
            tube([(x, 0.1, -1), (x, 0.1, 0.86)], 0.055, wood)
        with at(0, 0, 0.22):
            plate(1.8, 1.2, wood, 0.09, 0.16)
            plate(1.66, 1.06, clay("#FFF6E6", 0.7), 0.04, 0.12, y=-0.08)
            with at(0, -0.15, -0.06, size=1.5):
                emblem()

    product(draw)


def flamingo_float():
    product(lambda: flamingo_ring(0.02, 0.1, -0.78, turn=-46, size=1.36), target=-0.1)


def striped_towel():
    """One folded, one rolled up on it."""

    def draw():
        stripes = [clay(colour, 0.95, grain=0.35, grain_size=30) for colour in (WHITE, SEA)]
        for fold in range(4):
            for i in range(9):
                box((-0.8 + i * 0.2, 0, -1 + fold * 0.14), (0.204, 1.1, 0.145), stripes[i % 2], 0.012 if 0 < i < 8 else 0.05)
        with at(0, -0.05, -0.17, roll=90):
            for i in range(9):
                low, high = -0.72 + i * 0.16, -0.56 + i * 0.16
                lathe([(0, low), (0.26, low), (0.27, low + 0.01), (0.27, high - 0.01), (0.26, high), (0, high)], stripes[(i + 1) % 2])

    def turned():
        with at(turn=-24):
            draw()

    product(turned, target=-0.4, rise=5, wide=2.5)
