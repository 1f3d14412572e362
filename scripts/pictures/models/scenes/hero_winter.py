from scene import *

sky(
    (0, "#F5A9B8"),
    (0.08, "#C88BD6"),
    (0.25, "#6C5BC8"),
    (0.6, "#2F2C93"),
    (0.95, "#17155E"),
    strength=0.75,
    ground="#8F86D0",
)
sun((0.45, 0.3, -0.8), 0.6, "#C9CCFF", 10)
panel((-2, -6, 5), (0, 2, 0.9), 4, 420, "#FFD9B8")
stars(60, 120, 60, 30, 60)
snow_ground(-14, 46, 44, flat_within=6.5)
for x, h, w, c in ((-46, 26, 34, "#8D86D8"), (8, 32, 40, "#7F78CF"), (52, 24, 32, "#9189DA")):
    hill(x, 110, w, h, c)
    ball((x, 108, h * 0.66), (w * 0.42, 12, h * 0.27), clay("#E9E6FF", 1.0))
for x, y, h in (
    (-4.7, 10.5, 5.4),
    (-3.0, 13, 6.2),
    (-6.9, 12.5, 6.8),
    (5.4, 11.5, 5.6),
    (7.2, 13.5, 6.8),
    (-9.6, 14, 7),
    (9.8, 12.5, 6.4),
    (-2.6, 18, 7),
    (12.4, 15, 7),
    (-12.6, 13, 6.4),
    (3.8, 17, 7),
):
    pine(x, y, h)
with at(0.4, 13.5, 0.3, turn=-8):
    a_frame()
# A round pool of warm stone, sunk into the snow.
hole = oval(7.6, 9.6, 0, 0.6, 96)
ground = [o for o in bpy.data.objects if o.name.startswith("snow")][0]
cut(ground, grown(hole, 0.4), -2, 3)
stone = clay("#B9B3D6", 0.9, grain=0.4, grain_size=6)
edge = slab(grown(hole, 0.55), -0.5, 0.1, stone, 0.05)
cut(edge, hole, -2, 1)
for i in range(46):
    a = i / 46 * TURN
    x, y = math.cos(a) * 4.32, 0.6 + math.sin(a) * 5.32
    ball(
        (x, y, 0.1),
        (random.uniform(0.28, 0.42), random.uniform(0.26, 0.4), random.uniform(0.08, 0.17)),
        clay("#F7F9FF", 0.95, grain=0.2),
    )
pool(
    hole,
    1.2,
    -0.02,
    "#5FE3EA",
    "#1795C9",
    net=0.35,
    scale=1.0,
    glow=0.5,
    abyss=("#0E3F9E", 3.4, -1.6),
    surface=surface_paint("#BDF1F7", 0.05, 1.1),
)
with at(-1.15, 3.7, -1.22, turn=16, size=1.3):
    figure(
        {
            "left_elbow": (-0.46, 0.1, 1.0),
            "left_hand": (-0.7, 0.0, 0.98),
            "right_elbow": (0.4, -0.1, 0.98),
            "right_hand": (0.56, -0.3, 1.02),
        },
        **HE,
        look=10,
    )
with at(0.08, 4.3, -1.2, size=1.3):
    figure(
        {
            "left_elbow": (-0.42, 0.0, 0.96),
            "left_hand": (-0.5, -0.2, 0.98),
            "right_elbow": (0.42, 0.0, 0.96),
            "right_hand": (0.5, -0.2, 0.98),
        },
        skin="deep",
        swimsuit="#FFC53D",
        hair="curls",
        hair_colour="#2A1F2B",
        face="joy",
        look=-8,
    )
with at(1.28, 3.6, -1.24, turn=-16, size=1.3):
    figure(
        {
            "right_elbow": (0.46, 0.1, 1.0),
            "right_hand": (0.62, -0.1, 1.3),
            "left_elbow": (-0.4, -0.1, 0.96),
            "left_hand": (-0.5, -0.3, 0.98),
        },
        **SHE,
        hair="long",
        look=-10,
    )
for x, y in ((-3.2, 5.0), (3.3, 5.0), (-2.1, 6.0), (2.3, 6.0)):
    lantern(x, y, 0.08, size=1.5)
steam(-1.2, 5.0, 0.1, 2.0, 2.3, 0.34, "#F3EEFF", 5)
steam(1.3, 5.2, 0.1, 2.0, 2.3, 0.34, "#F3EEFF", 5)
steam(0, 2.4, -0.3, 2.8, 0.7, 0.2, "#DCEBFF", 5)
steam(0, 5.4, 0.2, 3.4, 2.6, 0.3, "#F3EEFF", 5)
snowfall(160, (-6, 6), (-1, 10), (0.3, 5), (0.014, 0.03))
camera((0.0, -7.2, 3.1), (0.0, 3.0, 0.1), lens=55, blur=0.7, focus=(0, 3.8, 0.4), shift=(0, -0.025))
shoot(600, 450, exposure=1.5, glow=0.14)
