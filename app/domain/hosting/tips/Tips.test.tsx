/*
 * Draws the whole row of tips within the app as a host and checks which tips appear, what a press
 * reports and where it leads. `open` does the common part: it answers both tip queries with the
 * same list, selects a listing and waits until the row says it is ready. One test skips the
 * drawing and calls each entry of `tipDestinations` directly, to see that the listing's id reaches
 * the screen it opens.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localeStore } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import { VALUES_BY_REGION } from '@/core/localization/regionTables';
import { appStore } from '@/core/stores/appStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { simulator } from '@/platform/simulator';
import { listingById } from '../../../../sandbox/data/lookups';
import type { TipType } from './TipCard';
import { Tips } from './Tips';
import { tipDestinations } from './tipDestinations';

const COURT = { id: '2', listingType: { id: '1', name: 'pickleball' } } as HostListing;

const tip = (slug: string, button?: string) => ({
  slug,
  title: slug,
  description: 'It helps.',
  button,
  images: null,
});

async function open(type: TipType, tips: object[]) {
  const onDataLoaded = jest.fn();
  const app = await renderWithApp(<Tips type={type} onDataLoaded={onDataLoaded} />, {
    as: 'host',
    answers: { performanceTips: tips, marketingTips: tips },
  });
  // No listing is selected yet, so the queries are skipped, and having nothing to load must not
  // count as ready.
  expect(onDataLoaded).toHaveBeenLastCalledWith(false);
  act(() => hostAnalyticsStore.getState().setSelectedListing(COURT));
  await waitFor(() => expect(onDataLoaded).toHaveBeenLastCalledWith(true));
  return app;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a tip that this version does not know is left out, and a press is told of once', async () => {
  const events = watchEvents();
  // The unknown tip comes first and is the only one with a button text, so `Learn more` below can
  // only belong to the second.
  const { sent } = await open('Performance', [tip('swim-with-sharks', 'Swim'), tip('tiered-pricing')]);
  expect(screen.queryByText('swim-with-sharks')).toBeNull();
  expect(sent('marketingTips')).toEqual([]);
  press('Learn more');
  expect(events.mock.calls).toEqual([
    ['hostPerfPressedPerfTips', { tipName: 'tiered-pricing', listingId: '2' }],
  ]);
});

test('every editor that a tip opens is told which listing the tip is for', () => {
  // An id under the wrong name would be lost on the screen, so these two are read by their own
  // names and the others by `listingId`.
  const readBy: Partial<Record<string, string>> = { GeneralSettings: 'poolId', MembershipSetup: 'listingID' };
  const named = new Map<string, unknown>();
  const navigate = (name: string, params: Record<string, unknown>) =>
    named.set(name, params[readBy[name] ?? 'listingId']);
  appStore.setState({ navigationRef: { isReady: () => true, navigate } as never });

  // Neither a listing nor its type is given, as when the details did not load.
  for (const open of Object.values(tipDestinations)) open?.('57');
  // Without this, an empty map would pass the check below.
  expect(named.has('SpaceAmenities')).toBe(true);
  // Compared as text, since an id may arrive as a number or a string.
  expect([...named].filter(([, id]) => `${id}` !== '57')).toEqual([]);
});

test('where every tip is unknown, or none came, there is no heading either', async () => {
  await open('Marketing', [tip('swim-with-sharks')]);
  expect(screen.queryByText('Tips')).toBeNull();
});

// The first value is the id expected at the end of the link: `s2` in stealth mode, `2` otherwise.
test.each([
  ['2', false],
  ['s2', true],
])(
  "an Australian host shares their listing's Australian page %s where stealth mode is %s",
  async (id, stealth) => {
    const events = watchEvents();
    jest.replaceProperty(VALUES_BY_REGION.AU, 'webUrl', 'https://au.test/');
    const { marketplace, sent } = await open('Marketing', [tip('nextdoor', 'Post')]);
    // Changed only after the first answer has arrived, so the app can learn of it only by asking
    // again.
    listingById(marketplace.world, 2).stealth = stealth;
    await comeToFront();
    // The second request comes from the return to the front. A press before it could still share
    // the earlier address.
    await waitFor(() => expect(sent('listingDetailsForTipsAndPerformance')).toHaveLength(2));
    // Set after loading, so the link must follow the current region and not the one the row was
    // first drawn with.
    act(() => localeStore.setState({ region: Region.AU }));
    press('Post');
    await waitFor(() => expect(simulator.calls('links', 'open')).toHaveLength(1));
    const opened = `${simulator.calls('links', 'open')[0]?.details}`;
    expect(opened).toMatch(
      /body=Hey%20neighbors!%20Looking%20for%20a%20place.+\?.+space%20on%20Lagunex\.%20https:\/\/au\.test\/poolDetails\/\w+$/,
    );
    // The pattern above takes any id; this one tells the two modes apart.
    expect(opened).toMatch(new RegExp(`/${id}$`));
    expect(events).toHaveBeenCalledWith('hostMarketingPressedTips', { tipName: 'nextdoor', listingId: '2' });
  },
);
