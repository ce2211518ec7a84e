"""The crowd that is always there, as loops."""

import numpy as np

from .tools import CROWD, band, db, even, level, samples, sound, wander
from .voices import talk
from .stands import applause, shouts, Stand, whistlers


def chatter(stand, people, seconds, loud=0, hertz=135, strain=0.45, talking=0.55, near=14, far=80):
    """Conversations that go round and round the loop."""
    def say(rng, who):
        t, end = rng.uniform(0, seconds), seconds
        stop = t + seconds - 2
        while t < stop:
            long = rng.uniform(0.7, 2.4)
            pitch, mouth, lines, _ = talk(rng, who, long, hertz * who.pitch)
            push = loud + rng.uniform(-4, 2)
            yield t % end, long, pitch, mouth, [(s, v + push) for s, v in lines]
            t += long / talking * rng.uniform(0.6, 1.5)
    stand.shout(people, say, strain=strain, near=near, far=far)


def evening(rng, seconds, channels=2):
    """The open ground itself: air over the roofs, a city far away."""
    x = np.stack([band(rng.standard_normal(3 * samples(seconds)), 70, 420, 1) for _ in range(channels)])
    n = samples(seconds)
    spectrum = np.fft.rfft(x[:, n:2 * n])               # a ring of noise has no seam
    return np.fft.irfft(np.abs(spectrum) * np.exp(2j * np.pi * rng.random(spectrum.shape)), n)


def breathes(rng, x, size):
    """A crowd is never the same for long: slow rises and falls of size dB."""
    return x * db(size * wander(rng, x.shape[1], 0.14, loop=True))


@sound("ambience/crowd-calm", CROWD - 1, loop=True, quality=5)
def crowd_calm(rng):
    """A ground that waits: talk, a cough of claps, a voice far off."""
    seconds = 64
    stand = Stand(rng, seconds, 2, loop=True, echo=0.5, throng=1.3, blur=0.7)
    chatter(stand, 120, seconds, near=18)               # nobody so near that one would listen for words

    def call(rng, who):                                 # one shout each, from the far side
        yield next(shouts(rng, who, rng.uniform(0, seconds), 2 * seconds, 255,
                          (rng.choice(["o-i", "a", "ay", "uh-o"]),), (0.35, 0.9), 0))
    stand.shout(22, call, strain=0.7, near=55, far=90)
    for _ in range(11):
        t = rng.uniform(0, seconds)
        applause(stand, rng.integers(4, 16), t, t + rng.uniform(1.5, 3.5), [(0, -6)], near=35)
    whistlers(stand, 3, 0, seconds, gain=0.08)
    x, night = stand.heard(), evening(rng, seconds)
    return breathes(rng, x, 1.4) + 0.20 * level(x) * even(night)


@sound("ambience/crowd-lively", CROWD + 1, loop=True, quality=5)
def crowd_lively(rng):
    """A ground under floodlights in a good game: loud talk, shouts that come in
    waves, clapping that starts here and there."""
    seconds = 72
    stand = Stand(rng, seconds, 2, loop=True, echo=0.6, throng=1.2, blur=0.5)
    chatter(stand, 130, seconds, -6, 165, 0.6, near=18)
    waves = ((3, 1), (10.5, 0.5), (15, 0.8), (27, 1.2), (33.5, 0.5), (38, 0.9), (50, 0.6), (56.5, 1.3), (66, 0.7))
    words = ("o", "aw-o", "a", "ay", "o-a", "uh")

    def say(rng, who):
        for wave, size in waves:
            if rng.random() < 0.5 * size:
                t = (wave + 0.8 * rng.standard_normal()) % seconds
                yield from shouts(rng, who, t, t + rng.uniform(0.1, 1.9 * size), 245, words, (0.6, 1.7), -5)
    stand.shout(230, say, strain=0.65, near=16)
    for _ in range(20):
        t = rng.uniform(0, seconds)
        applause(stand, rng.integers(10, 40), t, t + rng.uniform(2, 5), [(0, -3)], near=20)
    whistlers(stand, 14, 0, seconds, gain=0.14)
    x, night = stand.heard(), evening(rng, seconds)
    return breathes(rng, x, 0.8) + 0.18 * level(x) * even(night)
