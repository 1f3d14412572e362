from scene import *

sky((0, "#FFC59A"), (0.1, "#F79DA6"), (0.3, "#A98BDD"), (0.8, "#5367C9"), strength=0.8)
sun((-0.5, 0.5, -0.6), 0.7, "#FFC9A0", 15)
fill_light(110)
slab([(-40, -20), (40, -20), (40, 60), (-40, 60)], -0.4, -0.02, clay("#5E7F5A", 1.0))
for i in range(40):
    box(
        (-8 + i * 0.42, 0.5, -0.02),
        (0.39, 7, 0.04),
        clay(mix("#E0B083", "#C58A5C", random.uniform(0, 0.6)), 0.7, grain=0.15),
        0.01,
    )
hedge(-9, 9, 4.6, 1.9, "#2FA06A", "#FF9DBB")
palm(-2.7, 5.6, 3.9, lean=0.5)
palm(2.9, 6.2, 4.3, lean=-0.5)
barrel(1.12, 0.78, "#D9975C", level=0.68, water=clay("#5FDCE6", 0.8, glow=0.35), rim="#F0BE88")
bubbles(0.95, 0.68, 70, 0.042)
with at(-0.46, 0.42, -0.10, turn=14):
    figure(
        {
            "left_elbow": (-0.46, 0.2, 1.0),
            "left_hand": (-0.74, 0.24, 1.04),
            "right_elbow": (0.34, -0.1, 0.84),
            "right_hand": (0.3, -0.26, 0.66),
        },
        skin="brown",
        hair="short",
        hair_colour="#2A1F2B",
        face="joy",
        look=8,
    )
with at(0.48, 0.42, -0.13, turn=-14):
    figure(
        {
            "right_elbow": (0.46, 0.2, 1.0),
            "right_hand": (0.74, 0.24, 1.06),
            "left_elbow": (-0.34, -0.1, 0.84),
            "left_hand": (-0.3, -0.26, 0.66),
        },
        skin="fair",
        swimsuit="#0A72C9",
        hair="bun",
        hair_colour="#B8582F",
        face="closed",
        look=-10,
        lean=4,
    )
string_lights((-3.6, 3.2, 2.7), (0.1, 3.2, 2.6), 0.35, 11)
string_lights((0.1, 3.2, 2.6), (3.6, 3.2, 2.7), 0.35, 11)
lantern(-1.6, -0.25, size=1.2)
cocktail(1.16, -0.5, 0.83, "#FF7A45", 1.1)
pot(-1.95, 1.5, 1.2)
pot(2.0, 1.7, 1.3)
steam(0, 1.2, 0.8, 1.3, 1.7, 0.26, "#FFF1F2")
camera((0, -4.9, 2.0), (0, 0.3, 0.95), lens=62, blur=1.2, focus=(0, 0.2, 1.2))
shoot(230, 218, exposure=1.25, glow=0.14)
