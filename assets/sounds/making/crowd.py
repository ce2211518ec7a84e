"""What the stands do in a highlight, and sing now and then during a match."""

from .tools import GOAL, REACTION, SONG, die_away, sound
from .things import skin
from .people import Person
from .stands import (
    applause, at_once, boo, call, chat, cheer, choir, clap, fingers, many, meanwhile, outcry, Stand)


@sound("effects/GoalCheer", GOAL, take=6)
def goalcheer(rng):
    """A goal: the whole ground at once, then a second wave, then applause."""
    stand = Stand(rng, 8.2)
    stand.fill(many(rng, 80, outcry, ("y eh s", "y ae", "y ey", "aa"), 0.7, [(0, 330), (0.4, 480), (1, 350)], 0.3),
               at_once(0.05, 0.12), 35, 70, 200, 1.2)
    cheers = many(rng, 200, cheer)
    stand.fill(cheers, meanwhile(0.3, 7.6), 100, 165, 270)
    stand.fill(cheers, at_once(2.4, 0.5), 12, 20, 30)
    stand.fill(many(rng, 12, fingers), meanwhile(1.2, 6), 1, 4, 10, 0.5)
    applause(stand, 130, 1.6, 8, [(1.6, -3), (3, 3), (8.2, 3)], 4.6)
    return die_away(stand.heard(), 2.6)


@sound("effects/CrowdExcited", GOAL, take=6)
def crowdexcited(rng):
    """The home end sees it go in: a short yes, whoops, quick clapping."""
    stand = Stand(rng, 5.6)
    stand.fill(many(rng, 80, outcry, ("y eh s", "y ae", "y ey"), 0.5, [(0, 330), (0.4, 480), (1, 350)], 0.3),
               at_once(0.03, 0.07), 30, 60, 200, 1.2)
    stand.fill(many(rng, 150, cheer), meanwhile(0.4, 5), 60, 130, 350)
    stand.fill(many(rng, 10, fingers), meanwhile(0.6, 3.6), 1, 4, 8, 0.5)
    applause(stand, 110, 0.6, 5.4, [(0.6, -3), (1.5, 3), (5.5, 2)], 4.8)
    return die_away(stand.heard(), 1.8)


@sound("effects/CrowdDisappointed1", REACTION, take=2)
def crowddisappointed1(rng):
    """So close: a high ooh that climbs and hangs, then claps for the try."""
    stand = Stand(rng, 3.4, echo=0.5)
    stand.fill(many(rng, 110, outcry, ("ow", "uw", "w ow", "ao", "ow n ow"), 1.0,
                    [(0, 360), (0.3, 480), (0.6, 420), (1, 280)], 0.3), at_once(0.04, 0.3), 40, 35, 40)
    stand.fill(many(rng, 30, call), meanwhile(0.9, 2.8), 4, 10, 20)
    stand.fill(many(rng, 30, chat, 0.7), meanwhile(0.7, 2.4), 8, 20, 40)
    applause(stand, 80, 0.9, 3.3, [(0.9, -3), (1.6, 3), (3.4, 0)])
    return die_away(stand.heard(), 1.3)


@sound("effects/CrowdDisappointed2", REACTION, take=1)
def crowddisappointed2(rng):
    """A sitter missed: a deep groan that slides down and dies in muttering."""
    stand = Stand(rng, 3.6, echo=0.5)
    stand.fill(many(rng, 110, outcry, ("ow", "ao", "n ow", "aa n ow"), 1.3,
                    [(0, 330), (0.15, 400), (0.5, 300), (1, 180)], 0.12), at_once(0.04, 0.3), 40, 35, 40)
    stand.fill(many(rng, 30, call), meanwhile(0.9, 3), 4, 10, 20)
    stand.fill(many(rng, 60, chat, 0.6), meanwhile(0.6, 2.8), 14, 40, 80)
    return die_away(stand.heard(), 1.4)


@sound("effects/CrowdDisappointed3", REACTION, take=2)
def crowddisappointed3(rng):
    """Hands on heads: an ah, a long falling ow, and everybody has a word to say."""
    stand = Stand(rng, 3.5, echo=0.5)
    stand.fill(many(rng, 110, outcry, ("aa", "ae", "aa ow", "aa y aa"), 1.0,
                    [(0, 360), (0.15, 470), (0.4, 430), (1, 230)], 0.35), at_once(0.04, 0.25), 40, 35, 40)
    stand.fill(many(rng, 50, call), meanwhile(0.8, 3), 8, 18, 30)
    stand.fill(many(rng, 30, chat, 0.7), meanwhile(0.8, 2.6), 8, 20, 40)
    return die_away(stand.heard(), 1.3)


@sound("effects/CrowdAngry", REACTION)
def crowdangry(rng):
    """Boos from all sides, shrill whistling, a few who shout at the referee."""
    stand = Stand(rng, 5.4)
    stand.fill(many(rng, 130, boo), meanwhile(0.02, 4.4), 70, 110, 180)
    stand.fill(many(rng, 50, call), meanwhile(0.1, 4.4), 12, 30, 60)
    stand.fill(many(rng, 24, fingers), meanwhile(0.1, 4.4), 3, 10, 24, 0.5)
    return die_away(stand.heard(), 1.7)


