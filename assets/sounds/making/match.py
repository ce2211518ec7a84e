"""What is heard when something happens in a match."""

import numpy as np

from .tools import (
    GOAL, RATE, REACTION, STADIUM, WHISTLE, band, curve, die_away, fade, hit_level, in_room, samples,
    sound, Track, wander)
from .things import air, bar, burst, spread, struck
from .people import Person
from .stands import (
    applause, at_once, boo, call, chat, cheer, fingers, laugh, many, meanwhile, outcry, Stand)
from .ball import boot, ground, net


def referee(rng, seconds, breath=1.0):
    """The referee's whistle: two chambers, two notes close together. The pea inside
    runs round some fifty times a second and covers one hole after the other: the
    notes tremble in loudness and pitch, never twice the same. Each climbs to its place."""
    n = samples(seconds)
    t = np.arange(n) / RATE
    blow = curve([(0, 0), (0.012, 0.55), (0.035, 1), (seconds - 0.045, 0.92), (seconds - 0.004, 0), (seconds, 0)], n)
    blow = blow * (1 + 0.05 * wander(rng, n, 9))
    turns = np.cumsum(40 + 10 * np.minimum(1, t / 0.09) + 3 * wander(rng, n, 14)) / RATE
    deep = np.clip(0.60 + 0.09 * wander(rng, n, 45), 0.3, 0.9) * np.minimum(1, t / 0.035)
    x = np.zeros(n)
    for hertz, strength, behind in ((2300, 1.0, 0.0), (2447, 0.5, 0.10)):
        pea = (0.5 - 0.5 * np.cos(2 * np.pi * (turns - behind))) ** 1.6     # 1: the hole is covered
        pitch = hertz * breath * (0.8 + 0.2 * np.sqrt(np.clip(blow, 0, 1))) * (1 - 0.022 * pea)
        pitch = pitch * (1 - 0.2 * np.exp(-t / 0.03))
        pitch = pitch * (1 + 0.0022 * wander(rng, n, 160))                  # breath is not even
        phase = 2 * np.pi * np.cumsum(pitch) / RATE
        x += strength * (np.sin(phase) + 0.07 * np.sin(2 * phase + 0.5) + 0.025 * np.sin(3 * phase + 1)) * \
            (1 - deep * pea)
    hiss = band(rng.standard_normal(n), 1700, 6500, 1)
    x += 0.13 * hiss * (0.4 + deep * pea)
    return fade(x * np.clip(blow, 0, None) ** 1.3, 0.001, 0.003)


def with_crowd(whistle, crowd, share, crowd_from=0.0):
    """Lays the referee or the ball over a crowd whose peak is share of theirs."""
    n = max(len(whistle), len(crowd) + samples(crowd_from))
    out = np.zeros(n)
    out[:len(whistle)] = hit_level(whistle)
    start = samples(crowd_from)
    out[start:start + len(crowd)] += share * hit_level(crowd)
    return out


def blasts(rng, lengths, gap=0.16):
    """The referee blows: one whistle after the other, heard across the ground."""
    out = Track(sum(lengths) + gap * len(lengths) + 1.6)
    t = 0.0
    for seconds in lengths:
        out.add(referee(rng, seconds, rng.uniform(0.99, 1.01)), t)
        t += seconds + gap
    return ground(out.mono, rng, 0.14)


@sound("match/KickOff", WHISTLE, take=1)
def kickoff(rng):
    """One clear whistle; the ground wakes up."""
    stand = Stand(rng, 3.6)
    stand.fill(many(rng, 100, cheer), meanwhile(0.35, 2.2, 1.4), 25, 60, 200)
    stand.fill(many(rng, 40, call), meanwhile(0.5, 2.6), 6, 20, 40)
    applause(stand, 80, 0.5, 3.4, [(0.5, -6), (1.2, 2), (3.4, -2)])
    return die_away(with_crowd(blasts(rng, [0.72]), stand.heard(), 0.75), 1.4)


@sound("match/Shot", REACTION, take=5)
def shot(rng):
    """A hard shot, and a stand that draws breath."""
    stand = Stand(rng, 1.5, echo=0.5)
    stand.fill(many(rng, 100, outcry, ("ow", "aa", "w ow", "hh ey", "y aa"), 0.6, [(0, 290), (0.5, 390), (1, 450)]),
               at_once(0, 0.25), 35, 35, 40)
    stand.fill(many(rng, 30, call), at_once(0, 0.35), 10, 20, 30)
    return die_away(with_crowd(boot(rng, 1.25), stand.heard(), 0.6, 0.03), 0.6)


