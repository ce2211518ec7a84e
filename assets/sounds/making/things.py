"""Things that make noise: what is struck, paper, coins, air, and the instruments."""

from functools import lru_cache

import numpy as np
from scipy import signal

from .tools import RATE, band, curve, db, even, fade, hit_level, level, samples, swell, wander


def struck(seconds, partials, contact=0.001):
    """Something that is hit and rings: partials are (hertz, seconds until it is
    60 dB down, strength). contact is how long the blow touches, in seconds: a
    fingernail 0.0003, a knuckle 0.002, a football 0.008. Longer is duller."""
    t = np.arange(samples(seconds)) / RATE
    body = np.zeros(len(t))
    for hertz, ring, strength in partials:
        body += strength * np.sin(2 * np.pi * hertz * t) * np.exp(-6.9 * t / ring)
    force = signal.windows.hann(max(samples(contact), 3) + 2)
    x = signal.fftconvolve(body, force / force.sum())[:len(t)]
    return band(x, 0.7 * min(p[0] for p in partials))       # nothing below its lowest note


def spread(rng, low, high, count, ring, slope=-3.0):
    """Partials of a thing without a clear note (a desk, a board, a drawer):
    count of them between low and high, dying after ring seconds at the lowest and
    sooner above; slope is how many dB weaker each octave is."""
    hertz = low * (high / low) ** np.sort(rng.random(count))
    return [(f, ring * (low / f) ** 0.6, db(slope * np.log2(f / low)) * rng.uniform(0.5, 1))
            for f in hertz]


def burst(rng, seconds, low, high, fall, rise=0.0005):
    """A short puff of noise between low and high hertz."""
    t = np.arange(samples(seconds)) / RATE
    x = band(rng.standard_normal(len(t)), low, high)
    return x * np.exp(-t / fall) * np.minimum(1, t / rise)


def crackle(rng, seconds, per_second, low=900, high=9000):
    """Paper that bends: tiny snaps, most of them faint, each with its own pitch."""
    n = samples(seconds)
    out = np.zeros(n)
    edges = np.geomspace(low, high, 6)
    for a, b in zip(edges, edges[1:]):
        snaps = np.zeros(n)
        count = rng.poisson(per_second * seconds / 5)
        size = rng.standard_normal(count) * (rng.pareto(2.2, count) + 0.15)
        np.add.at(snaps, rng.integers(0, n, count), np.clip(size, -3.5, 3.5))
        out += band(snaps, a, b, 1) * (low / a) ** 0.7
    return band(out, None, high * 1.2)


def paint(x, spectra, hop=256, before=0):
    """Colours a sound anew every hop samples: one row of spectra a step. before:
    samples of room for a filter that also answers ahead of time, as air() does."""
    from scipy import fft
    frame = 2 * hop
    steps = len(spectra)
    span = 2 * (spectra.shape[1] - 1)
    padded = np.zeros((steps + 1) * hop, np.float32)
    padded[hop:hop + len(x)] = x[:steps * hop]
    frames = np.lib.stride_tricks.sliding_window_view(padded, frame)[::hop][:steps]
    window = signal.windows.hann(frame, sym=False).astype(np.float32)
    frames = np.pad(frames * window, ((0, 0), (before, span - frame - before)))
    done = fft.irfft(fft.rfft(frames) * spectra, span)
    parts = span // hop
    out = np.zeros((steps + parts, hop), np.float32)
    for k in range(parts):
        out[k:k + steps] += done[:, k * hop:(k + 1) * hop]
    return out.ravel()[before + hop:before + hop + len(x)]


def air(rng, seconds, centre, loud, width=0.7, tilt=0.0):
    """Moving air: noise around a moving pitch. centre: (second, hertz) points;
    loud: (second, dB) points; width in octaves; tilt: dB an octave on top."""
    n = samples(seconds)
    hop = 256
    steps = n // hop + 2
    where = np.log2(curve(centre, steps, RATE / hop))[:, None]
    hertz = np.fft.rfftfreq(4096, 1 / RATE)
    octave = np.log2(np.maximum(hertz, 20))[None, :]
    shape = np.exp(-0.5 * ((octave - where) / width) ** 2) * db(tilt * (octave - where))
    x = paint(rng.standard_normal(n), shape.astype(np.float32), hop, 1792)
    return even(x) * swell(loud, n)


def note(number):
    """Hertz of a note: 60 is the middle C, 69 the A of 440."""
    return 440 * 2 ** ((number - 69) / 12)


def bar(number, seconds, ring, hard=0.5, metal=False):
    """A struck bar: wooden like a marimba, or metal like a glockenspiel."""
    f = note(number)
    high = ((2.76, 0.5), (5.40, 0.25), (8.93, 0.1)) if metal else ((3.93, 0.35), (9.4, 0.12))
    partials = [(f, ring, 1.0)]
    partials += [(f * r, ring * (0.5 if metal else 0.25) / r ** 0.5, s * hard * 2)
                 for r, s in high if f * r < 17000]
    return fade(struck(seconds, partials, 0.0012 - 0.0009 * hard), 0, 0.05)


