from scene import *

afternoon(3.6, (-0.5, 0.62, -0.8))
hole = rounded(8.4, 9, 1.0, 0, -0.2)
terrace(
    hole, shallow="#A6F3F2", deep="#2CBCE2", net=0.5, scale=1.1, surface=surface_paint("#C2F3F7", 0.07, 1.3)
)
villa(2.2, 13)
hedge(-16, 16, 14.4, 2.4)
palm(-2.9, 8.6, 4.2, lean=-0.4)
palm(-4.6, 9.6, 5.2, lean=0.6)
palm(3.7, 8.0, 4.3, lean=0.5)
umbrella(-2.2, 5.4, size=1.25, height=2.2)
lounger(-1.2, 5.4, 12)
pot(3.2, 5.3, 1.1)
foliage((-4.6, 4.9, 0.4), 0.7, blossom="#F2559A")
foliage((5.0, 4.6, 0.4), 0.75, blossom="#F2559A")
cloud(-16, 60, 17, 3)
cloud(14, 70, 24, 3.4)

with at(-0.92, 0.35, -0.68, turn=12):
    figure(
        {
            "right_elbow": (0.44, -0.12, 1.0),
            "right_hand": (0.62, -0.3, 1.12),
            "left_elbow": (-0.4, -0.05, 1.2),
            "left_hand": (-0.5, -0.1, 1.5),
        },
        skin="fair",
        bottom="#0A72C9",
        hair_colour="#6B4226",
        face="joy",
        look=12,
    )
with at(0.95, 0.5, -0.72, turn=-14):
    figure(
        {"left_elbow": (-0.42, -0.12, 0.98), "left_hand": (-0.58, -0.3, 1.0)},
        skin="tan",
        swimsuit="#FF7A45",
        hair="bun",
        hair_colour="#2A1F2B",
        look=-8,
    )
duck_ring(0.02, -0.35, 0.02, turn=-38, size=0.92)
with at(0.02, -0.3, -0.46, turn=-4, size=0.8):
    figure(
        {
            "elbow": (0.4, -0.02, 1.0),
            "left_elbow": (-0.4, 0, 1.25),
            "left_hand": (-0.44, -0.05, 1.52),
            "hand": (0.5, -0.3, 0.86),
        },
        skin="tan",
        swimsuit="#0FB5A6",
        hair="pigtails",
        hair_colour="#4A2A1E",
        face="joy",
    )
beach_ball(1.75, -0.75, 0.08, 0.24)
camera((0.1, -5.9, 1.25), (0.02, 0.3, 0.7), lens=64, blur=1.2, focus=(0, -0.2, 0.6), shift=(0, -0.1))
shoot(230, 218, exposure=1.25)
