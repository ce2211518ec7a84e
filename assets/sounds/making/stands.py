"""Thousands of people: they shout, clap, whistle, groan and mutter."""

from functools import lru_cache

import numpy as np
from scipy import signal

from .tools import (
    RATE, STADIUM, band, convolve, db, even, fade, room_answer, samples, swell, Track, wander)
from .things import note
from .people import VOICE_RATE, Person, talk, voice


class Stand:
    """A stand full of people. Whoever makes a noise is added at his own place:
    further off is quieter, later and duller, and comes with more of the ground's
    echo. A few dozen are near enough to be told apart, and well above the rest:
    of hundreds who are equally loud nothing but surf would be left."""
    ROWS = ((0, 20, 7000, 0.10), (20, 45, 4500, 0.25), (45, 999, 3000, 0.45))     # from, to, up to which hertz, echo

    def __init__(self, rng, seconds, channels=1, loop=False, echo=1.0, nearest=6):
        self.rng, self.echo, self.loop, self.nearest = rng, echo, loop, nearest
        self.seconds, self.channels = seconds, channels
        self.low = [Track(seconds, channels, loop, VOICE_RATE) for _ in self.ROWS]
        self.full = [Track(seconds, channels, loop) for _ in self.ROWS]

    def add(self, x, at, who, gain=1.0, voice=True):
        tracks = self.low if voice else self.full
        row = next(i for i, (a, b, _, _) in enumerate(self.ROWS) if a <= who.metres < b)
        tracks[row].add(x, max(0, at + who.metres / 340), gain * 15 / who.metres, who.pan)

    def fill(self, voices, when, near=40, middle=100, far=400, gain=1.0, apart=4):
        """People all over the stand let out one of these voices, each at his own
        second when(rng). No two sound alike: some are quicker and higher, and louder
        by apart dB."""
        rng = self.rng
        for count, a, b in ((near, self.nearest, 20), (middle, 20, 45), (far, 45, 110)):
            for _ in range(count):
                who = Person.any(rng, near=a, far=b)
                x = voices[rng.integers(len(voices))]
                x = np.interp(np.arange(0, len(x) - 1, 2 ** rng.uniform(-0.12, 0.12)), np.arange(len(x)), x)
                self.add(x, when(rng), who, gain * db(apart * rng.standard_normal()))

    def heard(self):
        """Everything together, in the ground."""
        out = np.zeros((self.channels, samples(self.seconds)))
        for (_, _, air, echo), low, full in zip(self.ROWS, self.low, self.full):
            for c in range(self.channels):
                x = signal.resample_poly(np.tile(low.data[c], 3) if self.loop else low.data[c], 2, 1)
                if self.loop:
                    x = x[len(x) // 3:2 * len(x) // 3]
                x = x[:out.shape[1]]
                if self.loop:
                    x = np.tile(x, 2)
                x = band(0.12 * x + 0.88 * band(x, 550), None, air, 1)[-out.shape[1]:]     # a shout has no bass
                x += band(full.data[c], None, 2 * air, 1)
                answer = room_answer(self.rng, STADIUM, 0.012, 0.03)
                out[c] += x + self.echo * echo * convolve(x, answer, self.loop)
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


def fingers(rng):
    """Somebody whistles through his fingers."""
    seconds = rng.uniform(0.35, 1.1)
    n = samples(seconds, VOICE_RATE)
    line = (((0, 0.75), (0.15, 1), (0.8, 1.02), (1, 0.8)), ((0, 0.7), (0.3, 1.15), (0.6, 0.8), (1, 1.2)),
            ((0, 0.8), (0.5, 1.25), (1, 0.75)))[rng.integers(3)]
    bends = np.interp(np.linspace(-0.1, 1.1, n + 1200), *zip(*line))
    hertz = rng.uniform(1900, 3000) * np.convolve(bends, np.hanning(1201) / 600, "valid")
    phase = 2 * np.pi * np.cumsum(hertz * (1 + 0.008 * wander(rng, n, 20, VOICE_RATE))) / VOICE_RATE
    x = (np.sin(phase) + 0.05 * np.sin(2 * phase)) * (1 + 0.2 * wander(rng, n, 70, VOICE_RATE))
    x += 0.35 * band(rng.standard_normal(n), 1500, 4000, 1, VOICE_RATE)
    return even(x * swell([(0, -30), (0.06, 0), (seconds * 0.8, -2), (seconds, -35)], n, VOICE_RATE))


# What people shout: one person's voice each, for Stand.fill(). A vowel that is held on
# one note is an engine as soon as a hundred do it: whoever shouts goes up and comes down.

def cheer(rng, screams=0.05):
    """Somebody is beside himself: mostly a whoop that climbs; a yell, a long roar, a scream."""
    who, kind = Person.any(rng, 0.3), rng.random() * (0.95 + screams)
    if kind < 0.67:
        top = rng.uniform(480, 820) / who.pitch ** 0.8
        return voice(rng, who, rng.choice(("w uw", "uw", "w ow", "ow")), rng.uniform(0.3, 1.7),
                     [(0, top * rng.uniform(0.45, 0.7)), (rng.uniform(0.25, 0.6), top), (0.85, top * 0.97),
                      (1, top * rng.uniform(0.6, 1.05))])
    if kind < 0.95:
        top, long = rng.uniform(300, 480), kind > 0.85
        return voice(rng, who, rng.choice(("y ae", "y ey", "hh ey", "aa", "ae")),
                     rng.uniform(1, 2.4) if long else rng.uniform(0.3, 0.9),
                     [(0, top * rng.uniform(0.6, 0.8)), (rng.uniform(0.1, 0.4) if long else rng.uniform(0.3, 0.7), top),
                      (1, top * rng.uniform(0.6, 0.95))])
    top = rng.uniform(800, 1250) / who.pitch
    return voice(rng, who, rng.choice(("iy", "ae", "ey")), rng.uniform(0.8, 2.2),
                 [(0, top * 0.8), (0.15, top), (0.85, top * 0.98), (1, top * 0.65)], effort=0.6)


def call(rng):
    """Somebody shouts at the referee, or at a player: a word or two."""
    who, top = Person.any(rng, 0.2), rng.uniform(220, 360)
    word = rng.choice(("hh ey", "ow y", "ey ow", "aa l ey", "n ow", "hh ow p", "r eh f", "d aa l ey", "b aa s t ow",
                       "hh ey y aa"))
    return voice(rng, who, word, rng.uniform(0.25, 0.8),
                 [(0, top * 0.75), (0.3, top), (0.7, top * rng.uniform(0.8, 1)), (1, top * 0.6)], effort=0.9)


def outcry(rng, words, seconds, line, women=0.25):
    """Somebody's heart leaps, or sinks. line: (part of the length, hertz for a man),
    which everybody follows in his own way."""
    who = Person.any(rng, women)
    own = 2 ** (0.2 * rng.standard_normal()) / who.pitch ** 0.3
    parts = [(at + 0.08 * rng.standard_normal() * (0 < at < 1), own * hertz * 2 ** (0.15 * rng.standard_normal()))
             for at, hertz in line]
    return voice(rng, who, rng.choice(words), seconds * 2 ** (0.4 * rng.standard_normal()), sorted(parts),
                 [(0, -6), (0.06, 0), (0.4, -1), (0.8, -8), (1, -25)], 0.9, 1.25)


def boo(rng):
    who = Person.any(rng, 0.15)
    top = rng.uniform(220, 420) / who.pitch ** 0.5
    return voice(rng, who, rng.choice(("b uw", "b uw", "b uh", "b ow")), rng.uniform(0.5, 1.3),
                 [(0, top * 0.75), (rng.uniform(0.25, 0.5), top), (1, top * 0.6)],
                 [(0, -6), (0.07, 0), (0.6, -2), (1, -22)])


def chat(rng, effort=0.4):
    """Somebody talks to his neighbour."""
    return talk(rng, Person.any(rng), effort)


def raised(rng):
    """Somebody talks against the noise of all the others."""
    who = Person.any(rng, 0.4)
    who.pitch *= 1.25
    return talk(rng, who, 0.9)


def laugh(rng):
    who, top = Person.any(rng, 0.35), rng.uniform(180, 330)
    return voice(rng, who, " ".join(["hh ah"] * int(rng.integers(3, 7))), 0.1,
                 [(0, top), (0.3, top * 1.1), (1, top * 0.7)], [(0, 0), (1, -14)], 0.7, 1.2)


def many(rng, count, kind, *about):
    """count people who do the same, each in his own way."""
    return [kind(rng, *about) for _ in range(count)]


def at_once(when, apart):
    """For Stand.fill(): everybody at the same second, as quickly as he can."""
    return lambda rng: when + apart * abs(rng.standard_normal())


def meanwhile(begin, end, early=1.0):
    """For Stand.fill(): now this one, now that one. early: above 1 more at the beginning."""
    return lambda rng: begin + (end - begin) * rng.random() ** early


def sung(rng, tune, beat, bawl, women):
    """One person's way through a tune: (beat, beats long, note, syllable). Nobody is
    quite in time or quite in tune, and a few are far off. bawl: 0 sings, 1 shouts more
    than he sings. Gives (second, sound)s."""
    who = Person.any(rng, women)
    octave = 2 if who.woman and rng.random() < 0.6 else 1
    miss = rng.normal(0, 42 + 50 * bawl) + (rng.uniform(-330, 330) if rng.random() < 0.14 else 0)
    late = 0.05 + 0.022 * abs(who.late)
    for b, beats, number, word in tune:
        f = octave * note(number) * 2 ** ((miss + rng.normal(0, 14 + 12 * bawl)) / 1200) / who.pitch
        line = [(0, f * (0.95 - 0.08 * bawl)), (0.12 + 0.08 * bawl, f * (1 + 0.05 * bawl)),
                (1, f * (0.99 - 0.15 * bawl))]
        yield (late + b * beat + 0.012 * rng.standard_normal(),
               voice(rng, who, word, beats * beat * rng.uniform(0.84, 0.96) + 0.05, line,
                     [(0, -8), (0.1, 0), (0.75, -2), (1, -20)], 0.9, 1.2))


def choir(stand, tune, beat, begin=0.0, bawl=0.0, women=0.2, near=40, middle=100, far=200, gain=1.0):
    """The stand sings, as well as everybody hears the others."""
    rng = stand.rng
    songs = [list(sung(rng, tune, beat, bawl, women)) for _ in range(50)]
    for count, a, b in ((near, stand.nearest, 20), (middle, 20, 45), (far, 45, 80)):
        for k in range(count):
            who, loud = Person.any(rng, near=a, far=b), gain * db(4 * rng.standard_normal())
            late = begin - 0.8 * who.metres / 340 + 0.03 * rng.standard_normal()
            for at, x in songs[k % len(songs)]:
                stand.add(x, max(0, at + late), who, loud)
