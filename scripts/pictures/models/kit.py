"""Materials, light and simple solids, in metres. Everything is built in the frame that `at` has opened."""

import math
import random
from contextlib import contextmanager

import bmesh
import bpy
from develop import catch_passes, develop
from mathutils import Euler, Matrix, Vector

TURN = 2 * math.pi
# What `draw.py` wants of the next picture.
order = {"file": "", "density": 2.5, "samples": 56}
_frames = [Matrix.Identity(4)]
_materials = {}
meshes = {}


def start():
    bpy.ops.wm.read_factory_settings(use_empty=True)
    _materials.clear()
    meshes.clear()
    random.seed(7)


@contextmanager
def at(x=0.0, y=0.0, z=0.0, turn=0.0, tilt=0.0, roll=0.0, size=1.0):
    """Moves, then turns about z, then rolls about y, then tilts about x."""
    rotation = Euler([math.radians(a) for a in (tilt, roll, turn)], "XYZ").to_matrix().to_4x4()
    scale = Matrix.Diagonal((*(size if isinstance(size, tuple) else (size,) * 3), 1))
    _frames.append(_frames[-1] @ Matrix.Translation((x, y, z)) @ rotation @ scale)
    yield
    _frames.pop()


def put(data, name="thing", local=None):
    thing = bpy.data.objects.new(name, data)
    thing.matrix_world = _frames[-1] @ local if local else _frames[-1].copy()
    bpy.context.scene.collection.objects.link(thing)
    return thing


# Materials


def rgb(colour, alpha=1.0):
    value = [int(colour[i : i + 2], 16) / 255 for i in (1, 3, 5)]
    return (*[c / 12.92 if c <= 0.04045 else ((c + 0.055) / 1.055) ** 2.4 for c in value], alpha)


def mix(a, b, amount):
    channels = [
        round(int(a[i : i + 2], 16) * (1 - amount) + int(b[i : i + 2], 16) * amount) for i in (1, 3, 5)
    ]
    return "#%02X%02X%02X" % tuple(channels)


def material(key, build):
    if key not in _materials:
        made = bpy.data.materials.new(str(key))
        made.use_nodes = True
        made.node_tree.nodes.clear()
        build(Nodes(made.node_tree))
        _materials[key] = made
    return _materials[key]


class Nodes:
    """Makes and wires shader nodes by keyword: a value sets an input, another node's output feeds it."""

    def __init__(self, tree):
        self.tree = tree

    def __call__(self, kind, inputs=None, **settings):
        node = self.tree.nodes.new(kind)
        for name, value in settings.items():
            setattr(node, name, value)
        for name, value in (inputs or {}).items():
            socket = node.inputs[name]
            if isinstance(value, bpy.types.NodeSocket):
                self.tree.links.new(value, socket)
            else:
                socket.default_value = value
        return node

    def ramp(self, factor, *stops, ease="LINEAR"):
        node = self("ShaderNodeValToRGB", {"Fac": factor})
        ramp = node.color_ramp
        ramp.interpolation = ease
        while len(ramp.elements) < len(stops):
            ramp.elements.new(0.5)
        for element, (position, colour) in zip(ramp.elements, stops):
            element.position = position
            element.color = rgb(colour) if isinstance(colour, str) else (colour, colour, colour, 1)
        return node.outputs["Color"]

    def math(self, operation, a, b=0.0):
        return self("ShaderNodeMath", {0: a, 1: b}, operation=operation).outputs[0]

    def finish(self, shader):
        self("ShaderNodeOutputMaterial", {"Surface": shader})


def clay(colour, rough=0.5, coat=0.0, glow=0.0, metal=0.0, grain=0.0, grain_size=20.0):
    def build(n):
        inputs = {
            "Base Color": rgb(colour),
            "Roughness": rough,
            "Clearcoat": coat,
            "Clearcoat Roughness": 0.12,
            "Metallic": metal,
            "Emission": rgb(colour),
            "Emission Strength": glow,
            "Specular": 0.35,
        }
        if grain:
            noise = n("ShaderNodeTexNoise", {"Scale": grain_size, "Detail": 6.0})
            bump = n("ShaderNodeBump", {"Height": noise.outputs["Fac"], "Strength": grain, "Distance": 0.05})
            inputs["Normal"] = bump.outputs[0]
        n.finish(n("ShaderNodeBsdfPrincipled", inputs).outputs[0])

    return material(("clay", colour, rough, coat, glow, metal, grain, grain_size), build)


