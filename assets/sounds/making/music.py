"""Music for the office and for the way to the pitch, as loops."""

from itertools import combinations

import numpy as np

from .players import glue, line, pitch, stage
from .things import air, brass, burst, drum, note
from .tools import HALL, MUSIC, Track, db, fade, hit_level, in_room, samples, sound

# What a chord is made of, in half steps above its root.
CHORDS = {
    "": (0, 4, 7), "m": (0, 3, 7), "sus": (0, 5, 7), "m6": (0, 3, 7, 9), "m7": (0, 3, 7, 10),
    # and without the root, which is the bass's
    "maj9": (4, 7, 11, 14), "69": (4, 7, 9, 14), "m9": (3, 7, 10, 14), "m11": (3, 7, 10, 17),
    "9sus": (5, 7, 10, 14), "13": (4, 9, 10, 14), "7b9": (4, 7, 10, 13),
}


def chord(name):
    """F#m9, or Bb/d with another bass: the bass, 0 to 11, and the notes above it."""
    name, _, bass = name.partition("/")
    letters = 2 if name[1:2] in ("#", "b") else 1
    root = pitch(name[:letters].lower() + "0") % 12
    return pitch(bass + "0") % 12 if bass else root, [(root + tone) % 12 for tone in CHORDS[name[letters:]]]


def layout(chords):
    """Chords, one to a bar or two with a comma between, as (beat, beats, name)."""
    for k, bar in enumerate(chords.split()):
        names = bar.split(",")
        for i, name in enumerate(names):
            yield 4 * k + 4 / len(names) * i, 4 / len(names), name


def parallel(a, b):
    """How many pairs of voices go from a to b side by side, a fifth or an octave apart."""
    return sum((a[j] - a[i]) % 12 == (b[j] - b[i]) % 12 in (0, 7) and a[i] != b[i]
               for j in range(len(a)) for i in range(j))


def hands(bars, tune, centre, low, high):
    """Where the chords are played between the notes low and high, about centre: the
    shortest way from each to the next, few parallels, open at the bottom, the root doubled
    rather than the third, and nothing that rubs against the tune."""
    ways = {(): (0, [])}
    for at, beats, name in bars:
        bass, tones = chord(name)
        over = [n for b, held, n in tune if b < at + beats and b + held > at]
        top = next((n for b, held, n in tune if b <= at < b + held), np.nan)
        after = {}
        for notes in combinations([n for n in range(low, high + 1) if n % 12 in tones], len(tones)):
            voices = (bass, *notes, top)
            steps = np.diff(notes)
            if not {*tones} <= {n % 12 for n in voices} or steps[0] < 3 or steps[-1] < 2 or sum(steps) > 15 or \
                    13 in np.subtract.outer(notes, notes):
                continue
            rub = sum(12 * (n - m in (1, 13)) + 5 * (n - m == 2) + 12 * (m >= n) for n in over for m in notes)
            rub += sum(10 for tone in tones[1:] if [n % 12 for n in (bass, *notes)].count(tone) > 1)
            cost, way = min((cost + sum(abs(a - b) for a, b in zip(last[1:-1], notes)) +
                             15 * (parallel(last, voices) if last else 0), way) for last, (cost, way) in ways.items())
            after[voices] = cost + rub + abs(np.mean(notes) - centre), way + [notes]
        ways = after
    return min(ways.values(), key=lambda way: way[0])[1]


def tied(voices):
    """Chords as bowed: what both bars of a pair have in common is held through. Gives
    (bar, bars held, note)."""
    for k, notes in enumerate(voices):
        for n in notes:
            if k % 2 == 0 or n not in voices[k - 1]:
                yield k, 1 + (k % 2 == 0 and n in voices[k + 1]), n


# The office's tunes, eight bars each.
OPENING = "4 | 1 b4/1 f#5/2 | e5/3 1 | 4 | 1 a4/1 d5/2 | b4/3 1 | 4 | 4"
AFTERNOON = ("2 a4/.5 b4/.5 d5/1 | e5/2.5 d5/.5 c#5/1 | b4/3 1 | 2 a4/.5 bb4/.5 d5/1 | "
             "c#5/2.5 b4/.5 a4/1 | d5/3 1 | 1 f#5/1 e5/.5 d5/.5 b4/1 | a4/2.5 1.5")
