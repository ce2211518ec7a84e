"""Music for the office and for the way to the pitch, as loops."""

from itertools import combinations

import numpy as np

from .players import glue, line, pitch, stage
from .things import air
from .tools import HALL, MUSIC, RATE, Track, band, db, in_room, sound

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


# Match day's lines, eight bars each: the chords and their basses, and the horns' song.
MATCH = (
    # the heart, and a call from far away
    ("Dm Dm Bb/d Bb/d Gm/d Gm/d Dm Dm", "4 | 2 d4/1 a4/1 | f4/3 1 | 4 | 2 d4/1 bb4/1 | g4/3 1 | 4 | 4"),
    # the song, softly
    ("Dm Bb Gm/bb A Dm F Bb C",
     "d4/3 e4/1 | f4/2 a4/2 | g4/3 f4/1 | e4/4 | f4/3 g4/1 | a4/2 c5/2 | bb4/2 a4/2 | g4/3 1"),
    # the first wave
    ("Dm Bb/d F C/e Gm Dm/f Gm A",
     "a4/3 g4/1 | f4/2 d4/2 | c5/3 a4/1 | g4/4 | bb4/3 a4/1 | a4/2 d5/2 | bb4/2 g4/2 | a4/3 1"),
    # quiet, and a little sun
    ("Dm Dm Bb Bb F F C C", "4 | 2 d4/1 a4/1 | f4/3 1 | 4 | 2 f4/1 c5/1 | a4/3 1 | 4 | g4/3 1"),
    # the song, with everybody
    ("Dm Bb Gm/bb A Dm F Bb C",
     "d4/3 e4/1 | f4/2 a4/2 | g4/3 f4/1 | e4/4 | f4/3 g4/1 | a4/2 c5/2 | bb4/2 a4/2 | g4/4"),
    # the second wave, and down again
    ("Dm Bb/d F C/e Gm Dm Gm Asus",
     "a4/3 g4/1 | f4/2 d4/2 | c5/3 a4/1 | g4/4 | bb4/3 a4/1 | d5/4 | 4 | 4"),
    # the basses climb the stairs to the pitch
    ("Dm C/e F Gm F/a Bb C A/c#",
     "f4/3 e4/1 | g4/3 f4/1 | a4/3 g4/1 | bb4/3 a4/1 | c5/3 a4/1 | d5/3 bb4/1 | e5/3 c5/1 | e5/4"),
    # light, and the heart again
    ("D Bb C D Gm/d Dm Bb/d Dm", "d5/4 | f5/3 d5/1 | e5/3 c5/1 | d5/4 | bb4/4 | a4/3 1 | 4 | 4"),
)
# How much everybody gives, from bar to bar.
MATCH_FORCE = ((0, 0.14), (8, 0.27), (16, 0.42), (21, 0.62), (22, 0.58), (24, 0.22), (31, 0.3), (40, 0.65), (45, 0.8),
               (46, 0.6), (48, 0.35), (55.9, 0.95), (56, 1), (59.5, 0.9), (62, 0.3), (64, 0.14))
MATCH_SEATS = {                                         # as in the office
    "horns": ((17, 60), -5, -0.35, 100, 7000), "low horns": ((17, 60), -14, 0.3, 80, 5000),
    "trombones": ((17, 61), -8, 0.1, 45, 4000), "violins": ((21, 49), -14, -0.3, 200, 7000),
    "violas": ((31, 49), -13, 0.2, 90, 5000), "basses": ((51, 49), -6, 0.35, 38, 2500),
    "plucked": ((40, 45), 4, -0.15, 90, 6000), "heart": ((0, 116), 5, 0, 80, 3000),
    "toms": ((0, 117), 6, 0.25, 50, 4000), "kettledrums": ((0, 47), 0, -0.25, 50, 4000),
    "drums": ((128, 48), 3, -0.1, 35, 7000), "cymbal": ((128, 58), 7, 0.2, 300, 9000),
}


