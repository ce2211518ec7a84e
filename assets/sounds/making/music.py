"""Music for the office and for the way to the pitch, as loops."""

import numpy as np

from .tools import HALL, MUSIC, OFFICE, RATE, band, fade, hit_level, in_room, samples, sound, Track
from .things import air, bar, brass, burst, drum, note


def epiano(rng, number, seconds, touch):
    """An electric piano: a little hammer, a steel tine, a tone bar. seconds is how
    long the key is held; touch 0 to 1."""
    f = note(number)
    n = samples(seconds + 0.5)
    t = np.arange(n) / RATE
    w = 2 * np.pi * f * t
    growl = 0.45 + (0.5 + 2.6 * touch) * np.exp(-t / 0.7)
    x = np.sin(w + growl * np.sin(w))                    # no phase here: it would add a direct current
    x += 0.10 * touch * np.sin(2 * w) * np.exp(-t / 0.7)
    tine = f * 7.08 if f * 7.08 < 9000 else f * 3.98
    x += 0.20 * (0.2 + touch) * np.sin(2 * np.pi * tine * t) * np.exp(-t / 0.22)
    x *= np.exp(-t * (0.35 + f / 900)) * np.minimum(1, t / 0.0025)
    x *= np.where(t < seconds, 1, np.exp(-(t - seconds) / 0.09))
    x += 0.02 * touch * burst(rng, seconds + 0.5, 250, 1400, 0.008)[:n]
    return fade(x, 0, 0.05) * (0.25 + 0.75 * touch)


def bass(rng, number, seconds, touch):
    """A double bass, plucked with the soft of the finger."""
    f = note(number)
    n = samples(seconds + 0.35)
    t = np.arange(n) / RATE
    slide = f * t + f * 0.006 * 0.05 * (1 - np.exp(-t / 0.05))
    x = np.zeros(n)
    for h, strength, ring in ((1, 1, 1.5), (2, 0.55, 0.9), (3, 0.28, 0.5), (4, 0.13, 0.3), (5, 0.07, 0.2)):
        x += strength * np.sin(2 * np.pi * h * slide + 0.4 * h) * np.exp(-t / ring)
    x *= np.minimum(1, t / 0.012) * np.where(t < seconds, 1, np.exp(-(t - seconds) / 0.07))
    x += 0.05 * burst(rng, seconds + 0.35, 300, 1500, 0.012, 0.004)[:n]
    return fade(x, 0, 0.03) * touch


def brush_sweep(rng, seconds):
    """A brush drawn over the skin of a side drum."""
    shape = [(0, -40), (seconds * 0.35, -4), (seconds * 0.6, 0), (seconds, -40)]
    return air(rng, seconds, [(0, 2600), (seconds * 0.6, 4300), (seconds, 3000)], shape, 0.8)


def brush_tap(rng):
    """The brush let fall on it."""
    x = hit_level(burst(rng, 0.22, 1300, 8000, 0.028, 0.004))
    return x + 0.35 * drum(rng, 185, 0.22, 0.12, 0, 0.1, 0.9)


# Chords for the office: notes of the right hand, and the bass.
CHORDS = {
    "Dmaj9": ((54, 57, 61, 64), 38), "Bm11": ((57, 62, 64, 66), 35), "Gmaj9": ((54, 57, 59, 62), 43),
    "A13sus": ((55, 59, 62, 66), 33), "F#m7": ((57, 61, 64, 66), 42), "Bm9": ((54, 57, 61, 62), 35),
    "Em9": ((55, 59, 62, 66), 40), "Gm69": ((55, 58, 62, 64), 43), "Em11": ((57, 59, 62, 67), 40),
    "A7b9": ((55, 58, 61, 64), 33), "D/F#": ((57, 62, 64, 69), 42), "Bbmaj7": ((57, 60, 62, 65), 34),
    "Cmaj9": ((55, 59, 62, 64), 36),
}
OFFICE_BARS = ("Dmaj9 Bm11 Gmaj9 A13sus F#m7 Bm9 Em9 A13sus "
               "Dmaj9 Bm11 Gmaj9 Gm69 D/F# Bm9 Em11 A7b9 "
               "Gmaj9 D/F# Em9 Dmaj9 Bbmaj7 Cmaj9 Em11 A13sus").split()
# What the right hand says now and then: (bar, beat, beats held, note).
OFFICE_TUNE = (
    (2, 2.5, 0.5, 74), (2, 3, 1.5, 78), (3, 1.5, 2, 76),
    (6, 1.5, 0.5, 71), (6, 2, 0.5, 74), (6, 2.5, 2.3, 69),
    (8, 2, 0.7, 69), (8, 3, 1.8, 73), (10, 1.5, 0.5, 78), (10, 2, 0.5, 76), (10, 2.5, 2.2, 74), (11, 2.5, 2, 70),
    (13, 3, 0.6, 73), (13, 3.67, 2.2, 71),
    (16, 2, 0.5, 71), (16, 2.5, 0.5, 74), (16, 3, 2.5, 81), (18, 1, 0.6, 78), (18, 1.67, 0.6, 76),
    (18, 2.33, 1.5, 74),
    (20, 2, 0.7, 69), (20, 3, 0.9, 72), (21, 2.5, 0.6, 71), (21, 3.33, 2.4, 74),
)

