"""What is won, bought, gained or lost: coins, a till, a small brass band."""

from .tools import (
    EVENT, HALL, HEADLINE, OFFICE, band, die_away, even, fade, hit_level, in_room, room_answer,
    samples, sound, swell, Track)
from .things import air, bar, bell, brass, burst, coin, desk, drum, note, sheet, spread, struck


@sound("effects/rewardGiven", EVENT)
def rewardgiven(rng):
    """Coins counted on to the desk, and the bell on the counter."""
    out = Track(1.5)
    for at, gain, size in ((0, 0.6, 0.9), (0.085, 0.7, 1.05), (0.165, 0.8, 0.95),
                           (0.215, 0.45, 1.15), (0.262, 0.3, 1.02)):
        out.add(coin(rng, 0.3, size), at, gain * 0.5)
        out.add(desk(rng, 0.06, 0.0012, 0.03, 300, 1600), at, gain * 0.3)
    out.add(bell(note(88), 1.15, 1.1), 0.33, 0.8)
    out.add(bar(76, 1.1, 0.9, 0.3), 0.33, 0.30)
    return in_room(out.mono, rng, OFFICE, 0.15)


@sound("effects/purchase", EVENT)
def purchase(rng):
    """The till: the keys go down, the drawer springs open, its bell rings."""
    out = Track(1.15)
    out.add(hit_level(struck(0.12, spread(rng, 300, 3200, 13, 0.05), 0.0012)), 0, 0.8)
    out.add(hit_level(struck(0.1, spread(rng, 900, 6000, 10, 0.04), 0.0006)), 0.045, 0.5)
    out.add(bell(2093, 0.9, 0.75), 0.10, 0.55)
    out.add(bell(2093, 0.9, 0.75), 0.155, 0.28)
    n = samples(0.17)
    rails = even(band(rng.standard_normal(n), 200, 1500))
    out.add(rails * swell([(0, -30), (0.05, 0), (0.16, -2), (0.17, -30)], n), 0.10, 0.12)
    out.add(desk(rng, 0.25, 0.003, 0.12, 85, 600), 0.268, 0.9)
    for at, gain in ((0.275, 0.35), (0.312, 0.26), (0.338, 0.2), (0.39, 0.14), (0.43, 0.08)):
        out.add(coin(rng, 0.2, rng.uniform(0.8, 1.2)), at, gain)
    return in_room(out.mono, rng, OFFICE, 0.12)


@sound("effects/itemacquired", EVENT)
def itemacquired(rng):
    """Stamped and yours: the stamp, then two wooden notes up."""
    out = Track(1.0)
    out.add(desk(rng, 0.2, 0.003, 0.08, 120, 700), 0, 0.8)
    out.add(hit_level(burst(rng, 0.08, 250, 1800, 0.012, 0.002)), 0, 0.4)
    out.add(bar(67, 0.6, 0.5, 0.5), 0.11, 0.6)
    out.add(bar(74, 0.8, 0.75, 0.55), 0.215, 0.75)
    return in_room(out.mono, rng, OFFICE, 0.15)


@sound("effects/itemunlock", EVENT)
def itemunlock(rng):
    """A key turns in a cabinet, the bolt jumps back, something good is inside."""
    out = Track(1.4)
    for at, gain in ((0, 0.3), (0.035, 0.22), (0.09, 0.3), (0.118, 0.34), (0.146, 0.3)):
        out.add(hit_level(struck(0.08, spread(rng, 1700, 8500, 9, 0.03, -1), 0.0003)), at, gain)
    out.add(hit_level(struck(0.2, spread(rng, 200, 1400, 13, 0.06, -3.5), 0.0012)), 0.235, 0.6)
    out.add(hit_level(burst(rng, 0.06, 250, 1800, 0.006)), 0.235, 0.36)
    out.add(desk(rng, 0.2, 0.003, 0.07, 110, 500), 0.237, 0.3)
    for at, number, gain in ((0.42, 79, 0.44), (0.52, 84, 0.50), (0.62, 91, 0.56)):
        out.add(bar(number, 0.75, 1.2, 0.6, metal=True), at, gain)
    return in_room(out.mono, rng, OFFICE, 0.12)


