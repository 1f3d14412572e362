"""Little models that stand beside a text: one light, one angle, and only a shadow for a ground."""

from guide import *

INK_BLUE = "#33465E"
SEA = "#2BB8EE"


def shown(draw, turn=-20.0, size=1.0, z=0.0, shadow=(0.78, 0.34)):
    """Of a thing within 1 of the origin."""
    sky((0, "#F4FAFD"), (0.4, "#DDF1FB"), (0.9, "#B9E2F8"), strength=0.85, ground="#E6EEF2")
    sun((-0.45, 0.75, -0.75), 2.5, "#FFF1DC", 8)
    fill_light(45)
    with at(0, 0, z + 0.1, turn=turn, size=size * 0.9):
        draw()
    soft_shadow(0, 0.05, -0.98, *shadow)
    camera((0, -8, 2.3), (0, 0, 0), lens=128)
    shoot(200, 200, transparent=True, exposure=0.95)


def spread(draw, wide=4.5, target=0.0, rise=4.0, size=(240, 120), exposure=1.0):
    """Of several things, `wide` from edge to edge."""
    sky((0, "#F4FAFD"), (0.4, "#DDF1FB"), (0.9, "#B9E2F8"), strength=0.85, ground="#E6EEF2")
    sun((-0.45, 0.75, -0.75), 2.5, "#FFF1DC", 8)
    fill_light(45)
    draw()
    camera((0, -16, rise + target), (0, 0, target), lens=36 * math.hypot(16, rise) / wide)
    shoot(*size, transparent=True, exposure=exposure)


def soft_shadow(x, y, z, wide, deep):
    """Painted, so that it stays free of grain where the ground is transparent."""

    def build(n):
        place = n("ShaderNodeTexCoord").outputs["Object"]
        round_ = n("ShaderNodeTexGradient", {0: place}, gradient_type="QUADRATIC_SPHERE").outputs["Fac"]
        amount = n.math("MULTIPLY", round_, 0.42)
        clear, dark = n("ShaderNodeBsdfTransparent"), n("ShaderNodeEmission", {"Color": rgb("#0B3558")})
        n.finish(n("ShaderNodeMixShader", {0: amount, 1: clear.outputs[0], 2: dark.outputs[0]}).outputs[0])

    with at(x, y, z, size=(wide * 1.35, deep * 1.35, 1)):
        thing = put(
            mesh_of(
                [(-1, -1, 0), (1, -1, 0), (1, 1, 0), (-1, 1, 0)], [(0, 1, 2, 3)], material("shadow", build)
            )
        )
    thing.visible_diffuse = thing.visible_glossy = thing.visible_shadow = thing.visible_transmission = False


def plate(width, tall, paint, thick=0.1, corner=0.14, y=0.0, z=0.0):
    """Upright and around the origin, its face at y - thick."""
    with at(0, y, z, tilt=90):
        slab(rounded(width, tall, corner), 0, thick, paint, min(0.035, thick * 0.4))


def line(x, z, width, paint, y=0.0, thick=0.05):
    tube([(x, y, z), (x + width, y, z)], thick, paint)


def calendar(header, days):
    """`days` gives a colour to some of its days, by row and column."""
    plate(1.58, 1.58, clay(mix(header, NAVY, 0.12), 0.4, 0.3), 0.16, 0.24, y=0.1)
    plate(1.5, 1.5, clay(WHITE, 0.5), 0.12, 0.2, y=-0.05)
    with at(0, -0.1, 0.54, tilt=90):
        slab(rounded(1.5, 0.42, 0.19), 0, 0.12, clay(header, 0.4, 0.3), 0.035)
    for x in (-0.4, 0.4):
        with at(x, -0.1, 0.76, roll=90):
            ring(0.13, 0.042, [clay(INK_BLUE, 0.35)])
    for row in range(3):
        for column in range(4):
            colour = days.get((row, column), "#D5E3EC")
            lift = 0.05 if (row, column) in days else 0.02
            with at(-0.48 + column * 0.32, -0.165, 0.14 - row * 0.3, tilt=90):
                slab(rounded(0.23, 0.21, 0.06), 0, lift, clay(colour, 0.45, 0.2), 0.015)


def badge(x, z, paint, mark, y=-0.3, size=0.34):
    disc((x, y, z), size, paint, 0.16)
    mark((x, y - 0.1, z), size * 0.98, clay(WHITE, 0.4))


def green():
    return clay("#22B573", 0.35, 0.4)


def red():
    return clay("#F04A5E", 0.35, 0.4)


def sparkle(x, z, size, colour=YELLOW, y=-0.3):
    """A star of four points."""

    def bent(wave):
        return math.copysign(abs(wave) ** 2.3, wave) * size

    outline = [(bent(math.cos(i / 48 * TURN)), bent(math.sin(i / 48 * TURN))) for i in range(48)]
    with at(x, y, z, tilt=90):
        star = slab(outline, 0, size * 0.3, clay(colour, 0.35, 0.4, glow=0.1), size * 0.05)
    star.visible_shadow = False


def percent(size, paint):
    """Faces -y."""
    with at(size=size):
        tube([(-0.3, 0, -0.42), (0.3, 0, 0.42)], 0.1, paint)
        for side in (-1, 1):
            with at(side * 0.36, 0, side * -0.26, tilt=90):
                ring(0.17, 0.085, [paint])


def coupon(colour, width=1.9, tall=1.14):
    """Around the origin, its face towards -y; one end tears off."""
    with at(tilt=90):
        paper = slab(rounded(width, tall, 0.17), 0, 0.14, clay(colour, 0.4, 0.3), 0.04)
        for side in (-1, 1):
            cut(paper, oval(0.24, 0.24, width * 0.22, side * tall / 2), -1, 1)
    for i in range(5):
        ball((width * 0.22, -0.15, (i - 2) * 0.15), (0.032, 0.02, 0.045), clay(WHITE, 0.5))


def island(width, depth, top, hole=None):
    """A piece of garden with round edges, to stand on any colour."""
    ground = rounded(width, depth, 0.7)
    floor = slab(ground, -0.3, 0, clay(top, 0.9), 0.08)
    earth = slab(grown(ground, -0.05), -0.5, -0.28, clay("#E2B07E", 0.9), 0.08)
    if hole:
        for piece in (floor, earth):
            cut(piece, grown(hole, 0.16), -2, 1)
        edge = slab(grown(hole, 0.22), -0.48, 0.05, clay("#FFFDF6", 0.7), 0.03)
        cut(edge, hole, -2, 1)
        pool(hole, 0.46, -0.06, "#A6F3F2", "#2CBCE2", surface_paint("#C2F3F7", 0.07, 1.3), net=0.5, scale=0.9)
