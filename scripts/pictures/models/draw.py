"""
Renders the pictures of Home and the favourite lists from their models: a minute or so each.
They are committed, so run it after changing one. It needs Debian's blender, python3-numpy and python3-pil.

    blender -b --factory-startup -P scripts/pictures/models/draw.py            all of them
    blender -b --factory-startup -P scripts/pictures/models/draw.py -- NAME…   these; a number is a density, for a quick look
"""

import os
import runpy
import sys
import tempfile

here = os.path.dirname(os.path.abspath(__file__))
root = os.path.join(here, "../../..")
sys.path.insert(0, here)
sys.dont_write_bytecode = True

from kit import order, start  # noqa: E402

PLACES = {
    "hero_afternoon": "sandbox/pictures/hero-afternoon.webp",
    "hero_winter": "sandbox/pictures/hero-winter.webp",
    "invite_friends": "app/assets/favorites/invite-friends.webp",
    "location_services": "app/assets/user-location/location-services.webp",
}

words = sys.argv[sys.argv.index("--") + 1 :] if "--" in sys.argv else []
numbers = [float(word) for word in words if word[0].isdigit()]
scenes = sorted(name[:-3] for name in os.listdir(os.path.join(here, "scenes")) if name.endswith(".py"))

for scene in [word for word in words if not word[0].isdigit()] or scenes:
    file = PLACES.get(scene, f"app/assets/home/{scene.replace('_', '-')}.webp")
    order.update(file=os.path.join(root, file))
    if numbers:
        order.update(file=os.path.join(tempfile.gettempdir(), f"{scene}.png"), density=numbers[0], samples=24)
    start()
    runpy.run_path(os.path.join(here, "scenes", f"{scene}.py"))
