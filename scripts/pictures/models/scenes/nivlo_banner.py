from scene import *

sky((0, "#8A6BE6"), (0.15, "#5A39CC"), (0.5, "#33159A"), (0.9, "#20027B"), strength=0.8, ground="#6A4FD0")
sun((0.45, 0.3, -0.8), 0.55, "#C9CCFF", 10)
panel((-2, -9, 5), (0, 1, 0.9), 5, 420, "#FFD9B8")
stars(90, 90, 70, 8, 40)
ball((-27, 88, 17), 2.4, lamp("#FFF4D2", 1.6))
snow_ground(-8, 40, 44, flat_within=5.5)
for x in (-9.6, -8.2, -4.4, -3.0, 3.4, 4.9, 9.0, 10.4, -6.4, 7.2, 0.6, -1.0):
    pine(x, 7.4 + (x * 3.7) % 2.6, 4.2 + (x * 1.9) % 1.6)

# A hot tub for two.
with at(-3.55, 0.5, 0):
    barrel(1.08, 0.74, "#C9814C", level=0.64, water=clay("#4FD3E6", 0.8, glow=0.6), rim="#F7F9FF")
    bubbles(0.95, 0.64, 60, 0.04)
    with at(-0.46, 0.3, -0.14, turn=14):
        figure(
            {
                "left_elbow": (-0.46, 0.2, 1.0),
                "left_hand": (-0.72, 0.2, 1.0),
                "right_elbow": (0.34, -0.1, 0.84),
                "right_hand": (0.3, -0.26, 0.66),
            },
            **HE,
            look=8,
        )
    with at(0.46, 0.3, -0.17, turn=-14):
        figure(
            {
                "right_elbow": (0.46, 0.2, 1.0),
                "right_hand": (0.72, 0.2, 1.02),
                "left_elbow": (-0.34, -0.1, 0.84),
                "left_hand": (-0.3, -0.26, 0.66),
            },
            **SHE,
            hair="bob",
            look=-10,
        )
    steam(0, 1.0, 0.7, 1.3, 1.7, 0.34, "#F3EEFF")

# A pool under a roof of glass.
with at(0.1, 1.3, 0):
    warm, frame = clay("#FFE2B4", 0.9, glow=0.5), clay("#FFFFFF", 0.5)
    box((0, 1.5, 0), (4.0, 0.1, 1.75), warm, 0)
    box((0, 0, 0), (4.1, 3.1, 0.14), clay("#F6E3CF", 0.8), 0.03)
    lathe([(0, 0.15), (1.0, 0.15)], clay("#35C6E6", 0.15, 1, glow=0.55)).scale = (1.55, 1.1, 1)
    for i in range(6):
        x = -2 + i * 0.8
        arc = [
            (x, math.cos(a) * 1.55, 0.2 + math.sin(a) * 2.0) for a in [math.pi * k / 16 for k in range(17)]
        ]
        tube(arc, 0.035, frame, ends=False, steps=2)
    for a in (0.0, 0.5, 1.0, 1.57, 2.14, 2.64, 3.14):
        tube(
            [
                (-2, math.cos(a) * 1.55, 0.2 + math.sin(a) * 2.0),
                (2, math.cos(a) * 1.55, 0.2 + math.sin(a) * 2.0),
            ],
            0.025,
            frame,
            ends=False,
        )
    glow((0, 0.2, 1.5), 90, "#FFD9A0", 0.3)
    pot(-1.6, 0.9, 0.9)
    pot(1.6, 0.9, 0.9)
    duck_ring(0.8, 0.0, 0.24, turn=-30, size=0.62)
    with at(0.0, 0.1, -0.5, turn=6):
        figure(
            {"elbow": (0.42, -0.1, 1.0), "hand": (0.54, -0.3, 1.1)},
            skin="deep",
            swimsuit="#FFC53D",
            hair="bun",
            hair_colour="#2A1F2B",
            face="joy",
        )

# A sauna in a barrel.
with at(3.75, 1.5, 0, turn=-14):
    wood = [clay(c, 0.7, grain=0.2) for c in ("#C9814C", "#B9744A")]
    with at(z=1.12, tilt=90):
        lathe([(1.05, -2.4), (1.05, 0.0), (0.97, 0.0), (0.97, -0.1), (0.0, -0.1)], wood, gores=44, sharp=True)
        for z in (-0.3, -2.0):
            with at(z=z):
                ring(1.06, 0.025, [clay("#39455C", 0.35, metal=0.6)])
    ball((0, 1.2, 1.92), (0.72, 1.25, 0.32), clay("#F7F9FF", 0.95, grain=0.2))
    box((0, 0.02, 0.3), (0.78, 0.08, 1.62), lamp("#FFB65E", 2.0), 0.03)
    for x in (-0.42, 0.42):
        box((x, -0.03, 0.28), (0.07, 0.08, 1.66), clay("#7A4526"), 0.01)
    box((0, -0.03, 1.92), (0.9, 0.08, 0.07), clay("#7A4526"), 0.01)
    for x in (-0.7, 0.7):
        box((x, 1.1, 0), (0.2, 2.0, 0.34), clay("#7A4526"), 0.02)
    glow((0, -0.6, 0.9), 40, "#FFB65E")
    tube([(0.45, 1.7, 1.9), (0.45, 1.7, 2.6)], 0.09, clay("#39455C", 0.4))
    steam(0.5, 1.7, 2.5, 0.5, 0.9, 0.4, "#F3EEFF", 4)
for x, y in ((-2.1, -0.3), (2.35, 0.0), (-5.0, 0.2), (5.15, 0.6)):
    lantern(x, y, size=1.3)
snowfall(150, (-7, 7), (-2, 7), (0.2, 4), (0.014, 0.028))
camera((0, -11.5, 2.5), (0, 0.6, 1.02), lens=44, blur=0.8, focus=(0, 0.8, 0.8))
shoot(351, 117, exposure=1.2, glow=0.14)
