"""What the stands do in a highlight, and sing now and then during a match."""

import numpy as np

from .tools import GOAL, REACTION, SONG, die_away, level, sound
from .things import air, drum, note
from .voices import Person
from .stands import applause, boo, clap, groan, mutter, shouts, Stand, trample, whistlers


@sound("effects/GoalCheer", GOAL)
def goalcheer(rng):
    """A goal: the whole ground at once, then a second wave, then applause."""
    stand = Stand(rng, 8.2)
    words = ("i-e-ae", "ae", "a", "aw", "e-er", "o", "ae-a")
    stand.shout(430, lambda rng, who: shouts(rng, who, 0.02 + 0.20 * abs(who.late), rng.uniform(4.2, 6.6), 285,
                                             words, (1.2, 2.6)), strain=0.8)
    stand.shout(10, lambda rng, who: shouts(rng, who, 0.05 + 0.15 * abs(who.late), rng.uniform(2.5, 5), 300,
                                            ("e-ae", "ae", "aw", "i-e"), (0.5, 1.8)), strain=0.8, near=5, far=10)
    stand.shout(90, lambda rng, who: shouts(rng, who, 1.6 + 0.3 * abs(who.late), 5.5, 300,
                                            ("a", "ay-i"), (0.5, 1.2), 1), strain=0.9, near=8, far=40)
    applause(stand, 170, 1.6, 7.6, [(1.6, -12), (3, 0), (8, -3)])
    whistlers(stand, 14, 1.2, 6.0)
    x = stand.heard()
    x += 0.16 * level(x) * trample(rng, 8.2, [(0, -20), (0.4, 0), (4, -4), (8.2, -25)])
    return die_away(x, 2.6)


@sound("effects/CrowdExcited", GOAL)
def crowdexcited(rng):
    """The home end sees it go in: a short yes, whoops, quick clapping."""
    stand = Stand(rng, 5.6)
    stand.shout(260, lambda rng, who: shouts(rng, who, 0.06 * abs(who.late), rng.uniform(1.8, 4.2), 310,
                                             ("e-e-i", "u-i", "e-a", "i-a", "ay"), (0.45, 1.3), 0, 2.2),
                women=0.35, strain=0.8, far=60)
    stand.shout(9, lambda rng, who: shouts(rng, who, 0.1 * abs(who.late), rng.uniform(1.5, 3.5), 320,
                                           ("e-i", "u-i", "ae"), (0.35, 1.0)), women=0.4, strain=0.8, near=5, far=10)
    applause(stand, 260, 0.7, 5.3, [(0.7, -6), (1.5, 3), (5.5, 1)], 4.8)
    whistlers(stand, 12, 0.6, 3.6, 1900, 3300, 0.4)
    return die_away(stand.heard(), 1.8)


@sound("effects/CrowdDisappointed1", REACTION)
def crowddisappointed1(rng):
    """So close: a high ooh that climbs and hangs, then claps for the try."""
    stand = groan(rng, 330, 3.4, [(0, 205), (0.22, 330), (0.5, 315), (1, 215)],
                  [(0, "u"), (0.3, "u"), (0.6, "o"), (1, "u")], length=1.5, together=0.06, strain=0.55, women=0.3)
    applause(stand, 130, 1.2, 3.2, [(1.2, -3), (1.8, 6), (3.2, 1)])
    mutter(stand, 50, 1.2, 3.3, -10)
    return die_away(stand.heard(), 1.3)


@sound("effects/CrowdDisappointed2", REACTION)
def crowddisappointed2(rng):
    """A sitter missed: a deep groan that slides down and dies in muttering."""
    stand = groan(rng, 330, 3.6, [(0, 235), (0.12, 255), (0.5, 175), (1, 112)],
                  [(0, "a"), (0.2, "aw"), (0.6, "o"), (1, "o")], length=1.9, together=0.10, strain=0.45, women=0.12)
    mutter(stand, 110, 1.3, 3.5, -7, 125)
    return die_away(stand.heard(), 1.4)


