from courts import *
from scene import *

afternoon(3.4, (-0.5, 0.6, -0.8))
court("#2B8FDB", "#37B39B", 3.0, kitchen=(0.9, 4.3), net_at=2.6, net_high=0.8)
hedge(-14, 14, 12, 1.9, "#3FA04E")
palm(-4.2, 10, 4.4, lean=0.6)
palm(3.8, 10.6, 4.9, lean=-0.6)
palm(6.6, 12, 4.0)
cloud(-10, 60, 17, 3)
cloud(14, 70, 22, 3)
with at(-0.5, 0.25, 0, turn=16):
    figure(
        {
            "hips": (0, 0.1, 0.56),
            "waist": (0, 0.06, 0.72),
            "chest": (0, -0.02, 0.9),
            "neck": (0, -0.06, 1.06),
            "head": (0, -0.1, 1.32),
            "shoulder": (0.21, -0.02, 0.95),
            "right_elbow": (0.5, -0.18, 0.92),
            "right_hand": (0.68, -0.46, 1.02),
            "left_elbow": (-0.42, -0.08, 0.8),
            "left_hand": (-0.46, -0.34, 0.92),
            "hip": (0.1, 0.08, 0.52),
            "right_knee": (0.28, -0.16, 0.34),
            "right_foot": (0.36, -0.06, 0.07),
            "left_knee": (-0.26, -0.04, 0.3),
            "left_foot": (-0.4, 0.18, 0.07),
        },
        skin="tan",
        top="#FFC53D",
        sleeves=0.4,
        bottom="#12283A",
        trousers=0.5,
        shoes="#FFFFFF",
        hair="bob",
        hair_colour="#6B3A22",
        face="joy",
        look=10,
    )
    with at(0.68, -0.48, 1.04, turn=-18, roll=34, tilt=-8, size=1.45):
        paddle("#FF5E3A")
with at(1.75, 5.2, 0, turn=-10):
    figure(
        {
            "right_elbow": (0.4, -0.2, 0.86),
            "right_hand": (0.44, -0.42, 0.94),
            "left_elbow": (-0.36, -0.2, 0.82),
            "left_hand": (-0.2, -0.4, 0.86),
        },
        skin="deep",
        top="#F2559A",
        sleeves=0.4,
        bottom="#FFFFFF",
        shoes="#FFC53D",
        hair="short",
        hair_colour="#2A1F2B",
    )
    with at(0.44, -0.44, 0.98, roll=12, size=1.3):
        paddle("#0A72C9")
pickle_ball((0.92, -0.95, 1.62), 0.12)
camera((0.25, -4.9, 1.2), (0.22, 0.3, 0.86), lens=66, blur=1.5, focus=(0, -0.1, 1.1))
shoot(230, 218, exposure=1.12)
