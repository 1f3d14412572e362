/*
 * Tells for each still of a listing whether the assistant is looking at it or has a verdict. No
 * timer runs: the first call stores when each look began, and later calls compare that with `now`.
 * The verdict follows from the photo's id, so asking again gives the same one as long as the cover
 * stays.
 */
import { areaState } from '../data/areaState';
import { type Listing, type Photo, stillsOf } from '../data/Listing';
import { shifted } from '../data/time';
import type { World } from '../data/World';

interface Verdict {
  scoreStatus: 'BAD' | 'GOOD' | 'NEEDS_IMPROVEMENT';
  scoreLabel: string;
  scoreDescription?: string;
}

const VERDICTS: readonly Verdict[] = [
  { scoreStatus: 'GOOD', scoreLabel: 'Great photo' },
  { scoreStatus: 'GOOD', scoreLabel: 'Lovely light' },
  {
    scoreStatus: 'NEEDS_IMPROVEMENT',
    scoreLabel: 'A bit dark',
    scoreDescription:
      'Take it again in the late morning, with the sun behind you. Colors come out best then.',
  },
  { scoreStatus: 'GOOD', scoreLabel: 'Inviting' },
  {
    scoreStatus: 'BAD',
    scoreLabel: 'Too close',
    scoreDescription: 'Step back until the whole space is in the picture, and hold your phone sideways.',
  },
  {
    scoreStatus: 'NEEDS_IMPROVEMENT',
    scoreLabel: 'Tidy up a little',
    scoreDescription: 'Put hoses, toys and bins out of sight. Guests look at the edges of a photo, too.',
  },
];
const GOOD = VERDICTS.filter(({ scoreStatus }) => scoreStatus === 'GOOD');

const LOOKING_MS = 8000;

/** When the assistant began to look at each photo. */
const seenAtOf = areaState((): Map<number, Date> => new Map());

/** The assistant begins when the host first asks. Then only the last photo takes time, as if the others were done. */
function seenAt(world: World, photos: Photo[], { id }: Photo, now: Date): Date {
  const known = seenAtOf(world);
  const isFirstLook = !photos.some((photo) => known.has(photo.id));
  // Set back by the full time, these are done at once. The last photo, and any added later, starts
  // at `now` and takes its own 8 seconds.
  if (isFirstLook) for (const photo of photos.slice(0, -1)) known.set(photo.id, shifted(now, -LOOKING_MS));
  const at = known.get(id) ?? now;
  known.set(id, at);
  return at;
}

export function photoScores(world: World, listing: Listing, now: Date) {
  const photos = stillsOf(listing);
  return photos.map((photo) => {
    const isLooking = now < shifted(seenAt(world, photos, photo, now), LOOKING_MS);
    // Nobody chooses a bad picture for a cover.
    const verdicts = photo.cover ? GOOD : VERDICTS;
    // Photo 10 gets 10 % 6 = 4, 'Too close'. As the cover it gets 10 % 3 = 1 from the good ones,
    // 'Lovely light'. While the look lasts, spreading `false` adds no verdict.
    return {
      id: photo.id,
      path: photo.path,
      state: isLooking ? 'PROCESSING' : 'COMPLETED',
      ...(!isLooking && verdicts[photo.id % verdicts.length]),
    };
  });
}
