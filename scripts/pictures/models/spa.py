"""Hot tubs and their steam."""

from kit import *
from water import *


def mist(x, y, z, wide, tall, strength=0.5, colour="#FFFFFF", seed=0.0):
    """A puff of steam that faces the viewer."""

    def build(n):
        place = n("ShaderNodeTexCoord").outputs["Object"]
        from_middle = n("ShaderNodeVectorMath", {0: place}, operation="LENGTH").outputs["Value"]
        round_ = n.ramp(from_middle, (0.0, 1.0), (1.0, 0.0), ease="EASE")
        moved = n("ShaderNodeVectorMath", {0: place, 1: (seed, seed * 2, seed)}, operation="ADD").outputs[0]
        swirl = n(
            "ShaderNodeTexNoise", {"Vector": moved, "Scale": 1.7, "Detail": 3.0, "Distortion": 0.9}
        ).outputs["Fac"]
        thick = n.math(
            "MULTIPLY", n.math("MULTIPLY", round_, n.ramp(swirl, (0.38, 0.0), (0.72, 1.0))), strength
        )
        clear = n("ShaderNodeBsdfTransparent")
        white = n("ShaderNodeEmission", {"Color": rgb(colour), "Strength": 1.0})
        n.finish(n("ShaderNodeMixShader", {0: thick, 1: clear.outputs[0], 2: white.outputs[0]}).outputs[0])

    paint = material(("mist", strength, colour, seed), build)
    with at(x, y, z, size=(wide, 1, tall)):
        puff = put(
            mesh_of([(-1, 0, -1), (1, 0, -1), (1, 0, 1), (-1, 0, 1)], [(0, 1, 2, 3)], paint, smooth=False),
            "mist",
        )
    for kind in ("diffuse", "glossy", "shadow", "transmission"):
        setattr(puff, f"visible_{kind}", False)


def steam(x, y, z, wide=1.4, tall=1.6, strength=0.55, colour="#FFFFFF", puffs=6):
    for i in range(puffs):
        mist(
            x + random.uniform(-0.5, 0.5) * wide,
            y + random.uniform(-0.6, 0.6),
            z + tall * (0.25 + 0.5 * i / puffs),
            wide * random.uniform(0.5, 0.9),
            tall * random.uniform(0.4, 0.7),
            strength,
            colour,
            i * 3.1,
        )


def barrel(radius, height, colour="#C47F48", staves=30, level=None, water=None, rim="#E0A56C"):
    """A round wooden tub, standing at the origin."""
    for i in range(staves):
        a = i / staves * TURN
        shade = clay(mix(colour, "#7A4526", random.uniform(0, 0.3)), 0.65, grain=0.25, grain_size=12)
        with at(turn=math.degrees(a)):
            box((radius, 0, 0), (0.07, radius * TURN / staves * 0.975, height), shade, 0.012)
    lathe([(radius - 0.02, 0), (radius - 0.02, height)], clay("#4A2A1E", 0.9))
    for z in (height * 0.2, height * 0.78):
        with at(z=z):
            ring(radius + 0.035, 0.018, [clay("#39455C", 0.35, metal=0.6)], squash=1.4)
    with at(z=height):
        lathe(
            [(radius - 0.1, -0.02), (radius - 0.1, 0.045), (radius + 0.1, 0.045), (radius + 0.1, -0.02)],
            clay(rim, 0.5, grain=0.2),
            sharp=True,
        )
    if water:
        lathe([(0, level - 0.6), (radius - 0.05, level - 0.6), (radius - 0.05, height)], water)
        with at(z=level):
            lathe([(0, 0), (radius - 0.04, 0)], surface_paint("#C4F2F5", 0.1, 3.0, bounce=1.12))


def bubbles(radius, level, count=120, size=0.035):
    for i in range(count):
        a, reach = i * 2.39996, radius * math.sqrt((i + 0.5) / count) * random.uniform(0.8, 1)
        r = size * random.uniform(0.4, 1.3)
        ball(
            (math.cos(a) * reach, math.sin(a) * reach, level),
            (r, r, r * 0.7),
            clay("#FFFFFF", 0.2, 0.5, glow=0.25),
        )
