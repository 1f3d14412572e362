from scene import *

sky((0, "#5A6FD0"), (0.1, "#3450B4"), (0.35, "#1B2F86"), (0.9, "#0B174F"), strength=0.62)
sun((0.4, 0.4, -0.8), 0.5, "#BFD0FF", 10)
fill_light(300, "#FFDCC0")
stars(90)
ball((6.5, 80, 11.6), 2.9, lamp("#FFF3CC", 1.7))
hole = rounded(8.4, 9, 1.2, 0, -0.4)
terrace(
    hole,
    "#8C93C4",
    "#C9CDEB",
    shallow="#5FDDE6",
    deep="#1283C4",
    net=0.5,
    scale=1.1,
    glow=0.55,
    surface=surface_paint("#C4F6F6", 0.07, 1.2),
)
villa(-4.4, 15, warm=True, wall="#8E8FC0")
hedge(-16, 16, 15.5, 1.7, "#2A7F74")
for x, y, h, l in ((2.9, 7.4, 4.4, 0.5), (4.4, 8.8, 5.4, -0.6), (-5.2, 8.2, 5.2, 0.5)):
    palm(x, y, h, "#2A8A78", l)
    glow((x, y - 0.5, 0.3), 40, "#8FF5D8")
for x in (-3.4, -1.3, 1.3, 3.4):
    lantern(x, 4.75, size=1.5)
string_lights((-5, 6, 3.0), (3, 6.6, 3.2), 0.6, 16)
# One drifts on her back, one swims.
swim_ring(-0.38, -0.1, 0.0, "#FF7A45", 1.22, turn=20)
with at(-0.38, 0.1, -0.26, turn=28):
    figure(
        {
            "hips": (0, 0.05, 0.24),
            "waist": (0, 0.2, 0.3),
            "chest": (0, 0.34, 0.42),
            "neck": (0, 0.42, 0.55),
            "head": (0, 0.46, 0.8),
            "shoulder": (0.2, 0.36, 0.46),
            "right_elbow": (0.5, 0.2, 0.52),
            "right_hand": (0.62, -0.08, 0.44),
            "left_elbow": (-0.48, 0.3, 0.6),
            "left_hand": (-0.3, 0.5, 0.86),
            "hip": (0.09, 0, 0.26),
            "knee": (0.13, -0.42, 0.5),
            "foot": (0.13, -0.8, 0.3),
            "toes": (0, -0.05, 0.05),
        },
        skin="tan",
        swimsuit="#FFC53D",
        hair="bob",
        hair_colour="#2A1F2B",
        face="closed",
        nod=6,
    )
with at(1.25, 0.7, -1.05, turn=-22):
    figure(
        {
            "right_elbow": (0.5, -0.1, 1.05),
            "right_hand": (0.66, -0.42, 0.98),
            "left_elbow": (-0.48, -0.1, 1.05),
            "left_hand": (-0.6, -0.4, 0.98),
        },
        skin="deep",
        bottom="#F2559A",
        hair="short",
        hair_colour="#2A1F2B",
        face="joy",
    )
camera((0.2, -5.0, 1.2), (0.36, 0.5, 0.78), lens=58, blur=0.9, focus=(0, 0.1, 0.5), shift=(0, -0.06))
shoot(230, 218, exposure=1.15, glow=0.2)
