"""What is heard when something happens in a match."""

import numpy as np

from .tools import (
    GOAL, RATE, REACTION, STADIUM, WHISTLE, band, curve, die_away, fade, hit_level, in_room, level,
    samples, sound, Track, wander)
from .things import air, bar, burst, spread, struck
from .voices import Person
from .stands import applause, boo, groan, mutter, shouts, Stand, trample, whistlers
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


@sound("match/KickOff", WHISTLE)
def kickoff(rng):
    """One clear whistle; the ground wakes up."""
    stand = Stand(rng, 3.6)
    stand.shout(190, lambda rng, who: shouts(rng, who, 0.35 + 0.25 * abs(who.late), rng.uniform(1.2, 2.2), 250,
                                             ("o-a", "ae", "aw", "ay", "e"), (0.6, 1.3), 0, 3), strain=0.65)
    applause(stand, 130, 0.5, 3.2, [(0.5, -8), (1.2, 0), (3.2, -6)])
    return die_away(with_crowd(blasts(rng, [0.72]), stand.heard(), 0.75), 1.4)


@sound("match/Shot", REACTION)
def shot(rng):
    """A hard shot, and a stand that draws breath."""
    stand = groan(rng, 210, 1.5, [(0, 190), (0.5, 270), (1, 330)], [(0, "u"), (0.5, "o"), (1, "aw")],
                  length=0.75, together=0.05, women=0.25)
    return die_away(with_crowd(boot(rng, 1.25), stand.heard(), 0.6, 0.03), 0.6)


@sound("match/Goal", GOAL)
def goal(rng):
    """The net, and the roar."""
    stand = Stand(rng, 6.4)
    stand.shout(420, lambda rng, who: shouts(rng, who, 0.10 + 0.18 * abs(who.late), rng.uniform(2.8, 4.8), 300,
                                             ("i-e-ae", "ae", "aw", "e", "ae-a", "o-er"), (1.0, 2.3)), strain=0.83)
    stand.shout(9, lambda rng, who: shouts(rng, who, 0.15 + 0.2 * abs(who.late), rng.uniform(2, 4), 310,
                                           ("i-e", "ae-a", "aw", "e"), (0.5, 1.6)), strain=0.8, near=5, far=10)
    applause(stand, 130, 1.5, 6.0, [(1.5, -10), (3, 0), (6, -4)])
    whistlers(stand, 9, 1.2, 4.4)
    x = stand.heard()
    x += 0.14 * level(x) * trample(rng, 6.4, [(0, -25), (0.5, 0), (6.4, -20)])
    return die_away(with_crowd(net(rng), x, 1.9), 2.2)


@sound("match/Save", REACTION)
def save(rng):
    """Into the gloves; a sharp ooh, then applause for the keeper."""
    stand = groan(rng, 260, 3.2, [(0, 260), (0.2, 345), (0.6, 300), (1, 220)], [(0, "o"), (0.4, "u"), (1, "u")],
                  length=0.95, together=0.06, strain=0.6, women=0.28)
    applause(stand, 220, 0.75, 3.0, [(0.75, 0), (1.3, 10), (3, 6)], 4.6)
    hands = Track(0.3)
    hands.add(hit_level(burst(rng, 0.1, 260, 2100, 0.011, 0.0015)), 0, 1.0)
    hands.add(boot(rng, 0.5), 0, 0.6)
    hands.add(hit_level(burst(rng, 0.06, 600, 3500, 0.006, 0.001)), 0.045, 0.35)      # the second hand
    return die_away(with_crowd(hands.mono, stand.heard(), 0.95, 0.03), 1.2)


@sound("match/Miss", REACTION)
def miss(rng):
    """It flies past the post: a groan."""
    stand = groan(rng, 300, 2.9, [(0, 285), (0.15, 300), (0.5, 225), (1, 150)],
                  [(0, "a"), (0.3, "aw"), (0.7, "o"), (1, "o")], length=1.3, together=0.08, strain=0.55)
    mutter(stand, 70, 1.0, 2.8, -9)
    past = air(rng, 0.3, [(0, 1900), (0.12, 1300), (0.3, 500)], [(0, -30), (0.1, 0), (0.3, -45)], 0.4)
    return die_away(with_crowd(past, stand.heard(), 1.6, 0.06), 1.2)


