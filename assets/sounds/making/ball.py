"""Boot, net and post."""

import numpy as np

from .tools import (
    BALL, STADIUM, band, db, even, hit_level, in_room, level, samples, sound, Track)
from .things import burst, spread, struck


def ground(x, rng, wet=0.22, tail=0.0):
    """On the pitch: a little of the stands' echo."""
    return in_room(x, rng, STADIUM, wet, 0.06, 0.05, tail=tail)


def boot(rng, power=1.0):
    """Boot on ball: the leather slaps when they meet and once more when the ball springs
    off, its skin swings, the air inside is pressed."""
    out = Track(0.25)
    out.add(hit_level(struck(0.2, spread(rng, 115, 1100, 14, 0.05, -4), 0.004)), 0, 1.0)
    out.add(hit_level(burst(rng, 0.12, 90, 500, 0.012, 0.002)), 0, 0.6)
    out.add(hit_level(burst(rng, 0.04, 600, 5000, 0.003 * power, 0.0002)), 0, 0.95 * power)
    out.add(hit_level(burst(rng, 0.04, 600, 3500, 0.003, 0.0002)), 0.009, 0.55 * power)
    out.add(hit_level(burst(rng, 0.12, 2500, 8000, 0.02, 0.006)), 0.004, 0.06)     # the grass
    return out.mono


@sound("effects/BallKick", BALL - 2)
def ballkick(rng):
    """A firm pass or shot."""
    return boot(rng)


def net(rng, seconds=0.95):
    """The ball runs into the net: cord after cord rubs past the next, and they swing back."""
    out = Track(seconds)
    times, loud = (0, 0.05, 0.11, 0.3, 0.6, seconds), (-30, -5, 0, -5, -18, -50)
    for at in rng.uniform(0, seconds, int(200 * seconds)):
        hertz, long = 1500 * 6 ** rng.random(), samples(rng.uniform(0.024, 0.09))
        cord = band(rng.standard_normal(long), 0.6 * hertz, 1.7 * hertz, 1) * np.hanning(long)
        push = np.interp(at, times, loud) + 4 * rng.standard_normal()
        out.add(even(cord), at, db(push) * (1500 / hertz) ** 0.3)
    out.data /= level(out.data)
    out.add(hit_level(burst(rng, 0.1, 150, 500, 0.012, 0.008)), 0.01, 0.5)
    return out.mono


@sound("effects/NetWhoosh", BALL)
def netwhoosh(rng):
    """The net bulges."""
    return net(rng)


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
    tube += [(hertz, 0.3 * rng.uniform(0.6, 1.2), 0.6 * rng.uniform(0.4, 1)) for hertz in 700 * 10 ** rng.random(16)]
    out.add(hit_level(struck(1.4, tube, 0.0004)), 0, 1.0)
    out.add(boot(rng, 0.8), 0, 0.55)
    return out.mono