@sound("music/matchday", MUSIC, loop=True, quality=4)
def matchday(rng):
    """Down the tunnel: a heart that beats, low brass and drums that gather, in three waves."""
    beat = 60 / 84
    bars = 8 * len(MATCH)
    length = bars * 4 * beat
    parts = {who: [] for who in MATCH_SEATS}
    force = lambda k: float(np.interp(k % bars, *zip(*MATCH_FORCE)))

    def note(who, b, held, number, touch, loose=0.008):
        start = max(0, b * beat + loose * rng.standard_normal())
        parts[who].append((start, held * beat, number, touch * rng.uniform(0.94, 1.06)))

    for i, (chords, tune) in enumerate(MATCH):
        song = line(tune)
        chords = list(layout(chords))
        voices = hands(chords, song, 57, 48, 67)
        lows = [38 + (chord(name)[0] - 2) % 12 for _, _, name in chords]        # from D up to C sharp
        deep = [[low - 12 * (low > 43)] for low in lows]
        for j, (hand, low) in enumerate(zip(voices, lows)):
            b, f = 32 * i + 4 * j, force(8 * i + j + 0.5)
            if f > 0.17:                                # plucked, they answer the heart, and later run along
                for s in range(8) if f > 0.4 else (4, 5, 6):
                    note("plucked", b + s / 2, 0.5, hand[(0, 1, 2, 1)[s % 4]], 0.36 + 0.25 * f - 0.06 * (s % 2))
            if f > 0.35:
                note("trombones", b, 3.8, low, 0.5, 0.012)
            if f > 0.45:
                for number in hand:
                    note("low horns", b, 3.7, number, 0.5, 0.012)
            if f > 0.5 and low < 43:
                note("kettledrums", b, 4, low, 0.3 + 0.35 * f)
        for who, bowed in ("violas", voices), ("basses", deep):
            for k, held, number in tied(bowed):
                note(who, 32 * i + 4 * k, 4 * held, number, 0.5, 0.015)
        for b, held, number in song:
            note("horns", 32 * i + b, held * 0.96, number, 0.5, 0.012)
            if i > 5:
                note("violins", 32 * i + b, held, number, 0.5, 0.02)

    for k in range(bars):
        b, f = 4 * k, force(k)
        for start in (0, 2) if f > 0.4 else (0,):       # the heart; it beats faster the nearer they come
            note("heart", b + start, 1, 57, 0.5 + 0.2 * f - 0.05 * start)
            note("heart", b + start + 0.5, 1, 54, 0.38 + 0.18 * f - 0.05 * start)
        if f > 0.4:
            question, answer = {2: 0.8, 3: 0.6, 3.5: 0.4}, {1.5: 0.5, 2: 0.8, 2.5: 0.45, 3: 0.7, 3.5: 0.5}
            for start, push in (answer if k % 2 else question).items():
                note("toms", b + start, 1, int(rng.choice((40, 45))), push * (0.25 + 0.6 * f))
        if f > 0.6:                                     # a side drum far down the tunnel
            for j in range(16):
                note("drums", b + j / 4, 0.2, 38, (0.5 if j in (0, 6, 12) else 0.25) * (0.3 + 0.6 * f), 0.005)
        if f > 0.75 and k % 2 == 0:
            note("drums", b, 3, 36, 0.4 + 0.2 * f)
    for k, beats in (44, 2), (56, 4):                   # the kettledrums roll up to the crests
        for j in range(beats * 9):
            note("kettledrums", 4 * k - beats + j / 9, 0.3, 38, 0.12 + 0.4 * (j / beats / 9) ** 1.5, 0.004)
    note("cymbal", 4 * 44, 6, 70, 0.25)
    note("cymbal", 4 * 56, 8, 70, 0.36)

    steps = np.arange(0, bars * 4, 0.25)                # everybody breathes in and out with each pair of bars
    breath = [(b * beat, 0.38 + 0.42 * force(b / 4) + 0.05 * np.sin(np.pi * (b % 8) / 8)) for b in steps]
    breath += [(length + s, v) for s, v in breath[:60]]
    blown = {who: parts.pop(who) for who in ("horns", "low horns", "trombones")}
    brass = stage(MATCH_SEATS, blown, length, dict.fromkeys(blown, breath))
    dark = np.stack([band(np.pad(c, (RATE, 0), mode="wrap"), None, 700, 1)[RATE:] for c in brass])
    shine = np.interp(np.arange(brass.shape[1]) / RATE / beat / 4, *zip(*MATCH_FORCE))
    x = dark + (0.3 + 1.2 * shine) * (brass - dark)     # brass shines only when it is blown hard
    x = x + stage(MATCH_SEATS, parts, length, dict.fromkeys(("violins", "violas", "basses"), breath))
    return glue(in_room(x, rng, HALL, 0.3, 0.02, 0.02, loop=True))