def plastic(colour):
    """Inflated vinyl."""
    return clay(colour, 0.28, 0.5)


def lamp(colour, strength=4.0):
    def build(n):
        n.finish(n("ShaderNodeEmission", {"Color": rgb(colour), "Strength": strength}).outputs[0])

    paint = material(("lamp", colour, strength), build)
    paint["is_lamp"] = True
    return paint


def leaf(colour):
    """Lets some of the sun through."""

    def build(n):
        through = n("ShaderNodeBsdfTranslucent", {"Color": rgb(mix(colour, "#E8F060", 0.45))})
        front = n("ShaderNodeBsdfPrincipled", {"Base Color": rgb(colour), "Roughness": 0.45, "Specular": 0.3})
        n.finish(n("ShaderNodeMixShader", {0: 0.3, 1: front.outputs[0], 2: through.outputs[0]}).outputs[0])

    return material(("leaf", colour), build)


# Solids


def _solid(key, paint, build):
    key = (key, paint.name)
    if key not in meshes:
        mesh = bpy.data.meshes.new(str(key))
        shape = bmesh.new()
        build(shape)
        shape.to_mesh(mesh)
        shape.free()
        for face in mesh.polygons:
            face.use_smooth = True
        mesh.materials.append(paint)
        meshes[key] = mesh
    return meshes[key]


def ball(place, radius, paint, turn=None):
    mesh = _solid("ball", paint, lambda b: bmesh.ops.create_icosphere(b, subdivisions=5, radius=1))
    size = radius if isinstance(radius, tuple) else (radius,) * 3
    local = Matrix.Translation(place)
    if turn:
        local = local @ Euler([math.radians(a) for a in turn]).to_matrix().to_4x4()
    thing = put(mesh, "ball", local @ Matrix.Diagonal((*size, 1)))
    # A bulb is too small to light a scene without grain: `glow` does that.
    thing.visible_diffuse = not paint.get("is_lamp")
    return thing


def box(place, size, paint, round_by=0.03, turn=None):
    """`place` is the middle of its foot."""
    mesh = bpy.data.meshes.new("box")
    shape = bmesh.new()
    bmesh.ops.create_cube(shape, size=1)
    bmesh.ops.scale(shape, vec=size, verts=shape.verts)
    bmesh.ops.translate(shape, vec=(0, 0, size[2] / 2), verts=shape.verts)
    shape.to_mesh(mesh)
    shape.free()
    mesh.materials.append(paint)
    local = Matrix.Translation(place)
    if turn:
        local = local @ Euler([math.radians(a) for a in turn]).to_matrix().to_4x4()
    thing = put(mesh, "box", local)
    if round_by:
        bevel = thing.modifiers.new("round", "BEVEL")
        bevel.width = min(round_by, min(size) * 0.49)
        bevel.segments = 4
        soften(mesh)
    return thing


def soften(mesh):
    mesh.use_auto_smooth = True
    mesh.auto_smooth_angle = math.radians(50)
    for face in mesh.polygons:
        face.use_smooth = True


def smooth_path(points, values, steps=8):
    """Catmull-Rom through the points, with a value for each carried along."""
    points = [Vector(p) for p in points]
    out = []
    for i in range(len(points) - 1):
        a, b, c, d = (points[min(max(i + k, 0), len(points) - 1)] for k in (-1, 0, 1, 2))
        for s in range(steps):
            t = s / steps
            place = 0.5 * (
                2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t**2 + (3 * b - a - 3 * c + d) * t**3
            )
            out.append((place, values[i] + (values[i + 1] - values[i]) * t))
    out.append((points[-1], values[-1]))
    return out


def tube(points, radii, paint, closed=False, ends=True, steps=8):
    """A soft limb through the points."""
    radii = radii if isinstance(radii, (list, tuple)) else [radii] * len(points)
    path = smooth_path(points, radii, steps) if len(points) > 2 else list(zip(map(Vector, points), radii))
    curve = bpy.data.curves.new("tube", "CURVE")
    curve.dimensions = "3D"
    curve.bevel_depth = 1
    curve.bevel_resolution = 8
    spline = curve.splines.new("POLY")
    spline.points.add(len(path) - 1)
    for point, (place, radius) in zip(spline.points, path):
        point.co = (*place, 1)
        point.radius = radius
    spline.use_cyclic_u = closed
    spline.use_smooth = True
    curve.materials.append(paint)
    thing = put(curve, "tube")
    if ends and not closed:
        ball(points[0], radii[0], paint)
        ball(points[-1], radii[-1], paint)
    return thing