@sound("match/Goal", GOAL, take=4)
def goal(rng):
    """The net, and the roar."""
    stand = Stand(rng, 6.28)
    stand.fill(many(rng, 80, outcry, ("y eh s", "y ae", "aa", "ae"), 0.8, [(0, 330), (0.4, 490), (1, 360)], 0.25),
               at_once(0.1, 0.14), 35, 70, 200, 1.2)
    stand.fill(many(rng, 180, cheer), meanwhile(0.35, 5.8), 75, 125, 210)
    stand.fill(many(rng, 10, fingers), meanwhile(1.2, 4.6), 1, 3, 7, 0.5)
    applause(stand, 90, 1.3, 6.2, [(1.3, -6), (3, 2), (6.4, 2)])
    return die_away(with_crowd(net(rng), stand.heard(), 1.9), 2.2)


@sound("match/Save", REACTION, take=1)
def save(rng):
    """Into the gloves; a sharp ooh, then applause for the keeper."""
    stand = Stand(rng, 3.2, echo=0.5)
    stand.fill(many(rng, 110, outcry, ("ow", "uw", "w ow", "ow"), 0.9, [(0, 320), (0.25, 490), (0.6, 440), (1, 290)]),
               at_once(0.04, 0.2), 40, 35, 40)
    stand.fill(many(rng, 40, cheer), meanwhile(0.9, 2.6), 5, 15, 40)
    applause(stand, 110, 0.7, 3.1, [(0.7, 0), (1.3, 6), (3.2, 4)], 4.6)
    hands = Track(0.3)
    hands.add(hit_level(burst(rng, 0.1, 260, 2100, 0.011, 0.0015)), 0, 1.0)
    hands.add(boot(rng, 0.5), 0, 0.6)
    hands.add(hit_level(burst(rng, 0.06, 600, 3500, 0.006, 0.001)), 0.045, 0.35)      # the second hand
    return die_away(with_crowd(hands.mono, stand.heard(), 0.95, 0.03), 1.2)


@sound("match/Miss", REACTION, take=5)
def miss(rng):
    """It flies past the post: a groan."""
    stand = Stand(rng, 2.9, echo=0.5)
    stand.fill(many(rng, 110, outcry, ("aa", "ow", "ao", "aa ow"), 1.1, [(0, 350), (0.15, 440), (0.5, 340), (1, 210)]),
               at_once(0.04, 0.22), 40, 35, 40)
    stand.fill(many(rng, 40, call), meanwhile(0.8, 2.4), 4, 10, 20)
    stand.fill(many(rng, 40, chat, 0.7), meanwhile(0.8, 2), 10, 25, 50)
    past = air(rng, 0.3, [(0, 1900), (0.12, 1300), (0.3, 500)], [(0, -30), (0.1, 0), (0.3, -45)], 0.4)
    return die_away(with_crowd(past, stand.heard(), 1.6, 0.06), 1.2)


@sound("match/MissLong", REACTION, take=4)
def misslong(rng):
    """High into the stand: a mocking whoa that follows the ball up and down,
    the ball on the seats, a few laughs."""
    stand = Stand(rng, 3.9, echo=0.5)
    stand.fill(many(rng, 110, outcry, ("w ow", "w aa", "ow", "ow n ow", "hh ow"), 1.1,
                    [(0, 290), (0.35, 440), (0.5, 400), (1, 230)]), at_once(0.03, 0.4), 45, 35, 40)
    stand.fill(many(rng, 50, laugh), meanwhile(1.7, 3), 12, 25, 40)
    stand.fill(many(rng, 40, call), meanwhile(1.6, 3.2), 3, 10, 20)
    seats = Track(0.7)
    for at, gain in ((0, 1), (0.19, 0.5), (0.31, 0.3)):
        seats.add(hit_level(struck(0.25, spread(rng, 140, 1500, 12, 0.09, -3), 0.004)), at, gain)
    who = Person(1, 1, False, 0, 0, 30, 0, 0)
    stand.add(seats.mono, 1.5, who, 10.0, voice=False)
    return die_away(stand.heard(), 1.3)


