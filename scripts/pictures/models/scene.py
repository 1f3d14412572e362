"""All that a scene is made of, and the settings that several share."""

from animals import *
from garden import *
from kit import *
from people import *
from spa import *
from toys import *
from water import *
from winter import *


def afternoon(strength=3.0, towards=(-0.55, 0.5, -0.85)):
    sky((0, "#DFF5FB"), (0.22, "#86D2F5"), (0.75, "#2F97E4"), strength=0.75)
    sun(towards, strength)


def fill_light(strength=60.0, colour="#FFE8D2", x=-1.5, size=3.0):
    """From over the photographer's shoulder."""
    panel((x, -5, 3.6), (0, 0, 0.9), size, strength, colour)


def terrace(hole, colour="#F3DCBB", coping="#FFFDF6", level=-0.1, **water):
    """Paving around a pool, and lawn behind it."""
    ground = slab([(-40, -30), (40, -30), (40, 60), (-40, 60)], -0.4, 0.0, paving(colour))
    cut(ground, grown(hole, 0.14), -2, 1)
    edge = slab([(x, y) for x, y in grown(hole, 0.28)], -0.3, 0.035, clay(coping, 0.7), 0.02)
    cut(edge, hole, -2, 1)
    pool(hole, level=level, **water)


def paving(colour, size=0.9):
    def build(n):
        place = n("ShaderNodeNewGeometry").outputs["Position"]
        tiles = n(
            "ShaderNodeTexBrick",
            {
                "Vector": place,
                "Scale": 1 / size,
                "Color1": rgb(colour),
                "Color2": rgb(mix(colour, "#FFFFFF", 0.2)),
                "Mortar": rgb(mix(colour, "#8A6A4A", 0.35)),
                "Mortar Size": 0.012,
                "Brick Width": 1.0,
                "Row Height": 1.0,
            },
            offset=0.0,
        ).outputs[0]
        n.finish(
            n("ShaderNodeBsdfPrincipled", {"Base Color": tiles, "Roughness": 0.85, "Specular": 0.2}).outputs[
                0
            ]
        )

    return material(("paving", colour, size), build)
