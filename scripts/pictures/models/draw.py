"""
Renders the pictures of Home, the favourite lists, the hosting guide, the Pro tab, promo codes, passes and listing
a space from their models: a minute or so each. They are committed, so run it after changing one. It needs Debian's
blender, python3-numpy and python3-pil.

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
    "promo_codes": "app/screens/App/host/promo-codes/assets/intro.png",
    "scores": "sandbox/pictures/score-gauge.webp",
    "watch_the_game": "app/assets/hosting/watch-the-game.webp",
    "passes_on_sale": "app/assets/hosting/passes-on-sale.webp",
    "list_an_nivlo": "app/assets/listing-availability/list-an-nivlo.webp",
    "location_services": "app/assets/user-location/location-services.webp",
}

# A page of the hosting guide is one file of scenes, with a function for each picture.
GUIDE = {
    "guide_welcome": "welcome-step-1.jpg welcome-step-2.jpg welcome-step-3.jpg welcome-step-4.jpg welcome-tip.jpg",
    "guide_hosting": "hosting-01.jpg hosting-03.jpg hosting-04.jpg hosting-05.jpg hosting-06.jpg hosting-07.jpg "
    "hosting-09.jpg hosting-10.jpg",
    "guide_details": "details-01.jpg details-02.jpg details-03.jpg details-04.jpg details-05.jpg details-06.jpg "
    "details-07.jpg",
    "guide_earning": "pricing-overlay.jpg listing-tip.jpg pro-avatar-1.jpg pro-avatar-2.jpg pro-avatar-3.jpg",
    "guide_bookings": "bookings-01.png bookings-02.png bookings-03.png bookings-04.png bookings-05.png bookings-06.png "
    "bookings-07.png",
    "guide_listing": "listing-01.png listing-02.png listing-03.png listing-04.png listing-05.png listing-06.png "
    "pro-marketing.png",
}

words = sys.argv[sys.argv.index("--") + 1 :] if "--" in sys.argv else []
numbers = [float(word) for word in words if word[0].isdigit()]
names = [word for word in words if not word[0].isdigit()]

STEPS = {
    "app/assets/host-guest-types": "wellness family friends events child_party pet_swim",
    "app/assets/gallery": "gallery",
    "korvane/assets/onboarding": "onboarding_home onboarding_home_new onboarding_photos",
}

PRO_TOOLS = (
    "create_promo_code launch_pool_pass host_swim_lessons host_experience download_social_templates download_postcard "
    "message_fans manage_guests_users"
)
PASSES = "intro memberships how_guest_become_members"
PRODUCTS = "welcome_sign flamingo_float striped_towel"
KIT = "order_top_left order_top_right order_bottom_left order_bottom_right welcome_kit_download"

# What is drawn: the picture's name, its file, its scenes and the function among them.
pictures = []
for scene in sorted(name[:-3] for name in os.listdir(os.path.join(here, "scenes")) if name.endswith(".py")):
    if scene in GUIDE:
        for file in GUIDE[scene].split():
            name = file[:-4].replace("-", "_")
            pictures.append((name, f"korvane/assets/hosting-guide/{file}", scene, name))
    elif scene == "welcome_kit":
        for name in KIT.split():
            pictures.append((name, f"korvane/assets/onboarding/{name.replace('_', '-')}.webp", scene, name))
    elif scene == "pro_tab":
        for name in PRO_TOOLS.split():
            pictures.append((name, f"korvane/assets/pro-tab/{name.replace('_', '-')}.png", scene, name))
    elif scene == "shop":
        for name in PRODUCTS.split():
            pictures.append((name, f"sandbox/pictures/{name.replace('_', '-')}.webp", scene, name))
    elif scene == "passes_introduction":
        for name in PASSES.split():
            file = f"app/assets/introducing-memberships/{name.replace('_', '-')}.webp"
            pictures.append((name, file, scene, name))
    elif scene == "listing_steps":
        for folder, functions in STEPS.items():
            for name in functions.split():
                pictures.append((name, f"{folder}/{name.replace('_', '-')}.webp", scene, name))
    else:
        file = PLACES.get(scene, f"app/assets/home/{scene.replace('_', '-')}.webp")
        pictures.append((scene, file, scene, None))

for name, file, scene, function in pictures:
    if names and name not in names and scene not in names:
        continue
    order.update(file=os.path.join(root, file), density=3 if scene == "pro_tab" else 2 if function else 2.5, samples=56)
    if numbers:
        order.update(file=os.path.join(tempfile.gettempdir(), f"{name}.png"), density=numbers[0], samples=24)
    start()
    drawn = runpy.run_path(os.path.join(here, "scenes", f"{scene}.py"))
    if function:
        drawn[function]()