def drum(rng, hertz, seconds, ring, slap=0.3, drop=0.25, bright=1.0):
    """A skin: the note sinks a little after the blow, the overtones die first."""
    n = samples(seconds)
    t = np.arange(n) / RATE
    x = np.zeros(n)
    when = t + drop * 0.03 * (1 - np.exp(-t / 0.03))
    for k, ratio in enumerate((1, 1.59, 2.14, 2.30, 2.65, 2.92, 3.5, 4.06)):
        x += (0.62 * bright) ** k * np.sin(2 * np.pi * hertz * ratio * when + 0.3 * k) * \
            np.exp(-6.9 * t / (ring / ratio ** 1.1))
    x = hit_level(x) * np.minimum(1, t / 0.0015)
    x += slap * hit_level(burst(rng, seconds, hertz * 4, min(hertz * 40, 9000), 0.009))
    return fade(x, 0.0005, 0.03)


def skin(rng, hertz, seconds, ring, contact, wires=0.0):
    """A drum as supporters beat it: a skin that is nowhere evenly tight, the stick on it,
    the air it pushes; a side drum's wires rattle after."""
    partials = [(hertz * ratio * (1 + 0.012 * rng.standard_normal()), ring / ratio ** 0.8 * rng.uniform(0.8, 1.1),
                 ratio ** -1.0 * rng.uniform(0.4, 1))
                for ratio in (1, 1.59, 2.14, 2.30, 2.65, 2.92, 3.16, 3.50, 3.60, 4.06, 4.15, 4.60, 4.83, 5.13)
                for _ in range(2)]
    x = hit_level(struck(seconds, partials, contact))
    x += 0.3 * hit_level(burst(rng, seconds, 300, 3000, 0.008))
    x += 0.3 * hit_level(burst(rng, seconds, 0.8 * hertz, 4 * hertz, 0.15 * ring, 0.002))
    if wires:
        x += wires * hit_level(burst(rng, seconds, 1300, 9000, 0.07, 0.001))
    return fade(x, 0.0003, 0.03)


@lru_cache(maxsize=None)
def _brass_wave(hertz, step):
    """One swing of a brass note; step 0 whispers, 11 blazes."""
    h = np.arange(1, max(2, int(9000 / hertz)))
    edge = 260 * 2 ** (step * 0.29) * min(1, (hertz / 150) ** 0.6)      # a tuba is rounder
    strength = (1 + (h * hertz / edge) ** 2.6) ** -1 * (1 + 0.6 * np.exp(-((h * hertz - 560) / 260) ** 2))
    t = np.arange(4096) / 4096
    wave = (strength[:, None] * np.sin(2 * np.pi * h[:, None] * t + 0.7 * np.sqrt(h)[:, None])).sum(0)
    return wave / level(wave)


def brass(rng, number, seconds, force):
    """One player. force: (second, 0 to 1) points; harder is louder and brighter."""
    n = samples(seconds)
    t = np.arange(n) / RATE
    blow = np.clip(curve(force, n) * (1 + 0.03 * wander(rng, n, 5)), 0, 1)
    hertz = note(number) * 2 ** ((4 * rng.standard_normal() + 6 * wander(rng, n, 2.5)
                                  - 45 * np.exp(-t / 0.035)) / 1200)
    place = ((np.cumsum(hertz) / RATE + rng.random()) * 4096).astype(np.int64) & 4095
    base = round(note(number), 1)
    step = blow * 10.99
    x = np.zeros(n)
    for k in range(12):
        share = np.clip(1 - np.abs(step - k), 0, 1)
        if share.any():
            x += share * _brass_wave(base, k)[place]
    x += 0.02 * band(rng.standard_normal(n), 400, 3000, 1) * (blow > 0.01)
    return fade(x * blow ** 1.5, 0.004, 0.02)


def desk(rng, seconds, contact, ring=0.05, low=95, high=900):
    """A wooden desk top that is touched."""
    return hit_level(struck(seconds, spread(rng, low, high, 12, ring), contact))


def sheet(rng, seconds, centre, loud, snaps=900):
    """Paper that slides over paper: a dry hiss with grain in it."""
    hiss = air(rng, seconds, centre, loud, 0.8, -3)
    grain = even(crackle(rng, seconds, snaps, 600, 5500)) * swell(loud, samples(seconds))
    return hiss + 0.5 * grain


def bell(hertz, seconds, ring, contact=0.0003):
    """A small steel bell."""
    partials = [(hertz, ring, 0.8), (hertz * 1.004, ring * 0.9, 0.4), (hertz * 2.71, ring * 0.45, 0.8),
                (hertz * 5.15, ring * 0.2, 0.35), (hertz * 8.2, ring * 0.1, 0.15)]
    return hit_level(struck(seconds, [p for p in partials if p[0] < 18000], contact))


def coin(rng, seconds=0.25, size=1.0):
    """A coin that drops on others."""
    f = 4300 * size * rng.uniform(0.93, 1.07)
    partials = [(f, 0.16, 0.7), (f * 1.013, 0.14, 0.5), (f * 1.58, 0.12, 0.8), (f * 2.27, 0.08, 0.5),
                (f * 3.03, 0.05, 0.3)]
    return hit_level(struck(seconds, [p for p in partials if p[0] < 18000], 0.0002))
