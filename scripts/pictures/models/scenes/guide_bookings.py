"""What to do with a request, and what not to do."""

from little import *


def bookings_01():
    def draw():
        calendar(BLUE, {(0, 1): "#2BB8EE", (1, 2): ORANGE, (1, 3): ORANGE, (2, 0): "#2BB8EE"})

    shown(draw)


def bookings_02():
    def draw():
        bolt = [
            (-0.06, 0.96),
            (-0.66, -0.16),
            (-0.14, -0.16),
            (-0.32, -0.98),
            (0.66, 0.24),
            (0.14, 0.24),
            (0.5, 0.96),
        ]
        with at(0, 0.14, 0, tilt=90):
            slab(bolt, 0, 0.42, clay(ORANGE, 0.3, 0.6), 0.09)

    shown(draw, -30, 1.04)


def bookings_03():
    """A yes in seconds."""

    def draw():
        rim_paint, knob = clay(BLUE, 0.35, 0.5), clay(ORANGE, 0.35, 0.5)
        with at(0, 0, -0.1):
            disc((0, 0, 0), 0.8, rim_paint, 0.36)
            disc((0, -0.12, 0), 0.64, clay(WHITE, 0.4), 0.2)
            for i in range(12):
                a = i / 12 * TURN
                ball(
                    (math.sin(a) * 0.53, -0.225, math.cos(a) * 0.53),
                    (0.03, 0.015, 0.03),
                    clay("#B9CBD8", 0.5),
                )
            tick((0, -0.27, 0), 0.6, green())
            tube([(0, 0, 0.78), (0, 0, 0.94)], 0.09, clay(INK_BLUE, 0.35))
            box((0, 0, 0.93), (0.36, 0.26, 0.15), knob, 0.05)
            with at(0, 0, 0, roll=42):
                tube([(0, 0, 0.78), (0, 0, 0.9)], 0.06, clay(INK_BLUE, 0.35))
                ball((0, 0, 0.93), (0.11, 0.11, 0.07), knob)

    shown(draw)


def bookings_04():
    def draw():
        metal = clay(BLUE, 0.28, 0.6)
        with at(0, 0, -0.06, roll=12):
            shape = [
                (0.0, 0.82),
                (0.2, 0.78),
                (0.4, 0.6),
                (0.47, 0.2),
                (0.52, -0.16),
                (0.66, -0.4),
                (0.74, -0.52),
            ]
            curve = [(max(p.x, 0), p.z) for p, _ in smooth_path([(r, 0, h) for r, h in shape], [0] * 7, 8)]
            lathe([*curve, (0.74, -0.6), (0.68, -0.62), (0.0, -0.6)], metal)
            with at(0, 0, 0.9, tilt=90):
                ring(0.1, 0.045, [metal])
            ball((0, 0, -0.66), 0.17, clay(ORANGE, 0.35, 0.4))
        ball((0.56, -0.36, 0.56), 0.25, clay(ORANGE, 0.35, 0.4))

    shown(draw)


def bookings_05():
    """A day that somebody was looking forward to."""

    def draw():
        calendar("#F2607A", {(1, 1): "#FFC4CC"})
        badge(0.0, -0.17, red(), cross, size=0.42)

    shown(draw)


def bookings_06():
    """A request, and the wrong one of its two answers."""

    def draw():
        plate(1.8, 1.2, clay("#2BB8EE", 0.4, 0.3), 0.14, 0.26, y=0.1)
        plate(1.72, 1.12, clay(WHITE, 0.5), 0.16, 0.22)
        disc((-0.5, -0.16, 0.04), 0.3, clay("#BFE8FF", 0.5), 0.08)
        with at(-0.5, -0.22, 0.04, size=0.88):
            ball((0, 0, 0.09), (0.125, 0.08, 0.135), clay("#5B8DB8", 0.5))
            ball((0, 0, -0.16), (0.2, 0.07, 0.11), clay("#5B8DB8", 0.5))
        line(-0.02, 0.33, 0.72, clay("#D5E3EC", 0.5), -0.17)
        badge(0.16, -0.1, red(), cross, y=-0.24, size=0.28)
        badge(0.63, -0.1, clay("#AFC4D3", 0.5), tick, y=-0.19, size=0.19)

    shown(draw)


def far_side(n):
    """Only the back of the glass is there: a clear front would be grain on a clear ground."""
    clear = n("ShaderNodeBsdfTransparent")
    pale = n("ShaderNodeBsdfPrincipled", {"Base Color": rgb("#CDEBFA"), "Roughness": 0.2, "Clearcoat": 0.6})
    back = n("ShaderNodeNewGeometry").outputs["Backfacing"]
    n.finish(n("ShaderNodeMixShader", {0: back, 1: clear.outputs[0], 2: pale.outputs[0]}).outputs[0])


def bookings_07():
    def draw():
        caps, sand = clay(BLUE, 0.35, 0.5), clay(ORANGE, 0.8)
        for side in (-1, 1):
            with at(z=side * 0.86):
                lathe([(0, 0.09), (0.56, 0.09), (0.62, 0.05), (0.62, -0.05), (0.56, -0.09), (0, -0.09)], caps)
        for i in range(3):
            a = i / 3 * TURN + 0.5
            x, y = math.cos(a) * 0.52, math.sin(a) * 0.52
            tube([(x, y, -0.8), (x, y, 0.8)], 0.05, clay("#2BB8EE", 0.35, 0.4))
        half = [(0.05, 0), (0.1, 0.12), (0.3, 0.34), (0.41, 0.56), (0.4, 0.78)]
        upper = [(p.x, p.z) for p, _ in smooth_path([(r, 0, h) for r, h in half], [0] * 5, 8)]
        pane = lathe([(r, -h) for r, h in reversed(upper)] + upper[1:], material("hourglass", far_side))
        # Or the sand would lie in the dark.
        pane.visible_shadow = pane.visible_diffuse = False
        lathe([(0, 0.04), (0.06, 0.08), (0.2, 0.26), (0.25, 0.32), (0, 0.27)], sand)
        lathe([(0, -0.36), (0.16, -0.46), (0.35, -0.62), (0.37, -0.76), (0, -0.77)], sand)
        tube([(0, 0, 0.1), (0, 0, -0.5)], 0.02, sand, ends=False)
        for z in (0.62, -0.6):
            shine = [(-0.3 + i * 0.02, -0.27 - i * 0.02, z + (i - 2) * 0.05) for i in range(5)]
            tube(shine, 0.018, clay(WHITE, 0.3, glow=0.6))

    shown(draw, 0, 0.98)
