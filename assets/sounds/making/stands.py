"""Thousands of people: they shout, clap, whistle, groan and mutter."""

from functools import lru_cache

import numpy as np
from scipy import signal

from .tools import (
    RATE, STADIUM, band, convolve, curve, db, even, fade, level, room_answer, samples, swell, Track,
    wander)
from .voices import VOICE_RATE, Person, talk, voice


def far_away(x, metres, rate=RATE):
    """Air swallows the high notes of what is far off."""
    return band(x, None, min(16000, 800000 / metres), 1, rate)


def thousands(rng, x, share, blur, loop=False):
    """The thousands behind the few hundred who are counted one by one. So many
    voices are noise, coloured by the same vowels and swelling with them, but later
    and more slowly, and never all together. share: their level against x; blur:
    seconds by which they lag and smear."""
    x = np.atleast_2d(x)
    if not share:
        return x
    size, hop, pad = 2048, 512, samples(2.0)
    bins = np.arange(size // 2 + 1)
    low = np.floor(bins * 0.88).astype(int)
    high = np.minimum(np.ceil(bins * 1.13).astype(int) + 1, len(bins))
    hertz = np.maximum(bins * RATE / size, 20)
    breath = np.where((hertz > 900) & (hertz < 12000), 1 / hertz, 0)       # air, clothes, far clapping
    breath *= db(-29) ** 2 / breath.sum()
    low_cut = np.minimum(1, hertz / 280)[:, None] ** 1.5
    out = np.zeros_like(x)
    shared = rng.standard_normal(x.shape[1])            # both ears hear some of the same
    for c, own in enumerate(x):
        n = len(own)
        edge = dict(mode="wrap") if loop else dict(mode="constant")
        power = np.abs(signal.stft(np.pad(own, pad, **edge), RATE, nperseg=size, noverlap=size - hop)[2]) ** 2
        total = np.vstack([np.zeros(power.shape[1]), np.cumsum(power, axis=0)])
        power = (total[high] - total[low]) / (high - low)[:, None]
        power += breath[:, None] * total[-1]
        keep = np.exp(-hop / RATE / (blur / 2))
        for _ in range(2):
            power = signal.lfilter([1 - keep], [1, -keep], power, axis=1)
        # Each region of the spectrum breathes on its own.
        when = ((np.arange(power.shape[1]) * hop - pad) % n).astype(int)
        moves = np.stack([wander(rng, n, r, loop=True)[when] for r in (0.4, 0.6, 0.9, 1.3, 1.9, 2.6)])
        place = np.clip(np.log2(hertz / 150), 0, 4.999)
        left = place.astype(int)
        part = (place - left)[:, None]
        power *= low_cut * db(1.6 * (moves[left] * (1 - part) + moves[left + 1] * part)) ** 2
        # Syllables: smaller regions, quicker.
        moves = np.stack([wander(rng, n, r, loop=True)[when] for r in rng.uniform(4, 9, 16)])
        place = np.clip(np.log2(hertz / 150) * 3, 0, 14.999)
        left = place.astype(int)
        part = (place - left)[:, None]
        power *= db(1.8 * (moves[left] * (1 - part) + moves[left + 1] * part)) ** 2
        noise = np.pad(0.6 * shared + 0.8 * rng.standard_normal(n), pad, **edge)
        noise = signal.stft(noise, RATE, nperseg=size, noverlap=size - hop)[2]
        y = signal.istft(noise * np.sqrt(power), RATE, nperseg=size, noverlap=size - hop)[1][pad:pad + n]
        out[c] = y * level(own) / level(y)
    return x + share * out


class Stand:
    """A stand full of people. Whoever makes a noise is added at his own place:
    further off is quieter, later and duller, and comes with more of the ground's
    echo."""
    ROWS = ((0, 28, 0.35), (28, 52, 0.7), (52, 999, 1.1))       # from, to, echo

    def __init__(self, rng, seconds, channels=1, loop=False, echo=1.0, throng=0.8, blur=0.35):
        """throng, blur: see thousands()."""
        self.rng, self.echo, self.loop = rng, echo, loop
        self.throng, self.blur = throng, blur
        self.seconds, self.channels = seconds, channels
        self.low = [Track(seconds, channels, loop, VOICE_RATE) for _ in self.ROWS]
        self.full = [Track(seconds, channels, loop) for _ in self.ROWS]

    def _row(self, metres):
        return next(i for i, (a, b, _) in enumerate(self.ROWS) if a <= metres < b)

    def add(self, x, at, who, gain=1.0, voice=True):
        tracks = self.low if voice else self.full
        row = self._row(who.metres)
        tracks[row].add(x, max(0, at + who.metres / 340), gain * 15 / who.metres, who.pan)

    def shout(self, people, say, women=0.25, strain=0.7, near=7, far=80, gain=1.0):
        """people persons do what say(rng, who) lists: (start, seconds, pitch,
        mouth, loud)."""
        for _ in range(people):
            who = Person.any(self.rng, women, strain, near, far)
            for start, seconds, pitch, mouth, loud in say(self.rng, who):
                if seconds > 0.03:
                    self.add(voice(self.rng, who, seconds, pitch, mouth, loud), start, who, gain)

    def heard(self):
        """Everything together, in the ground."""
        out = np.zeros((self.channels, samples(self.seconds)))
        for (a, b, echo), low, full in zip(self.ROWS, self.low, self.full):
            for c in range(self.channels):
                x = signal.resample_poly(np.tile(low.data[c], 3) if self.loop else low.data[c], 2, 1)
                if self.loop:
                    x = x[len(x) // 3:2 * len(x) // 3]
                x = x[:out.shape[1]] + full.data[c]
                if self.loop:
                    x = np.tile(x, 2)
                x = far_away(x, max((a + min(b, 90)) / 2, 14))[-out.shape[1]:]
                answer = room_answer(self.rng, STADIUM, 0.012, 0.03)
                out[c] += x + self.echo * echo * convolve(x, answer, self.loop)
        out = thousands(self.rng, out, self.throng, self.blur, self.loop)
        return out if self.channels > 1 else out[0]


@lru_cache(maxsize=None)
def _hands(pair, turn):
    """One clap of a pair of hands: the air between the palms is pushed out and rings
    in their hollow, the skin slaps. Nobody claps twice quite alike: turn."""
    own, now = np.random.default_rng(pair), np.random.default_rng((pair, turn))
    t = np.arange(samples(0.05)) / RATE
    hollow = 900 * 2 ** (own.uniform(0, 1.5) + 0.06 * now.standard_normal())        # cupped low, flat high
    push = 0.7 * even(np.sin(np.pi * np.minimum(1, 2 * hollow * t)) ** 2)
    push += even(now.standard_normal(len(t)) * np.exp(-t / own.uniform(0.0008, 0.002)))
    keep = np.exp(-np.pi * hollow / own.uniform(2.5, 5) / RATE)
    body = signal.lfilter([1, 0, -1], [1, -2 * keep * np.cos(2 * np.pi * hollow / RATE), keep ** 2], push)
    slap = band(now.standard_normal(len(t)), 2000, 9000, 1) * np.exp(-t / 0.0012)
    return fade(even(even(body) + own.uniform(0.2, 0.5) * even(slap)), 0.0001, 0.01)


def clap(stand, who, at, gain=1.0):
    """who claps once."""
    pair = int(who.tract * 100) * 31 + int(abs(who.pan) * 97)
    stand.add(_hands(pair % 300, int(stand.rng.integers(6))), at, who,
              1.15 * gain * stand.rng.uniform(0.6, 1.15), voice=False)


def applause(stand, people, start, end, loud, pace=4.3, near=10, far=80):
    """people clap on their own, each at his own pace, some hard and some politely.
    loud: (second, dB)."""
    rng = stand.rng
    times, values = zip(*loud)
    for _ in range(people):
        who = Person.any(rng, near=near, far=far)
        force = 5 * rng.standard_normal() - 3
        step = 1 / (pace * 2 ** (0.2 * rng.standard_normal()))
        t = start + rng.gamma(2.5, 0.2)                 # it gathers, it does not start
        stop = end - rng.exponential(0.5)
        while t < stop:
            clap(stand, who, t, db(force + np.interp(t, times, values)))
            t += step * (1 + 0.07 * rng.standard_normal())


def fingers(rng, seconds, pitch, loud):
    """A supporter's whistle through the fingers, at VOICE_RATE."""
    n = samples(seconds, VOICE_RATE)
    hertz = curve(pitch, n, VOICE_RATE) * (1 + 0.006 * wander(rng, n, 18, VOICE_RATE))
    phase = 2 * np.pi * np.cumsum(hertz) / VOICE_RATE
    x = np.sin(phase) + 0.05 * np.sin(2 * phase)
    x += 0.1 * band(rng.standard_normal(n), 1500, 4500, 1, VOICE_RATE)
    return fade(x * swell(loud, n, VOICE_RATE), 0.01, 0.01)


def shouts(rng, who, begin, end, hertz, mouths, length=(1.0, 2.2), loud=0, sink=1.5):
    """One person shouts, breathes, shouts again until end. mouths: vowels to pick
    from, each a word like "e-a" for yeah. sink: dB a second that he tires."""
    t, first = begin, True
    while t < end:
        long = min(rng.uniform(*length), end - t + 0.5)
        top = hertz * who.pitch * rng.uniform(0.92, 1.3)
        same = first and rng.random() < 0.4             # not everybody shouts the same word
        vowels = mouths[0 if same else rng.integers(len(mouths))].split("-")
        marks = np.linspace(0, min(0.45, long * 0.5), len(vowels))
        push = loud - sink * (t - begin) + rng.uniform(-3, 1)
        yield (t, long, [(0, top * 0.72), (0.14, top * 1.08), (long * 0.5, top), (long, top * 0.7)],
               list(zip(marks, vowels)) + [(long, vowels[-1])],
               [(0, push - 35), (0.06, push - 3), (0.15, push), (long * 0.7, push - 3), (long, push - 45)])
        t += long + rng.uniform(0.12, 0.45)
        first = False


def whistlers(stand, people, begin, end, low=1700, high=3000, gain=0.35):
    """Supporters who whistle through their fingers."""
    rng = stand.rng
    for _ in range(people):
        who = Person.any(rng, near=20)
        t = rng.uniform(begin, end)
        long = rng.uniform(0.35, 0.9)
        f = rng.uniform(low, high)
        line = [(0, f * 0.75), (long * 0.25, f), (long * 0.7, f * 1.04), (long, f * rng.uniform(0.6, 0.9))]
        stand.add(fingers(rng, long, line, [(0, -20), (0.05, 0), (long - 0.05, -2), (long, -30)]), t, who, gain)


def trample(rng, seconds, loud):
    """Feet on the boards of the stand: more felt than heard."""
    n = samples(seconds)
    x = band(rng.standard_normal(n), 55, 170, 1) * (1 + 0.4 * wander(rng, n, 8))
    return even(x) * swell(loud, n)


def groan(rng, people, seconds, line, vowels, length, together=0.07, strain=0.5, women=0.2, loud=0):
    """A whole stand makes one long vowel. line: (part of the length, hertz for a
    man); vowels: (part of the length, vowel); together: how far apart they start."""
    stand = Stand(rng, seconds)

    def say(rng, who):
        long = length * 2 ** (0.25 * rng.standard_normal())
        own = (1.42 if who.woman else 1.0) * 2 ** (0.17 * rng.standard_normal())   # each from his own note
        yield (together * abs(who.late), long, [(p * long, f * own) for p, f in line],
               [(p * long, v) for p, v in vowels],
               [(0, loud - 38), (0.09, loud - 4), (0.22, loud), (long * 0.55, loud - 3), (long, loud - 45)])
    stand.shout(people, say, women=women, strain=strain)
    return stand


def mutter(stand, people, begin, end, loud=-14, hertz=135, strain=0.45):
    """People talk among themselves."""
    def say(rng, who):
        t = begin + rng.exponential(0.4)
        while t < end - 0.5:
            long = min(rng.uniform(0.6, 2.0), end - t)
            pitch, mouth, lines, _ = talk(rng, who, long, hertz * who.pitch)
            yield t, long, pitch, mouth, [(s, v + loud) for s, v in lines]
            t += long + rng.exponential(0.8)
    stand.shout(people, say, strain=strain)


def boo(rng, who, begin, end, loud=0):
    """Low, long and flat, again and again."""
    t = begin + 0.3 * abs(who.late)
    while t < end:
        long = rng.uniform(0.9, 1.9)
        f = 172 * who.pitch ** 0.6 * rng.uniform(0.9, 1.12)
        push = loud + rng.uniform(-3, 1)
        yield (t, long, [(0, f * 0.92), (0.2, f), (long * 0.8, f * 0.97), (long, f * 0.8)],
               [(0, "m"), (0.07, "u"), (long, "u")],
               [(0, push - 30), (0.05, push - 8), (0.18, push), (long * 0.8, push - 2), (long, push - 45)])
        t += long + rng.uniform(0.2, 0.5)
