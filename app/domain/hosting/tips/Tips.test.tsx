import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localeStore } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import { VALUES_BY_REGION } from '@/core/localization/regionTables';
import { appStore } from '@/core/stores/appStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { simulator } from '@/platform/simulator';
import { listingById } from '../../../../sandbox/data/lookups';
import type { TipType } from './TipCard';
import { Tips } from './Tips';
import { tipDestinations } from './tipDestinations';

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
  expect(onDataLoaded).toHaveBeenLastCalledWith(false);
  act(() => hostAnalyticsStore.getState().setSelectedListingId('2'));
  await waitFor(() => expect(onDataLoaded).toHaveBeenLastCalledWith(true));
  return app;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a tip that this version does not know is left out, and a press is told of once', async () => {
  const events = watchEvents();
  const { sent } = await open('Performance', [tip('swim-with-sharks', 'Swim'), tip('tiered-pricing')]);
  expect(screen.queryByText('swim-with-sharks')).toBeNull();
  expect(sent('marketingTips')).toEqual([]);
  press('Learn more');
  expect(events.mock.calls).toEqual([
    ['hostPerfPressedPerfTips', { tipName: 'tiered-pricing', listingId: '2' }],
  ]);
});

test('every editor that a tip opens is told which listing the tip is for', () => {
  const readBy: Partial<Record<string, string>> = { GeneralSettings: 'poolId', MembershipSetup: 'listingID' };
  const named = new Map<string, unknown>();
  const navigate = (name: string, params: Record<string, unknown>) =>
    named.set(name, params[readBy[name] ?? 'listingId']);
  appStore.setState({ navigationRef: { isReady: () => true, navigate } as never });

  for (const open of Object.values(tipDestinations)) open?.('57');
  expect(named.has('SpaceAmenities')).toBe(true);
  expect([...named].filter(([, id]) => `${id}` !== '57')).toEqual([]);
});

test('where every tip is unknown, or none came, there is no heading either', async () => {
  await open('Marketing', [tip('swim-with-sharks')]);
  expect(screen.queryByText('Tips')).toBeNull();
});

test("an Australian host shares their listing's Australian page, in stealth mode under its other address", async () => {
  const events = watchEvents();
  jest.replaceProperty(VALUES_BY_REGION.AU, 'webUrl', 'https://au.test/');
  const { marketplace, client } = await open('Marketing', [tip('nextdoor', 'Post')]);
  act(() => localeStore.setState({ region: Region.AU }));
  press('Post');
  listingById(marketplace.world, 2).stealth = true;
  await act(() => refreshHostListing(client, 2));
  press('Post');
  expect(simulator.calls('links', 'open').map(({ details }) => details)).toEqual([
    expect.stringMatching(/body=Hey%20neighbors!.+\?.+Lagunex\.%20https:\/\/au\.test\/poolDetails\/2$/),
    expect.stringMatching(/https:\/\/au\.test\/poolDetails\/s2$/),
  ]);
  expect(events).toHaveBeenCalledWith('hostMarketingPressedTips', { tipName: 'nextdoor', listingId: '2' });
});
