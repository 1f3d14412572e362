/*
 * Tests the popup that asks a host for the day their season opens, and how that day gets along
 * with a planned winter pause. Each test creates a marketplace with a fixed clock, answers through
 * the mutation and then looks at the popups still offered and at the availability of listing 1.
 */
import { offerPopups, popupNames } from '../accounts/popups';
import { isOpenOn } from '../data/availability';
import { demoUser, listingById } from '../data/lookups';
import { readDay } from '../data/readDay';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

/**
 * The API numbers popups from 1, in the order of their names, so the resolver takes 1 off again.
 */
const ID = popupNames.indexOf('opt_in') + 1;

// Each row has one fault: a value that is no date, a person who was offered nothing, or a name
// where the number belongs.
test.each([
  ['a day that is none', ID, 'next week', 'host'],
  ['a popup that was not offered', ID, '2027-07-01T07:00:00Z', 'guest'],
  ['a popup that does not exist', 'opt_in', '2027-07-01T07:00:00Z', 'host'],
] as const)('%s opens no listing, and the host is asked again', async (_name, popup_id, value, as) => {
  const marketplace = createMarketplace({ now: new Date('2027-06-21T19:00:00Z') });
  const { world } = marketplace;
  offerPopups(world, demoUser(world, 'host').id, ['opt_in']);
  const token = marketplace.signIn(as);
  const answer = (day: string, id: string | number, session = token) =>
    ask(
      marketplace,
      `mutation { setPopupVal(popup_id: "${id}", key: "opt_in_date", value: "${day}") { success } }`,
      { token: session },
    );
  const look = async () =>
    (await ask(marketplace, '{ getPopups { name } }', { token: marketplace.signIn('host') })).data;

  // The listings are compared as text because a change in place would show in a kept reference as
  // well.
  const before = JSON.stringify(world.listings);
  expect((await answer(value, popup_id)).error).toMatch(/must be written|not offered/);
  expect([await look(), JSON.stringify(world.listings)]).toEqual([
    { getPopups: [{ name: 'opt_in' }] },
    before,
  ]);

  // A proper answer after the refused one still works, which shows that the refusal did not use up
  // the popup.
  await answer('2027-07-01T07:00:00Z', ID, marketplace.signIn('host'));
  expect([await look(), listingById(world, 1).availability.startsOn]).toEqual([
    { getPopups: [] },
    '2027-07-01',
  ]);
});

// Each value is midnight on July 1 in that city, written in UTC. Auckland is 12 hours ahead, so
// its July 1 begins at noon on June 30, and Honolulu is 10 hours behind. All of them have to give
// the same day.
test.each([
  ['Los Angeles', '2027-07-01T07:00:00Z'],
  ['New York', '2027-07-01T04:00:00Z'],
  ['Paris', '2027-06-30T22:00:00Z'],
  ['Honolulu', '2027-07-01T10:00:00Z'],
  ['Sydney', '2027-06-30T14:00:00Z'],
  ['Auckland', '2027-06-30T12:00:00Z'],
])('July 1 on a phone in %s is July 1 at the pool, and the next off season stays', async (_city, value) => {
  const marketplace = createMarketplace({ now: new Date('2027-06-21T19:00:00Z') });
  const { world } = marketplace;
  offerPopups(world, demoUser(world, 'host').id, ['opt_in']);
  const { availability } = listingById(world, 1);
  const pause = { from: '2027-11-01', to: '2028-03-01' };
  availability.pause = pause;
  const answer = `mutation { setPopupVal(popup_id: "${ID}", key: "opt_in_date", value: "${value}") { success } }`;
  await ask(marketplace, answer, { token: marketplace.signIn('host') });
  expect(availability).toMatchObject({ startsOn: '2027-07-01', pause });
});

const WINTER = ['2027-11-01', '2028-03-01'];
/**
 * Before the opening day, the wait itself is reported as a pause from today until that day.
 */
const UNTIL_JULY = ['2027-06-21', '2027-07-01'];
const NONE = [undefined, undefined];

// The changes are sent one after the other. The third column is the pause the host is then told
// of, the last whether the pool is open on June 25. One cancelPause ends the wait for July and
// leaves the winter, so calling off both takes two.
test.each<[name: string, changes: string[], told: (string | undefined)[], isOpen: boolean]>([
  ['changes their notice', ['advanceBookingNotice: 3'], UNTIL_JULY, false],
  ['opens early', ['status: ACTIVE, cancelPause: true'], WINTER, true],
  ['opens early and calls off the winter', Array(2).fill('status: ACTIVE, cancelPause: true'), NONE, true],
  ['plans another winter', ['pauseStart: "2027-12-01", pauseEnd: "2028-02-01"'], UNTIL_JULY, false],
  [
    'closes for three days from today',
    ['status: ACTIVE, pauseStart: "2027-06-21", pauseEnd: "2027-06-24"'],
    ['2027-06-21', '2027-06-24'],
    true,
  ],
  ['unlists it and comes back', ['status: UNLISTED, cancelPause: true', 'status: ACTIVE'], NONE, true],
])('a host who has named July 1 and planned the winter %s', async (_name, changes, told, isOpen) => {
  // The evening of June 21 at the pool.
  const marketplace = createMarketplace({ now: new Date('2027-06-22T03:00:00Z') });
  // In UTC it is already June 22, so a today taken from UTC would miss the expected June 21.
  const { availability } = listingById(marketplace.world, 1);
  const [from = '', to = ''] = WINTER;
  Object.assign(availability, { startsOn: '2027-07-01', pause: { from, to } });
  const send = (query: string) =>
    ask<{ myPool: Record<string, string | null> }>(marketplace, query, { token: marketplace.signIn('host') });
  for (const change of changes)
    await send(
      `mutation { setGeneralListingAvailability(input: { listingId: 1, ${change} }) { __typename } }`,
    );

  const { data } = await send('{ myPool(id: 1) { pause_start pause_end } }');
  const { pause_start, pause_end } = data?.myPool ?? {};
  // Only an instant at exactly midnight UTC is cut down to its day. With any other time the text
  // stays whole and fails the comparison, and a null becomes undefined.
  expect([pause_start, pause_end].map((instant) => instant?.split('T00:00:00.000Z')[0])).toEqual(told);
  // June 25 lies after the three-day closure and before July 1, so it tells an early opening from
  // a season still waited for.
  expect(isOpenOn(listingById(marketplace.world, 1).availability, readDay('2027-06-25'))).toBe(isOpen);
});