@sound("effects/CrowdDisappointed3", REACTION)
def crowddisappointed3(rng):
    """Hands on heads: air through the teeth, a short ah, then a long falling ow."""
    stand = groan(rng, 300, 3.5, [(0, 250), (0.1, 300), (0.35, 290), (1, 150)],
                  [(0, "e"), (0.12, "a"), (0.5, "a"), (0.8, "u"), (1, "u")],
                  length=1.35, together=0.16, strain=0.62, women=0.35)
    stand.shout(120, lambda rng, who: shouts(rng, who, 1.25 + 0.25 * abs(who.late), 2.2, 215, ("aw-o", "uh", "o-i"),
                                             (0.3, 0.7), -5), strain=0.6)
    teeth = air(rng, 0.5, [(0, 5200), (0.3, 3900), (0.5, 3000)], [(0, -30), (0.1, 0), (0.2, -6), (0.5, -45)], 0.4)
    x = stand.heard()
    x[:len(teeth)] += 0.22 * np.max(np.abs(x)) / 3 * teeth
    return die_away(x, 1.3)


@sound("effects/CrowdAngry", REACTION)
def crowdangry(rng):
    """Boos from all sides, shrill whistling, a few who shout at the referee."""
    stand = Stand(rng, 5.4)
    stand.shout(330, lambda rng, who: boo(rng, who, 0.02, rng.uniform(2.6, 4.0)), women=0.15, strain=0.75)
    stand.shout(70, lambda rng, who: shouts(rng, who, rng.uniform(0, 1.2), 3.8, 265, ("o-i", "ay", "a-a", "uh-e"),
                                            (0.25, 0.6), 2, 0.5), women=0.15, strain=0.9, far=45)
    whistlers(stand, 34, 0.15, 4.0, 2100, 3300, 0.55)
    return die_away(stand.heard(), 1.7)


def in_time(stand, people, beats, beat, begin, near=9, far=45, loose=0.017, gain=1.0, join=0.0):
    """People clap together. beats: where, counted in beats; loose: how far off a
    person is, in seconds; join: seconds over which they fall in."""
    rng = stand.rng
    for _ in range(people):
        who = Person.any(rng, near=near, far=far)
        habit = loose * who.late
        from_when = begin + rng.uniform(0, join) if join else begin - 1
        for b in beats:
            at = begin + b * beat + habit + 0.011 * rng.standard_normal()
            if at > from_when and rng.random() > 0.05:
                clap(stand, who, max(0, at), gain)


@sound("effects/Crowdclaps", SONG)
def crowdclaps(rng):
    """The stand claps a rhythm: long, long, short short short; then breaks up."""
    stand = Stand(rng, 7.4, echo=0.5, throng=0.4, blur=0.05)
    beat = 0.5
    beats = [4 * k + b for k in range(3) for b in (0, 1, 2, 2.5, 3)]
    in_time(stand, 240, beats, beat, 0.0, join=1.6)

    def hey(rng, who):
        f = who.pitch
        yield (6.0 + 0.05 * abs(who.late), 0.55, [(0, 220 * f), (0.1, 300 * f), (0.55, 220 * f)],
               [(0, "ay"), (0.3, "i"), (0.55, "i")], [(0, -35), (0.05, 0), (0.3, -3), (0.55, -45)])
    stand.shout(110, hey, far=45, gain=0.45)
    applause(stand, 90, 6.1, 7.3, [(6, -4), (7.3, -8)])
    return die_away(stand.heard(), 1.2)


# Sung syllables: how they start, and the vowel that is held.
SUNG = {"la": ("l", "ah"), "oh": ("-", "o"), "hey": ("-", "ay"), "na": ("n", "a"), "we": ("w", "i"),
        "way": ("w", "ay"), "on": ("uh", "aw"), "mun": ("m", "uh"), "you": ("r", "u"), "ah": ("-", "a")}


def sung(rng, who, tune, beat, begin):
    """One person's way through a tune: (beat, beats long, note, syllable). Nobody
    is quite in time or quite in tune, and a few are far off."""
    miss = rng.normal(0, 42) + (rng.uniform(-330, 330) if rng.random() < 0.14 else 0)
    octave = 2 if who.woman and rng.random() < 0.6 else 1
    late = 0.022 * who.late
    pitch, mouth, loud = [], [], [(0, -45)]
    t = 0
    for b, beats, number, word in tune:
        t = b * beat + 0.05 + 0.012 * rng.standard_normal()
        long = beats * beat * rng.uniform(0.84, 0.96)
        f = octave * note(number) * 2 ** ((miss + rng.normal(0, 14)) / 1200)
        head, vowel = SUNG[word]
        pitch += [(t, f * 0.955), (t + 0.06, f), (t + long, f * 0.992)]
        mouth += [(t - 0.035, head), (t + 0.03, vowel), (t + long, vowel)]
        loud += [(t - 0.03, -20), (t + 0.035, 0), (t + long * 0.75, -3), (t + long, -20)]
    end = t + long + 0.14
    mouth = [(max(s, 0), v) for s, v in mouth]
    loud = sorted((max(s, 0), v) for s, v in loud) + [(end, -50)]
    return [(max(0, begin + late), end, pitch, mouth, loud)]


