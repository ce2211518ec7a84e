"""The office: pens, a stamp, paper, a drawer, the post."""

import numpy as np

from .tools import (
    CLICK, DESK, EVENT, INTERFACE, OFFICE, RATE, band, curve, even, fade, hit_level, in_room,
    samples, sound, swell, Track, wander)
from .things import air, burst, crackle, desk, sheet, spread, struck


def tick(rng, hertz, ring, contact=0.0012, wood=0.3):
    """The click all controls share: a small hard thing touches the desk, softly. Its
    size makes the family: bigger is lower and rings longer. Many short notes close
    together, so that one hears a touch and no tone; then the near walls."""
    n = samples(ring * 1.4)
    t = np.arange(n) / RATE
    x = np.zeros(n)
    for f in hertz * 2 ** np.linspace(-0.5, 1.15, 11):
        f *= rng.uniform(0.96, 1.04)
        x += np.sin(2 * np.pi * (f * t + rng.random())) * np.exp(-6.9 * t / (ring * (hertz / f) ** 0.7)) * \
            (hertz / f) ** (0.8 if f > hertz else -0.8)
    x *= (1 - np.exp(-t / (contact * 0.4))) ** 2
    x = hit_level(x)
    x += wood * desk(rng, n / RATE, contact * 2, ring * 0.8, hertz * 0.25, hertz * 0.7)[:n]
    return in_room(x, rng, DESK, 0.35, 0.002, 0.003, tail=0.05)


@sound("effects/buttonclick", CLICK)
def buttonclick(rng):
    """A pen put down on the desk: once, and hardly a second time."""
    out = Track(0.14)
    out.add(tick(rng, 1250, 0.055))
    out.add(tick(rng, 1480, 0.04), 0.034, 0.14)
    return out.mono


@sound("effects/buttonclick2", CLICK)
def buttonclick2(rng):
    """A rubber stamp: down, a press, and off again."""
    out = Track(0.24)
    out.add(tick(rng, 880, 0.10, 0.0022, 0.9))
    out.add(hit_level(burst(rng, 0.08, 300, 1900, 0.014, 0.003)), 0, 0.35)
    out.add(hit_level(crackle(rng, 0.05, 500, 700, 3500)) * np.linspace(1, 0, samples(0.05)), 0.014, 0.06)
    out.add(tick(rng, 1350, 0.05, 0.002), 0.108, 0.16)
    return out.mono


@sound("effects/buttonclick3", CLICK)
def buttonclick3(rng):
    """The push of a ballpoint pen: in and out. Also good for typed letters."""
    out = Track(0.13)
    out.add(tick(rng, 1700, 0.042, 0.0009, 0.2))
    out.add(tick(rng, 2050, 0.034, 0.0009, 0.1), 0.036, 0.5)
    return out.mono


@sound("effects/panelin", INTERFACE)
def panelin(rng):
    """A sheet slides in over the desk and stops at the edge of the pile."""
    out = Track(0.34)
    push = [(0, -40), (0.05, -12), (0.17, 0), (0.215, -3), (0.24, -45)]
    out.add(sheet(rng, 0.24, [(0, 950), (0.2, 2300)], push), 0, 0.13)
    out.add(tick(rng, 1000, 0.07, 0.002, 0.6), 0.212, 0.34)
    return out.mono


@sound("effects/panelout", INTERFACE)
def panelout(rng):
    """The sheet is picked up and drawn away."""
    out = Track(0.3)
    out.add(hit_level(crackle(rng, 0.07, 1400, 900, 5000)) * np.hanning(samples(0.07)), 0, 0.25)
    pull = [(0, -30), (0.03, -2), (0.07, 0), (0.27, -42)]
    out.add(sheet(rng, 0.27, [(0, 2400), (0.25, 850)], pull, 500), 0.025, 0.15)
    return out.mono


@sound("effects/panelswish", INTERFACE)
def panelswish(rng):
    """A big page is turned."""
    out = Track(0.46)
    out.add(air(rng, 0.44, [(0, 420), (0.18, 950), (0.44, 380)],
                [(0, -40), (0.16, 0), (0.26, -6), (0.44, -45)], 0.8), 0, 0.16)
    out.add(sheet(rng, 0.40, [(0, 1300), (0.2, 2900), (0.4, 1400)],
                  [(0, -35), (0.08, -12), (0.19, -2), (0.23, -14), (0.30, -7), (0.4, -45)], 1500), 0.02, 0.12)
    out.add(hit_level(burst(rng, 0.1, 300, 2600, 0.014, 0.004)), 0.30, 0.4)
    return out.mono


@sound("effects/Panelshoosh", INTERFACE)
def panelshoosh(rng):
    """A desk drawer runs in on its rails and shuts."""
    out = Track(0.62)
    n = samples(0.40)
    rails = band(rng.standard_normal(n) * (1 + 0.5 * wander(rng, n, 55)), 130, 900)
    rails = even(rails) * swell([(0, -38), (0.08, -8), (0.3, 0), (0.385, 2), (0.4, -40)], n)
    out.add(rails, 0, 0.13)
    out.add(air(rng, 0.40, [(0, 900), (0.38, 2300)], [(0, -40), (0.1, -8), (0.37, 0), (0.4, -40)], 0.6), 0, 0.05)
    out.add(desk(rng, 0.22, 0.0028, 0.09, 95, 650), 0.385)
    out.add(hit_level(struck(0.1, spread(rng, 500, 2400, 9, 0.03), 0.001)), 0.388, 0.35)
    out.add(hit_level(struck(0.1, spread(rng, 1500, 6000, 8, 0.04), 0.0005)), 0.412, 0.10)     # a pen rolls inside
    out.add(hit_level(struck(0.08, spread(rng, 1500, 6000, 8, 0.03), 0.0005)), 0.455, 0.06)
    return out.mono


