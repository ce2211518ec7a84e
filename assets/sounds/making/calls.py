"""The desk telephone, and the photographers at a signing."""

import numpy as np
from scipy import signal

from .tools import EVENT, OFFICE, RATE, band, fade, hit_level, in_room, samples, sound, Track
from .things import bell, burst, desk, spread, struck
from .voices import Person, talk, voice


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
    """The receiver goes down: one end, the other end, and a breath of the bell."""
    out = Track(0.7)
    for at, gain, low in ((0, 0.75, 330), (0.052, 1.0, 240)):
        out.add(hit_level(struck(0.2, spread(rng, low, 2300, 13, 0.06, -3.5), 0.0012)), at, gain)
        out.add(hit_level(burst(rng, 0.03, 1500, 6000, 0.003)), at, gain * 0.25)
    out.add(desk(rng, 0.2, 0.004, 0.08, 90, 380), 0.052, 0.7)
    out.add(hit_level(struck(0.05, spread(rng, 2000, 6500, 7, 0.015), 0.0004)), 0.078, 0.18)
    out.add(bell(1290, 0.6, 0.5), 0.054, 0.045)
    out.add(bell(1545, 0.6, 0.5), 0.056, 0.03)
    return in_room(out.mono, rng, OFFICE, 0.10)


@sound("effects/phoneCall", EVENT, loop=True)
def phonecall(rng):
    """A voice from the receiver while the caller's words are typed."""
    out = Track(4.8, loop=True)
    who = Person(0.98, 1, False, 0.42, 0.12, 0.05, 12, 0, 0)
    for start, seconds, hertz in ((0.0, 1.45, 118), (1.62, 1.1, 128), (2.86, 1.75, 121)):
        pitch, mouth, loud, hard = talk(rng, who, seconds, hertz, 5.2)
        x = voice(rng, who, seconds, pitch, mouth, loud)
        out.add(fade(signal.resample_poly(x, 2, 1), 0.005, 0.02), start)
        for at in hard:
            low = rng.choice([1300, 2000, 2600])
            puff = hit_level(burst(rng, 0.08, low, low * 1.7, 0.016, 0.006))
            out.add(puff, start + at, np.max(np.abs(x)) / 6)
    ring = np.tile(out.mono / np.max(np.abs(out.mono)), 2)
    wire = band(ring, 320, 3300, 3)                     # what a telephone lets through
    wire = np.tanh(2.2 * wire) + 0.5 * band(wire, 900, 1900, 1)       # a small, hard loudspeaker
    return wire[out.n:]


@sound("effects/CameraClick", EVENT, loop=True)
def cameraclick(rng):
    """The photographers at a signing: shutters near and far, in bursts."""
    out = Track(4.2, loop=True)

    def shutter(at, gain, size):
        for after, push, low, high in ((0, 0.7, 700, 5200), (0.011, 0.4, 1500, 7000),
                                       (0.058, 1.0, 600, 4800), (0.067, 0.5, 1700, 8000)):
            x = hit_level(struck(0.07, spread(rng, low * size, high * size, 10, 0.028, -1.5), 0.0005))
            out.add(x, at + after * size, gain * push)
        out.add(hit_level(burst(rng, 0.05, 800, 5000, 0.02, 0.01)), at + 0.01, gain * 0.12)
        wind = samples(0.075)                           # the motor pulls the next picture up
        turn = 2 * np.pi * np.cumsum(np.linspace(150, 210, wind)) / RATE
        buzz = sum(np.sin(h * turn) / h for h in range(1, 26, 2))
        out.add(fade(band(buzz, 700, 4000, 1), 0.01, 0.02), at + 0.075, gain * 0.10)

    for _ in range(4):                                  # four photographers
        gain, size = rng.uniform(0.2, 1.0), rng.uniform(0.85, 1.2)
        t = rng.uniform(0, 0.7)
        while t < 4.0:
            for k in range(rng.choice([1, 1, 1, 2, 3])):
                shutter(t, gain, size)
                t += 0.19 * size
            t += rng.uniform(0.6, 1.9)
    shutter(0.0, 1.0, 1.0)
    return in_room(out.mono, rng, OFFICE, 0.22, loop=True)
