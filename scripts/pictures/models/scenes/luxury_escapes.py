from scene import *

sky((0, "#FFE2A8"), (0.08, "#FFC08A"), (0.22, "#F79A9A"), (0.5, "#B58AD0"), (0.95, "#6C7FD6"), strength=0.95)
sun((-0.25, -0.8, -0.36), 2.4, "#FFC890", 4)
fill_light(260, "#FFDCC8", 1.5)
with at(z=-3.0):
    sea = mesh_of(
        [(-900, 6, 0), (900, 6, 0), (900, 1500, 0), (-900, 1500, 0)],
        [(0, 1, 2, 3)],
        surface_paint("#3E7FC0", 0.5, 0.35, 0.12),
        smooth=False,
    )
    put(sea, "sea")
    slab([(-900, 6), (900, 6), (900, 1500), (-900, 1500)], -2, -1, clay("#2F79B8", 1.0))
ball((6, 300, 17), 12, lamp("#FFF0B8", 2.4))
for x, y, width, height, haze in (
    (-150, 420, 130, 42, "#E79C9C"),
    (-40, 460, 120, 22, "#F2B39C"),
    (190, 430, 120, 34, "#DD8FA0"),
):
    ball((x, y, -height * 0.1), (width, 40, height), lamp(haze, 0.85))
cloud(-60, 380, 62, 9)
cloud(70, 400, 84, 8)
# The pool runs up to its edge, and the edge is water too.
hole = [(-3.6, -9), (3.6, -9), (3.6, 1.5), (-3.6, 1.5)]
deck = slab([(-16, -12), (16, -12), (16, 1.5), (-16, 1.5)], -3, 0, paving("#F6E3CF", 1.2))
cut(deck, grown(hole, 0.02), -1.2, 1)
pool(hole, 1.1, -0.03, "#A6F3F2", "#2CBCE2", net=0.4, scale=1.1, surface=surface_paint("#BFF0F4", 0.06, 1.2))
box((0, 1.56, -0.4), (7.2, 0.14, 0.385), clay("#DDF3F2", 0.3), 0.02)
with at(-0.62, 0.82, -0.86, turn=168):
    figure(
        {
            "right_elbow": (0.42, -0.28, 1.0),
            "right_hand": (0.16, -0.62, 0.94),
            "left_elbow": (-0.42, -0.28, 1.0),
            "left_hand": (-0.16, -0.62, 0.94),
        },
        skin="tan",
        swimsuit="#F2607A",
        hair="long",
        hair_colour="#5A3524",
        hat="straw",
        hat_colour="#F3CF86",
        nod=-4,
    )
with at(0.55, 0.82, -0.82, turn=196):
    figure(
        {
            "right_elbow": (0.42, -0.28, 1.0),
            "right_hand": (0.16, -0.62, 0.94),
            "left_elbow": (-0.42, -0.28, 1.0),
            "left_hand": (-0.16, -0.62, 0.94),
        },
        skin="brown",
        bottom="#0A72C9",
        hair="short",
        hair_colour="#2A1F2B",
    )
cocktail(0.02, 1.52, 0.0, "#FF7A45", 1.2)
# A day bed under white curtains.
white, linen = clay("#FFFDF6", 0.7), clay("#FFF6EA", 0.95)
with at(3.3, 0.2, 0):
    for x in (0.5, 2.6):
        for y in (-1, 1.1):
            box((x, y, 0), (0.11, 0.11, 2.5), white, 0.02)
    box((1.55, 0.05, 2.5), (2.5, 2.5, 0.12), white, 0.04)
    box((1.55, 0.05, 0), (1.9, 1.9, 0.36), clay("#C98A52", 0.7, grain=0.2), 0.03)
    box((1.55, 0.05, 0.36), (1.84, 1.84, 0.2), linen, 0.09)
    for x, c in ((1.1, "#F2607A"), (1.7, "#FFC53D")):
        box((x, 0.62, 0.55), (0.5, 0.18, 0.42), clay(c, 0.9), 0.08, turn=(-18, 0, 0))
    for x in (0.5, 2.6):
        for k in range(7):
            tube(
                [
                    (x + 0.02 + k * 0.045 * (1 if x < 1 else -1), -1, 2.48),
                    (x + 0.05 + k * 0.03 * (1 if x < 1 else -1), -1.02, 1.1),
                    (x + 0.02 + k * 0.05 * (1 if x < 1 else -1), -1, 0.08),
                ],
                0.035,
                linen,
                ends=False,
            )
palm(-4.3, 0.2, 3.9, lean=0.7)
palm(-5.4, 0.9, 3.0, lean=-0.4)
foliage((-4.3, 0.2, 0.4), 0.6, blossom="#F2559A")
lantern(-3.95, -0.6, size=1.2)
camera((0.1, -3.3, 1.05), (0.0, 1.2, 0.3), lens=60, blur=0.8, focus=(0, 0.8, 0.4))
shoot(230, 218, exposure=1.2, glow=0.2)
