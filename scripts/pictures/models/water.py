"""Clear water, lit as under a high sun."""

from kit import *


def light_net(n, place, scale, sharp=1.0):
    """The net of light that waves throw on a floor, 0 to 1."""
    drift = n("ShaderNodeTexNoise", {"Vector": place, "Scale": scale * 0.6, "Detail": 2.0}).outputs["Color"]
    bent = n(
        "ShaderNodeMixRGB", {"Fac": 0.16 / scale * 1.6, "Color1": place, "Color2": drift}, blend_type="ADD"
    )
    layers = []
    for stretch in (1.0, 0.62):
        cells = n(
            "ShaderNodeTexVoronoi",
            {"Vector": bent.outputs[0], "Scale": scale * stretch},
            feature="DISTANCE_TO_EDGE",
            voronoi_dimensions="3D",
        )
        layers.append(
            n.ramp(cells.outputs["Distance"], (0.0, 1.0), (0.05 / sharp, 0.42), (0.22 / sharp, 0.0))
        )
    return n(
        "ShaderNodeMixRGB", {"Fac": 0.55, "Color1": layers[0], "Color2": layers[1]}, blend_type="ADD"
    ).outputs[0]


def basin_paint(shallow, deep, level, depth, scale=1.5, net=0.8, glow=0.0, tiles=0.0, abyss=None):
    """Plaster that grows bluer with the depth, under a net of light; `abyss` is a colour and the span of y that leads into it."""

    def build(n):
        place = n("ShaderNodeNewGeometry").outputs["Position"]
        z = n("ShaderNodeSeparateXYZ", {0: place}).outputs[2]
        down = n("ShaderNodeMapRange", {"Value": z, "From Min": level, "From Max": level - depth})
        colour = n.ramp(down.outputs[0], (0.0, shallow), (1.0, deep))
        strength = net
        if abyss:
            tone, from_, to = abyss
            y = n("ShaderNodeSeparateXYZ", {0: place}).outputs[1]
            nearness = n("ShaderNodeMapRange", {"Value": y, "From Min": from_, "From Max": to}).outputs[0]
            colour = n("ShaderNodeMixRGB", {"Fac": nearness, "Color1": colour, "Color2": rgb(tone)}).outputs[
                0
            ]
            strength = n.math("MULTIPLY", n.math("SUBTRACT", 1.0, n.math("MULTIPLY", nearness, 0.9)), net)
        if tiles:
            grid = n(
                "ShaderNodeTexBrick",
                {
                    "Vector": place,
                    "Scale": 1 / tiles,
                    "Color1": (1, 1, 1, 1),
                    "Color2": (0.9, 0.95, 1, 1),
                    "Mortar": (0.78, 0.88, 0.95, 1),
                    "Mortar Size": 0.03,
                },
                offset=0.0,
            )
            colour = n(
                "ShaderNodeMixRGB",
                {"Fac": 1.0, "Color1": colour, "Color2": grid.outputs[0]},
                blend_type="MULTIPLY",
            ).outputs[0]
        web = n.math("MULTIPLY", light_net(n, place, scale), strength)
        lit = n("ShaderNodeMixRGB", {"Fac": web, "Color1": colour, "Color2": (1, 1, 1, 1)}).outputs[0]
        shader = n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": lit,
                "Roughness": 0.8,
                "Specular": 0.0,
                "Emission": lit,
                "Emission Strength": glow,
            },
        )
        n.finish(shader.outputs[0])

    return material(("basin", shallow, deep, level, depth, scale, net, glow, tiles, abyss), build)


def surface_paint(tint="#9FE6F5", waves=0.12, scale=1.6, shine=0.06, bounce=1.33):
    """Bends what lies below it, mirrors the sky, and lets the sun through."""

    def build(n):
        place = n("ShaderNodeNewGeometry").outputs["Position"]
        swell = n("ShaderNodeTexNoise", {"Vector": place, "Scale": scale, "Detail": 3.0, "Distortion": 0.6})
        normal = n(
            "ShaderNodeBump", {"Height": swell.outputs["Fac"], "Strength": waves, "Distance": 1.0}
        ).outputs[0]
        bent = n(
            "ShaderNodeBsdfRefraction", {"Color": rgb(tint), "IOR": 1.2, "Roughness": 0.0, "Normal": normal}
        )
        clear = n("ShaderNodeBsdfTransparent", {"Color": rgb(mix(tint, "#FFFFFF", 0.4))})
        mirror = n("ShaderNodeBsdfGlossy", {"Color": (1, 1, 1, 1), "Roughness": shine, "Normal": normal})
        edge = n("ShaderNodeFresnel", {"IOR": bounce, "Normal": normal}).outputs[0]
        seen = n("ShaderNodeMixShader", {0: edge, 1: bent.outputs[0], 2: mirror.outputs[0]})
        path = n("ShaderNodeLightPath")
        indirect = n.math("MAXIMUM", path.outputs["Is Shadow Ray"], path.outputs["Is Diffuse Ray"])
        n.finish(n("ShaderNodeMixShader", {0: indirect, 1: seen.outputs[0], 2: clear.outputs[0]}).outputs[0])

    return material(("surface", tint, waves, scale, shine, bounce), build)


def pool(outline, depth=1.4, level=-0.1, shallow="#7FE4F0", deep="#1493D6", surface=None, **basin):
    """Below the deck at 0, which has to be cut open along the same outline."""
    count = len(outline)
    # A little outside the hole, behind its edge.
    wider = grown(outline, 0.03)
    vertices = [(x, y, z) for z in (-0.02, -depth) for x, y in wider]
    faces = [tuple(range(count, 2 * count))]
    faces += [(i, (i + 1) % count, (i + 1) % count + count, i + count) for i in range(count)]
    put(mesh_of(vertices, faces, basin_paint(shallow, deep, level, depth, **basin), smooth=False), "basin")
    top = mesh_of(
        [(x, y, level) for x, y in wider], [tuple(range(count))], surface or surface_paint(), smooth=False
    )
    put(top, "water")