AFTERNOON_HOME = ("2 a4/.5 b4/.5 d5/1 | f#5/2.5 e5/.5 d5/1 | b4/1 d5/1 f#5/2 | e5/3 1 | "
                  "e5/2 d#5/2 | d5/2 c#5/1 b4/1 | a4/3 1 | 4")
AFTERNOON_MIRRORED = ("2 e5/.5 d5/.5 b4/1 | a4/2.5 b4/.5 d5/1 | f#5/3 1 | 1 e5/1 d5/1 bb4/1 | "
                      "c#5/2 d#5/2 | e5/2 c#5/2 | b4/1 a4/2 1 | 4")
CORRIDOR = ("1 b4/.5 d5/.5 f#5/2 | e5/3 1 | 1 a4/.5 b4/.5 d5/2 | c#5/3 1 | "
            "1 a4/.5 b4/.5 e5/2 | f#5/1.5 e5/.5 c#5/2 | 1 b4/.5 c#5/.5 f#5/2 | e5/2 2")
WINDOW = "1 c5/1 e5/2 | a4/3 1 | 1 bb4/1 d5/2 | f5/3 1 | 1 f5/1 d5/2 | c5/3 1 | 1 bb4/1 d5/1 f5/1 | d5/3 1"
WINDOW_LATER = ("1 a4/1 e5/2 | g5/2 e5/1 1 | 1 bb4/1 d5/2 | f5/2 d5/1 1 | "
                "1 a4/1 d5/2 | c5/3 1 | 1 bb4/1 d5/1 f5/1 | g5/3 1")
COURTYARD = ("1 a4/.5 c5/.5 e5/2 | c5/3 1 | 1 a4/.5 c5/.5 f5/2 | e5/2 c5/1 1 | "
             "1 d5/.5 f5/.5 a5/2 | g5/2 e5/1 1 | d5/1.5 c5/.5 a4/2 | bb4/3 1")
DAYDREAM = ("1.5 f#4/.5 a4/.5 b4/.5 e5/1 | d5/1.5 b4/.5 a4/1 1 | .5 b4/.5 d5/.5 f#5/.5 a5/1 f#5/1 | "
            "e5/1 d5/.5 bb4/.5 a4/1 1 | 1 a4/.5 c#5/.5 e5/1 c#5/1 | f#5/1.5 e5/.5 d5/1 1 | "
            ".5 g5/.5 f#5/.5 d5/.5 b4/2 | a4/2 2")
DAYDREAM_HOME = ("1 e5/.5 d5/.5 b4/1 a4/1 | d5/2 1 f#4/.5 a4/.5 | b4/1 a4/.5 b4/.5 d5/2 | 1 bb4/.5 d5/.5 e5/1 g5/1 | "
                 "e5/1 c#5/1 d#5/2 | d5/1 f#5/1 c#5/1 b4/1 | a4/1.5 b4/.5 e5/2 | 4")

AWAY = "D69 Bm7 Gmaj9 Gm6 F#m7 Bm11 Em9 A9sus"
HOME = "D69 Bm7 Gmaj9 Gm6 F#m7,B7b9 Em9,A13 D69 D69"
BRIDGE = "Gmaj9 F#m7 Em9 Dmaj9 Gmaj9 F#m7,Bm9 E13 A9sus"
SKY = "Fmaj9 Fmaj9 Ebmaj9 Ebmaj9 Bbmaj9 Bbmaj9 C9sus C9sus"

