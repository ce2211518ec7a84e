"""One person who speaks, sings or shouts."""

from dataclasses import dataclass
from functools import lru_cache

import numpy as np

from .tools import curve, db, level, samples, swell, wander
from .things import paint

VOICE_RATE = 22050      # voices carry nothing worth keeping above 11 kHz

# Where the mouth resonates for each vowel (a man, in hertz) and how much of the
# voice gets out (dB).
MOUTH = {
    "a": (800, 1250, 2600, 0), "aw": (600, 930, 2550, 0), "o": (480, 850, 2500, 0),
    "u": (340, 800, 2350, 0), "uh": (640, 1220, 2550, 0), "er": (500, 1480, 2500, 0),
    "ah": (670, 1090, 2500, 0), "ae": (670, 1720, 2500, 0), "e": (560, 1800, 2600, 0),
    "ay": (440, 2050, 2750, 0), "i": (310, 2250, 2950, 0),
    "l": (350, 1150, 2650, -12), "m": (260, 1000, 2250, -15), "n": (280, 1500, 2500, -14),
    "w": (310, 680, 2300, -7), "r": (350, 1150, 1650, -8), "-": (420, 1400, 2500, -45),
}


@lru_cache(maxsize=None)
def throat(tract, a, b, part):
    """What a throat and mouth do to a voice, on the way from vowel a to vowel b."""
    f1, f2, f3, out = (np.array(MOUTH[a]) * (1 - part) + np.array(MOUTH[b]) * part)
    hertz = np.fft.rfftfreq(1024, 1 / VOICE_RATE)
    poles = [(f1, 120), (f2, 150), (f3, 220), (3500, 300), (4500, 380)]
    poles += [(f, 500) for f in range(5500, 11000, 1000)]
    answer = np.ones(len(hertz), complex)
    for f, width in poles:
        f, width = f * tract, width * tract
        answer *= f ** 2 / (f ** 2 - hertz ** 2 + 1j * hertz * width)
    return (answer * db(out)).astype(np.complex64)


@lru_cache(maxsize=None)
def vocal_cords(strain, count):
    """One swing of the vocal cords; strain 0 murmurs, 1 screams."""
    h = np.arange(1, count + 1)
    strength = h ** -(1.7 - 1.35 * strain)
    strength[0] *= 1.6                                  # the lowest note carries
    t = np.arange(4096) / 4096
    wave = (strength[:, None] * np.cos(2 * np.pi * h[:, None] * t + 0.35 * h[:, None] ** 0.5)).sum(0)
    return (wave / level(wave)).astype(np.float32)


@dataclass
class Person:
    tract: float        # how much higher the mouth resonates than a big man's
    pitch: float        # 1 an average man's voice
    woman: bool
    strain: float       # 0 murmurs, 1 screams
    rough: float        # hoarseness
    breath: float       # air in the voice
    metres: float       # from the listener
    pan: float
    late: float         # how quick he is: 0 like most, 1 slow, -1 ahead of the rest

    @staticmethod
    def any(rng, women=0.25, strain=0.7, near=7, far=80):
        woman = rng.random() < women
        return Person(
            tract=round((1.17 if woman else 1.0) * (1 + 0.045 * np.clip(rng.standard_normal(), -2, 2)), 2),
            pitch=(1.62 if woman else 1.0) * 2 ** (0.16 * rng.standard_normal()),
            woman=woman,
            strain=round(float(np.clip(strain + 0.13 * rng.standard_normal(), 0, 1)), 1),
            rough=float(np.clip(0.25 + 0.25 * rng.standard_normal(), 0, 0.8)),
            breath=float(rng.uniform(0.03, 0.16)),
            metres=float(np.sqrt(rng.uniform(near ** 2, far ** 2))),
            pan=float(rng.uniform(-1, 1)),
            late=float(rng.standard_normal()))