def mesh_of(vertices, faces, paints, kinds=None, smooth=True, name="mesh"):
    mesh = bpy.data.meshes.new(name)
    mesh.from_pydata([tuple(v) for v in vertices], [], faces)
    for paint in paints if isinstance(paints, (list, tuple)) else [paints]:
        mesh.materials.append(paint)
    if kinds:
        mesh.polygons.foreach_set("material_index", kinds)
    if smooth:
        mesh.polygons.foreach_set("use_smooth", [True] * len(mesh.polygons))
    mesh.update()
    return mesh


def lathe(profile, paints, sides=64, gores=None, sharp=False):
    """Turns (radius, height) pairs about z. With `gores`, the paints alternate around it."""
    vertices, faces, kinds = [], [], []
    for radius, height in profile:
        for i in range(sides):
            angle = i / sides * TURN
            vertices.append((math.cos(angle) * radius, math.sin(angle) * radius, height))
    for row in range(len(profile) - 1):
        for i in range(sides):
            j = (i + 1) % sides
            faces.append((row * sides + i, row * sides + j, (row + 1) * sides + j, (row + 1) * sides + i))
            kinds.append(int(i / sides * gores) % len(paints) if gores else 0)
    mesh = mesh_of(vertices, faces, paints, kinds)
    if sharp:
        soften(mesh)
    return put(mesh, "lathe")


def ring(radius, thickness, paints, stripes=0, squash=1.0):
    """An inflated ring around the origin."""
    around, across = 96, 32
    vertices, faces, kinds = [], [], []
    for i in range(around):
        a = i / around * TURN
        for j in range(across):
            b = j / across * TURN
            reach = radius + math.cos(b) * thickness
            vertices.append((math.cos(a) * reach, math.sin(a) * reach, math.sin(b) * thickness * squash))
            k, m = (i + 1) % around, (j + 1) % across
            faces.append((i * across + j, k * across + j, k * across + m, i * across + m))
            kinds.append(int(i / around * stripes) % len(paints) if stripes else 0)
    return put(mesh_of(vertices, faces, paints, kinds), "ring")


def slab(outline, low, high, paint, round_by=0.0):
    """An outline of (x, y) pulled up."""
    count = len(outline)
    vertices = [(x, y, z) for z in (low, high) for x, y in outline]
    faces = [tuple(reversed(range(count))), tuple(range(count, 2 * count))]
    faces += [(i, (i + 1) % count, (i + 1) % count + count, i + count) for i in range(count)]
    mesh = mesh_of(vertices, faces, paint, smooth=False)
    thing = put(mesh, "slab")
    if round_by:
        bevel = thing.modifiers.new("round", "BEVEL")
        bevel.width = round_by
        bevel.segments = 4
        bevel.angle_limit = math.radians(40)
        soften(mesh)
    return thing


def cut(thing, outline, low, high):
    """Takes the outline's prism out of a thing."""
    tool = slab(outline, low, high, thing.data.materials[0])
    tool.hide_render = True
    tool.display_type = "WIRE"
    hole = thing.modifiers.new("hole", "BOOLEAN")
    hole.object = tool
    hole.solver = "EXACT"
    # Before any rounding, so that the hole gets round edges too.
    while thing.modifiers[0] != hole:
        bpy.context.view_layer.objects.active = thing
        with bpy.context.temp_override(object=thing):
            bpy.ops.object.modifier_move_up(modifier=hole.name)
    return thing


def rounded(width, depth, corner, x=0.0, y=0.0, steps=10):
    outline = []
    for sx, sy, first in ((1, 1, 0), (-1, 1, 90), (-1, -1, 180), (1, -1, 270)):
        for i in range(steps + 1):
            a = math.radians(first + 90 * i / steps)
            outline.append(
                (
                    x + sx * (width / 2 - corner) + math.cos(a) * corner,
                    y + sy * (depth / 2 - corner) + math.sin(a) * corner,
                )
            )
    return outline