@sound("effects/Crowdchants", SONG)
def crowdchants(rng):
    """The home end's chant: three short, one long, and two claps for an answer."""
    stand = Stand(rng, 7.6, echo=0.55, throng=0.6, blur=0.10)
    beat = 0.46
    line = ((0, 0.5, 59, "mun"), (0.5, 0.5, 59, "on"), (1, 0.5, 62, "you"), (1.5, 1.5, 57, "way"))
    last = ((0, 0.5, 59, "mun"), (0.5, 0.5, 59, "on"), (1, 0.5, 62, "you"), (1.5, 2.3, 64, "way"))
    tune = [(4 * k + b, l, n, w) for k in range(3) for b, l, n, w in (last if k == 2 else line)]
    stand.shout(330, lambda rng, who: sung(rng, who, tune, beat, 0.0), women=0.18, strain=0.75, far=50)
    in_time(stand, 170, (3, 3.5, 7, 7.5, 11.5, 12, 12.5), beat, 0.05, gain=0.9)
    mutter(stand, 50, 0.2, 7.2, -14)
    return die_away(stand.heard(), 1.3)


@sound("effects/CrowdLa", SONG)
def crowdla(rng):
    """A song without words, swaying along the stand."""
    stand = Stand(rng, 7.8, echo=0.45, throng=0.6, blur=0.14)
    tune = ((0, 1, 57, "la"), (1, 1, 61, "la"), (2, 0.5, 59, "la"), (2.5, 0.5, 57, "la"), (3, 1, 54, "la"),
            (4, 1, 56, "la"), (5, 1, 59, "la"), (6, 0.5, 57, "la"), (6.5, 0.5, 56, "la"), (7, 1, 52, "la"),
            (8, 1, 54, "la"), (9, 1, 56, "la"), (10, 2.4, 57, "la"))
    tune = [(b, l, n + 3, w) for b, l, n, w in tune]
    stand.shout(380, lambda rng, who: sung(rng, who, tune, 0.52, 0.0), women=0.3, strain=0.55, near=5, far=45)
    return die_away(stand.heard(), 1.2)


@sound("effects/CrowdDrums", SONG)
def crowddrums(rng):
    """The supporters' drums: a bass drum, two side drums, shouts on the last beat."""
    stand = Stand(rng, 7.4, echo=0.6, throng=0.3, blur=0.05)
    beat = 0.545
    big = Person(1, 1, False, 0, 0, 0, 17, -0.2, 0)
    small = Person(1, 1, False, 0, 0, 0, 20, 0.3, 0)
    for b in range(12):
        for where, push in ((0, 1.0), (0.75, 0.55)) if b % 4 != 3 else ((0, 1.0), (0.5, 0.9)):
            at = (b + where) * beat + 0.008 * abs(rng.standard_normal())
            x = drum(rng, 78, 0.9, 0.55, 0.35, 0.35, 1.05)
            stand.add(x, at, big, 24.0 * push * rng.uniform(0.9, 1.05), voice=False)
        for where in ((0, 0.5, 0.75) if b % 2 else (0.5,)):
            for player in range(2):
                at = (b + where) * beat + 0.012 * abs(rng.standard_normal())
                x = drum(rng, 196 + 22 * player, 0.35, 0.2, 0.9, 0.15, 1.2)
                stand.add(x, at, small, 11.0 * rng.uniform(0.75, 1.1), voice=False)
    tune = [(4 * k + 3, 0.6, 62, "hey") for k in range(3)]
    stand.shout(200, lambda rng, who: sung(rng, who, tune, beat, 0.0), women=0.2, strain=0.85, far=50, gain=0.22)
    in_time(stand, 80, [b for b in range(12) if b % 2], beat, 0.05, gain=0.7)
    return die_away(stand.heard(), 0.9)
