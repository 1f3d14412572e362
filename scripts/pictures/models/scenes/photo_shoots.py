from scene import *

sky((0, "#FFF1E4"), (0.25, "#BFE6F5"), (0.8, "#55AEE8"), strength=0.85)
sun((-0.62, 0.6, -0.75), 3.3, "#FFE9CC")
slab([(-40, -20), (40, -20), (40, 60), (-40, 60)], -0.4, 0.0, paving("#FBE3D2", 1.1))
wall = clay("#FF9C9A", 0.95, grain=0.08, grain_size=8)
back = slab([(-9, 2.6), (9, 2.6), (9, 3.0), (-9, 3.0)], 0, 3.0, wall)
# An arch opens on the sky and the garden.
arch = [
    (0.25 + math.cos(math.pi * i / 20) * 0.72, 1.55 + math.sin(math.pi * i / 20) * 0.72) for i in range(21)
] + [(-0.47, 0.0), (0.97, 0.0)]
tool = mesh_of(
    [(x, y, z) for y in (2, 4) for x, z in arch],
    [tuple(reversed(range(23))), tuple(range(23, 46))]
    + [(i, (i + 1) % 23, (i + 1) % 23 + 23, i + 23) for i in range(23)],
    wall,
    smooth=False,
)
hollow = put(tool, "arch")
hollow.hide_render = True
hole = back.modifiers.new("arch", "BOOLEAN")
hole.object, hole.solver = hollow, "EXACT"
foliage((0.6, 6.4, 0.9), 1.2, "#3FA04E", "#FFFFFF")
foliage((-1.3, 6.6, 0.8), 1.1, "#4FAE4E")
palm(-0.4, 7.6, 3.0, lean=0.5)
for x, z, r in (
    (-2.2, 2.9, 0.62),
    (-1.6, 3.05, 0.5),
    (-2.7, 2.4, 0.5),
    (-2.55, 1.8, 0.36),
    (2.3, 2.95, 0.62),
    (2.8, 2.5, 0.55),
    (1.75, 3.1, 0.42),
):
    foliage((x, 2.55, z), r, "#3B9A50", "#E83E8C", leaves=700, size=0.12)
pot(1.75, 1.9, 1.15, "#FFFDF6")
# The star of the day.
with at(0.55, 0.75, 0, turn=-20):
    figure(
        {
            "right_elbow": (0.48, 0.0, 1.16),
            "right_hand": (0.3, -0.02, 1.62),
            "left_elbow": (-0.44, 0.06, 0.86),
            "left_hand": (-0.22, -0.04, 0.7),
            "right_knee": (0.16, -0.1, 0.34),
            "left_foot": (-0.16, 0.05, 0.06),
        },
        skin="brown",
        swimsuit="#FFC53D",
        hair="long",
        hair_colour="#2A1F2B",
        hat="straw",
        hat_colour="#FFF1D0",
        shades="#12283A",
        lean=6,
        look=-6,
    )
    lathe(
        [(0.17, 0.8), (0.2, 0.68), (0.34, 0.3), (0.4, 0.16), (0.385, 0.16), (0.3, 0.34)], clay("#FFC53D", 0.7)
    )
# The photographer, a little nearer.
with at(-0.78, -0.3, 0, turn=118):
    figure(
        {
            "hips": (0, 0.08, 0.58),
            "chest": (0, -0.02, 0.92),
            "neck": (0, -0.05, 1.08),
            "head": (0, -0.08, 1.34),
            "shoulder": (0.21, -0.02, 0.97),
            "elbow": (0.36, -0.26, 0.92),
            "hand": (0.13, -0.5, 1.2),
            "knee": (0.15, -0.14, 0.32),
            "foot": (0.15, 0.04, 0.06),
        },
        skin="fair",
        top="#0A72C9",
        sleeves=0.45,
        bottom="#FFFDF6",
        trousers=0.95,
        shoes="#FF7A45",
        hair="bun",
        hair_colour="#B8582F",
        face="closed",
    )
    with at(0, -0.52, 1.27, size=1.5):
        photo_camera()
# A reflector on its stand.
with at(1.55, 0.35, 0, turn=-38):
    tube([(0, 0, 0), (0, 0, 1.5)], 0.02, clay("#2C3B52"))
    for a in (0, 120, 240):
        tube(
            [(0, 0, 0.35), (math.cos(math.radians(a)) * 0.3, math.sin(math.radians(a)) * 0.3, 0)],
            0.015,
            clay("#2C3B52"),
        )
    with at(0, -0.04, 1.62, tilt=78):
        lathe(
            [(0, 0.0), (0.2, 0.03), (0.4, 0.13), (0.42, 0.13), (0.2, -0.01), (0, -0.03)],
            clay("#FFFFFF", 0.6, glow=0.35),
        )
camera((-0.05, -4.9, 1.2), (0.08, 0.4, 0.9), lens=58, blur=1.2, focus=(0, 0.3, 1.2))
shoot(230, 218, exposure=1.08)
