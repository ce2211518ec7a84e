"""Musicians with recorded instruments: the sound font MuseScore General, played by
FluidSynth. Notes go in, a mix in two channels comes out."""

import struct
import subprocess
import tempfile
from concurrent.futures import ThreadPoolExecutor
from pathlib import Path

import numpy as np

from .tools import RATE, Track, band, db, samples

FONT = "/usr/share/sounds/sf3/MuseScore_General_Full.sf3"
TICKS = 1920                                            # a second


def pitch(name):
    """The number of a note: c4 is the middle C, 60; f#4, bb3."""
    step = {"c": 0, "d": 2, "e": 4, "f": 5, "g": 7, "a": 9, "b": 11}[name[0]]
    return step + {"#": 1, "b": -1}.get(name[1], 0) + 12 * (int(name[-1]) + 1)


def line(text):
    """Reads a melody in four-four time into (beat, beats held, note): a4/1.5 is a note,
    a bare number a rest, | the end of a bar."""
    at, notes = 0.0, []
    for word in text.split():
        if word == "|":
            assert at % 4 == 0, "a bar is too long or too short before beat %g of %s" % (at, text)
        elif "/" in word:
            name, held = word.split("/")
            notes.append((at, float(held), pitch(name)))
            at += float(held)
        else:
            at += float(word)
    return notes


def _count(n):
    """A number as a MIDI file has it: seven bits a byte."""
    out = [n & 127]
    while n := n >> 7:
        out.append(n & 127 | 128)
    return bytes(reversed(out))


def play(instrument, notes, seconds, swells=()):
    """One player's part. instrument: bank and programme, bank 128 has the drums; notes:
    (second, seconds held, note, touch 0 to 1); swells: (second, 0 to 1), how strong the bow
    or the breath is, for what ends in "Expr." in the font's list."""
    assert Path(FONT).exists(), FONT + " is missing, and FluidSynth would quietly take another one"
    bank, program = instrument
    channel = 9 if bank == 128 else 0
    events = [(0, 0, (0xB0, 0, bank % 128)), (0, 1, (0xC0, program)), (seconds, 5, None)]
    events += [(second, 2, (0xB0, 2, int(127 * np.clip(force, 0, 1)))) for second, force in swells]
    again = {}                                          # a key must come up before it is struck again
    for second, held, number, touch in sorted(notes, reverse=True):
        events.append((second, 4, (0x90, number, int(np.clip(127 * touch, 1, 127)))))
        events.append((min(second + held, again.get(number, seconds) - 0.01), 3, (0x80, number, 0)))
        again[number] = second
    track, now = b"", 0                                 # half a second is a beat where nothing else is said
    for second, _, event in sorted(events, key=lambda e: e[:2]):
        tick = max(now, round(second * TICKS))
        track += _count(tick - now) + (bytes((event[0] | channel, *event[1:])) if event else b"\xff\x2f\0")
        now = tick
    with tempfile.TemporaryDirectory() as place:
        score, sound = Path(place, "score.mid"), Path(place, "sound.raw")
        score.write_bytes(b"MThd" + struct.pack(">IHHH", 6, 0, 1, TICKS // 2) +
                          b"MTrk" + struct.pack(">I", len(track)) + track)
        subprocess.run(["fluidsynth", "-niq", "-R", "0", "-C", "0", "-g", "1", "-r", str(RATE), "-O", "float",
                        "-T", "raw", "-o", "synth.dynamic-sample-loading=1", "-F", str(sound), FONT, str(score)],
                       check=True, capture_output=True)
        return np.fromfile(sound, "<f4").reshape(-1, 2).T.astype(float)


def stage(seats, parts, length, swells=None):
    """Records every player and mixes them into a loop. seats: {who: (instrument, dB,
    place from -1 left to 1 right, lowest and highest hertz that his microphone keeps)}."""
    def record(who):
        instrument, gain, place, low, high = seats[who]
        x = play(instrument, parts[who], length + 8, (swells or {}).get(who, ()))
        x = np.stack([band(band(c, low, None, 1), None, high, 1) for c in x])
        left = (place + 1) * np.pi / 4
        return np.sqrt(2) * db(gain) * np.stack([np.cos(left) * x[0], np.sin(left) * x[1]])
    tape = Track(length, 2, loop=True)
    with ThreadPoolExecutor(4) as booths:
        for x in booths.map(record, parts):
            tape.add(x)
    return tape.data


def glue(x, above=0.0, ratio=2.0, slow=0.2):
    """Holds a mix together: what stands out by more than above dB from the average is
    taken back, slowly and by half. For loops."""
    from scipy.ndimage import gaussian_filter1d
    power = gaussian_filter1d(np.mean(x ** 2, axis=0)[::64], samples(slow) / 64, mode="wrap")
    over = 10 * np.log10(power / np.mean(power) + 1e-9) - above
    gain = db(-np.maximum(over, 0) * (1 - 1 / ratio))
    return x * np.interp(np.arange(x.shape[1]) / 64, np.arange(len(gain) + 1), np.append(gain, gain[0]))