# The second time round another hand answers, with soft mallets.
OFFICE_ANSWER = (
    (1, 3, 0.5, 66), (1, 3.5, 0.5, 69), (2, 0, 2, 71), (3, 2, 1.5, 66),
    (5, 2, 0.5, 73), (5, 2.5, 0.5, 74), (5, 3, 1, 76), (6, 0, 2, 74), (7, 2, 2, 71),
    (9, 2.5, 0.5, 69), (9, 3, 0.5, 71), (9, 3.5, 0.5, 73), (10, 0, 2.5, 74), (11, 1, 2.5, 70),
    (13, 2, 1, 69), (14, 0, 2, 67), (15, 1, 2, 64),
    (17, 3, 0.5, 74), (17, 3.5, 0.5, 76), (18, 0, 2.5, 78), (19, 1, 2, 76),
    (20, 1, 1.5, 77), (21, 1, 1.5, 76), (22, 1, 1, 74), (22, 2.5, 1.5, 71), (23, 2, 2, 69),
)


@sound("music/office", MUSIC, loop=True, quality=5)
def office(rng):
    """Afternoon at the club: an electric piano with time to spare, a soft bass,
    brushes. D major, 72 beats a minute. The 24 bars are played three times and never
    alike, four minutes in all: the tune; an answer on soft mallets; and a rest, in
    which the piano is alone for a while. So it can run for an evening."""
    beat = 60 / 72
    form = len(OFFICE_BARS)
    rounds = 3
    length = rounds * form * 4 * beat
    keys, low, skins, mallets = (Track(length, 2, loop=True) for _ in range(4))

    def swing(b):                                       # the second half of a beat comes late
        whole = np.floor(b)
        return whole + (0.62 if abs(b - whole - 0.5) < 0.01 else b - whole)

    def when(bar, b, loose=0.008):
        return ((bar * 4 + swing(b)) * beat + loose * rng.standard_normal()) % length

    rhythms = (((0, 3.8),), ((0, 2.3), (2.5, 1.4)), ((0, 3.9),),            # (beat, beats held)
               ((0, 1.3), (1.5, 2.4)), ((0.5, 3.3),), ((0, 3.3), (3.5, 0.45)))
    last = -1
    for bar_ in range(rounds * form):
        turn, k = divmod(bar_, form)
        chord, root = CHORDS[OFFICE_BARS[k]]
        after = CHORDS[OFFICE_BARS[(k + 1) % form]][1]
        alone = turn == 2 and k < 8                     # the piano by itself
        quiet = alone or (turn == 1 and k < 4) or (turn == 2 and k < 12)
        if turn == 1 and chord[-1] + 2 <= chord[0] + 12 <= 69: # the same chord, the other way up
            chord = chord[1:] + (chord[0] + 12,)
        last = int(rng.choice([r for r in range(6) if r != last]))
        for b, held in rhythms[0 if alone and k % 2 == 0 else last]:
            start, touch = when(bar_, b), rng.uniform(0.30, 0.42) - (0.08 if b else 0) - 0.04 * quiet
            roll = 0.045 if alone and b == 0 else 0.011 # never quite together
            for i, number in enumerate(chord):
                out = epiano(rng, number, held * beat, touch * rng.uniform(0.85, 1.1))
                keys.add(out, (start + roll * i * rng.uniform(0.5, 1.5)) % length, 0.30, (number - 62) / 18)
        if alone:                                       # the left hand takes the bass
            keys.add(epiano(rng, root + 12, 3.6 * beat, 0.3), when(bar_, 0), 0.34, -0.3)
            continue
        low.add(bass(rng, root, 2.2 * beat, 0.8), when(bar_, 0), 0.20)
        if k % 4 in (1, 3):
            low.add(bass(rng, root + 7 if root < 38 else root - 5, 0.9 * beat, 0.5), when(bar_, 2.5), 0.19)
        if k % 2 and not quiet:
            low.add(bass(rng, after + (1 if rng.random() < 0.4 else -2), 0.42 * beat, 0.45), when(bar_, 3.5), 0.19)
        for b in (0, 2):
            skins.add(brush_sweep(rng, 1.9 * beat), when(bar_, b, 0.012), 0.034 * rng.uniform(0.8, 1.1), -0.25)
        if quiet:
            continue
        for b in (1, 3):
            skins.add(brush_tap(rng), when(bar_, b, 0.009), 0.15 * rng.uniform(0.7, 1.15), 0.12)
        if k % 4 == 3:
            skins.add(brush_tap(rng), when(bar_, 3.5, 0.009), 0.07, 0.12)
        skins.add(drum(rng, 62, 0.4, 0.28, 0.02, 0.15, 0.5), when(bar_, 0, 0.006), 0.14)
    for k, b, held, number in OFFICE_TUNE:
        keys.add(epiano(rng, number, held * beat, rng.uniform(0.34, 0.5)), when(k, b, 0.012), 0.34, 0.25)
        if k >= 12:                                     # the third time only its second half, from further off
            mallets.add(bar(number, 2.4, 2.2, 0.10), when(2 * form + k, b, 0.012), 0.075, -0.2)
    for k, b, held, number in OFFICE_ANSWER:
        mallets.add(bar(number, 2.4, 2.2, 0.10), when(form + k, b, 0.012), 0.10 * rng.uniform(0.8, 1.1), 0.2)

    # The piano's slow left-right shimmer: whole turns, so that the loop closes.
    turns = 2 * np.pi * np.arange(keys.n) / keys.n * round(length * 1.1)
    keys.data *= 1 + 0.18 * np.stack([np.sin(turns), -np.sin(turns)])
    x = keys.data + low.data + skins.data + mallets.data
    small = {k: v * 2.2 for k, v in OFFICE.items()}
    x = in_room(x, rng, small, 0.24, 0.008, loop=True)
    ring = np.pad(x, ((0, 0), (RATE, 0)), mode="wrap")  # an old loudspeaker rounds the top off
    return np.stack([band(c, None, 7500, 1)[RATE:] for c in ring])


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