def voice(rng, who, seconds, pitch, mouth, loud):
    """One person's sound. pitch: (second, hertz); mouth: (second, vowel);
    loud: (second, dB). The result runs at VOICE_RATE."""
    n = samples(seconds, VOICE_RATE)
    hertz = curve(pitch, n, VOICE_RATE)
    hertz = hertz * (1 + 0.012 * wander(rng, n, 7, VOICE_RATE)
                     + 0.02 * who.rough * wander(rng, n, 60, VOICE_RATE))
    phase = np.cumsum(hertz) / VOICE_RATE + rng.random()
    count = int(np.clip(10000 / np.max(hertz), 4, 60))
    x = vocal_cords(who.strain, count)[(phase * 4096).astype(np.int64) & 4095]
    if who.rough > 0.1:     # hoarse cords swing unevenly, every second time weaker
        x = x * (1 + 0.6 * who.rough * np.cos(np.pi * phase)
                 + 0.5 * who.rough * wander(rng, n, 90, VOICE_RATE))
    x = x + who.breath * rng.standard_normal(n)
    x = x * swell(loud, n, VOICE_RATE)

    # The mouth: one answer of the throat for every step of 12 ms.
    steps = n // 256 + 2
    times = np.array([t for t, _ in mouth])
    names = [v for _, v in mouth]
    now = np.arange(steps) * 256 / VOICE_RATE
    k = np.clip(np.searchsorted(times, now, "right") - 1, 0, len(names) - 1)
    after = np.minimum(k + 1, len(names) - 1)
    gap = np.maximum(times[after] - times[k], 1e-6)
    part = np.round(np.clip((now - times[k]) / gap, 0, 1) * 8) / 8
    spectra = np.stack([throat(who.tract, names[i], names[j], p) for i, j, p in zip(k, after, part)])
    return paint(x, spectra)


# How people talk: syllables of a consonant and a vowel.
VOWELS = ("a", "aw", "o", "u", "uh", "er", "e", "ay", "i", "uh", "er", "e")
SOFT = ("l", "m", "n", "w", "r")


def talk(rng, who, seconds, hertz, pace=4.8):
    """Nobody's words: syllables with the tune and the gaps of speech. Gives the
    pitch, mouth and loud lines for voice(), and where to put hard consonants."""
    pitch, mouth, loud, hard = [(0, hertz * 1.1)], [(0, "er")], [(0, -40)], []
    t = 0.02
    while t < seconds - 0.12:
        long = min(2 ** (0.35 * rng.standard_normal()) / pace, seconds - t - 0.02)
        long = max(long, 0.1)
        vowel = VOWELS[rng.integers(len(VOWELS))]
        push = rng.choice([0, -3, -6], p=[0.35, 0.4, 0.25])
        fall = 1.18 - 0.36 * t / seconds                # a sentence sinks, stressed words stand out
        high = hertz * fall * (1.26 if push == 0 else 0.95) * 2 ** (0.10 * rng.standard_normal())
        start = rng.choice(["soft", "hard", "open"], p=[0.5, 0.27, 0.23])
        if start == "soft":                             # l, m, n, w, r: the voice goes on
            mouth += [(t, SOFT[rng.integers(len(SOFT))]), (t + 0.055, vowel)]
            loud += [(t, push - 3), (t + 0.055, push)]
        elif start == "hard":                           # t, k, s: a gap and a puff
            mouth += [(t, vowel)]
            loud += [(t, push - 24), (t + 0.04, push - 26), (t + 0.06, push)]
            hard.append(t + 0.03)
        else:                                           # one vowel slides into the next
            mouth += [(t + 0.06, vowel)]
            loud += [(t, push - 5), (t + 0.05, push)]
        mouth.append((t + max(long - 0.05, 0.065), vowel))
        loud.append((t + max(long - 0.04, 0.07), push - 2))
        pitch += [(t + 0.01, high * 0.93), (t + long * 0.4, high), (t + long * 0.9, high * 0.88)]
        t += long
    loud += [(max(t, loud[-1][0] + 0.01), -45)]
    pitch.append((max(seconds, t), hertz * 0.78))
    return pitch, mouth, loud, hard