def in_time(stand, people, beats, beat, begin, near=9, far=80, gain=1.0, join=0.0):
    """People clap together, as well as they hear each other. beats: where, counted in
    beats; join: seconds over which they fall in."""
    rng = stand.rng
    for _ in range(people):
        who = Person.any(rng, near=near, far=far)
        habit = 0.03 * who.late - 0.8 * who.metres / 340
        from_when = begin + rng.uniform(0, join) if join else begin - 1
        for b in beats:
            at = begin + b * beat + habit + 0.018 * rng.standard_normal()
            if at > from_when and rng.random() > 0.05:
                clap(stand, who, max(0, at), gain)


@sound("effects/Crowdclaps", SONG)
def crowdclaps(rng):
    """The stand claps a rhythm: long, long, short short short; then breaks up."""
    stand = Stand(rng, 7.4)
    beat = 0.5
    beats = [4 * k + b for k in range(3) for b in (0, 1, 2, 2.5, 3)]
    in_time(stand, 240, beats, beat, 0.0, join=1.6)
    applause(stand, 80, 0, 7.2, [(0, -2), (7.2, -2)])       # some never find the beat

    hey = many(rng, 50, outcry, ("hh ey",), 0.5, [(0, 240), (0.2, 330), (1, 240)])
    stand.fill(hey, at_once(6.0, 0.05), 15, 40, 60)
    applause(stand, 90, 6.1, 7.3, [(6, -4), (7.3, -8)])
    return die_away(stand.heard(), 1.2)


@sound("effects/Crowdchants", SONG, take=4)
def crowdchants(rng):
    """The home end's chant: three short, one long, and two claps for an answer."""
    stand = Stand(rng, 7.6)
    beat = 0.46
    line = ((0, 0.5, 59, "m ah n"), (0.5, 0.5, 59, "aa n"), (1, 0.5, 62, "y uw"), (1.5, 1.5, 57, "w ey"))
    last = ((0, 0.5, 59, "m ah n"), (0.5, 0.5, 59, "aa n"), (1, 0.5, 62, "y uw"), (1.5, 2.3, 64, "w ey"))
    tune = [(4 * k + b, l, n, w) for k in range(3) for b, l, n, w in (last if k == 2 else line)]
    choir(stand, tune, beat, bawl=1)
    in_time(stand, 170, (3, 3.5, 7, 7.5, 11.5, 12, 12.5), beat, 0.05, gain=0.9)
    stand.fill(many(rng, 30, chat), meanwhile(0, 6), 3, 20, 60, 0.5)
    return die_away(stand.heard(), 1.3)


@sound("effects/CrowdLa", SONG)
def crowdla(rng):
    """A song without words, swaying along the stand."""
    stand = Stand(rng, 7.8)
    tune = ((0, 1, 57, "l aa"), (1, 1, 61, "l aa"), (2, 0.5, 59, "l aa"), (2.5, 0.5, 57, "l aa"), (3, 1, 54, "l aa"),
            (4, 1, 56, "l aa"), (5, 1, 59, "l aa"), (6, 0.5, 57, "l aa"), (6.5, 0.5, 56, "l aa"), (7, 1, 52, "l aa"),
            (8, 1, 54, "l aa"), (9, 1, 56, "l aa"), (10, 2.4, 57, "l aa"))
    choir(stand, [(b, l, n + 3, w) for b, l, n, w in tune], 0.52, women=0.3)
    return die_away(stand.heard(), 1.2)


@sound("effects/CrowdDrums", SONG)
def crowddrums(rng):
    """The supporters' drums: a bass drum, two side drums, shouts on the last beat."""
    stand = Stand(rng, 7.4)
    beat = 0.545
    big = Person(1, 1, False, 0, 0, 17, -0.2, 0)
    small = Person(1, 1, False, 0, 0, 20, 0.3, 0)
    for b in range(12):
        for where, push in ((0, 1.0), (0.75, 0.55)) if b % 4 != 3 else ((0, 1.0), (0.5, 0.9)):
            at = (b + where) * beat + 0.008 * abs(rng.standard_normal())
            x = skin(rng, 72, 0.9, 0.6, 0.004)
            stand.add(x, at, big, 48.0 * push * rng.uniform(0.9, 1.05), voice=False)
        for where, push in ((0, 0.45), (0.25, 0.3), (0.5, 1.0), (0.75, 0.6 if b % 2 else 0.3)):
            for player in range(2):
                at = (b + where) * beat + 0.012 * abs(rng.standard_normal())
                x = skin(rng, 190 + 22 * player, 0.35, 0.16, 0.0012, 0.6)
                stand.add(x, at, small, 36.0 * push * rng.uniform(0.75, 1.1), voice=False)
    choir(stand, [(4 * k + 3, 0.6, 62, "hh ey") for k in range(3)], beat, bawl=1)
    in_time(stand, 80, [b for b in range(12) if b % 2], beat, 0.05, gain=0.4)
    return die_away(stand.heard(), 0.9)
