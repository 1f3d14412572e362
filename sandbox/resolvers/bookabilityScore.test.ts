/*
 * Checks that a listing's score, its to-dos and its momentum agree with each other and follow what
 * the host does. `openCourt` gives a fresh marketplace with the demo host's court, and `look` asks
 * for the score as the host or the guest. The tests look once, change the court or decline a
 * request, and look again. As the score is worked out at each request, the first look has to come
 * before the change.
 */
import { BookingStatus } from '../data/Booking';
import { ListingStatus } from '../data/Listing';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

interface Score {
  bookabilityScore: number;
  categories: { todos: { potentialPoints: number; title: string; cta: { targetScreen: string } }[] }[];
  momentum: { pointsDelta: number; message: string } | null;
}

/**
 * The field goes by the alias `score`, under which `look` finds it.
 */
const query = `query ($listingId: ID!) { score: listingBookabilityScore(input: { listingId: $listingId }) {
  bookabilityScore bookabilityScoreLabel bookabilityScoreStatus date
  categories { category statusCode highestImpactOnSearch todos { title potentialPoints cta { label targetScreen } } }
  momentum { pointsDelta message } } }`;

function openCourt() {
  const marketplace = createMarketplace();
  const court = marketplace.world.listings.find(({ id }) => id === 2);
  if (!court) throw new Error('The demo host has no court.');
  const look = async (as: 'guest' | 'host' = 'host') => {
    const token = marketplace.signIn(as);
    const answer = await ask<{ score: Score | null }>(marketplace, query, {
      token,
      variables: { listingId: 2 },
    });
    return { ...answer, score: answer.data?.score };
  };
  return { marketplace, court, look };
}

test('doing what the score asks for brings the points that it promises', async () => {
  const { court, look } = openCourt();
  const before = (await look()).score;
  const toDos = before?.categories.flatMap(({ todos }) => todos) ?? [];
  const promised = toDos.find(({ cta }) => cta.targetScreen === 'InstantBookSettings')?.potentialPoints;
  // A missing to-do leaves `promised` undefined and fails here, so the `?? 0` below can't hide it.
  expect(promised).toBeGreaterThan(0);

  court.instantUpTo = 4;
  const after = (await look()).score;
  expect(after?.categories.flatMap(({ todos }) => todos)).toHaveLength(toDos.length - 1);
  const gained = (after?.bookabilityScore ?? 0) - (before?.bookabilityScore ?? 0);
  // One point either way is allowed: a promise of 10 is kept by a gain of 9, 10 or 11.
  expect(Math.abs(gained - (promised ?? 0))).toBeLessThanOrEqual(1);
});

test('a decline lowers the score, which says so', async () => {
  const { marketplace, look } = openCourt();
  const request = marketplace.world.bookings.find(
    ({ listingId, status }) => listingId === 2 && status === BookingStatus.Pending,
  );
  const before = (await look()).score;
  await ask(
    marketplace,
    'mutation ($data: ReservationInput!) { declineReservation(data: $data) { status } }',
    {
      token: marketplace.signIn('host'),
      variables: { data: { booking_id: request?.id } },
    },
  );
  const after = (await look()).score;
  expect(after?.bookabilityScore).toBeLessThan(before?.bookabilityScore ?? 0);
  // Momentum may be missing before, which counts as 0, but has to be there afterwards.
  expect(after?.momentum?.pointsDelta).toBeLessThan(before?.momentum?.pointsDelta ?? 0);
});

test('only its host reads a score, and a listing that was never live has none', async () => {
  const { court, look } = openCourt();
  // Asked while the court still has its seeded status, so the refusal is about the viewer alone.
  expect((await look('guest')).error).toBe("We couldn't find this listing among yours.");
  court.status = ListingStatus.Waitlisted;
  expect(await look()).toMatchObject({ error: undefined, score: null });
});