@sound("match/YellowCard", WHISTLE, take=2)
def yellowcard(rng):
    """A short firm whistle and an unhappy stand."""
    stand = Stand(rng, 2.7, echo=0.5)
    stand.fill(many(rng, 90, outcry, ("ow", "ao", "n ow", "ow y"), 0.8, [(0, 260), (0.3, 310), (1, 200)]),
               at_once(0, 0.25), 25, 40, 80)
    stand.fill(many(rng, 60, call), meanwhile(0.2, 2.1), 14, 30, 60)
    stand.fill(many(rng, 30, chat, 0.7), meanwhile(0.2, 1.6), 8, 20, 40)
    return die_away(with_crowd(blasts(rng, [0.36]), stand.heard(), 0.62, 0.25), 1.1)


@sound("match/RedCard", WHISTLE, take=1)
def redcard(rng):
    """Two hard whistles; one half of the ground roars, the other boos."""
    stand = Stand(rng, 4.2)
    stand.fill(many(rng, 90, boo), meanwhile(0.05, 2.6), 20, 40, 80)
    stand.fill(many(rng, 80, cheer), meanwhile(0.05, 2.8), 18, 40, 100)
    stand.fill(many(rng, 50, call), meanwhile(0.1, 3), 10, 25, 50)
    stand.fill(many(rng, 15, fingers), meanwhile(0.4, 3), 2, 5, 12, 0.5)
    return die_away(with_crowd(blasts(rng, [0.24, 0.62], 0.09), stand.heard(), 0.95, 0.4), 1.6)


@sound("match/PenaltyAwarded", WHISTLE, take=2)
def penaltyawarded(rng):
    """The whistle for the spot kick; everybody holds his breath."""
    stand = Stand(rng, 1.9, echo=0.5)
    stand.fill(many(rng, 90, outcry, ("ow", "uw", "w ow"), 0.9, [(0, 200), (0.6, 300), (1, 320)]),
               at_once(0, 0.15), 25, 40, 80)
    stand.fill(many(rng, 40, call), meanwhile(0.2, 1.5), 6, 12, 25)
    return die_away(with_crowd(blasts(rng, [0.43]), stand.heard(), 0.42, 0.1), 0.9)


@sound("match/EndHalfGood", WHISTLE)
def endhalfgood(rng):
    """Short, short, long: the half is over and the ground applauds."""
    stand = Stand(rng, 6.2)
    stand.fill(many(rng, 140, cheer), meanwhile(0.9, 5, 1.2), 25, 80, 300)
    applause(stand, 240, 0.9, 6, [(0.9, 0), (2, 7), (6.2, 7)])
    stand.fill(many(rng, 8, fingers), meanwhile(1.4, 4.4), 1, 2, 5, 0.5)
    return die_away(with_crowd(blasts(rng, [0.27, 0.27, 1.05]), stand.heard(), 1.0), 2.2)


@sound("match/EndHalfBad", WHISTLE, take=1)
def endhalfbad(rng):
    """The same whistle, and boos to send them off."""
    stand = Stand(rng, 5.8)
    stand.fill(many(rng, 120, boo), meanwhile(0.9, 4.2), 40, 60, 100)
    stand.fill(many(rng, 50, call), meanwhile(0.6, 4.4), 12, 30, 50)
    stand.fill(many(rng, 18, fingers), meanwhile(1.3, 4.4), 2, 6, 14, 0.5)
    return die_away(with_crowd(blasts(rng, [0.27, 0.27, 1.05]), stand.heard(), 1.0), 1.9)


@sound("match/Substitution", REACTION, take=4)
def substitution(rng):
    """Two notes from the loudspeakers, and clapping for the man who goes off."""
    stand = Stand(rng, 3.9)
    applause(stand, 280, 0.4, 3.8, [(0.4, -4), (1.2, 3), (3.9, 2)], 4.1)
    stand.fill(many(rng, 50, cheer), meanwhile(0.8, 3), 3, 12, 40, 0.7)
    stand.fill(many(rng, 40, chat), meanwhile(0, 2.4), 8, 20, 60, 0.7)
    chime = Track(3.9)
    for at, number in ((0, 76), (0.36, 72)):
        chime.add(bar(number, 1.5, 1.5, 0.3) + 0.3 * bar(number + 12, 1.5, 0.9, 0.2), at)
    horns = band(chime.mono, 380, 3800, 2)              # loudspeakers under a roof
    horns = in_room(horns, rng, STADIUM, 0.5, 0.05, 0.03)
    return die_away(with_crowd(horns, stand.heard(), 0.95), 1.3)
