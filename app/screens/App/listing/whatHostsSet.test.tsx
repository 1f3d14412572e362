/*
 * Checks that what a host sets has an effect for guests, using listing 1 of a sandbox marketplace.
 * The first test writes new answers one category at a time and demands that the text of the
 * rendered page differs afterwards. The second switches on one promotion at a time and demands
 * that it lowers the quote of at least one of two visits. Both gather the offenders and compare
 * them with an empty list, so that a failure names them together.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { drawWholePage } from '@testing/drawWholePage';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { Listing, ListingType, Pricing } from '../../../../sandbox/data/Listing';
import { listingById } from '../../../../sandbox/data/lookups';
import { settingsOf } from '../../../../sandbox/listing-settings/catalogue';
import { itemsOf } from '../../../../sandbox/listing-settings/controls';
import type { Category, Setting } from '../../../../sandbox/listing-settings/Setting';
import { createMarketplace } from '../../../../sandbox/marketplace';
import { visitOccasion } from '../../../../sandbox/pricing/Occasion';
import { promotionsFor, savePromotions } from '../../../../sandbox/pricing/promotionChoices';
import { quote } from '../../../../sandbox/pricing/quote';
import { ListingDetailScreen } from './ListingDetailScreen';

// A Thursday, 7 AM in Los Angeles.
const now = new Date('2027-06-24T14:00:00Z');
const Stack = createNativeStackNavigator<RootStackParamList>();

// The clock starts at `now`, but microtasks and ticks stay real, so that work queued through them
// goes on without the timers being advanced.
beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** What guests meet elsewhere than on the page, and where. */
const ELSEWHERE: Partial<Record<Category, { where: string; only?: ListingType[] }>> = {
  V2BookingPreferences: { where: 'in the days and times that they can choose' },
  V2ListingPoolType: { where: 'in the search' },
  // The page lists the facts of pools, homes and courts.
  V2SpaceDetails: { where: 'in the search, and in the words of the host', only: ['largeBackyard', 'other'] },
};

/**
 * An entry without `only` holds for whatever type is asked about, a missing entry for none. So
 * V2SpaceDetails is skipped for 'other' but still tested for 'pool'.
 */
function isMetElsewhere(type: ListingType, category: Category) {
  const { only = [type] } = ELSEWHERE[category] ?? { only: [] };
  return only.includes(type);
}

/** Another answer that the host could give. */
function anotherAnswer(setting: Setting, listing: Listing, current: string | null) {
  const { dataType, displayType, rules, options } = setting;
  const choices = (options?.(listing) ?? []) as { value?: string; selectOptions?: { value: string }[] }[];
  const { minValue = 0 } = (rules ?? {}) as { minValue?: number };
  // Two numbers are offered, so that one is left when the other is the current answer: with a
  // minValue of 1 and a current answer of 3, the candidates are 3 and 4, and 4 is taken if
  // findFault accepts it.
  const possible = [
    ...choices.flatMap(({ value, selectOptions }) => selectOptions?.map((each) => each.value) ?? value ?? []),
    ...(displayType === 'DropdownRelationship' ? ['10,19'] : []),
    ...(dataType === 'Boolean' ? ['true', 'false'] : []),
    ...(dataType === 'Int' || dataType === 'Float' ? [minValue + 2, minValue + 3].map(String) : []),
    'Ask for the blue gate.',
  ];
  // The first candidate wins that is neither part of the current answer nor refused by the setting
  // itself. If none is left the result is undefined, and the test leaves that setting as it was.
  return possible.find(
    (value) => !itemsOf(current ?? '').includes(value) && !setting.findFault(value, listing),
  );
}

type Drawn = ReactTestRendererJSON | string;
/**
 * Props are dropped, so a setting that changes nothing but a style or a label for screen readers
 * counts as unread.
 */
const readAll = (drawn: Drawn[]): string =>
  drawn.map((each) => (typeof each === 'string' ? each : readAll(each.children ?? []))).join('\n');