@sound("effects/swoosh1", INTERFACE)
def swoosh1(rng):
    """A card is dealt: quick, light, upward."""
    x = air(rng, 0.26, [(0, 650), (0.13, 1700), (0.26, 2300)],
            [(0, -45), (0.1, -6), (0.15, 0), (0.19, -10), (0.26, -55)], 0.55)
    return x


@sound("effects/swoosh2", INTERFACE)
def swoosh2(rng):
    """A heavy folder swings past: lower, slower, downward."""
    x = air(rng, 0.46, [(0, 1150), (0.2, 700), (0.46, 260)],
            [(0, -45), (0.12, -4), (0.18, 0), (0.3, -12), (0.46, -55)], 0.75)
    x += 0.25 * air(rng, 0.46, [(0, 3800), (0.46, 1500)], [(0, -45), (0.14, 0), (0.24, -18), (0.46, -60)], 0.5)
    return x


@sound("effects/WindSwoosh", EVENT)
def windswoosh(rng):
    """The tunnel door opens: a gust from the pitch."""
    n = samples(1.35)
    gust = [(0, -45), (0.25, -8), (0.48, 0), (0.75, -5), (1.35, -55)]
    x = air(rng, 1.35, [(0, 240), (0.5, 620), (1.35, 210)], gust, 0.85)
    x += 0.2 * air(rng, 1.35, [(0, 2000), (0.5, 4200), (1.35, 1700)], gust, 0.8)
    return x * (1 + 0.18 * wander(rng, n, 14))


@sound("effects/Hoover", INTERFACE)
def hoover(rng):
    """A note pops up: air drawn in, quicker and quicker, and a soft pop."""
    out = Track(0.36)
    rise = [(0, 260), (0.1, 520), (0.2, 1900)]
    out.add(air(rng, 0.21, rise, [(0, -34), (0.12, -8), (0.19, 0), (0.21, -40)], 0.28), 0, 0.16)
    n = samples(0.06)
    t = np.arange(n) / RATE
    pop = np.sin(2 * np.pi * np.cumsum(330 + 420 * np.minimum(1, t / 0.02)) / RATE) * np.exp(-t / 0.011)
    out.add(fade(pop, 0.0015, 0.01), 0.2, 0.9)
    out.add(desk(rng, 0.08, 0.002, 0.03, 300, 1300), 0.203, 0.2)
    return out.mono


@sound("effects/newshit", EVENT)
def newshit(rng):
    """The newspaper lands on the desk."""
    out = Track(0.75)
    out.add(air(rng, 0.13, [(0, 600), (0.13, 1500)], [(0, -45), (0.11, 0), (0.13, -25)], 0.9), 0, 0.05)
    out.add(desk(rng, 0.35, 0.0032, 0.13, 80, 620), 0.115)
    out.add(hit_level(burst(rng, 0.16, 180, 2300, 0.022, 0.001)), 0.115, 0.85)
    out.add(hit_level(burst(rng, 0.08, 2000, 8500, 0.009, 0.0007)), 0.115, 0.35)
    pages = crackle(rng, 0.42, 1300, 1100, 9500)
    settle = swell([(0, -8), (0.05, -12), (0.15, -26), (0.2, -20), (0.42, -50)], len(pages))
    out.add(hit_level(pages) * settle, 0.13, 0.75)
    out.add(hit_level(burst(rng, 0.12, 250, 1800, 0.02, 0.006)), 0.215, 0.17)   # the top half falls flat
    return in_room(out.mono, rng, OFFICE, 0.10)


@sound("effects/incommingMail", EVENT)
def incommingmail(rng):
    """Post through the letterbox: the flap, the envelope, the mat."""
    out = Track(0.8)
    plate = spread(rng, 850, 5200, 11, 0.13, -2)

    def flap(at, gain, contact):
        out.add(hit_level(struck(0.2, plate, contact)), at, gain)
        out.add(desk(rng, 0.12, 0.002, 0.05, 180, 700), at, gain * 0.6)
    flap(0.0, 0.30, 0.0012)
    out.add(sheet(rng, 0.2, [(0, 2300), (0.2, 3900)], [(0, -30), (0.07, -4), (0.15, 0), (0.2, -40)], 700), 0.03, 0.07)
    flap(0.225, 1.0, 0.0004)
    flap(0.292, 0.34, 0.0005)
    flap(0.330, 0.13, 0.0006)
    out.add(hit_level(burst(rng, 0.14, 140, 1500, 0.016, 0.002)), 0.47, 0.55)
    out.add(hit_level(burst(rng, 0.06, 1500, 6000, 0.008, 0.001)), 0.47, 0.16)
    out.add(hit_level(crackle(rng, 0.1, 500)) * np.linspace(1, 0, samples(0.1)) ** 2, 0.475, 0.1)
    return in_room(out.mono, rng, OFFICE, 0.12)


@sound("effects/tweet", INTERFACE)
def tweet(rng):
    """A post comes in: a sparrow on the window sill, two quick notes."""
    out = Track(0.45)
    for at, seconds, a, b, c, gain in ((0.0, 0.062, 2350, 3250, 2900, 0.8), (0.098, 0.085, 2750, 3900, 3050, 1.0)):
        n = samples(seconds)
        hertz = curve([(0, a), (seconds * 0.45, b), (seconds, c)], n)
        phase = 2 * np.pi * np.cumsum(hertz) / RATE
        x = np.sin(phase) + 0.10 * np.sin(2 * phase) + 0.05 * band(rng.standard_normal(n), 2000, 5000, 1)
        out.add(x * np.sin(np.linspace(0, np.pi, n)) ** 1.3, at, gain)
    return in_room(out.mono, rng, OFFICE, 0.14)
