from scene import *

sky((0, "#B79BEB"), (0.12, "#7E66D8"), (0.4, "#3E2FA6"), (0.9, "#1D1466"), strength=0.7, ground="#8F86D0")
sun((0.45, 0.3, -0.8), 0.6, "#C9CCFF", 10)
fill_light(170, "#FFD9B8")
snow_ground()
stars()
ball((-9, 80, 36), 3.2, lamp("#FFF4D2", 1.6))
for x, y, h in (
    (-4.2, 7.6, 4.8),
    (-2.7, 9.5, 5.6),
    (-6.2, 10, 6.2),
    (4.6, 8.4, 5.4),
    (3.2, 11, 6.4),
    (6.6, 10.5, 6.0),
    (-0.6, 13, 6.6),
    (1.5, 14, 7),
    (-8.4, 12, 6.6),
    (8.8, 13, 6.8),
):
    pine(x, y, h)
with at(0.95, 5.2, 0.05, turn=-9):
    a_frame()
barrel(1.08, 0.78, "#C9814C", level=0.68, water=clay("#4FD3E6", 0.8, glow=0.6), rim="#F7F9FF")
bubbles(0.95, 0.68, 60, 0.042)
with at(-0.46, 0.36, -0.12, turn=14):
    figure(
        {
            "left_elbow": (-0.46, 0.2, 1.0),
            "left_hand": (-0.72, 0.2, 1.05),
            "right_elbow": (0.34, -0.12, 0.82),
            "right_hand": (0.3, -0.34, 0.84),
        },
        **HE,
        look=8,
    )
with at(0.46, 0.36, -0.15, turn=-14):
    figure(
        {
            "right_elbow": (0.46, 0.2, 1.0),
            "right_hand": (0.72, 0.2, 1.07),
            "left_elbow": (-0.34, -0.1, 0.82),
            "left_hand": (-0.3, -0.34, 0.86),
        },
        **SHE,
        hair="long",
        look=-10,
        lean=4,
    )
for x, y in ((-1.75, -0.2), (1.75, 0.1)):
    lantern(x, y, size=1.3)
steam(0, 1.1, 0.8, 1.4, 1.9, 0.34, "#F3EEFF")
snowfall(90, (-3, 3), (-2.5, 6), (0.2, 4), (0.012, 0.026))
camera((0, -4.9, 1.95), (0, 0.3, 1.05), lens=60, blur=1.0, focus=(0, 0.2, 1.2))
shoot(230, 218, exposure=1.2, glow=0.16)