# The plan of the office: chords, who plays them, who joins in, and who has which tune.
OFFICE = (
    ("D69 Gmaj9 D69 Gmaj9 Bm11 Em9 Gmaj9 A9sus", "piano", "", {"piano": OPENING}),
    (AWAY, "keys", "bass", {"piano": AFTERNOON}),
    (HOME, "keys", "bass brushes", {"piano": AFTERNOON_HOME, "mallets": "4 | " * 7 + "1 e5/.5 f#5/.5 b4/2"}),
    (BRIDGE, "keys", "bass brushes", {"mallets": CORRIDOR}),
    (HOME, "keys", "bass brushes", {"piano": AFTERNOON_MIRRORED}),
    ("Gmaj9 Em9 Gm6 C9sus", "keys", "bass", {"mallets": "1 d5/1 b4/2 | 4 | 1 d5/1 bb4/2 | 4"}),
    (SKY, "guitar", "", {"mallets": WINDOW}),
    ("Dm9 Am7 Bbmaj9 Fmaj9 Gm9 Am7 Bbmaj9 C9sus", "keys", "bass strings", {"guitar": COURTYARD}),
    (SKY, "guitar", "bass strings", {"piano": WINDOW_LATER}),
    ("Bbmaj9 Gm6 Em9 A9sus", "keys", "bass", {"piano": "1 c5/1 a4/2 | 4 | 1 d5/1 b4/2 | 4"}),
    (AWAY, "keys", "bass brushes", {"guitar": DAYDREAM}),
    (HOME, "keys", "bass brushes", {"piano": DAYDREAM_HOME}),
    (BRIDGE, "keys", "bass brushes", {"guitar": CORRIDOR}),
    (HOME, "piano", "bass", {"mallets": AFTERNOON_HOME}),
)
OFFICE_SEATS = {                                        # for stage()
    "piano": ((0, 0), 0, 0.1, 110, 9000), "keys": ((0, 4), -8, -0.2, 180, 9000),
    "guitar": ((0, 24), 0, 0.35, 120, 6000), "mallets": ((0, 11), -2, -0.35, 200, 5000),
    "bass": ((0, 32), -3, 0, 38, 2500), "strings": ((31, 49), -11, 0, 180, 4000),
    "brushes": ((128, 40), 0, 0.15, 250, 8000),
}
TOUCH = {"piano": 0.62, "guitar": 0.76, "mallets": 0.76}    # of a tune
LAID_OUT = (                                            # how keys lay out a chord: beat, beats held, fingers
    ((0, 3.9, (0, 1, 2, 3)),), ((0, 3.9, (0, 2)), (1, 2.9, (1,)), (2, 1.9, (3,))),
    ((0, 3.9, (0, 1)), (1.5, 2.4, (2, 3))), ((0, 2.4, (0, 1, 2)), (2.5, 1.4, (1, 2, 3))), ((0.5, 3.4, (0, 1, 2, 3)),),
)


def brush_sweep(rng, seconds):
    """A brush drawn over the skin of a side drum."""
    shape = [(0, -40), (seconds * 0.35, -4), (seconds * 0.6, 0), (seconds, -40)]
    return air(rng, seconds, [(0, 2600), (seconds * 0.6, 4300), (seconds, 3000)], shape, 0.8)


