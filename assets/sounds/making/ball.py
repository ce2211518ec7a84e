"""Boot, net and post."""

import numpy as np

from .tools import (
    BALL, RATE, STADIUM, die_away, even, hit_level, in_room, samples, sound, swell, Track)
from .things import air, burst, crackle, struck


def ground(x, rng, wet=0.22, tail=0.0):
    """On the pitch: a little of the stands' echo."""
    return in_room(x, rng, STADIUM, wet, 0.06, 0.05, tail=tail)


def boot(rng, power=1.0):
    """Boot on ball: the thump of the air inside, the slap of the leather."""
    n = samples(0.25)
    t = np.arange(n) / RATE
    out = Track(0.25)
    hertz = 145 + 190 * np.exp(-t / 0.008)              # the ball is pressed in and springs back
    thump = np.sin(2 * np.pi * np.cumsum(hertz) / RATE) * np.exp(-t / 0.015) * np.minimum(1, t / 0.0015)
    out.add(thump, 0, 1.0)
    air_inside = [(1032, 0.035, 1.0), (1657, 0.026, 0.6), (2230, 0.02, 0.45)]   # a sphere of 22 cm
    out.add(hit_level(struck(0.1, air_inside, 0.0008)), 0.0005, 0.45)
    out.add(hit_level(burst(rng, 0.06, 700, 4800, 0.0075 * power, 0.0006)), 0, 1.1 * power)
    out.add(hit_level(burst(rng, 0.12, 2500, 8000, 0.02, 0.006)), 0.004, 0.08)     # the grass
    return out.mono


@sound("effects/BallKick", BALL - 2)
def ballkick(rng):
    """A firm pass or shot."""
    return die_away(ground(np.pad(boot(rng), (0, samples(0.7))), rng, 0.10), 0.6)


def net(rng, seconds=0.95):
    """The ball runs into the net: cords rub past each other and swing back."""
    out = Track(seconds)
    cords = crackle(rng, seconds, 5200, 900, 6000)
    shape = [(0, -30), (0.03, -3), (0.07, 0), (0.2, -11), (0.3, -13), (0.37, -10), (0.55, -24), (seconds, -60)]
    out.add(even(cords) * swell(shape, len(cords)), 0, 0.6)
    out.add(air(rng, seconds, [(0, 1100), (0.07, 2700), (0.3, 1700), (seconds, 1100)], shape, 0.7), 0, 0.8)
    out.add(hit_level(burst(rng, 0.2, 130, 620, 0.03, 0.006)), 0.01, 0.8)
    return out.mono


@sound("effects/NetWhoosh", BALL)
def netwhoosh(rng):
    """The net bulges."""
    return ground(net(rng), rng, 0.10)


@sound("effects/BallPost", BALL)
def ballpost(rng):
    """Ball against post: the tube is knocked out of round and rings."""
    out = Track(1.5)
    tube = []
    for hertz, ring, strength in ((513, 0.85, 1.0), (1450, 0.5, 1.3), (2780, 0.25, 1.5)):
        for along in (1, 1.018, 1.065, 1.15):           # the same swing, more bellies along the post
            tube.append((hertz * along * rng.uniform(0.995, 1.005), ring * rng.uniform(0.7, 1),
                         strength / along ** 6))
    tube += [(142, 0.35, 0.7), (231, 0.4, 0.7), (338, 0.45, 0.5)]                  # the whole post bends
    out.add(hit_level(struck(1.4, tube, 0.0009)), 0, 1.0)
    out.add(boot(rng, 0.8), 0, 0.55)
    return ground(out.mono, rng, 0.14)
