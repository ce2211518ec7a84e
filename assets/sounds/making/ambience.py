"""The crowd that is always there, as loops."""

from .tools import CROWD, db, sound, wander
from .stands import applause, call, chat, cheer, choir, fingers, laugh, many, meanwhile, raised, Stand


def breathes(rng, x, size):
    """A crowd is never the same for long: slow rises and falls of size dB."""
    return x * db(size * wander(rng, x.shape[1], 0.14, loop=True))


@sound("ambience/crowd-calm", CROWD - 1, loop=True, quality=5)
def crowd_calm(rng):
    """A ground that waits: talk, laughs, a cough of claps, a voice far off. Twenty of
    those near talk at once, and nobody stands out: one would try to follow his words."""
    seconds = 64
    stand = Stand(rng, seconds, 2, loop=True, nearest=14)
    always = meanwhile(0, seconds)
    talks = many(rng, 260, raised)
    stand.fill(talks, always, near=500, middle=0, far=0, apart=1.5)
    stand.fill(talks, always, near=0, middle=400, far=500, gain=0.4)
    stand.fill(many(rng, 40, laugh), always, 6, 30, 60)
    stand.fill(many(rng, 40, call), always, 0, 40, 120)
    stand.fill(many(rng, 40, cheer, 0), always, 0, 16, 200, 0.7)
    for _ in range(9):
        t = rng.uniform(0, seconds)
        applause(stand, rng.integers(8, 25), t, t + rng.uniform(1.5, 3.5), [(0, -8)], near=45)
    return breathes(rng, stand.heard(), 1.4)


@sound("ambience/crowd-lively", CROWD + 1, loop=True, quality=5)
def crowd_lively(rng):
    """A ground under floodlights in a good game: shouts and cheers that come in waves,
    loud talk, a song on the far side, clapping here and there."""
    seconds = 72
    stand = Stand(rng, seconds, 2, loop=True, nearest=11)
    always = meanwhile(0, seconds)
    calls, cheers = many(rng, 120, call), many(rng, 200, cheer, 0)
    stand.fill(calls, always, 45, 200, 500)
    stand.fill(cheers, always, 60, 280, 1100)
    stand.fill(many(rng, 100, chat, 0.7), always, 0, 250, 500, 0.5)
    for wave, size in ((3, 1), (10.5, 0.5), (15, 0.8), (27, 1.2), (33.5, 0.5), (38, 0.9), (50, 0.6), (56.5, 1.3),
                       (66, 0.7)):
        def when(rng):
            return (wave + size * rng.standard_normal()) % seconds
        stand.fill(cheers, when, int(5 * size), int(22 * size), int(90 * size))
        stand.fill(calls, when, int(3 * size), int(12 * size), int(40 * size))
        applause(stand, int(60 * size), wave, wave + 4 * size, [(0, -5)], near=40)
    song = [(0, 1, 57, "ow"), (1, 1, 57, "ow"), (2, 2, 62, "ow"), (4, 1, 61, "ow"), (5, 1, 59, "ow"), (6, 2, 57, "ow")]
    for begin in (17.5, 22.3, 44, 48.8):
        choir(stand, song, 0.6, begin, 0.5, near=0, middle=0, far=160, gain=0.45)
    stand.fill(many(rng, 14, fingers), always, 1, 5, 14, 0.5)
    return breathes(rng, stand.heard(), 0.8)
