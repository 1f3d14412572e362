from scene import *

sky((0, "#FFF0D2"), (0.1, "#C9ECF5"), (0.35, "#6FC4F2"), (0.9, "#2B8FE0"), strength=0.85)
sun((-0.62, 0.42, -0.66), 3.9, "#FFE3B8")
hole = rounded(15, 19, 2.0, 0, -3.1)
terrace(
    hole,
    "#F6DEC0",
    shallow="#9FF2F0",
    deep="#25B4E4",
    net=0.5,
    scale=0.95,
    abyss=("#053E8C", 4.7, 2.1),
    surface=surface_paint("#BDF1F7", 0.055, 1.1, bounce=1.2),
)
slab([(-60, 10.6), (60, 10.6), (60, 90), (-60, 90)], -0.1, 0.01, clay("#7CC65C", 1.0))
villa(2.9, 12.6, wide=10)
hedge(-24, -3.2, 13.6, 2.6, "#3FA04E", "#FFFFFF")
hedge(8.6, 26, 13.6, 2.6, "#3B9A50")
for x, y, h, lean in (
    (-4.2, 9.0, 6.0, 0.9),
    (-6.2, 11.0, 7.4, -0.6),
    (5.6, 9.2, 5.6, -0.7),
    (8.6, 10.6, 7.2, 0.7),
    (-11, 12, 7, 0.8),
    (13, 11, 6.6, -0.8),
):
    palm(x, y, h, lean=lean, fronds=17)
umbrella(-2.0, 8.7, size=1.5, height=2.5)
for x, t in ((-2.9, 14), (-1.2, 6)):
    lounger(x, 8.1, t)
umbrella(3.2, 9.0, ("#FFC53D", "#FFFFFF"), size=1.4, height=2.4)
lounger(2.6, 8.2, -8, "#FFC53D")
pot(0.9, 8.6, 1.4)
pot(5.0, 8.4, 1.5)
for x, c in ((-5.4, "#F2559A"), (-8.2, "#FF8A65"), (6.8, "#F2559A"), (9.4, "#FFFFFF")):
    foliage((x, 8.6, 0.55), 0.95, "#3B9A50", c)
cloud(-20, 90, 30, 4)
cloud(22, 100, 36, 4.4)

# Two with their feet in the water.
for x, turn, looks in (
    (
        -0.2,
        8,
        dict(skin="brown", swimsuit="#FFC53D", hair="curls", hair_colour="#2A1F2B", face="joy", look=12),
    ),
    (
        0.52,
        -10,
        dict(skin="fair", bottom="#F2607A", hair="short", hair_colour="#8A5330", face="closed", look=-16),
    ),
):
    with at(x, 6.42, 0, turn=turn):
        figure(
            {
                "hips": (0, 0.06, 0.18),
                "waist": (0, 0.06, 0.33),
                "chest": (0, 0.02, 0.52),
                "neck": (0, 0, 0.68),
                "head": (0, -0.03, 0.94),
                "shoulder": (0.2, 0.02, 0.57),
                "elbow": (0.34, 0.12, 0.36),
                "hand": (0.3, 0.08, 0.08),
                "hip": (0.1, 0, 0.14),
                "knee": (0.13, -0.36, 0.1),
                "foot": (0.14, -0.42, -0.24),
            },
            **looks
        )

# One drifts under the sun.
airbed(-1.2, 4.1, 0.0, turn=64, colour="#FF7A45", size=1.22)
with at(-1.2, 4.1, 0.1, turn=64):
    figure(
        DRIFTING,
        skin="tan",
        swimsuit="#0A72C9",
        hair="bun",
        hair_colour="#2A1F2B",
        shades="#12283A",
        nod=-52,
    )

# A flamingo, and who rides it.
flamingo_ring(1.25, 3.7, 0.03, turn=-36, size=1.12)
with at(1.25, 3.74, -0.34, turn=-14):
    figure(
        {
            "left_elbow": (-0.44, -0.02, 1.16),
            "left_hand": (-0.52, -0.05, 1.5),
            "right_elbow": (0.42, -0.08, 0.88),
            "right_hand": (0.5, -0.26, 0.8),
        },
        skin="deep",
        swimsuit="#19B5A6",
        hair="pigtails",
        hair_colour="#2A1F2B",
        face="joy",
        look=6,
    )
beach_ball(2.0, 5.7, 0.1, 0.27)
duck_ring(3.4, 3.8, 0.02, turn=30, size=0.9)
swim_ring(-4.0, 4.4, 0.0, "#FFC53D", turn=15)
camera((0.0, -7.6, 3.2), (0.0, 2.95, 0.0), lens=55, blur=0.9, focus=(0, 3.6, 0.4), shift=(0, 0.02))
shoot(600, 450, exposure=1.45, saturation=1.14, glow=0.05)
