from courts import *
from scene import *

sky((0, "#FFF1D8"), (0.22, "#A9DDF2"), (0.75, "#3E9FE2"), strength=0.8)
sun((-0.6, 0.55, -0.72), 3.4, "#FFE6C4")
court("#E0693F", "#C9532F", 4.0, kitchen=(6.3,), net_at=4.4, net_high=0.92, far=11)
hedge(-16, 16, 15.5, 2.4, "#2E8F5E")
tree(-5.4, 17, 5.6, "#4FAE4E")
tree(5.8, 18, 6.2, "#3FA04E")
tree(1.2, 19, 5.4, "#5DB552")
cloud(-13, 60, 20, 3)
cloud(13, 70, 24, 3)
with at(0.12, 0.2, 0, turn=-14):
    figure(
        {
            "head": (-0.03, -0.03, 1.4),
            "shoulder": (0.2, 0, 1.03),
            "left_elbow": (-0.42, -0.1, 1.2),
            "left_hand": (-0.5, -0.18, 1.56),
            "right_elbow": (0.46, 0.1, 1.1),
            "right_hand": (0.5, 0.08, 1.42),
            "hips": (0.02, 0, 0.64),
            "right_knee": (0.16, -0.08, 0.34),
            "right_foot": (0.24, 0.08, 0.07),
            "left_knee": (-0.14, -0.1, 0.34),
            "left_foot": (-0.22, -0.1, 0.07),
        },
        skin="brown",
        top="#FFFFFF",
        sleeves=0.25,
        bottom="#0A72C9",
        trousers=0.3,
        shoes="#FFFFFF",
        hair="bun",
        hair_colour="#2A1F2B",
        face="joy",
        look=-12,
        nod=-10,
    )
    with at(0.5, 0.06, 1.46, roll=22, turn=10, size=1.65):
        tennis_racket("#FFC53D")
tennis_ball((-0.66, -0.2, 1.92), 0.105)
tennis_ball((0.95, -0.75, 0.1), 0.1)
tennis_ball((1.2, -0.55, 0.1), 0.1)
camera((-0.1, -5.4, 1.0), (0.04, 0.3, 1.0), lens=60, blur=1.5, focus=(0, 0.1, 1.2), shift=(0, 0.02))
shoot(230, 218, exposure=1.1)
