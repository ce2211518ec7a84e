#!/usr/bin/env python3
"""Draws the club's grounds: seven stadiums with their seats, and eleven training grounds.

    python3 make_grounds.py

Everything stands in metres on a plane seen from above and slightly turned; `at` brings a point to the paper.
Pieces are painted from the first to the last, so what is farther away comes first.
"""

from math import cos, pi, radians, sin, sqrt
from pathlib import Path

HERE = Path(__file__).resolve().parent
TURN, LOOK = radians(24), radians(46)
WIDTH, HEIGHT = 400, 280

GRASS, GRASS_LIGHT, CHALK = "#1d6b49", "#26805a", "#f2ede1"
LAND, LAND_DARK, PAVING, ROAD = "#a9ba8b", "#98aa7c", "#d3cab5", "#b9b2a2"
STEP, STEP_DARK, WALL, WALL_DARK, ROOF, ROOF_DARK = "#c9c1ae", "#b5ad9b", "#a89f8d", "#8b8474", "#ece5d3", "#cfc7b4"
STEEL, GLASS, TREE, TREE_DARK, TRUNK = "#66706a", "#93b0bb", "#2f7a4c", "#22603a", "#6b4a34"
SEAT, SEAT_DARK = "#fff", "#d6d6d6"


class Picture:
    def __init__(self, scale, middle=(0, 0)):
        self.scale, self.middle, self.shapes = scale, middle, []

    def at(self, x, y, z=0.0):
        x, y = x - self.middle[0], y - self.middle[1]
        across, away = x * cos(TURN) - y * sin(TURN), x * sin(TURN) + y * cos(TURN)
        return WIDTH / 2 + across * self.scale, HEIGHT / 2 + (away * sin(LOOK) - z * cos(LOOK)) * self.scale

    def shape(self, fill, *points):
        self.paper(fill, [self.at(*p) for p in points])

    def paper(self, fill, *outlines):
        path = "".join("M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in o) + "Z" for o in outlines)
        if self.shapes and self.shapes[-1][0] == fill:
            self.shapes[-1][1] += path
        else:
            self.shapes.append([fill, path])

    def flat(self, fill, x, y, w, h, z=0.0):
        self.shape(fill, (x, y, z), (x + w, y, z), (x + w, y + h, z), (x, y + h, z))

    def line(self, fill, a, b, width=0.5):
        (ax, ay), (bx, by) = a, b
        long = sqrt((bx - ax) ** 2 + (by - ay) ** 2)
        dx, dy = (by - ay) / long * width / 2, (ax - bx) / long * width / 2
        self.shape(fill, (ax + dx, ay + dy), (bx + dx, by + dy), (bx - dx, by - dy), (ax - dx, ay - dy))

    def ring(self, fill, x, y, radius, start=0.0, end=2 * pi, width=0.5):
        turns = [start + (end - start) * i / 28 for i in range(29)]
        outer = [self.at(x + cos(t) * (radius + width / 2), y + sin(t) * (radius + width / 2)) for t in turns]
        inner = [self.at(x + cos(t) * (radius - width / 2), y + sin(t) * (radius - width / 2)) for t in turns]
        self.paper(fill, outer + inner[::-1])

    def block(self, x, y, w, h, z, roof=ROOF, wall=WALL, dark=WALL_DARK, base=0.0):
        self.shape(dark, (x + w, y, base), (x + w, y + h, base), (x + w, y + h, z), (x + w, y, z))
        self.shape(wall, (x, y + h, base), (x + w, y + h, base), (x + w, y + h, z), (x, y + h, z))
        self.flat(roof, x, y, w, h, z)

    def windows(self, x, y, w, z, count, height=2.0):
        step = w / count
        for i in range(count):
            a, b = x + step * (i + 0.18), x + step * (i + 0.82)
            self.shape(GLASS, (a, y, z), (b, y, z), (b, y, z + height), (a, y, z + height))

    def tree(self, x, y, size=1.0):
        cx, cy = self.at(x, y)
        r = 4.2 * size * self.scale
        self.paper(TRUNK, [(cx - r / 8, cy), (cx + r / 8, cy), (cx + r / 8, cy - r), (cx - r / 8, cy - r)])
        crown = [(cx + cos(i * pi / 5) * r, cy - r * 1.5 + sin(i * pi / 5) * r * 1.15) for i in range(10)]
        self.paper(TREE, crown)
        self.paper(TREE_DARK, [(cx + r * 0.15, cy - r * 2.6)] + [crown[i] for i in (8, 9, 0, 1, 2)] + [(cx + r * 0.3, cy - r * 1.2)])

    def lamp(self, x, y, high=24.0):
        (fx, fy), (tx, ty) = self.at(x, y), self.at(x, y, high)
        w, s = 0.45 * self.scale, self.scale
        self.paper(STEEL, [(fx - w * 1.5, fy), (fx + w * 1.5, fy), (tx + w, ty), (tx - w, ty)])
        self.paper(STEEL, [(tx - 4 * s, ty - 4 * s), (tx + 4 * s, ty - 5 * s), (tx + 4 * s, ty), (tx - 4 * s, ty + s)])
        self.paper("#fbf8f0", *[[(tx + (i - 1) * 2.4 * s - s * .9, ty - j * 2.1 * s - s * 1.5), (tx + (i - 1) * 2.4 * s + s * .9, ty - j * 2.1 * s - s * 1.7),
                                 (tx + (i - 1) * 2.4 * s + s * .9, ty - j * 2.1 * s), (tx + (i - 1) * 2.4 * s - s * .9, ty - j * 2.1 * s + s * .2)] for i in range(3) for j in range(2)])

    def pitch(self, x, y, w, h, stripes=10, goals=True):
        self.flat(GRASS, x - 3, y - 3, w + 6, h + 6)
        for i in range(0, stripes, 2):
            self.flat(GRASS_LIGHT, x + w * i / stripes, y, w / stripes, h)
        for a, b in (((0, 0), (1, 0)), ((1, 0), (1, 1)), ((1, 1), (0, 1)), ((0, 1), (0, 0)), ((.5, 0), (.5, 1))):
            self.line(CHALK, (x + a[0] * w, y + a[1] * h), (x + b[0] * w, y + b[1] * h), .6)
        self.ring(CHALK, x + w / 2, y + h / 2, h * .135, width=.6)
        for end, way in ((x, 1), (x + w, -1)):
            for deep, wide in ((.157, .59), (.052, .27)):
                a, b, c = end + way * w * deep, y + h * (.5 - wide / 2), y + h * (.5 + wide / 2)
                for p, q in (((end, b), (a, b)), ((a, b), (a, c)), ((a, c), (end, c))):
                    self.line(CHALK, p, q, .6)

    def save(self, name):
        body = "".join(f'  <path fill="{fill}" d="{path}"/>\n' for fill, path in self.shapes)
        head = f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {WIDTH} {HEIGHT}">\n'
        (HERE / f"{name}.svg").write_text(head + body + "</svg>\n")


def between(a, b, t):
    return tuple(p + (q - p) * t for p, q in zip(a, b))


class Stand:
    """A slope of steps over the four corners inner a, inner b, outer b, outer a."""

    def __init__(self, inner, outer, low, high, roof=0.0, lift=0.0):
        (self.a, self.b), (self.c, self.d) = inner, outer
        self.low, self.high, self.roof, self.lift = low, high, roof, lift

    def on(self, along, up):
        x, y = between(between(self.a, self.b, along), between(self.c, self.d, along), up)
        return x, y, self.lift + self.low + (self.high - self.low) * up

    def away(self):
        x, y = between(between(self.a, self.b, .5), between(self.c, self.d, .5), .5)
        return x * sin(TURN) + y * cos(TURN)

    def draw(self, p):
        far = self.away() < 0
        top = self.high + self.lift
        back = [(*self.c, 0), (*self.d, 0), (*self.d, top + 1.5), (*self.c, top + 1.5)]
        sides = [[(*i, self.lift), (*o, self.lift), (*o, top + 1.5), (*i, self.lift + self.low)] for i, o in ((self.a, self.c), (self.b, self.d))]
        if far:
            if self.roof:
                height = top + self.roof * .75 + 2
                p.shape(WALL_DARK, (*self.c, top), (*self.d, top), (*self.d, height), (*self.c, height))
            for side in sides:
                p.shape(WALL_DARK, *side)
        p.shape(STEP, self.on(0, 0), self.on(1, 0), self.on(1, 1), self.on(0, 1))
        for i in range(5):
            p.shape(STEP_DARK, self.on(0, i / 5), self.on(1, i / 5), self.on(1, i / 5 + .06), self.on(0, i / 5 + .06))
        p.shape(WALL, (*self.a, self.lift), (*self.b, self.lift), self.on(1, 0), self.on(0, 0))
        if far and self.roof:
            deep = self.roof / max(1, sqrt((self.c[0] - self.a[0]) ** 2 + (self.c[1] - self.a[1]) ** 2))
            front = [(*self.on(t, 1 - deep)[:2], height) for t in (0, 1)]
            p.shape(ROOF, front[0], front[1], (*self.d, height), (*self.c, height))
            p.shape(ROOF_DARK, front[0], front[1], (*front[1][:2], height - 1.3), (*front[0][:2], height - 1.3))
        if not far:
            for side in sides:
                p.shape(WALL, *side)
            p.shape(WALL_DARK if self.c[0] > abs(self.c[1]) else WALL, *back)

    def seats(self, p, level):
        long = sqrt((self.b[0] - self.a[0]) ** 2 + (self.b[1] - self.a[1]) ** 2)
        blocks = max(1, round(long / 14))
        for row in range(level):
            for i in range(blocks):
                left, right = (i + .06) / blocks, (i + .94) / blocks
                for fill, low, high in ((SEAT, .035, .10), (SEAT_DARK, .10, .115), (SEAT, .125, .18), (SEAT_DARK, .18, .195)):
                    u, v = row / 5 + low, row / 5 + high
                    p.shape(fill, self.on(left, u), self.on(right, u), self.on(right, v), self.on(left, v))


def sides(gap, depth, low, high, roof, which="news", reach=1.0, lift=0.0):
    """Straight stands along the sides of the pitch: n far, s near, w and e at its ends."""
    x, y = 52.5, 34
    made = {
        "n": ([(-x * reach, -y - gap), (x * reach, -y - gap)], [(-x * reach, -y - gap - depth), (x * reach, -y - gap - depth)]),
        "s": ([(-x * reach, y + gap), (x * reach, y + gap)], [(-x * reach, y + gap + depth), (x * reach, y + gap + depth)]),
        "w": ([(-x - gap, -y * reach), (-x - gap, y * reach)], [(-x - gap - depth, -y * reach), (-x - gap - depth, y * reach)]),
        "e": ([(x + gap, -y * reach), (x + gap, y * reach)], [(x + gap + depth, -y * reach), (x + gap + depth, y * reach)]),
    }
    return [Stand(*made[side], low, high, roof if side in "nw" else 0, lift) for side in which]


def bowl(gap, depth, low, high, roof, lift=0.0):
    """Stands all around, the corners cut."""
    def ring(out, cut):
        x, y = 52.5 + out, 34 + out
        return [(-x + cut, -y), (x - cut, -y), (x, -y + cut), (x, y - cut), (x - cut, y), (-x + cut, y), (-x, y - cut), (-x, -y + cut)]
    inner, outer = ring(gap, gap * 1.2), ring(gap + depth, gap + depth * .8)
    made = [Stand([inner[i], inner[(i + 1) % 8]], [outer[i], outer[(i + 1) % 8]], low, high, 0, lift) for i in range(8)]
    for stand in made:
        if stand.away() < -12:
            stand.roof = roof
    return made


STADIUMS = [
    (2.25, sides(5, 5, .8, 3, 0, "n", .45), False),
    (2.2, sides(5, 7, .8, 4.5, 5, "n", .6) + sides(5, 4, .8, 2.5, 0, "s", .8), False),
    (2.05, sides(5, 9, 1, 6, 7, "n", .85) + sides(5, 6, .8, 4, 0, "swe", .85), True),
    (1.95, sides(5, 12, 1, 8, 8, "nw", 1) + sides(5, 9, 1, 6, 0, "se", 1), True),
    (1.82, sides(5, 17, 1, 12, 11, "nw", 1.04) + sides(5, 13, 1, 9, 0, "se", 1.04), True),
    (1.8, bowl(6, 18, 1, 12, 12), False),
    (1.6, bowl(6, 14, 1, 8, 0) + bowl(21, 14, 1, 10, 13, 8), False),
]


def stadium(tier, scale, stands, lamps):
    p = Picture(scale, (0, -4 if lamps else 0))
    reach = max(max(abs(c[0]) for s in stands for c in (s.c, s.d)), 60) + 7
    deep = max(max(abs(c[1]) for s in stands for c in (s.c, s.d)), 42) + 7
    p.flat(LAND, -reach, -deep, 2 * reach, 2 * deep)
    if tier > 1:
        p.flat(PAVING, -reach + 2, -deep + 2, 2 * reach - 4, 2 * deep - 4)
    far = sorted((s for s in stands if s.away() < 0), key=Stand.away)
    near = sorted((s for s in stands if s.away() >= 0), key=Stand.away)
    if lamps:
        p.lamp(5 - reach, 5 - deep, 16 + tier)
        p.lamp(reach - 5, 5 - deep, 16 + tier)
    for s in far:
        s.draw(p)
    p.pitch(-52.5, -34, 105, 68)
    if tier == 1:
        p.block(-50, -45, 16, 6, 4)
        for x in (32, 41, 50):
            p.tree(x, -41)
    for s in near:
        s.draw(p)
    if lamps:
        p.lamp(5 - reach, deep - 5, 16 + tier)
    p.save(f"stadium-{tier}")
    for level in range(1, 6):
        p = Picture(scale, (0, -4 if lamps else 0))
        for s in far + near:
            s.seats(p, level)
        p.save(f"seats-{tier}-{level}")


def training(step):
    """Grows with every level of the training ground and the academy: the later pieces wait for their step."""
    p = Picture(2.05)
    p.flat(LAND, -78, -50, 156, 100)
    p.flat(PAVING, -78, 12, 156, 9)
    for x in range(-72, 76, 12):
        p.tree(x, -47, .8 if step < 5 else 1)
    p.pitch(-74, -38, 66, 42)
    if step >= 2:
        p.lamp(-74, -42, 16)
        p.lamp(-8, -42, 16)
    if step >= 3:
        p.pitch(0, -38, 44, 28, 6)
    if step >= 8:
        p.pitch(50, -38, 24, 42, 4)
        p.lamp(48, -42, 16)
    if step >= 7:
        hall(p, 4, -5, 38, 14, 8 if step >= 10 else 6)
    tall, wide = (4, 18) if step < 4 else (7.5, 30) if step < 9 else (11, 36)
    p.block(-72, 26, wide, 13, tall)
    for floor in range(int(tall / 3.6)):
        p.windows(-72, 39, wide, 1 + floor * 3.5, wide // 4)
    if step >= 1:
        tall, wide = (4, 14) if step < 5 else (7.5, 26) if step < 10 else (7.5, 38)
        p.block(-18, 26, wide, 12, tall, ROOF_DARK)
        for floor in range(int(tall / 3.6)):
            p.windows(-18, 38, wide, 1 + floor * 3.5, wide // 4)
    if step >= 6:
        p.flat(ROAD, 32, 25, 42, 20)
        for i in range(8):
            p.flat(CHALK, 36 + i * 5, 26, .5, 6)
            p.flat(CHALK, 36 + i * 5, 38, .5, 6)
        for i, paint in enumerate(("#8f1d2e", "#30556f", CHALK, "#c77a08", "#30556f")):
            p.block(37.4 + i * 5 + i // 3 * 5, 26.5, 2.2, 4.4, 1.6, paint, paint, "#17201c")
    for x in (-30, 26) if step < 9 else (26,):
        p.tree(x, 42, .8)
    p.save(f"training-{step}")


def hall(p, x, y, w, h, high):
    """A round roof over an indoor pitch."""
    arch = [(y + h / 2 - cos(i * pi / 8) * h / 2, sin(i * pi / 8) * high) for i in range(9)]
    p.shape(WALL_DARK, *[(x + w, a, z) for a, z in arch])
    for (a, z), (b, up), fill in zip(arch, arch[1:], [ROOF_DARK] * 2 + [ROOF] * 4 + [STEP] * 2):
        p.shape(fill, (x, a, z), (x + w, a, z), (x + w, b, up), (x, b, up))


if __name__ == "__main__":
    for tier, (scale, stands, lamps) in enumerate(STADIUMS, 1):
        stadium(tier, scale, stands, lamps)
    for step in range(11):
        training(step)
