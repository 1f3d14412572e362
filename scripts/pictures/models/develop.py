"""From the raw light of a render to a finished picture: quiet grain, soft highlights, a little glow."""

import os
import shutil
import tempfile

import bpy
import numpy as np
from PIL import Image

PASSES = {"Image": 4, "Denoising Albedo": 3, "Denoising Normal": 3}


def catch_passes(scene):
    """Has the render write its layers, and says where to."""
    folder = tempfile.mkdtemp()
    bpy.context.view_layer.cycles.denoising_store_passes = True
    scene.use_nodes = True
    tree = scene.node_tree
    tree.nodes.clear()
    layers = tree.nodes.new("CompositorNodeRLayers")
    files = tree.nodes.new("CompositorNodeOutputFile")
    files.base_path = folder
    files.format.file_format = "OPEN_EXR"
    files.format.color_depth = "32"
    files.format.color_mode = "RGBA"
    files.file_slots.clear()
    for name in PASSES:
        files.file_slots.new(name.replace(" ", ""))
        tree.links.new(layers.outputs[name], files.inputs[-1])
    composite = tree.nodes.new("CompositorNodeComposite")
    tree.links.new(layers.outputs["Image"], composite.inputs["Image"])
    return folder


def load(folder, name):
    start = name.replace(" ", "")
    file = next(f for f in os.listdir(folder) if f.startswith(start))
    image = bpy.data.images.load(os.path.join(folder, file))
    image.colorspace_settings.name = "Non-Color"
    width, height = image.size
    pixels = np.empty(width * height * 4, np.float32)
    image.pixels.foreach_get(pixels)
    return np.nan_to_num(pixels.reshape(height, width, 4)[::-1].copy(), posinf=50)


def blur(a, radius):
    """Three box filters make a bell."""
    for axis in (0, 1):
        for _ in range(3):
            pad = [(radius + 1, radius) if k == axis else (0, 0) for k in range(a.ndim)]
            sums = np.cumsum(np.pad(a, pad, mode="edge"), axis=axis, dtype=np.float64)
            count = 2 * radius + 1
            high = np.take(sums, range(count, sums.shape[axis]), axis=axis)
            low = np.take(sums, range(0, sums.shape[axis] - count), axis=axis)
            a = ((high - low) / count).astype(np.float32)
    return a


def _near(a):
    """Sums over each pixel and its eight neighbours."""
    p = np.pad(a, 1, mode="edge")
    rows = p[:-2] + p[1:-1] + p[2:]
    return rows[:, :-2] + rows[:, 1:-1] + rows[:, 2:]


def quieten(colour, albedo, normal, strength=1.0, reach=6):
    """Averages pixels whose surroundings and surfaces look alike; the surface's own colour is left out of it."""
    base = np.clip(albedo, 0, 1) * 0.97 + 0.03
    light = colour / base
    # The brightest specks are noise as well.
    around = np.sort(
        np.stack([np.roll(np.roll(light.sum(2), dy, 0), dx, 1) for dy in (-1, 0, 1) for dx in (-1, 0, 1)]), 0
    )
    light = light * np.minimum(1, (around[-2] * 1.1 + 1e-4) / (light.sum(2) + 1e-6))[..., None]
    seen = np.log1p(light * 4)
    height, width, _ = colour.shape
    total = np.zeros_like(light)
    weights = np.zeros((height, width, 1), np.float32)

    edge = ((reach, reach), (reach, reach), (0, 0))
    wide = [np.pad(layer.astype(np.float32), edge, mode="edge") for layer in (seen, albedo, normal, light)]
    for dy in range(2 * reach + 1):
        for dx in range(2 * reach + 1):
            look, surface, facing, shine = (layer[dy : dy + height, dx : dx + width] for layer in wide)
            unlike = _near(((seen - look) ** 2).sum(2)) / (27 * 0.02 * strength)
            unlike += ((albedo - surface) ** 2).sum(2) * 60 + ((normal - facing) ** 2).sum(2) * 6
            unlike += ((dx - reach) ** 2 + (dy - reach) ** 2) / reach**2
            weight = np.exp(-unlike)[..., None]
            total += shine * weight
            weights += weight
    return total / weights * base


def tone(colour, exposure=1.0, saturation=1.08, shoulder=0.72):
    """Straight up to the shoulder, then bending towards white, so that a sunny wall keeps its colour."""
    colour = colour * exposure
    grey = (colour * (0.2126, 0.7152, 0.0722)).sum(2, keepdims=True)
    colour = np.maximum(grey + (colour - grey) * saturation, 0)
    srgb = np.where(
        colour <= 0.0031308, colour * 12.92, 1.055 * np.maximum(colour, 1e-8) ** (1 / 2.4) - 0.055
    )
    room = 1 - shoulder
    over = np.maximum(srgb - shoulder, 0)
    return np.where(srgb > shoulder, shoulder + room * (1 - np.exp(-over / room)), srgb)


def develop(
    folder, file, exposure=1.0, saturation=1.08, glow=0.0, strength=1.0, quality=80, transparent=False
):
    image, albedo, normal = (load(folder, name) for name in PASSES)
    shutil.rmtree(folder)
    colour = image[..., :3]
    if strength:
        colour = quieten(colour, albedo[..., :3], normal[..., :3], strength)
    if glow:
        bright = np.minimum(np.maximum(colour * exposure - 0.9, 0), 4)
        size = max(2, colour.shape[1] // 90)
        colour = colour + glow * (blur(bright, size) + blur(bright, size * 4)) / exposure
    alpha = np.clip(image[..., 3:], 0, 1)
    if transparent:
        colour = colour / np.maximum(alpha, 1e-3)
    finished = tone(colour, exposure, saturation)
    if transparent:
        finished = np.concatenate([finished, alpha], 2)
    picture = Image.fromarray((np.clip(finished, 0, 1) * 255 + 0.5).astype(np.uint8))
    save(picture, file, quality)


def few_colours(picture, grain=3.0):
    """256 of them. The quantizer chooses well, but its own dithering leaves clear specks in solid surfaces."""
    few = picture.quantize(256, method=Image.Quantize.LIBIMAGEQUANT)

    def seen(colours):
        alpha = colours[..., 3:]
        # A solid pixel never takes a colour that one can see through.
        return np.concatenate([colours[..., :3] * alpha / 255, alpha, (alpha == 255) * 255.0], -1)

    choice = np.array(few.getpalette("RGBA"), np.float32).reshape(-1, 4)
    pixels = np.asarray(picture, np.float32)
    height, width, _ = pixels.shape
    steps = np.array([[0, 8, 2, 10], [12, 4, 14, 6], [3, 11, 1, 9], [15, 7, 13, 5]]) / 15 - 0.5
    pattern = np.tile(steps, (height // 4 + 1, width // 4 + 1))[:height, :width, None] * grain
    wanted = seen(pixels) + pattern * (pixels[..., 3:] > 0) * (1, 1, 1, 0, 0)
    palette = seen(choice)
    nearest = [((row[:, None] - palette) ** 2).sum(-1).argmin(-1) for row in wanted]
    few.putdata(np.concatenate(nearest).tolist())
    return few


def save(picture, file, quality):
    if file.endswith("webp"):
        picture.save(file, quality=quality, method=6)
    elif file.endswith("jpg"):
        picture.save(file, quality=quality, optimize=True, progressive=True)
    elif picture.mode == "RGBA":
        few_colours(picture).save(file, optimize=True)
    else:
        picture.save(file)
