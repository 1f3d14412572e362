from scene import *

sky((0, "#FFD09A"), (0.12, "#FF9E9A"), (0.32, "#E97FC0"), (0.8, "#7A63D6"), strength=0.95)
sun((-0.5, 0.6, -0.6), 2.2, "#FFD2A6", 6)
fill_light(130)
hole = rounded(9, 9, 1.0, 0, -0.9)
terrace(
    hole,
    "#F6C9B4",
    shallow="#A6F3F2",
    deep="#2CBCE2",
    net=0.45,
    scale=1.1,
    surface=surface_paint("#C2F3F7", 0.07, 1.3),
)
hedge(-12, 12, 8.2, 2.0, "#2FA06A", "#FFFFFF")
palm(-3.4, 6.4, 4.6, lean=0.6)
palm(3.6, 6.2, 4.9, lean=-0.5)
palm(-6.4, 8.4, 5.6, lean=0.7)
palm(6.2, 9, 5.2, lean=0.4)
string_lights((-5, 4.6, 3.1), (0, 4.6, 2.95), 0.45, 12)
string_lights((0, 4.6, 2.95), (5, 4.6, 3.1), 0.45, 12)
for x, y, z, c in (
    (-2.15, 2.3, 2.2, "#FF7A45"),
    (-1.75, 2.7, 2.7, "#FFC53D"),
    (-2.5, 2.6, 2.75, "#19B5C9"),
    (2.1, 2.4, 2.3, "#F2559A"),
    (2.5, 2.7, 2.8, "#FFC53D"),
    (1.75, 2.8, 2.75, "#FFFFFF"),
):
    balloon(x, y, z, c, 1.15, 2.0)
up = {"elbow": (0.44, -0.05, 1.12), "hand": (0.5, -0.08, 1.48)}
with at(-1.02, 0.45, -0.62, turn=12):
    figure(
        {**up, "left_elbow": (-0.46, -0.05, 1.1), "left_hand": (-0.62, -0.1, 1.4)},
        skin="deep",
        bottom="#FFC53D",
        hair="curls",
        hair_colour="#2A1F2B",
        face="joy",
        shades="#12283A",
        lean=-7,
    )
with at(0.0, 0.85, -0.6):
    figure(
        {**up},
        skin="fair",
        swimsuit="#0A72C9",
        hair="pony",
        hair_colour="#DDA84F",
        hat="party",
        hat_colour="#F2559A",
        face="joy",
        lean=5,
    )
with at(1.02, 0.4, -0.62, turn=-12):
    figure(
        {**up, "right_elbow": (0.46, -0.06, 1.06), "right_hand": (0.6, -0.2, 1.3)},
        skin="tan",
        bottom="#F2559A",
        hair="short",
        hair_colour="#3E2A26",
        hat="party",
        hat_colour="#19B5C9",
        face="joy",
        look=-6,
        lean=6,
    )
flamingo_ring(0.06, -0.75, 0.02, turn=-56, size=0.82)
beach_ball(0.85, -0.85, 0.08, 0.22)
for i in range(90):
    place = (random.uniform(-2.4, 2.4), random.uniform(-1.5, 2.5), random.uniform(0.9, 3.2))
    colour = random.choice(("#FF7A45", "#FFC53D", "#19B5C9", "#F2559A", "#FFFFFF"))
    box(
        place,
        (0.055, 0.035, 0.006),
        clay(colour, 0.5, glow=0.15),
        0,
        turn=[random.uniform(0, 360) for _ in range(3)],
    )
camera((0, -5.9, 1.3), (0, 0.3, 0.86), lens=62, blur=1.2, focus=(0, 0, 0.8), shift=(0, -0.08))
shoot(230, 218, exposure=1.2, glow=0.12)
