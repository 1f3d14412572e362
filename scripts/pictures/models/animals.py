"""Dogs, sitting and standing, that face -y."""

from kit import *


def dog(
    colour="#E9A85A",
    pale="#FFE9C8",
    ears="drop",
    collar="#0A72C9",
    sitting=True,
    size=1.0,
    look=0.0,
    legs=1.0,
    tongue=True,
    tail=40,
):
    fur, light = clay(colour, 0.85, grain=0.22, grain_size=16), clay(pale, 0.85, grain=0.22, grain_size=16)
    dark = clay("#2A1F2B", 0.15, 0.8)
    with at(size=size):
        if sitting:
            tube([(0, 0.3, 0.2), (0, 0.16, 0.36), (0, -0.02, 0.58)], [0.21, 0.2, 0.16], fur)
            ball((0, -0.1, 0.46), (0.125, 0.1, 0.18), light)
            for side in (-1, 1):
                ball((side * 0.19, 0.2, 0.16), (0.12, 0.2, 0.16), fur)
                ball((side * 0.2, -0.04, 0.045), (0.07, 0.12, 0.05), light)
                tube([(side * 0.09, -0.08, 0.44), (side * 0.095, -0.13, 0.05)], [0.075, 0.058], fur)
                ball((side * 0.095, -0.17, 0.045), (0.066, 0.09, 0.05), light)
            neck = Vector((0, -0.06, 0.66))
            tube([(0, 0.42, 0.12), (0.16, 0.6, 0.2), (0.3, 0.62, 0.42)], [0.07, 0.07, 0.03], fur)
        else:
            rise = 0.3 * legs
            tube(
                [(0, 0.34, rise + 0.14), (0, 0, rise + 0.13), (0, -0.26, rise + 0.17)],
                [0.165, 0.165, 0.175],
                fur,
            )
            ball((0, -0.3, rise + 0.1), (0.13, 0.12, 0.15), light)
            for side in (-1, 1):
                for y, swing in ((-0.26, -0.04 * side), (0.34, 0.05 * side)):
                    tube([(side * 0.1, y, rise + 0.08), (side * 0.105, y + swing, 0.05)], [0.08, 0.055], fur)
                    ball((side * 0.105, y + swing - 0.03, 0.04), (0.062, 0.085, 0.045), light)
            neck = Vector((0, -0.36, rise + 0.32))
            tube(
                [
                    (0, 0.46, rise + 0.22),
                    (0, 0.6, rise + 0.3 + tail / 200),
                    (0.02, 0.62, rise + 0.34 + tail / 100),
                ],
                [0.06, 0.065, 0.025],
                fur,
            )
        tube([neck + Vector((0, 0.06, -0.1)), neck + Vector((0, -0.02, 0.08))], [0.14, 0.13], fur)
        with at(*neck, tilt=12):
            ring(0.13, 0.024, [clay(collar, 0.5)], squash=1.3)
        with at(neck.x, neck.y - 0.06, neck.z + 0.2, turn=look):
            ball((0, 0, 0), (0.195, 0.185, 0.18), fur)
            ball((0, -0.17, -0.055), (0.105, 0.125, 0.085), light)
            ball((0, -0.285, -0.015), (0.042, 0.03, 0.032), dark)
            ball((0, -0.12, 0.07), (0.035, 0.09, 0.1), light)
            if tongue:
                ball((0, -0.235, -0.115), (0.085, 0.06, 0.03), clay("#8A2F3C"))
                ball((0, -0.265, -0.15), (0.05, 0.04, 0.06), clay("#FF7F93", 0.4))
            for side in (-1, 1):
                ball((side * 0.082, -0.155, 0.045), (0.024, 0.02, 0.031), dark)
                ball((side * 0.075, -0.175, 0.06), 0.008, clay("#FFFFFF", glow=0.5))
                if ears == "drop":
                    ball(
                        (side * 0.205, 0.0, -0.0),
                        (0.045, 0.09, 0.15),
                        clay(mix(colour, "#8A4A1E", 0.4), 0.85),
                        (0, side * -14, 0),
                    )
                else:
                    ball((side * 0.125, 0.02, 0.2), (0.065, 0.04, 0.14), fur, (0, side * 16, 0))
                    ball(
                        (side * 0.125, -0.014, 0.19),
                        (0.038, 0.025, 0.095),
                        clay("#FFB9A8"),
                        (0, side * 16, 0),
                    )
