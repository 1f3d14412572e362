"""Small, round people. A head looks along -y; a figure is a dictionary of joints."""

from kit import *

INK = "#2A1F2B"
SKINS = {"fair": "#F7C6A3", "tan": "#DE9A68", "brown": "#A9683F", "deep": "#7A4930"}


def on_head(u, v, lift=0.0):
    """A place on the face: `u` to the right as seen, `v` up, both in radians."""
    r = 1 + lift
    return (math.sin(u) * math.cos(v) * 0.98 * r, -math.cos(u) * math.cos(v) * 0.95 * r, math.sin(v) * r)


def head(
    skin="fair",
    hair="short",
    hair_colour="#3E2A26",
    face="happy",
    shades=None,
    hat=None,
    hat_colour="#FFC53D",
):
    """Of radius 1, around the origin."""
    tone = SKINS.get(skin, skin)
    flesh = clay(tone, 0.45)
    ink = clay(INK, 0.2, 0.6)
    ball((0, 0, 0), (0.98, 0.95, 1.0), flesh)
    for side in (-1, 1):
        ball((side * 0.96, 0.06, -0.06), (0.13, 0.17, 0.21), flesh)
        ball(
            on_head(side * 0.62, -0.24, -0.075),
            (0.17, 0.1, 0.12),
            clay(mix(tone, "#F2607A", 0.35), 0.5),
            (0, 0, side * 35),
        )
        if shades:
            ball(
                on_head(side * 0.37, 0.06, 0.03),
                (0.3, 0.07, 0.25),
                clay(shades, 0.08, 1.0),
                (0, 0, side * 20),
            )
            tube(
                [
                    on_head(side * 0.62, 0.1, 0.05),
                    on_head(side * 1.05, 0.1, 0.07),
                    on_head(side * 1.5, 0.08, 0.05),
                ],
                0.04,
                clay(shades, 0.2),
            )
        elif face == "closed" or face == "joy":
            arc = [on_head(side * 0.37 + k * 0.12, 0.06 + (0.09 if k == 0 else 0), 0.0) for k in (-1, 0, 1)]
            tube(arc, 0.035, ink)
        else:
            ball(on_head(side * 0.36, 0.05, -0.01), (0.085, 0.05, 0.125), ink, (0, 0, side * 20))
            ball(on_head(side * 0.36 + 0.04, 0.1, 0.04), 0.028, clay("#FFFFFF", 0.3, 0, 0.4))
        tube(
            [on_head(side * 0.36 + k * 0.14, 0.32 + (0.05 if k == 0 else 0), 0.01) for k in (-1, 0, 1)],
            0.03,
            clay(mix(hair_colour, INK, 0.3)),
        )
    if shades:
        tube([on_head(-0.12, 0.1, 0.06), on_head(0.12, 0.1, 0.06)], 0.04, clay(shades, 0.2))
    ball(on_head(0, -0.12, 0.02), (0.1, 0.09, 0.09), clay(mix(tone, "#D9604A", 0.18), 0.45))
    if face == "joy":
        ball(on_head(0, -0.46, -0.045), (0.24, 0.08, 0.16), clay("#8A2F3C", 0.5), (-25, 0, 0))
        ball(on_head(0, -0.37, -0.015), (0.17, 0.05, 0.05), clay("#FFFFFF", 0.4), (-20, 0, 0))
    else:
        tube(
            [on_head(k * 0.13, -0.43 + abs(k) ** 2 * 0.035, 0.005) for k in (-2, -1, 0, 1, 2)],
            0.033,
            clay("#8A2F3C"),
        )
    _hair(hair, clay(hair_colour, 0.55), bool(hat))
    if hat:
        _hat(hat, hat_colour)


def _cap(paint, grow=1.0):
    ball((0, 0.17, 0.17), (1.04 * grow, 0.98 * grow, 0.97 * grow), paint)


def _hair(kind, paint, covered):
    if kind == "none":
        return
    if kind == "curls":
        for i in range(58):
            up = 1 - 1.25 * i / 58
            a = i * 2.4
            reach = math.sqrt(max(0, 1 - up * up))
            x, y = math.cos(a) * reach, math.sin(a) * reach
            if y < -0.35 and up < 0.62:
                continue
            ball((x * 1.02, y * 1.0 + 0.06, up * 1.02 + 0.06), 0.27, paint)
        return
    _cap(paint)
    if not covered:
        for x, z, r in ((-0.5, 0.72, 0.34), (-0.1, 0.86, 0.36), (0.34, 0.8, 0.34)):
            ball((x, -0.5, z), (r, r * 0.8, r * 0.62), paint, (-30, 0, 0))
    if kind == "bun":
        ball((0, 0.35, 1.22), (0.42, 0.42, 0.38), paint)
    if kind in ("bob", "long"):
        for side in (-1, 1):
            tube(
                [(side * 0.72, -0.28, 0.72), (side * 1.0, 0.0, 0.1), (side * 0.98, 0.1, -0.55)],
                [0.2, 0.27, 0.2],
                paint,
            )
        ball((0, 0.42, -0.3), (0.98, 0.62, 0.72), paint)
    if kind == "long":
        tube([(0, 0.5, -0.3), (0, 0.72, -0.95), (0.1, 0.72, -1.7)], [0.66, 0.62, 0.3], paint)
    if kind == "pony":
        ball((0, 1.05, 0.62), 0.2, clay("#FF7A45"))
        tube([(0, 1.1, 0.62), (0.05, 1.6, 0.4), (0.1, 1.7, -0.4)], [0.24, 0.32, 0.1], paint)
    if kind == "pigtails":
        for side in (-1, 1):
            ball((side * 0.98, 0.25, 0.5), 0.14, clay("#FF7A45"))
            tube(
                [(side * 1.02, 0.25, 0.5), (side * 1.42, 0.3, 0.35), (side * 1.5, 0.3, -0.15)],
                [0.16, 0.25, 0.09],
                paint,
            )