@sound("music/office", MUSIC, loop=True, quality=4)
def office(rng):
    """Afternoon at the club: a piano with time to spare, and friends who come and go.
    72 beats a minute, nearly six minutes in D and F major, so that it can run for an evening."""
    beat, swing = 60 / 72, 0.58
    parts = {who: [] for who in OFFICE_SEATS}
    length = beat * 4 * sum(len(chords.split()) for chords, *_ in OFFICE)
    skin = Track(length, 2, loop=True)
    breath = []

    def when(b):                                        # the second half of a beat comes late
        part = b % 1
        late = part * 2 * swing if part < 0.5 else 1 - (1 - part) * 2 * (1 - swing)
        return (b - part + late) * beat + 0.06 * np.sin(2 * np.pi * b / 32)     # and each line takes its time

    def note(who, b, held, number, touch, late=0.0):
        start = max(0, when(b) + late + 0.006 * rng.standard_normal())
        parts[who].append((start, when(b + held) - start, number, soft * touch * rng.uniform(0.94, 1.06)))

    at, way = 0, 0
    for chords, player, others, tunes in OFFICE:
        soft = 1 if " " in others else 0.85             # few play softly
        bars = list(layout(chords))
        tunes = {who: line(tune) for who, tune in tunes.items()}
        voices = hands(bars, sum(tunes.values(), []), 63 - at // 32 % 2 * 2, 53, 69)
        for (b, beats, name), hand in zip(bars, voices):
            b, low = at + b, 32 + (chord(name)[0] + 4) % 12     # from the low G sharp to the G above
            if player == "guitar":
                for j, number in enumerate((low + 12 * (low < 40), *hand, hand[2], hand[1])):
                    note("guitar", b + j / 2, 4 - j / 2, number, 0.44 - 0.03 * (j % 2))
            else:
                ways = [w for w in range(2 if player == "piano" else len(LAID_OUT)) if w != way]
                way = int(rng.choice(ways)) if beats == 4 else 0
                for start, held, fingers in LAID_OUT[way]:
                    for j, f in enumerate(fingers):
                        note(player, b + start, min(held, beats - 0.1), hand[f], 0.5 - 0.04 * (start > 0), 0.016 * j)
            if player == "piano" and not others:        # the left hand has the bass
                note("piano", b, beats - 0.1, low + 12 * (low < 36), 0.52, -0.01)
            if "bass" in others:
                walks = beats == 4 and b % 16 != 4
                note("bass", b, 2.4 if walks else beats - 0.2, low, 0.6)
                if walks:
                    note("bass", b + 2.5, 1.4, low + 7 if low < 38 else low - 5, 0.48)
            if "brushes" in others:
                for start in np.arange(b, b + beats, 2):
                    skin.add(brush_sweep(rng, 1.9 * beat), when(start), db(-46) * rng.uniform(0.8, 1.1), 0.15)
                    note("brushes", start + 1, 0.9, 38, rng.uniform(0.34, 0.42), 0.01)
                if b % 16 == 12:
                    note("brushes", b + 3.5, 0.4, 38, 0.28)
        if "strings" in others:
            for k, held, number in tied(voices):
                note("strings", at + 4 * k, 4 * held, number, 0.4)
            breath += [(when(at + b), 0.28 + 0.24 * np.sin(np.pi * b / 32)) for b in np.arange(0, 32, 0.25)]
        for who, tune in tunes.items():
            for b, held, number in tune:
                push = 0.96 + 0.08 * (held > 1) + (number - 72) / 80
                note(who, at + b, held * 0.98, number, TOUCH[who] * push, 0.012)
        at += 4 * len(chords.split())

    x = skin.data + stage(OFFICE_SEATS, parts, length, {"strings": breath})
    room = {180: 0.5, 360: 0.7, 720: 0.8, 1440: 0.75, 2880: 0.6, 5760: 0.4, 11500: 0.2}
    return glue(in_room(x, rng, room, 0.22, 0.015, 0.01, loop=True))


# Match day: each line is a voice: (bar, bars held, note), the loudness is in the build.
MATCH_LOW = ((0, 2, 38), (2, 2, 38), (4, 2, 34), (6, 2, 36), (8, 2, 38), (10, 2, 34), (12, 2, 31), (14, 2, 33),
             (16, 2, 38), (18, 2, 34), (20, 1, 29), (21, 1, 36), (22, 2, 33), (24, 1, 34), (25, 1, 36), (26, 2, 38))
MATCH_TENORS = ((8, 1.5, 50), (9.5, 0.5, 52), (10, 1, 53), (11, 1, 50), (12, 1.5, 50), (13.5, 0.5, 48), (14, 2, 49),
                (16, 1.5, 50), (17.5, 0.5, 52), (18, 1, 53), (19, 1, 57), (20, 1, 57), (21, 1, 55), (22, 1, 52),
                (23, 1, 49), (24, 1, 53), (25, 1, 55), (26, 1.9, 57))
MATCH_HORNS = ((12, 2, 55), (14, 2, 57), (16, 1.5, 57), (17.5, 0.5, 60), (18, 1, 62), (19, 1, 60), (20, 1.5, 60),
               (21.5, 0.5, 64), (22, 1, 64), (23, 1, 61), (24, 1, 62), (25, 1, 64), (26, 1.9, 62), (26, 1.9, 66))


@sound("music/matchday", MUSIC, loop=True, quality=6)
def matchday(rng):
    """Down the tunnel: a heartbeat, low brass, drums that gather, one bright
    chord, and the heartbeat again. 28 bars, 84 beats a minute, 80 seconds."""
    beat = 60 / 84
    bars = 28
    length = bars * 4 * beat
    band_, skins = Track(length, 2, loop=True), Track(length, 2, loop=True)
    build = lambda k: float(np.interp(k, (0, 8, 16, 24, 26, 26.9, 28), (0.0, 0.25, 0.55, 0.95, 1.0, 0.35, 0.0)))

    def player(k, held, number, low, high, pan, players=2):
        a, b = build(k), build(min(k + held * 0.8, 27))
        f = lambda v: low + (high - low) * v
        for _ in range(players):                        # they breathe one after the other
            seconds = held * 4 * beat + rng.uniform(0.1, 0.5)
            rise = min(0.12 + 1.7 * (1 - a) ** 2, seconds * 0.4)       # early on the notes only swell and sink
            shape = [(0, 0), (rise, f(a) * 0.9), (seconds * 0.5, f((a + b) / 2)),
                     (seconds * (0.75 + 0.15 * a), f(b) * (0.45 + 0.45 * a)), (seconds, 0)]
            start = (k * 4 * beat + abs(0.014 * rng.standard_normal())) % length
            band_.add(brass(rng, number, seconds, shape), start, 0.16, pan + 0.12 * rng.standard_normal())

    for k, held, number in MATCH_LOW:
        player(k, held, number, 0.42, 0.64, 0.15, 3)
        if k >= 16:
            player(k, held, number + 12, 0.30, 0.58, 0.25, 1)
    for k, held, number in MATCH_TENORS:
        player(k, held, number, 0.34, 0.62, -0.2)
    for k, held, number in MATCH_HORNS:
        player(k, held, number, 0.26, 0.54, -0.45)

    def hit(x, k, b, gain, pan=0.0, loose=0.004):
        at = (k * 4 + b) * beat + loose * rng.standard_normal()
        skins.add(x, at % length, gain * rng.uniform(0.92, 1.06), pan)

    for k in range(bars):
        force = build(k)
        hit(drum(rng, 68, 1.4, 0.7, 0.08, 0.3, 1.0), k, 0, 0.55 + 0.35 * force)         # the heartbeat
        hit(drum(rng, 61, 1.2, 0.55, 0.05, 0.3, 0.95), k, 0.5, 0.36 + 0.22 * force)
        if 6 <= k < 27:                                 # low toms
            question, answer = ((2, 0.8), (3, 0.6), (3.5, 0.4)), ((1.5, 0.5), (2, 0.8), (2.5, 0.45), (3, 0.7), (3.5, 0.5))
            for b, push in answer if k % 2 else question:
                x = drum(rng, rng.choice((82, 98)), 0.8, 0.45, 0.12 + 0.2 * force, 0.2, 0.9)
                hit(x, k, b, push * (0.12 + 0.45 * force), 0.35)
        if 14 <= k < 26:                                # a side drum far down the tunnel
            for b in np.arange(0, 4, 0.25):
                accent = 1.0 if b in (0, 1.5, 3) else 0.35
                x = hit_level(burst(rng, 0.14, 900, 7000, 0.03, 0.001)) + 0.4 * drum(rng, 190, 0.14, 0.09, 0, 0.1)
                hit(x, k, b, 0.13 * accent * force ** 1.5, -0.3, 0.005)
        if k >= 16 and k % 2 == 0 and k < 27:           # kettledrums
            hit(drum(rng, note(38 if k != 20 else 41), 2.4, 1.9, 0.1, 0.05, 0.9), k, 0, 0.55 * force, -0.15)
    for i in range(40):                                 # they roll into the last chord
        hit(drum(rng, note(33), 0.9, 0.7, 0.05, 0.03, 0.9), 25, 2 + i * 0.05, 0.06 + 0.24 * (i / 40) ** 2, -0.15)
    n = samples(5)
    plate = air(rng, 5, [(0, 5200), (5, 2600)], [(0, -34), (0.03, 0), (1, -9), (5, -50)], 0.9)
    skins.add(fade(plate[:n], 0.004, 0.3), 26 * 4 * beat, 0.045, 0.2)

    x = band_.data + skins.data
    return in_room(x, rng, HALL, 0.34, 0.02, 0.02, loop=True)
