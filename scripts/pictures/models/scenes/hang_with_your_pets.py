from scene import *

afternoon(3.2, (-0.55, 0.42, -0.8))
slab([(-60, -20), (60, -20), (60, 90), (-60, 90)], -0.4, 0.0, clay("#6DBB52", 1.0))
grass((-4.5, 4.5), (-3.4, 7), blades=70000)
hedge(-12, 12, 8.6, 1.7, "#3B9A50", "#FFFFFF")
tree(-3.9, 7.2, 4.6, "#4FAE4E")
tree(4.6, 8.0, 5.2, "#3FA04E")
cloud(-12, 60, 17, 3)
cloud(16, 70, 21, 3)
white = clay("#FFFFFF", 0.7)
for i in range(60):
    x = -9 + i * 0.3
    box((x, 6.6, 0), (0.17, 0.05, 0.95), white, 0.015)
    ball((x, 6.6, 0.95), (0.085, 0.025, 0.1), white)
for z in (0.25, 0.68):
    box((0, 6.64, z), (18, 0.05, 0.09), white, 0.01)

with at(-0.62, 0.35, 0, turn=16):
    figure(
        {
            "hips": (0, 0.1, 0.32),
            "waist": (0, 0.06, 0.47),
            "chest": (0, 0, 0.66),
            "neck": (0, -0.02, 0.82),
            "head": (0, -0.05, 1.08),
            "shoulder": (0.2, 0, 0.71),
            "hip": (0.1, 0.05, 0.28),
            "knee": (0.16, -0.32, 0.14),
            "foot": (0.16, 0.2, 0.07),
            "right_elbow": (0.42, -0.08, 0.66),
            "right_hand": (0.66, -0.05, 0.72),
            "left_elbow": (-0.36, -0.12, 0.56),
            "left_hand": (-0.22, -0.34, 0.44),
        },
        skin="brown",
        top="#FFC53D",
        sleeves=0.35,
        bottom="#0A72C9",
        trousers=0.9,
        shoes="#FFFFFF",
        hair="curls",
        hair_colour="#2A1F2B",
        face="joy",
        look=8,
        lean=6,
    )
with at(0.38, 0.1, 0, turn=-8):
    dog(size=1.15, look=4)
with at(1.22, -0.35, 0, turn=-26):
    dog("#F08A3C", "#FFFFFF", "up", "#F2559A", sitting=False, size=0.82, legs=0.5, look=14)
tennis_ball((-0.25, -0.9, 0.1), 0.1)
for x, y in ((-1.6, -0.2), (-1.9, 1.2), (1.9, 1.3), (-1.2, -0.9), (2.2, 0.2)):
    for k in range(4):
        ball(
            (x + random.uniform(-0.25, 0.25), y + random.uniform(-0.25, 0.25), 0.1),
            (0.045, 0.045, 0.02),
            clay("#FFFFFF", glow=0.1),
        )
camera((0.2, -5.1, 1.3), (0.3, 0.2, 0.6), lens=62, blur=1.4, focus=(0.2, 0, 0.8))
shoot(230, 218, exposure=1.15)
