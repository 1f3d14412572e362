from scene import *

sky((0, "#FFB48A"), (0.1, "#F98FA8"), (0.3, "#B56CC9"), (0.85, "#3A2F9C"), strength=0.8)
sun((-0.5, 0.6, -0.6), 1.0, "#FFC7A0", 8)
fill_light(150, "#FFDCC0")
stars(40, 90, 70, 26, 50)
hole = rounded(9, 7.2, 1.0, 0, -0.4)
terrace(
    hole,
    "#D9A9BC",
    "#FFEFE6",
    shallow="#86EDF0",
    deep="#1F9FD8",
    net=0.45,
    scale=1.1,
    glow=0.4,
    surface=surface_paint("#C2F3F7", 0.07, 1.3),
)
hedge(-12, 12, 8.6, 1.7, "#2A8F68")
for x, y, h, l in ((-4.6, 6.6, 4.6, 0.5), (4.7, 6.8, 4.9, -0.5), (-6.6, 8.2, 5.6, 0.6), (6.5, 8.6, 5.3, -0.4)):
    palm(x, y, h, "#2A9A66", l)

# The game: a bright field, two players and the ball between them.
with at(0, 4.9, 0.42):
    box((0, 0.12, -0.08), (4.5, 0.16, 2.72), clay("#1E2440", 0.5), 0.07)
    for i in range(8):
        green = "#3FCB6B" if i % 2 else "#57DB7E"
        box((-1.87 + i * 0.534, 0.0, 0.04), (0.534, 0.1, 1.5), lamp(green, 1.0), 0)
    box((0, 0.0, 1.54), (4.27, 0.1, 0.96), lamp("#79CFFA", 1.0), 0)
    for x in (-1.9, 1.9):
        tube([(x, 0.1, 0), (x, 0.1, -0.45)], 0.05, clay("#1E2440", 0.5))
    white = lamp("#FFFFFF", 1.1)
    for i in range(9):
        post = i in (0, 8)
        tube([(0.75 + i * 0.15, -0.06, 1.1), (0.75 + i * 0.15, -0.06, 1.95)], 0.03 if post else 0.006, white)
    for i in range(6):
        bar = i == 5
        tube([(0.75, -0.06, 1.2 + i * 0.15), (1.95, -0.06, 1.2 + i * 0.15)], 0.03 if bar else 0.006, white)
    with at(-0.75, -0.2, 0.1, turn=60, size=1.35):
        figure(
            {
                "right_knee": (0.1, -0.3, 0.52),
                "right_foot": (0.1, -0.52, 0.3),
                "left_elbow": (-0.42, 0.1, 0.95),
                "left_hand": (-0.6, -0.1, 1.05),
                "right_elbow": (0.4, 0.12, 0.92),
                "right_hand": (0.55, 0.3, 0.98),
            },
            skin="brown",
            top="#FF7A45",
            bottom="#FFFFFF",
            sleeves=0.5,
            shoes="#12283A",
            hair="short",
            hair_colour="#2A1F2B",
            face="joy",
        )
    soccer_ball((0.3, -0.22, 0.95), 0.19)
glow((0, 4.1, 1.6), 70, "#B8FFD2", 0.8)

string_lights((-4.4, 4.7, 4.1), (4.5, 4.7, 4.1), 0.55, 20)

cheer = {"right_elbow": (0.42, -0.05, 1.14), "right_hand": (0.48, -0.08, 1.5)}
with at(-1.1, 0.2, -0.62, turn=165):
    figure(
        {**cheer, "left_elbow": (-0.42, -0.05, 1.14), "left_hand": (-0.5, -0.08, 1.5)},
        skin="deep",
        bottom="#FFC53D",
        hair="curls",
        hair_colour="#2A1F2B",
        face="joy",
    )
with at(0.02, 0.5, -0.62, turn=-150):
    figure(cheer, skin="fair", swimsuit="#F2559A", hair="pony", hair_colour="#DDA84F", face="joy", look=-20)
with at(1.2, 0.25, -0.62, turn=-62):
    figure(
        {"right_elbow": (0.46, -0.02, 1.12), "right_hand": (0.56, -0.06, 1.46)},
        skin="tan",
        bottom="#19B5C9",
        hair="short",
        hair_colour="#3E2A26",
        face="joy",
        look=-12,
    )
beach_ball(0.5, -0.95, 0.06, 0.22)
swim_ring(-0.5, -1.0, 0.0, "#FF7A45", 0.7, turn=20)
camera((0, -6.6, 1.75), (0, 1.5, 1.3), lens=50, blur=0.8, focus=(0, 0.4, 0.8))
shoot(343, 306, exposure=1.15, glow=0.16)