/** The whole page, of which a list draws the first sections only. */
async function openPage(type: ListingType) {
  const { marketplace, client } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="PoolDetailsLong" component={ListingDetailScreen} initialParams={{ poolId: '1' }} />
    </Stack.Navigator>,
    { now: () => now },
  );
  const listing = listingById(marketplace.world, 1);
  listing.type = type;
  await screen.findByRole('heading', { name: listing.title });
  await drawWholePage();
  await screen.findByRole('button', { name: 'Report Listing' });
  // Features folded behind these buttons would otherwise be missing from the text.
  for (const more of screen.queryAllByRole('button', { name: /^Show all .*features/ })) fireEvent.press(more);
  // Settings are written straight into the sandbox, of which the client's cache knows nothing, so
  // the active queries are fetched again. The drawn tree may be null, one node or an array, which
  // flat() evens out.
  const readAnew = async () => {
    await act(async () => void (await client.refetchQueries({ include: 'active' })));
    return readAll([screen.toJSON() ?? []].flat());
  };
  return { listing, world: marketplace.world, readAnew };
}

test.each<ListingType>([
  'pool',
  'nivlo',
  'home',
  'largeBackyard',
  'pickleball',
  'tennisCourt',
  'basketballCourt',
  'other',
])('whatever the host of a %s sets, guests read', async (type) => {
  const { listing, world, readAnew } = await openPage(type);
  // Both generations ask for the same.
  const settings = settingsOf(type).filter(
    ({ category }) => category.startsWith('V2') && !isMetElsewhere(type, category),
  );
  const unread: Category[] = [];
  // This reading is thrown away. It brings in the type that was set after the first render, so
  // that the change of type isn't mistaken for the effect of a setting.
  await readAnew();
  let before = await readAnew();
  // One visible change is enough for a category to pass. Answers stay written, so each category is
  // compared with the page as the one before it left it.
  for (const category of new Set(settings.map((setting) => setting.category))) {
    for (const setting of settings.filter((each) => each.category === category)) {
      const answer = anotherAnswer(setting, listing, setting.read(listing, world));
      if (answer !== undefined) setting.write(listing, answer, world);
    }
    const after = await readAnew();
    if (after === before) unread.push(category);
    before = after;
  }
  expect(unread).toEqual([]);
});

const [daily, hourly, ofAnySize] = [40_000, 6000, { id: 1, title: '', minGuests: 1, maxGuests: 20 }];

test.each<Pricing>([
  { scheme: 'PER_GUEST', hourly, includedGuests: 4, extraGuestHourly: 500 },
  { scheme: 'TIERED', tiers: [{ ...ofAnySize, hourly }] },
  { scheme: 'DAILY', daily },
  { scheme: 'DAILY_TIERED', tiers: [{ ...ofAnySize, daily }] },
])('each discount that a host is offered makes a visit cheaper: $scheme', (pricing) => {
  const { world } = createMarketplace({ now });
  const listing = listingById(world, 1);
  // Discounts that the listing came with are cleared, as they could lower the price by themselves
  // and make a useless promotion look useful.
  Object.assign(listing, { pricing, dayDiscounts: {}, promotions: {} });
  // The first visit starts an hour after `now` and lasts two hours; the second is five days off
  // and lasts eight. A discount has to lower just one of them.
  const visits = [
    visitOccasion(listing, new Date('2027-06-24T15:00:00Z'), new Date('2027-06-24T17:00:00Z'), now),
    // The next Tuesday, for a whole day.
    visitOccasion(listing, new Date('2027-06-29T16:00:00Z'), new Date('2027-06-30T00:00:00Z'), now),
  ];
  // The one for guests who leave the checkout comes as a code.
  const offered = promotionsFor(world, listing).filter(({ promotionType }) => promotionType !== 'DROP_OFF');
  // Saves the whole offer each time, so that the promotion of the previous round is switched off
  // again.
  const switchOnOnly = (type: string) =>
    savePromotions(
      world,
      listing,
      offered.map((each) => ({ ...each, isEnabled: each.promotionType === type })),
      now,
    );
  const useless = offered.filter(({ promotionType }) => {
    switchOnOnly(promotionType);
    return visits.map((visit) => quote(listing, 2, visit)).every(({ full, asked }) => asked === full);
  });
  // Without this, an empty offer would pass the check below.
  expect(offered.length).toBeGreaterThan(1);
  expect(useless).toEqual([]);
});
