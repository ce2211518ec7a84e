"""What every sound is made with: the loudness classes, curves, filters, tapes and rooms."""

import numpy as np
from scipy import signal

RATE = 44100            # samples per second of every file
QUALITY = 8             # Ogg Vorbis quality, 0 to 10

# How loud things are, in LUFS: the loudest 0.4 seconds of a sound, the average of
# music and of the crowd that is always there.
CLICK = -33             # so short that it sounds some 3 dB louder than it measures
INTERFACE = -30         # paper, panels, things that move
EVENT = -27             # the post, the telephone, a reward
BALL = -23              # boot, net, post
HEADLINE = -22          # breaking news, a trophy
SONG = -22              # chants, drums and rhythms of the stand
REACTION = -19          # groans, boos, a save
WHISTLE = -17           # the referee, and what the ground says to it
GOAL = -16
CROWD = -26             # the ground as it always sounds
MUSIC = -24

SOUNDS = {}             # name -> (function, settings)


def sound(path, loudness, loop=False, quality=QUALITY, take=0):
    """Marks a function as the maker of one file.

    loudness is one of the classes above, so that the sounds are one family: the
    loudest 0.4 seconds (see loudest()), or for ambience and music the average.
    take: another throw of the sound's dice; where many people are at work, some takes
    come out better than others.
    """
    def mark(make):
        SOUNDS[path.split("/")[-1]] = (make, dict(path=path, loudness=loudness,
                                                  loop=loop, quality=quality, take=take))
        return make
    return mark


def samples(seconds, rate=RATE):
    return int(round(seconds * rate))


def db(value):
    return 10 ** (value / 20)


def curve(points, n, rate=RATE):
    """A line through (second, value) points, one value a sample."""
    times, values = zip(*points)
    return np.interp(np.arange(n) / rate, times, values)


def swell(points, n, rate=RATE):
    """Like curve(), but for loudness in dB: falls and rises sound even."""
    return db(curve(points, n, rate))


def wander(rng, n, per_second, rate=RATE, loop=False):
    """Slow random movement of size 1: how a hand, a breath or a tape drifts. On a
    loop it ends where it began."""
    knots = max(int(n / rate * per_second) + 4, 4)
    where = np.linspace(0, knots, n, endpoint=False) if loop else np.linspace(0, knots - 1.001, n)
    steps = rng.standard_normal(knots)
    left = where.astype(int)
    part = where - left
    part = part * part * (3 - 2 * part)
    return steps[left] * (1 - part) + steps[(left + 1) % knots] * part


def band(x, low=None, high=None, order=2, rate=RATE):
    """Keeps what lies between low and high hertz."""
    if low and high:
        sos = signal.butter(order, [low, high], "bandpass", fs=rate, output="sos")
    elif low:
        sos = signal.butter(order, low, "highpass", fs=rate, output="sos")
    else:
        sos = signal.butter(order, high, "lowpass", fs=rate, output="sos")
    return signal.sosfilt(sos, x)


def fade(x, start=0.002, end=0.01):
    """Soft edges, so that nothing clicks."""
    x = np.array(x, float)
    a, b = samples(start), samples(end)
    if a:
        x[..., :a] *= np.sin(np.linspace(0, np.pi / 2, a)) ** 2
    if b:
        x[..., -b:] *= np.cos(np.linspace(0, np.pi / 2, b)) ** 2
    return x


def level(x):
    """Root mean square."""
    return float(np.sqrt(np.mean(np.square(x)) + 1e-20))


def even(x):
    """The same sound at level 1, for mixing by ear-size numbers."""
    return x / level(x)


def hit_level(x):
    """The same sound with its highest peak at 1."""
    return x / (np.max(np.abs(x)) + 1e-12)


class Track:
    """A tape on which sounds are laid. A looping tape is a ring: what runs over
    its end goes on at its beginning, so that the loop has no seam."""

    def __init__(self, seconds, channels=1, loop=False, rate=RATE):
        self.n = samples(seconds, rate)
        self.rate, self.loop = rate, loop
        self.data = np.zeros((channels, self.n))

    def add(self, x, at=0.0, gain=1.0, pan=0.0):
        """pan: -1 left, 0 middle, 1 right (two channels only)."""
        x = np.atleast_2d(x)
        if len(self.data) == 2 and len(x) == 1:
            angle = (pan + 1) * np.pi / 4
            x = np.vstack([x * np.cos(angle), x * np.sin(angle)])
        start = samples(at, self.rate)
        if self.loop:
            done = 0
            while done < x.shape[1]:
                here = (start + done) % self.n
                part = min(self.n - here, x.shape[1] - done)
                self.data[:, here:here + part] += gain * x[:, done:done + part]
                done += part
        else:
            if start < 0:
                x, start = x[:, -start:], 0
            part = min(self.n - start, x.shape[1])
            if part > 0:
                self.data[:, start:start + part] += gain * x[:, :part]
        return self

    @property
    def mono(self):
        return self.data[0] if len(self.data) == 1 else self.data.mean(0)


def convolve(x, answer, loop=False):
    """Puts a sound into a room. A loop's echo runs on at its beginning."""
    if not loop:
        return signal.fftconvolve(x, answer)[:len(x)]
    ring = np.zeros(len(x))
    for start in range(0, len(answer), len(x)):
        piece = answer[start:start + len(x)]
        ring[:len(piece)] += piece
    return np.fft.irfft(np.fft.rfft(x) * np.fft.rfft(ring), len(x))


def room_answer(rng, times, delay=0.0, build=0.004):
    """What a room answers to one clap: noise that dies away, in every band of the
    spectrum after its own time. times: {hertz: seconds until 60 dB down}."""
    n = samples(max(times.values()) * 1.1 + delay)
    t = np.arange(n) / RATE
    out = np.zeros(n)
    for hertz, seconds in times.items():
        low, high = hertz / 2 ** 0.5, min(hertz * 2 ** 0.5, RATE * 0.48)
        noise = band(rng.standard_normal(n), low, high)
        out += noise * np.exp(-6.9 * t / seconds) * np.sqrt(high - low) / level(noise)
    out *= 1 - np.exp(-t / build)
    out = np.concatenate([np.zeros(samples(delay)), out])[:n]
    return out / np.sqrt(np.sum(out ** 2))


STADIUM = {90: 1.9, 180: 2.1, 360: 2.0, 720: 1.8, 1440: 1.5, 2880: 1.0, 5760: 0.55, 11500: 0.25}
DESK = {360: 0.10, 720: 0.10, 1440: 0.09, 2880: 0.06}
OFFICE = {180: 0.30, 360: 0.32, 720: 0.30, 1440: 0.28, 2880: 0.24, 5760: 0.18, 11500: 0.12}
HALL = {90: 1.8, 180: 2.2, 360: 2.2, 720: 2.0, 1440: 1.7, 2880: 1.2, 5760: 0.8, 11500: 0.4}


def in_room(x, rng, times, wet, delay=0.0, build=0.004, loop=False, tail=0.0):
    """Adds a room to a sound; wet is the room's level against the sound's.
    tail: seconds of silence added for the echo. Two channels get two rooms."""
    x = np.atleast_2d(x)
    if tail:
        x = np.pad(x, ((0, 0), (0, samples(tail))))
    out = np.vstack([c + wet * convolve(c, room_answer(rng, times, delay, build), loop)
                     for c in x])
    return out[0] if len(out) == 1 else out


def die_away(x, seconds):
    """The last seconds sink evenly into silence."""
    n = samples(seconds)
    x = np.array(x)
    x[..., -n:] *= np.cos(np.linspace(0, np.pi / 2, n)) ** 2
    return x
