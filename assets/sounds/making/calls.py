"""The desk telephone, and the photographers at a signing."""

import numpy as np
from scipy import signal

from .tools import EVENT, OFFICE, RATE, band, even, fade, hit_level, in_room, samples, sound, Track
from .things import bell, burst, desk, spread, struck
from .people import Person, talk


@sound("effects/incomingCall", EVENT, loop=True)
def incomingcall(rng):
    """The desk telephone: two short rings and a pause, over and over. A clapper
    runs to and fro between two steel bells."""
    out = Track(3.0, loop=True)
    for begin in (0.0, 0.6):
        for k in range(20):
            at = begin + k / 50 + 0.0006 * rng.standard_normal()
            if k == 0:
                at = begin
            hertz = (1290, 1545)[k % 2]
            push = min(1, 0.55 + 0.12 * k) * rng.uniform(0.85, 1.1)
            out.add(bell(hertz, 1.1, 0.85), at, push)
            out.add(hit_level(burst(rng, 0.02, 500, 3000, 0.002)), at, 0.22 * push)
    x = band(out.mono, 300, None, 1)
    return in_room(x, rng, OFFICE, 0.15, loop=True)


@sound("effects/hangUp", EVENT)
def hangup(rng):
    """The receiver goes down: one end, then the other."""
    out = Track(0.7)
    for at, gain, low in ((0, 0.75, 220), (0.052, 1.0, 160)):
        out.add(hit_level(struck(0.2, spread(rng, low, 1400, 13, 0.06, -3.5), 0.0012)), at, gain)
        out.add(hit_level(burst(rng, 0.06, 250, 1800, 0.006)), at, gain * 0.6)
    out.add(desk(rng, 0.2, 0.004, 0.08, 90, 380), 0.052, 0.7)
    out.add(hit_level(struck(0.05, spread(rng, 2000, 6500, 7, 0.015), 0.0004)), 0.078, 0.1)
    return in_room(out.mono, rng, OFFICE, 0.10)


@sound("effects/phoneCall", EVENT, loop=True)
def phonecall(rng):
    """A voice from the receiver while the caller's words are typed."""
    who = Person(1, 1, False, 0.1, 0.05, 0, 0, 0)
    words = [signal.resample_poly(talk(rng, who, 0.2), 2, 1) for _ in range(2)]
    out = Track(sum(map(len, words)) / RATE + 0.5, loop=True)
    out.add(fade(words[0], 0.005, 0.02))
    out.add(fade(words[1], 0.005, 0.02), len(words[0]) / RATE + 0.2)
    ring = np.tile(out.mono / np.max(np.abs(out.mono)), 2)
    wire = band(ring, 320, 3300, 3)                     # what a telephone lets through
    wire = np.tanh(2.2 * wire) + 0.5 * band(wire, 900, 1900, 1)       # a small, hard loudspeaker
    return wire[out.n:]


@sound("effects/CameraClick", EVENT, loop=True)
def cameraclick(rng):
    """The photographers at a signing: shutters near and far, in bursts."""
    out = Track(4.2, loop=True)

    def shutter(at, gain, size):
        for after, push in ((0, 0.7), (0.030, 1.0), (0.062, 0.8), (0.232, 0.4)):       # mirror, curtain, mirror; ready
            out.add(hit_level(burst(rng, 0.04, 1200, 13000, 0.004, 0.0003)), at + after * size, gain * push)
            x = hit_level(struck(0.05, spread(rng, 600, 9000, 14, 0.02, -0.5), 0.0003))
            out.add(x, at + after * size, gain * push * 0.3)
        wind = samples(0.15)                            # between them the motor pulls the next picture up
        t = np.linspace(0, 1, wind)
        turn = 2 * np.pi * np.cumsum(2150 / size * (1 + 0.08 * np.sin(np.pi * t))) / RATE
        gears = even(band(rng.standard_normal(wind), 1500, 9000, 1)) * (1 + 0.6 * np.sin(turn / 16))
        out.add(fade(0.18 * gears + 0.1 * np.sin(turn), 0.01, 0.02), at + 0.074 * size, gain * 0.5)

    for turn in range(4):                               # four photographers
        gain, size = rng.uniform(0.2, 1.0), rng.uniform(1.0, 1.35)
        t = turn + rng.uniform(0, 0.5)
        while t < 4.0:
            for k in range(rng.choice([1, 1, 1, 2, 3])):
                shutter(t, gain, size)
                t += 0.28 * size
            t += rng.uniform(1.0, 2.6)
    shutter(0.0, 1.0, 1.0)
    return in_room(out.mono, rng, OFFICE, 0.08, loop=True)
