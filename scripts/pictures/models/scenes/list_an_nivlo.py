from guide import rolled_towels
from scene import *

sky((0, "#F0A6C0"), (0.1, "#B487DB"), (0.35, "#5B49B8"), (0.9, "#1D1466"), strength=0.75, ground="#8F86D0")
sun((0.45, 0.3, -0.8), 0.6, "#C9CCFF", 10)
fill_light(190, "#FFD9B8")
stars(70, 90, 70, 14, 50)
ball((-15, 80, 24), 2.4, lamp("#FFF4D2", 1.6))
snow_ground(-10, 44, 44, flat_within=5.5)
for x, y, h in (
    (-6.6, 9.5, 5.4),
    (-4.9, 11.5, 6.4),
    (-8.6, 12, 6.6),
    (-2.6, 14, 5.2),
    (7.0, 12.5, 5.8),
    (8.6, 12, 6.8),
    (0.4, 15, 5.6),
):
    pine(x, y, h)

# The host's house, and their terrace.
with at(3.5, 8.2, 0.1, turn=-16, size=1.25):
    a_frame()
for i in range(19):
    shade = mix("#B9744A", "#8A5636", random.uniform(0, 0.6))
    box((-3.33 + i * 0.37, 0.5, -0.04), (0.35, 3.9, 0.12), clay(shade, 0.7, grain=0.2), 0.015)

with at(-0.25, 0.5, 0.08):
    barrel(1.3, 0.74, "#C9814C", level=0.64, water=clay("#4FD3E6", 0.8, glow=0.6), rim="#F7F9FF")
    bubbles(1.15, 0.64, 80, 0.04)
    with at(-0.62, 0.42, -0.14, turn=16):
        figure(
            {
                "left_elbow": (-0.46, 0.2, 1.0),
                "left_hand": (-0.74, 0.2, 1.0),
                "right_elbow": (0.36, -0.12, 0.9),
                "right_hand": (0.34, -0.36, 1.02),
            },
            **HE,
            look=8,
        )
    with at(0.62, 0.42, -0.17, turn=-16):
        figure(
            {
                "right_elbow": (0.46, 0.0, 1.1),
                "right_hand": (0.62, -0.06, 1.42),
                "left_elbow": (-0.34, -0.1, 0.84),
                "left_hand": (-0.3, -0.34, 0.8),
            },
            **SHE,
            hair="long",
            look=-10,
        )
    steam(0, 1.1, 0.7, 1.8, 2.3, 0.42, "#F3EEFF", 9)

for post in (-3.1, 3.1):
    tube([(post, 2.2, 0), (post, 2.2, 2.95)], 0.045, clay("#7A4526", 0.8))
string_lights((-3.1, 2.2, 2.9), (3.1, 2.2, 2.9), 0.45, 16)
for x, y in ((-2.1, -0.3), (2.55, 1.5)):
    lantern(x, y, 0.08, size=1.3)
rolled_towels(1.75, -0.55, 0.08, ("#FF7A45", "#FFFFFF", "#19B5C9"), turn=-12, size=1.1)
snowfall(110, (-4, 4), (-2, 6), (0.2, 4), (0.012, 0.026))
camera((0, -7.0, 2.0), (0, 0.5, 1.3), lens=49, blur=0.9, focus=(0, 0.6, 1.1))
shoot(390, 234, exposure=1.2, glow=0.16)
