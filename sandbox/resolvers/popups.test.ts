import { offerPopups, popupNames } from '../accounts/popups';
import { demoUser, listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const ID = popupNames.indexOf('opt_in') + 1;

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

  const before = JSON.stringify(world.listings);
  expect((await answer(value, popup_id)).error).toMatch(/must be written|not offered/);
  expect([await look(), JSON.stringify(world.listings)]).toEqual([
    { getPopups: [{ name: 'opt_in' }] },
    before,
  ]);

  await answer('2027-07-01T07:00:00Z', ID, marketplace.signIn('host'));
  expect([await look(), listingById(world, 1).availability.startsOn]).toEqual([
    { getPopups: [] },
    '2027-07-01',
  ]);
});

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
