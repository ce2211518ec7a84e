"""People who talk, shout, groan and sing. flite, a free speech synthesiser, says a word;
the word is taken apart into pitch, breath and what the mouth does to them, and said
again by somebody else: higher, longer, louder, hoarser."""

import io
import subprocess
from dataclasses import dataclass
from functools import lru_cache

import numpy as np
from scipy import signal
from scipy.io import wavfile

from .tools import db, wander

VOICE_RATE = 22050      # voices carry nothing worth keeping above 11 kHz
HOP = 0.005             # seconds between two looks at a mouth
SIZE = 512              # how long a mouth answers to one beat of the vocal cords
HERTZ = np.arange(SIZE // 2 + 1) * VOICE_RATE / SIZE

# flite's voices that are computed, not cut out of recordings, and how long their
# throats are against those of others of their sex.
MEN = (("rms", 1.0), ("awb", 1.0), ("slt", 0.86))
WOMEN = (("slt", 1.0), ("rms", 1.16), ("awb", 1.16))

# What shouting adds to a talking voice, in dB (ANSI S3.5): nothing below, a lot
# from 1 kHz on.
EFFORT = np.interp(np.log2(np.maximum(HERTZ, 60) / 1000), (-3, -2, -1, 0, 1, 2, 3),
                   (-26, -18.5, -11.4, 0, 0.7, -1.2, -6.7))


@dataclass
class Person:
    tract: float        # how much higher the mouth resonates than usual
    pitch: float        # 1 an average man's voice
    woman: bool
    rough: float        # hoarseness
    breath: float       # air in the voice
    metres: float       # from the listener
    pan: float
    late: float         # how quick he is: 0 like most, 1 slow, -1 ahead of the rest

    @property
    def throat(self):
        """Whose voice it is made of, and how much longer or shorter."""
        kinds = WOMEN if self.woman else MEN
        return kinds[int(self.tract * 1e6) % len(kinds)]

    @staticmethod
    def any(rng, women=0.25, near=7, far=80):
        woman, child = rng.random() < women, rng.random() < 0.05
        return Person(
            tract=float((1.15 if child else 1) + 0.05 * np.clip(rng.standard_normal(), -2, 2)),
            pitch=(2.1 if child else 1.65 if woman else 1) * 2 ** (0.18 * rng.standard_normal()),
            woman=woman or child,
            rough=float(rng.uniform(0, 0.9) ** 2),
            breath=float(rng.uniform(0.04, 0.15)),
            metres=float(np.sqrt(rng.uniform(near ** 2, far ** 2))),
            pan=float(rng.uniform(-1, 1)),
            late=float(rng.standard_normal()))


@lru_cache(maxsize=None)
def said(throat, words):
    """What a mouth does while it says words (a sentence that ends with a full stop, or
    flite's names of sounds): what it makes of a voice (the logarithm of its loudness at
    each of HERTZ), the pitch, and 1 where the cords swing; a row for every HOP."""
    call = ["flite", "-voice", throat, "-o", "/dev/stdout"]
    call += ["-t", words] if words.endswith(".") else ["--setf", "duration_stretch=1.6", "-p", f"pau {words} pau"]
    rate, x = wavfile.read(io.BytesIO(subprocess.run(call, check=True, capture_output=True).stdout))
    x = x / 32768 + 1e-5 * np.random.default_rng(0).standard_normal(len(x))
    loud = np.convolve(x * x, np.ones(400) / 400, "same") ** 0.5
    on = np.flatnonzero(loud > 0.02 * loud.max())
    x = np.pad(x[on[0]:on[-1]], 1024)
    at = np.arange(1024, len(x) - 1024, int(HOP * rate))[:, None]

    window = np.hanning(800)                            # the pitch: after which time it looks the same again
    same = np.fft.irfft(np.abs(np.fft.rfft(x[at + np.arange(-400, 400)] * window, 2048)) ** 2)[:, :400]
    plain = np.fft.irfft(np.abs(np.fft.rfft(window, 2048)) ** 2)[:400]
    same = same / (same[:, :1] + 1e-9) / (plain / plain[0])
    low, high = (40, 133) if throat == "slt" else (61, 215)
    lag = low + np.argmax(same[:, low:high] - np.linspace(0, 0.06, high - low), 1)
    clear = signal.medfilt(same[np.arange(len(at)), lag], 5)
    pitch = signal.medfilt(rate / lag.astype(float), 9)
    voiced = np.clip((clear - 0.45) / 0.25, 0, 1)

    # The mouth: the spectrum without the comb of the pitch, so smoothed over one tooth.
    mouth = np.empty((len(at), len(HERTZ)), np.float32)
    teeth = np.round(12 * np.log2(np.where(voiced > 0.3, pitch, 200)))
    for tooth in np.unique(teeth):
        rows, f = teeth == tooth, 2 ** (tooth / 12)
        half = int(1.5 * rate / f)
        window = np.hanning(2 * half + 1)
        piece = x[at[rows] + np.arange(-half, half + 1)] * window / np.sqrt(np.sum(window ** 2))
        power = np.abs(np.fft.rfft(piece, 1024)) ** 2 + 1e-10
        k = max(1, int(round(f * 1024 / rate * 0.67)))
        smooth = np.hanning(2 * k + 3)[None, 1:-1]
        power = signal.fftconvolve(np.pad(power, ((0, 0), (k, k)), "reflect"), smooth / smooth.sum(), "valid", axes=1)
        ripples = f * np.fft.fftfreq(1024, 1 / 1024) / rate
        even_out = np.sinc(ripples) * (1.18 - 0.18 * np.cos(2 * np.pi * ripples))
        whole = np.fft.rfft(np.fft.irfft(np.log(np.maximum(power, 1e-10))) * even_out).real / 2
        mouth[rows] = [np.interp(HERTZ * 1024 / rate, np.arange(513), row) for row in whole]
    mouth -= 0.0012 * np.maximum(HERTZ - 7600, 0)       # flite knows nothing above 8 kHz
    return mouth, pitch, voiced


@lru_cache(maxsize=None)
def held(throat, words):
    """The part of a word that is held when it is shouted: (from, to)."""
    mouth, _, voiced = said(throat, words)
    loud = np.convolve(mouth[:, 4:60].mean(1) + np.log(voiced + 1e-3), np.ones(7) / 7, "same")
    a = b = top = int(np.argmax(loud))
    while a > 0 and loud[a - 1] > loud[top] - 0.7:
        a -= 1
    while b < len(loud) - 1 and loud[b + 1] > loud[top] - 0.7:
        b += 1
    return (a, b) if b - a > 4 else (max(0, a - 2), min(len(loud) - 1, b + 2))


def says(rng, who, word, where, pitch, effort, jaw):
    """who says the rows of a word named in where, one for every HOP, at pitch."""
    (_, size), (mouth, voiced) = who.throat, word
    n = int(len(where) * HOP * VOICE_RATE)
    # A shorter tract moves all that resonates, an open jaw only the lowest.
    hertz = HERTZ / (size * who.tract * (1 + (jaw - 1) * np.exp(-(HERTZ / 1400) ** 2)))
    place = np.clip(hertz / VOICE_RATE * SIZE, 0, SIZE // 2 - 1.001)
    j = place.astype(int)
    part = (place - j).astype(np.float32)
    i = np.clip(where.astype(int), 0, len(mouth) - 2)
    row = np.clip(where - i, 0, 1)[:, None].astype(np.float32)
    shape = mouth[i] * (1 - row) + mouth[i + 1] * row
    shape = shape[:, j] * (1 - part) + shape[:, j + 1] * part + (effort * EFFORT * np.log(10) / 20).astype(np.float32)
    cords = np.interp(where, np.arange(len(voiced)), voiced)

    hertz = np.interp(np.arange(n) / VOICE_RATE, np.arange(len(where)) * HOP, pitch)
    hertz = hertz * (1 + 0.014 * wander(rng, n, 7, VOICE_RATE)
                     + (0.002 + 0.012 * who.rough) * wander(rng, n, 150, VOICE_RATE))
    turns = np.cumsum(hertz / VOICE_RATE) + rng.random()
    beats = np.arange(1, int(turns[-1]) + 1)
    when = np.interp(beats, turns, np.arange(n))
    whole = when.astype(int)
    row = np.clip((when / VOICE_RATE / HOP).astype(int), 0, len(where) - 1)
    push = cords[row] * (VOICE_RATE / hertz[whole]) ** 0.5 * (1 + 0.05 * rng.standard_normal(len(beats)))
    crack = np.clip(wander(rng, n, 5, VOICE_RATE)[whole], 0, 1)         # hoarse cords swing unevenly
    push *= 1 + 0.6 * who.rough * crack * np.where(beats % 2, 1, -1)
    out = np.zeros(n + 2 * SIZE)
    parts = np.fft.irfft(shape[row])                    # least delay for that spectrum
    parts[:, 1:SIZE // 2] *= 2
    parts[:, SIZE // 2 + 1:] = 0
    answer = np.exp(np.fft.rfft(parts) - 2j * np.pi * HERTZ / VOICE_RATE * (when - whole)[:, None]) * push[:, None]
    for at, x in zip(whole, np.fft.irfft(answer)):
        out[at:at + SIZE] += x

    step = 128                                          # breath and consonants
    count = n // step
    row = np.clip((np.arange(count) * step / VOICE_RATE / HOP).astype(int), 0, len(where) - 1)
    hard = db(-13 * effort)                             # whoever shouts, shouts vowels
    air = hard * (1 - cords[row][:, None]) + cords[row][:, None] * (who.breath + 0.25 * who.rough * who.breath ** 0.5) \
        * np.clip(HERTZ / 3000, 0.1, 1.5)
    noise = np.fft.rfft(rng.standard_normal((count, 2 * step)) * np.hanning(2 * step), SIZE)
    for at, x in zip(range(0, count * step, step), np.fft.irfft(noise * np.exp(shape[row]) * air)):
        out[at:at + SIZE] += x
    edge = min(200, n // 4)
    out[:edge] *= np.linspace(0, 1, edge)
    return out / (np.sqrt(np.mean(out ** 2)) + 1e-9)


def voice(rng, who, word, seconds, pitch, loud=((0, -9), (0.06, 0), (0.7, -2), (1, -24)), effort=1.0, jaw=1.3):
    """who shouts a word, its vowel held so that it lasts seconds. pitch: (part of the
    length, hertz for a man); loud: (part, dB); effort: 0 talks, 1 shouts."""
    mouth, _, voiced = said(who.throat[0], word)
    a, b = held(who.throat[0], word)
    n = max(4, int(seconds / HOP) - a - (len(mouth) - b))
    middle = np.linspace(a, b, n) + 0.8 * wander(rng, n, 14, 1 / HOP)
    where = np.clip(np.concatenate([np.arange(a), middle, np.arange(b, len(mouth) - 1)]), 0, len(mouth) - 1.01)
    voiced = voiced.copy()
    voiced[a:b] = 1
    bends = np.pad(np.interp(np.linspace(0, 1, len(where)), *zip(*pitch)), 12, "edge")
    bends = np.convolve(bends, np.hanning(25) / 12, "valid")                # no throat turns a corner
    x = says(rng, who, (mouth, voiced), where, who.pitch * bends, effort, jaw)
    return x * db(np.interp(np.linspace(0, 1, len(x)), *zip(*loud)))


@lru_cache(maxsize=None)
def sentence(number):
    """Nobody's words."""
    rng = np.random.default_rng(number)
    words = []
    for _ in range(rng.integers(5, 10)):
        ends = rng.choice(list("nlrs") + 12 * [""], rng.choice((1, 2, 2, 3, 3)))
        words.append("".join(rng.choice(list("bdfgklmnprstvy")) + rng.choice(list("aeiou")) + end for end in ends))
    return " ".join(words) + "."


def talk(rng, who, effort=0.4):
    """who says something to his neighbour: two or three seconds."""
    mouth, tune, voiced = said(who.throat[0], sentence(int(rng.integers(14))))
    where = np.arange(0, len(mouth) - 1, rng.uniform(0.9, 1.3))
    tune = np.interp(where, np.arange(len(tune)), tune) / np.median(tune[voiced > 0.6])
    pitch = (118 + 70 * effort) * who.pitch * tune ** 1.7 * (1 + 0.1 * wander(rng, len(where), 3, 1 / HOP))
    return says(rng, who, (mouth, voiced), where, np.clip(pitch, 70, 500), effort, 1 + 0.2 * effort)