@sound("match/MissLong", REACTION)
def misslong(rng):
    """High into the stand: a mocking whoa that follows the ball up and down,
    the ball on the seats, a few laughs."""
    stand = groan(rng, 300, 3.9, [(0, 170), (0.38, 340), (0.55, 335), (1, 140)],
                  [(0, "w"), (0.15, "o"), (0.5, "a"), (1, "o")], length=1.75, strain=0.55, women=0.25)

    def laugh(rng, who):
        t = 1.9 + rng.uniform(0, 0.6)
        f = 230 * who.pitch
        for k in range(rng.integers(3, 7)):
            yield (t, 0.15, [(0, f), (0.15, f * 0.85)], [(0, "a"), (0.15, "uh")],
                   [(0, -40), (0.04, -4 - k), (0.08, -5 - k), (0.15, -45)])
            t += rng.uniform(0.17, 0.2)
            f *= 0.96
    stand.shout(60, laugh, strain=0.6, far=50)
    seats = Track(0.7)
    for at, gain in ((0, 1), (0.19, 0.5), (0.31, 0.3)):
        seats.add(hit_level(struck(0.25, spread(rng, 140, 1500, 12, 0.09, -3), 0.004)), at, gain)
    who = Person(1, 1, False, 0, 0, 0, 30, 0, 0)
    stand.add(seats.mono, 1.5, who, 70.0, voice=False)
    return die_away(stand.heard(), 1.3)


@sound("match/YellowCard", WHISTLE)
def yellowcard(rng):
    """A short firm whistle and an unhappy stand."""
    stand = groan(rng, 190, 2.7, [(0, 215), (0.3, 225), (1, 150)], [(0, "o"), (0.5, "o"), (1, "u")],
                  length=0.9, together=0.22, women=0.15, loud=-2)
    mutter(stand, 120, 0.5, 2.6, -4)
    return die_away(with_crowd(blasts(rng, [0.36]), stand.heard(), 0.62, 0.25), 1.1)


@sound("match/RedCard", WHISTLE)
def redcard(rng):
    """Two hard whistles; one half of the ground roars, the other boos."""
    stand = Stand(rng, 4.2)
    stand.shout(210, lambda rng, who: boo(rng, who, 0.1, rng.uniform(1.8, 2.8)), women=0.15, strain=0.8)
    stand.shout(130, lambda rng, who: shouts(rng, who, 0.2 + 0.2 * abs(who.late), 2.4, 290,
                                             ("a", "ay", "o-i"), (0.4, 1.1)), strain=0.85)
    whistlers(stand, 15, 0.5, 2.9, 2100, 3200, 0.4)
    return die_away(with_crowd(blasts(rng, [0.24, 0.62], 0.09), stand.heard(), 0.95, 0.4), 1.6)


@sound("match/PenaltyAwarded", WHISTLE)
def penaltyawarded(rng):
    """The whistle for the spot kick; everybody holds his breath."""
    stand = groan(rng, 190, 1.9, [(0, 170), (0.6, 235), (1, 250)], [(0, "o"), (0.6, "o"), (1, "u")],
                  length=0.95, together=0.12, women=0.25)
    return die_away(with_crowd(blasts(rng, [0.43]), stand.heard(), 0.42, 0.1), 0.9)


@sound("match/EndHalfGood", WHISTLE)
def endhalfgood(rng):
    """Short, short, long: the half is over and the ground applauds."""
    stand = Stand(rng, 6.2)
    stand.shout(230, lambda rng, who: shouts(rng, who, 0.9 + 0.3 * abs(who.late), rng.uniform(2.2, 4.2), 270,
                                             ("e-ae", "ae", "o-a", "e-er", "aw"), (0.8, 1.8), 0, 2), strain=0.75)
    applause(stand, 330, 0.9, 5.9, [(0.9, -6), (2, 2), (6, 0)])
    whistlers(stand, 7, 1.4, 4)
    return die_away(with_crowd(blasts(rng, [0.27, 0.27, 1.05]), stand.heard(), 1.0), 2.2)


@sound("match/EndHalfBad", WHISTLE)
def endhalfbad(rng):
    """The same whistle, and boos to send them off."""
    stand = Stand(rng, 5.8)
    stand.shout(280, lambda rng, who: boo(rng, who, 0.9, rng.uniform(2.8, 4.4)), women=0.15, strain=0.7)
    mutter(stand, 80, 0.6, 5.4, -6)
    whistlers(stand, 18, 1.3, 4.2, 2000, 3100, 0.45)
    return die_away(with_crowd(blasts(rng, [0.27, 0.27, 1.05]), stand.heard(), 1.0), 1.9)


@sound("match/Substitution", REACTION)
def substitution(rng):
    """Two notes from the loudspeakers, and clapping for the man who goes off."""
    stand = Stand(rng, 3.9)
    applause(stand, 260, 0.5, 3.7, [(0.5, -8), (1.3, 0), (3.7, -3)], 3.9)
    mutter(stand, 60, 0.2, 3.5, -10)
    chime = Track(3.9)
    for at, number in ((0, 76), (0.36, 72)):
        chime.add(bar(number, 1.5, 1.5, 0.3) + 0.3 * bar(number + 12, 1.5, 0.9, 0.2), at)
    horns = band(chime.mono, 380, 3800, 2)              # loudspeakers under a roof
    horns = in_room(horns, rng, STADIUM, 0.5, 0.05, 0.03)
    return die_away(with_crowd(horns, stand.heard(), 0.95), 1.3)