def grown(outline, by):
    out = []
    for i, (x, y) in enumerate(outline):
        ax, ay = outline[i - 1]
        bx, by_ = outline[(i + 1) % len(outline)]
        tx, ty = bx - ax, by_ - ay
        length = math.hypot(tx, ty) or 1
        out.append((x + ty / length * by, y - tx / length * by))
    return out


def oval(width, depth, x=0.0, y=0.0, sides=64):
    return [
        (x + math.cos(i / sides * TURN) * width / 2, y + math.sin(i / sides * TURN) * depth / 2)
        for i in range(sides)
    ]


def soft_kidney(size):
    outline = []
    for i in range(64):
        a = i / 64 * TURN
        reach = size * (1 - 0.28 * max(0, math.sin(a)) ** 3)
        outline.append((math.cos(a) * reach, math.sin(a) * reach * 0.62))
    return outline


# Light and camera


def sky(*stops, strength=1.0, ground=None):
    """Colours from the horizon (0) up to the zenith (1)."""
    world = bpy.data.worlds.new("sky")
    world.use_nodes = True
    world.node_tree.nodes.clear()
    n = Nodes(world.node_tree)
    up = n("ShaderNodeSeparateXYZ", {0: n("ShaderNodeTexCoord").outputs["Generated"]}).outputs[2]
    colour = n.ramp(up, (0.0, ground or stops[0][1]), (0.002, stops[0][1]), *stops[1:], ease="EASE")
    back = n("ShaderNodeBackground", {"Color": colour, "Strength": strength})
    n("ShaderNodeOutputWorld", {"Surface": back.outputs[0]})
    bpy.context.scene.world = world


def sun(towards, strength=4.0, colour="#FFF1D6", softness=3.0):
    """Shines along `towards`."""
    light = bpy.data.lights.new("sun", "SUN")
    light.energy = strength
    light.color = rgb(colour)[:3]
    light.angle = math.radians(softness)
    put(light, "sun", Vector(towards).to_track_quat("-Z", "Y").to_matrix().to_4x4())


def glow(place, strength, colour="#FFD08A", radius=0.1):
    light = bpy.data.lights.new("glow", "POINT")
    light.energy = strength
    light.color = rgb(colour)[:3]
    light.shadow_soft_size = radius
    put(light, "glow", Matrix.Translation(place))


def panel(place, towards, size, strength, colour="#FFFFFF"):
    light = bpy.data.lights.new("panel", "AREA")
    light.energy = strength
    light.color = rgb(colour)[:3]
    light.size = size
    turned = (Vector(towards) - Vector(place)).to_track_quat("-Z", "Y").to_matrix().to_4x4()
    put(light, "panel", Matrix.Translation(place) @ turned)


def camera(place, target, lens=50.0, blur=0.0, focus=None, shift=(0.0, 0.0)):
    """`blur` is the lens's opening in centimetres."""
    data = bpy.data.cameras.new("camera")
    data.lens = lens
    data.shift_x, data.shift_y = shift
    data.clip_end = 2000
    towards = Vector(target) - Vector(place)
    thing = put(
        data, "camera", Matrix.Translation(place) @ towards.to_track_quat("-Z", "Y").to_matrix().to_4x4()
    )
    if blur:
        data.dof.use_dof = True
        data.dof.focus_distance = (Vector(focus or target) - Vector(place)).length
        data.dof.aperture_fstop = lens / (blur * 10)
    bpy.context.scene.camera = thing


def shoot(width, height, transparent=False, **finish):
    """In points; `draw.py` says how fine, and where to."""
    scene = bpy.context.scene
    scene.render.engine = "CYCLES"
    scene.render.resolution_x = round(width * order["density"])
    scene.render.resolution_y = round(height * order["density"])
    scene.render.film_transparent = transparent
    cycles = scene.cycles
    cycles.samples = order["samples"]
    cycles.use_adaptive_sampling = True
    cycles.adaptive_threshold = 0.025
    cycles.adaptive_min_samples = 20
    # Debian's build has none; `develop` does it.
    cycles.use_denoising = False
    cycles.max_bounces = 6
    cycles.diffuse_bounces = 3
    cycles.transparent_max_bounces = 24
    cycles.sample_clamp_indirect = 2.0
    cycles.caustics_reflective = False
    cycles.caustics_refractive = False
    cycles.blur_glossy = 1.0
    folder = catch_passes(scene)
    bpy.ops.render.render()
    develop(folder, order["file"], transparent=transparent, **finish)
