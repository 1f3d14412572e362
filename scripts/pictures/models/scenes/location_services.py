from scene import *

sky((0, "#F4FAFD"), (0.4, "#D9F0FB"), (0.9, "#A9DBF6"), strength=0.95, ground="#D9EFE6")
sun((-0.55, 0.6, -0.85), 3.0, "#FFEFD2", 5)


def plot(x, y, turn=0.0):
    return at(x, y, 0.12, turn=turn)


def little_pool(outline):
    slab(grown(outline, 0.075), 0, 0.045, clay("#FFFFFF", 0.6), 0.015)
    slab(outline, 0, 0.05, basin_paint("#49CDEB", "#49CDEB", 0, 1, scale=4, net=0.32, glow=0.12))


def little_house(wall="#FFF8EC", roof="#FF7A45", wide=0.5):
    box((0, 0, 0), (wide, 0.4, 0.26), clay(wall, 0.8), 0.015)
    r = wide / 2 + 0.05
    top = mesh_of(
        [
            (-r, -0.25, 0.25),
            (r, -0.25, 0.25),
            (r, 0.25, 0.25),
            (-r, 0.25, 0.25),
            (-r + 0.08, 0, 0.47),
            (r - 0.08, 0, 0.47),
        ],
        [(0, 1, 5, 4), (2, 3, 4, 5), (1, 2, 5), (3, 0, 4), (3, 2, 1, 0)],
        clay(roof, 0.7),
        smooth=False,
    )
    put(top, "roof")
    box((-wide * 0.2, -0.2, 0.07), (0.09, 0.02, 0.12), clay("#7CC8EA", 0.2, 1), 0)
    box((wide * 0.18, -0.2, 0), (0.09, 0.02, 0.17), clay("#0A72C9", 0.5), 0)


def little_tree(x, y, size=0.2, colour="#4FAE4E"):
    tube([(x, y, 0), (x, y, size * 1.2)], size * 0.15, clay("#8C6650"))
    foliage((x, y, size * 1.75), size, colour, leaves=420, size=0.16)


slab(rounded(4.6, 3.4, 0.42), -0.16, 0.05, clay("#E9CFA6", 0.8), 0.05)
slab(rounded(4.6, 3.4, 0.42), 0.03, 0.12, clay("#8FD06C", 0.95, grain=0.1, grain_size=40), 0.03)
# Roads
road, line = clay("#FFF6E6", 0.85), clay("#F3D9B4", 0.9)
for points, width in (
    ([(-2.29, -0.42), (-0.9, -0.3), (0.2, -0.52), (1.2, -0.42), (2.29, -0.62)], 0.17),
    ([(-0.75, -1.69), (-0.66, -0.9), (-0.72, -0.3), (-0.95, 0.5), (-0.72, 1.69)], 0.15),
    ([(1.15, -0.42), (1.02, 0.4), (1.3, 1.1), (1.25, 1.69)], 0.13),
):
    with at(z=0.118, size=(1, 1, 0.03)):
        tube([(x, y, 0) for x, y in points], width, road, ends=False)
with plot(-1.62, 0.55):
    little_pool(rounded(0.78, 0.46, 0.2))
    with at(-0.05, 0.57):
        little_house()
with plot(-1.55, -1.08, 8):
    little_pool(soft_kidney(0.45))
    with at(0.3, 0.5, turn=-8):
        little_house("#FFFFFF", "#FFC53D", 0.42)
with plot(1.82, 0.42):
    little_pool(oval(0.6, 0.78))
with plot(1.86, 1.18):
    little_house("#FFE3D6", "#F2607A", 0.46)
with plot(1.45, -1.18, -6):
    slab(rounded(1.05, 0.64, 0.05), 0, 0.03, clay("#FF8A5C", 0.9))
    slab(rounded(0.86, 0.47, 0.01), 0, 0.036, clay("#2B8FDB", 0.9))
    for x in (-0.43, -0.15, 0.15, 0.43):
        box((x, 0, 0.036), (0.018, 0.47, 0.004), clay("#FFFFFF"), 0)
    for y in (-0.235, 0.235):
        box((0, y, 0.036), (0.86, 0.018, 0.004), clay("#FFFFFF"), 0)
    box((0, 0, 0.03), (0.02, 0.56, 0.1), clay("#FFFFFF", 0.7), 0)
with plot(0.15, 1.02, 5):
    little_pool(rounded(0.95, 0.5, 0.12))
with plot(0, 0):
    for x, y, s in (
        (-2.05, 1.25, 0.19),
        (-1.15, 1.4, 0.16),
        (-2.08, -0.05, 0.16),
        (-2.05, -1.35, 0.15),
        (-0.38, 1.42, 0.17),
        (0.78, 1.42, 0.16),
        (0.72, 0.55, 0.14),
        (2.08, -0.25, 0.14),
        (0.62, -1.4, 0.18),
        (-0.3, -1.32, 0.14),
        (0.35, -1.02, 0.13),
        (1.5, 0.95, 0.12),
    ):
        little_tree(x, y, s, random.choice(("#4FAE4E", "#3FA04E", "#63BD4F")))
# The pin, and its mark on the ground.
with at(0.12, 0.08, 0.12):
    for r, c in ((0.62, "#BFE6A6"), (0.42, "#FFFFFF")):
        lathe([(0, 0.012 if r < 0.5 else 0.006), (r, 0.012 if r < 0.5 else 0.006)], clay(c, 0.9, glow=0.1))
    profile = [
        (0.0, 0.06),
        (0.05, 0.12),
        (0.2, 0.52),
        (0.4, 0.92),
        (0.52, 1.22),
        (0.55, 1.45),
        (0.48, 1.72),
        (0.3, 1.92),
        (0.0, 2.0),
    ]
    curve = [
        (max(p.x, 0), p.z) for p, _ in smooth_path([(r, 0, z) for r, z in profile], [0] * len(profile), 8)
    ]
    lathe(curve, plastic("#FF5A3C"), sides=96)
    with at(0, -0.5, 1.42, tilt=86):
        lathe([(0, 0.12), (0.2, 0.11), (0.29, 0.05), (0.31, -0.08)], clay("#FFFFFF", 0.4, 0.4))
    with at(0.02, -0.66, 1.28, size=0.46, turn=-22):
        yellow = plastic("#FFC933")
        ball((0, 0, 0.2), (0.36, 0.46, 0.28), yellow)
        ball((0, -0.28, 0.62), 0.27, yellow)
        ball((0, -0.55, 0.57), (0.14, 0.13, 0.055), plastic("#FF7A2E"))
        for side in (-1, 1):
            ball((side * 0.12, -0.5, 0.7), 0.04, clay("#12283A", 0.1, 1))
puff = clay("#FFFFFF", 1.0, glow=0.25)
for x, y, z, s in ((-1.75, 0.9, 1.75, 0.2), (1.75, 0.9, 1.95, 0.17)):
    for dx, dz, r in ((-1.5, 0, 0.8), (-0.5, 0.45, 1.15), (0.7, 0.3, 1.0), (1.6, 0, 0.65)):
        ball((x + dx * s, y, z + dz * s), (r * s, r * s * 0.8, r * s * 0.85), puff)
camera((0, -8.8, 6.4), (0.0, 0.05, 0.52), lens=72)
shoot(390, 300, transparent=True, exposure=1.05)
