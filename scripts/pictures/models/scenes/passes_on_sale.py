from guide import *

in_the_water()
hedge(-12, 12, 8.8, 1.9)
palm(-3.4, 7.4, 4.4, lean=0.5)
palm(3.7, 7.8, 4.7, lean=-0.4)
cloud(-14, 60, 15, 3)
cloud(13, 70, 20, 3.4)

# The host lifts their first pass out of the water, and guests are glad of it.
with at(0, 0.1, 1.1, turn=-4, roll=-5, size=1.18):
    with at(0, 0, 0.42, tilt=90):
        slab(rounded(1.5, 0.92, 0.14), 0, 0.08, clay(WHITE, 0.5), 0.03)
        slab(rounded(1.38, 0.8, 0.1), 0.06, 0.1, clay("#BDEBFB", 0.5), 0.02)
    with at(0, -0.13, 0.39, size=1.15):
        emblem()
with at(0, 0.3, -0.55):
    figure(
        {"elbow": (0.42, -0.08, 1.22), "hand": (0.5, -0.14, 1.54)}, swimsuit=ORANGE, face="joy", **HOST
    )
with at(-1.35, 0.35, -0.66, turn=20):
    figure(CHEER, bottom=YELLOW, face="joy", look=10, **GUEST)
with at(1.35, 0.35, -0.68, turn=-20):
    figure(CHEER, swimsuit=PINK, face="joy", look=-10, **FRIEND)
duck_ring(-0.72, -0.95, 0.02, turn=24, size=0.6)
beach_ball(0.95, -1.0, 0.06, 0.2)

random.seed(11)
for i in range(110):
    place = (random.uniform(-2.9, 2.9), random.uniform(0.6, 2.4), random.uniform(0.9, 3.3))
    colour = random.choice((ORANGE, YELLOW, PINK, TEAL, WHITE, "#2BB8EE"))
    with at(*place, random.uniform(0, 180), random.uniform(0, 180), random.uniform(0, 180)):
        box((0, 0, 0), (0.12, 0.014, 0.07), clay(colour, 0.5, glow=0.1), 0.004)

camera((0, -6.5, 1.6), (0, 0.3, 1.08), lens=59, blur=0.7, focus=(0, 0, 1.1))
shoot(390, 300, exposure=1.2)
