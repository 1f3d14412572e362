from scene import *

sky((0, "#EAF7FD"), (0.4, "#CDEBFA"), (0.9, "#9FD6F5"), strength=0.9, ground="#CDEBFA")
sun((-0.45, 0.75, -0.75), 2.8, "#FFF1DC", 8)
fill_light(40)
# A list of places, as tall as they are.
with at(0, 0.25, 0.06, tilt=-7):
    box((0, 0, 0), (1.3, 0.11, 1.62), clay("#FFFFFF", 0.5), 0.05)
    pictures = (("#2BB8EE", "#7FE3A8"), ("#FF7A45", "#FFC53D"), ("#19B5A6", "#BCE4FA"))
    for i, (a, b) in enumerate(pictures):
        z = 1.1 - i * 0.47
        box((-0.34, -0.06, z), (0.46, 0.05, 0.36), clay(a, 0.5), 0.04)
        ball((-0.24, -0.085, z + 0.24), (0.06, 0.02, 0.06), clay("#FFE07A", 0.5, glow=0.2))
        ball((-0.34, -0.082, z + 0.08), (0.17, 0.02, 0.06), clay(b, 0.5))
        heart((0.3, -0.09, z + 0.18), 0.14, plastic("#F2456B"), thick=0.35)
# Friends on either side, each with a heart.
with at(-0.93, -0.2, 0, turn=24, size=1.06):
    figure(
        {
            "right_elbow": (0.42, -0.1, 1.06),
            "right_hand": (0.4, -0.14, 1.44),
            "left_elbow": (-0.34, 0, 0.84),
            "left_hand": (-0.24, -0.1, 0.66),
        },
        skin="brown",
        top="#FFC53D",
        sleeves=0.4,
        bottom="#0B3558",
        trousers=0.95,
        shoes="#FFFFFF",
        hair="curls",
        hair_colour="#2A1F2B",
        face="joy",
        look=-8,
    )
heart((-0.5, -0.42, 1.86), 0.24, plastic("#FF5A7E"), turn=10, roll=8, thick=0.36)
with at(0.93, -0.2, 0, turn=-24, size=1.06):
    figure(
        {
            "left_elbow": (-0.4, -0.12, 0.98),
            "left_hand": (-0.46, -0.24, 1.14),
            "right_elbow": (0.42, -0.02, 1.14),
            "right_hand": (0.42, -0.06, 1.5),
        },
        skin="fair",
        top="#FF7A45",
        sleeves=0.4,
        bottom="#FFFFFF",
        trousers=0.95,
        shoes="#12283A",
        hair="bun",
        hair_colour="#B8582F",
        face="closed",
        look=8,
    )
heart((0.98, -0.5, 1.96), 0.2, plastic("#FF7A9A"), turn=-14, roll=-12, thick=0.36)
heart((0.12, -0.2, 1.96), 0.15, plastic("#FFC53D"), roll=6, thick=0.36)
camera((0, -6.4, 1.5), (0.02, 0, 1.06), lens=73)
shoot(130, 120, transparent=True, exposure=1.05)
