"""A court with a net across it, and what is behind."""

from scene import *


def court(
    floor, around, half_wide, line="#FFFFFF", net_at=2.6, net_high=0.86, kitchen=None, far=7.5, near=-8
):
    slab(
        [(-60, -20), (60, -20), (60, 90), (-60, 90)],
        -0.4,
        -0.012,
        clay(around, 0.95, grain=0.1, grain_size=60),
    )
    slab(
        [(-half_wide, near), (half_wide, near), (half_wide, far), (-half_wide, far)],
        -0.3,
        0,
        clay(floor, 0.9, grain=0.1, grain_size=60),
    )
    paint = clay(line, 0.8)
    for x in (-half_wide, half_wide):
        box((x, (near + far) / 2, 0), (0.07, far - near, 0.006), paint, 0)
    box((0, far, 0), (half_wide * 2 + 0.07, 0.07, 0.006), paint, 0)
    for y in kitchen or ():
        box((0, y, 0), (half_wide * 2, 0.07, 0.006), paint, 0)
        box(
            (0, (y + (far if y > net_at else near)) / 2, 0),
            (0.07, abs((far if y > net_at else near) - y), 0.006),
            paint,
            0,
        )
    posts, cord = clay("#2C3B52", 0.4), clay("#33465E", 0.7)
    for x in (-half_wide - 0.35, half_wide + 0.35):
        tube([(x, net_at, 0), (x, net_at, net_high + 0.04)], 0.045, posts)
    wide = half_wide * 2 + 0.7
    box((0, net_at, net_high - 0.09), (wide, 0.03, 0.1), clay("#FFFFFF", 0.8), 0.01)
    count = round(wide / 0.085)
    for i in range(count):
        x = -wide / 2 + (i + 0.5) * wide / count
        tube([(x, net_at, 0.02), (x, net_at, net_high - 0.05)], 0.006, cord, ends=False)
    for i in range(9):
        z = 0.05 + i * 0.085
        if z < net_high - 0.1:
            tube([(-wide / 2, net_at, z), (wide / 2, net_at, z)], 0.006, cord, ends=False)