def _hat(kind, colour):
    paint = clay(colour, 0.7)
    if kind == "beanie":
        wool = clay(colour, 0.9, grain=0.6, grain_size=9)
        ball((0, 0.12, 0.36), (1.07, 1.02, 0.92), wool)
        with at(0, 0.1, 0.52, tilt=10):
            ring(0.92, 0.15, [clay(mix(colour, "#FFFFFF", 0.25), 0.9, grain=0.6, grain_size=9)], squash=1.25)
        ball((0, 0.15, 1.38), 0.27, clay("#FFFFFF", 0.95, grain=1.0, grain_size=6))
    if kind == "straw":
        straw = clay(colour, 0.85, grain=0.25, grain_size=14)
        with at(0, 0.1, 0.42, tilt=-8):
            lathe(
                [
                    (0.0, 0.78),
                    (0.5, 0.76),
                    (0.86, 0.6),
                    (0.99, 0.25),
                    (1.02, 0.02),
                    (1.5, -0.1),
                    (1.95, -0.05),
                    (1.97, -0.09),
                    (1.5, -0.16),
                    (1.0, -0.08),
                ],
                straw,
            )
            ring(1.0, 0.075, [clay("#0A72C9", 0.6)], squash=1.6)
    if kind == "cap":
        ball((0, 0.06, 0.28), (1.07, 1.04, 0.92), paint)
        with at(0, -0.75, 0.52, tilt=14):
            ball((0, -0.25, 0), (0.72, 0.75, 0.07), paint)
    if kind == "party":
        with at(0.1, 0.1, 0.86, roll=8, tilt=-6):
            lathe([(0.0, 1.25), (0.06, 1.2), (0.55, 0)], [paint, clay("#FFFFFF", 0.6)], gores=12)
            ball((0, 0, 1.25), 0.15, clay("#FFFFFF", 0.8))


STANDING = {
    "head": (0, -0.02, 1.4),
    "neck": (0, 0, 1.14),
    "chest": (0, 0, 0.98),
    "waist": (0, 0, 0.8),
    "hips": (0, 0, 0.64),
    "shoulder": (0.21, 0, 1.03),
    "elbow": (0.36, -0.02, 0.84),
    "hand": (0.36, -0.12, 0.62),
    "hip": (0.1, 0, 0.6),
    "knee": (0.12, -0.02, 0.32),
    "foot": (0.12, 0, 0.06),
}


def figure(
    joints=None,
    skin="fair",
    top=None,
    bottom="#0A72C9",
    swimsuit=None,
    sleeves=0.0,
    trousers=0.45,
    shoes=None,
    build=1.0,
    look=0.0,
    nod=0.0,
    lean=0.0,
    **looks
):
    """
    Joints are those of STANDING, changed by name; `left_hand` or `right_hand` changes one side.
    Without a top the chest is bare. `sleeves` and `trousers` run from 0 to 1 along the limb.
    """
    given = {**STANDING, **(joints or {})}

    def joint(name, side):
        own = given.get(("left_" if side < 0 else "right_") + name)
        if own:
            return Vector(own)
        x, y, z = given[name]
        return Vector((side * x, y, z))

    tone = SKINS.get(skin, skin)
    flesh = clay(tone, 0.45)
    shirt = clay(swimsuit or top or tone, 0.6 if swimsuit or top else 0.45)
    pants = clay(swimsuit or bottom, 0.65)
    neck, chest, waist, hips = (Vector(given[k]) for k in ("neck", "chest", "waist", "hips"))
    tube([chest, neck, neck + (neck - chest) * 0.5], [0.1, 0.075, 0.075], flesh)
    tube(
        [chest + (neck - chest) * 0.45, chest, waist, hips],
        [0.115 * build, 0.185 * build, 0.165 * build, 0.185 * build],
        shirt,
    )
    if not swimsuit:
        tube([waist + (hips - waist) * 0.6, hips], [0.186 * build, 0.2 * build], pants)
    for side in (-1, 1):
        shoulder, elbow, hand = (joint(k, side) for k in ("shoulder", "elbow", "hand"))
        tube([chest + (neck - chest) * 0.3, shoulder], [0.1, 0.09], shirt if top else flesh)
        tube([shoulder, elbow, hand], [0.083, 0.066, 0.055], flesh)
        ball(hand, 0.078, flesh)
        if top and sleeves:
            path = smooth_path([shoulder, elbow, hand], [0.1, 0.083, 0.072])
            part = path[: max(2, round(len(path) * sleeves))]
            tube([p for p, _ in part], [r for _, r in part], shirt, steps=1)
        hip, knee, foot = (joint(k, side) for k in ("hip", "knee", "foot"))
        tube([hip, knee, foot], [0.118, 0.09, 0.064], flesh)
        toes = given.get("toes", (0, -0.07, -0.02))
        ball(foot + Vector(toes), (0.075, 0.13, 0.06), clay(shoes, 0.5) if shoes else flesh)
        if not swimsuit and trousers:
            path = smooth_path([hip, knee, foot], [0.135, 0.112, 0.09])
            part = path[: max(2, round(len(path) * trousers))]
            tube([p for p, _ in part], [r for _, r in part], pants, steps=1)
    x, y, z = given["head"]
    with at(x, y, z, turn=look, tilt=nod, roll=lean, size=0.27):
        head(skin, **looks)