@sound("effects/EnergyBoost", EVENT)
def energyboost(rng):
    """Something gets better: a breath in, four notes climbing."""
    out = Track(1.3)
    out.add(air(rng, 0.5, [(0, 500), (0.45, 2600)], [(0, -40), (0.35, 0), (0.5, -40)], 0.6), 0, 0.045)
    for k, number in enumerate((60, 64, 67, 72)):
        out.add(bar(number, 0.9, 0.55 + 0.12 * k, 0.45), 0.08 + 0.085 * k, 0.6 + 0.13 * k)
    out.add(bar(84, 0.8, 0.8, 0.3, metal=True), 0.08 + 0.085 * 3, 0.14)
    return in_room(out.mono, rng, OFFICE, 0.2)


@sound("effects/RepReduction", EVENT)
def repreduction(rng):
    """Something gets worse, or a word sinks in: two soft low notes down."""
    out = Track(1.1)
    for at, number, gain in ((0, 58, 0.8), (0.19, 53, 1.0)):
        out.add(bar(number, 0.85, 0.6, 0.12), at, gain)
        out.add(drum(rng, note(number) / 2, 0.6, 0.35, 0.04, 0.1), at, 0.35 * gain)
    out.add(sheet(rng, 0.25, [(0, 2200), (0.25, 1200)], [(0, -40), (0.05, 0), (0.25, -45)], 300), 0.0, 0.02)
    return in_room(out.mono, rng, OFFICE, 0.2)


@sound("effects/levelcomplete", HEADLINE)
def levelcomplete(rng):
    """A trophy: the band on the touchline plays four notes."""
    out = Track(4.2)
    beats = ((0.0, 0.17, 0.72), (0.19, 0.17, 0.75), (0.38, 0.33, 0.85), (0.76, 1.45, 0.95))
    for (at, seconds, force), chord in zip(beats, ((60, 55, 52), (60, 55, 52), (65, 60, 57), (67, 64, 60, 55, 48))):
        for number in chord:
            for _ in range(2):
                late = 0.008 * abs(rng.standard_normal())
                shape = [(0, 0), (0.03, force), (min(0.2, seconds * 0.6), force * 0.8),
                         (seconds * 0.85, force * 0.78), (seconds, 0)]
                out.add(brass(rng, number, seconds, shape), at + late, 0.11)
    out.add(drum(rng, note(43), 1.4, 1.2, 0.15), 0.0, 0.25)
    out.add(drum(rng, note(48), 1.8, 1.5, 0.15), 0.76, 0.45)
    plate = room_answer(rng, {900: 0.7, 1800: 1.6, 3600: 2.4, 7200: 1.7, 12000: 0.9}, build=0.003)
    out.add(fade(hit_level(plate), 0.002, 0.2), 0.76, 0.13)
    return die_away(in_room(out.mono, rng, HALL, 0.30), 1.6)


@sound("effects/BreakNews", HEADLINE)
def breaknews(rng):
    """The wire starts up, and a headline strikes."""
    out = Track(3.0)
    for k in range(9):                                  # the teleprinter
        x = hit_level(struck(0.05, spread(rng, 500, 4500, 10, 0.025, -2), 0.0006))
        out.add(x, 0.052 * k + 0.003 * rng.standard_normal() + 0.004, rng.uniform(0.16, 0.26))
    for at, chord, seconds, force in ((0.50, (50, 57, 62), 0.16, 0.8), (0.68, (50, 57, 62), 0.16, 0.8),
                                      (0.86, (53, 60, 65, 69), 0.75, 0.95)):
        for number in chord:
            shape = [(0, 0), (0.02, force), (seconds * 0.4, force * 0.7), (seconds, 0)]
            out.add(brass(rng, number, seconds, shape), at, 0.13)
            out.add(bar(number + 12, 0.6, 0.4, 0.7), at, 0.12)
        out.add(drum(rng, 73, 0.8, 0.6, 0.3), at, 0.5)
    return die_away(in_room(out.mono, rng, HALL, 0.22), 1.2)
