/*
 * Tests the short-option selectors through whole rendered settings, because the behaviour spans
 * several fields: booking days clear the blocked days, and the opening choice governs the season.
 * Answers are read from the drafts or from hostSettingsStore, messages from the screen. The season
 * tests run on a fake clock with a stubbed server answer, so they have to advance time or settle
 * the sheets before they check anything.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderSettings } from '@testing/renderSettings';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ListingType } from '@/core/enums/listing';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';

/**
 * With neither label nor icon, the options are found on screen by their value and are drawn as
 * buttons, not as icon tiles.
 */
const toOptions = (...values: string[]) =>
  values.map((value) => ({
    __typename: 'HorizontalRadioSelectorOptions' as const,
    value,
    label: null,
    icon: null,
  }));

const DAYS = toOptions('Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday');
/**
 * The blocked days mix upper and lower case and contain a space and an empty entry on purpose:
 * reading them must still give five days, Monday to Friday.
 */
const availability = (bookingDays: string, open = 'All year') =>
  [
    {
      id: '1',
      fieldName: 'v2_booking_days',
      displayType: 'HorizontalRadioSelector',
      value: bookingDays,
      options: toOptions('Everyday', 'Some days'),
    },
    {
      id: '2',
      fieldName: 'v2_pool_blocked_days',
      displayType: 'MultiHorizontalRadioSelector',
      value: 'MONDAY, tuesday,,WEDNESDAY,THURSDAY,FRIDAY',
      options: DAYS,
    },
    {
      id: '3',
      fieldName: 'v2_pool_open',
      displayType: 'HorizontalRadioSelector',
      value: open,
      options: toOptions('All year', 'Seasonally'),
    },
  ] as const satisfies Parameters<typeof renderSettings>[0];

const press = (role: 'radio' | 'checkbox' | 'button', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));

test('a day must stay open, and being open every day unblocks them all', async () => {
  const { draft } = await renderSettings([...availability('Some days')]);
  expect(screen.getByRole('checkbox', { name: 'Tuesday' })).toBeChecked();

  // Sunday is the sixth blocked day and is accepted; Saturday would be the seventh, so the draft
  // stays at six and the message appears.
  press('checkbox', 'Sunday');
  press('checkbox', 'Saturday');
  expect(draft('2')).toEqual(['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SUNDAY']);
  expect(await screen.findByText('At least one day must remain available')).toBeOnTheScreen();

  // Choosing "Everyday" empties the draft of the other field and hides its weekdays. Going back to
  // "Some days" must not bring the old days back.
  press('radio', 'Everyday');
  expect(draft('2')).toEqual([]);
  expect(screen.queryByRole('checkbox', { name: 'Monday' })).toBeNull();
  press('radio', 'Some days');
  expect(screen.getByRole('checkbox', { name: 'Monday' })).not.toBeChecked();
});

test('the last of several choices stays', async () => {
  const { draft } = await renderSettings([
    {
      id: '5',
      displayType: 'MultiHorizontalRadioSelector',
      value: 'Lawn',
      options: toOptions('Lawn', 'Deck'),
    },
  ]);
  // The list goes from Lawn to Lawn and Deck, then to Deck alone; the last press would empty it
  // and is refused.
  press('checkbox', 'Deck');
  press('checkbox', 'Lawn');
  press('checkbox', 'Deck');
  expect(draft('5')).toEqual(['Deck']);
  expect(await screen.findByText('At least one option is required')).toBeOnTheScreen();
});

describe('a season', () => {
  const season = () => {
    const { seasonStart, seasonEnd } = hostSettingsStore.getState();
    return [seasonStart, seasonEnd];
  };
  const known = { open_from: 'May 1', open_to: 'Early October', peak_demand_message: null };

  // Months count from zero, so this is noon on 3 March 2031, which puts the picked days, March 20
  // and 21, in the future. Microtasks and nextTick stay real so that promises can still settle.
  beforeEach(() =>
    jest.useFakeTimers({ now: new Date(2031, 2, 3, 12), doNotFake: ['queueMicrotask', 'nextTick'] }),
  );
  // The region is global, so an Australian case would otherwise change the suggested season of the
  // tests after it.
  afterEach(() => {
    jest.useRealTimers();
    Localization().setGlobalRegion(Region.US);
  });

  // The first case is set in Australia to show that the server's dates win over the region's
  // suggestion. An answer of null yields the suggestion, whereas a failed request must leave the
  // store without a season.
  test.each<[string, unknown[], () => typeof known | null, Region]>([
    ['that the server knows', ['May 1', 'Early October'], () => known, Region.AU],
    ['that nobody has set', ['April 15', 'September 15'], () => null, Region.US],
    ['that nobody has set in Australia', ['October 15', 'March 15'], () => null, Region.AU],
    [
      'that could not be loaded',
      [undefined, undefined],
      () => {
        throw new Error('Down');
      },
      Region.US,
    ],
  ])('%s is kept as %j', async (_case, kept, listingSeasonalAvailability, region) => {
    Localization().setGlobalRegion(region);
    await renderSettings(
      [...availability('Everyday', 'Seasonally')],
      { listingId: 5 },
      { answers: { listingSeasonalAvailability } },
    );
    await act(() => jest.advanceTimersByTimeAsync(100));
    expect(season()).toEqual(kept);
  });

  // The usual demand text is expected for a pool alone, and there only when the server sends an
  // empty message.
  test.each<[ListingType, string, number]>([
    ['pool', '', 1],
    ['pool', 'Busy in August.', 0],
    ['tennisCourt', '', 0],
    ['nivlo', '', 0],
  ])('of a %s, with "%s" from the server, names the usual demand %i times', async (type, demand, times) => {
    await renderSettings(
      [...availability('Everyday', 'Seasonally')],
      { listingId: 5, listingType: type },
      { answers: { listingSeasonalAvailability: () => ({ ...known, peak_demand_message: demand }) } },
    );
    await act(() => jest.advanceTimersByTimeAsync(100));
    // Proves that the season has loaded; without it, a count of zero would also pass on a card
    // that never appeared.
    expect(screen.getByRole('button', { name: 'May 1' })).toBeOnTheScreen();
    expect(screen.queryAllByText(/demand for pool bookings/)).toHaveLength(times);
  });

  test('keeps the days that the host has picked after a look at "All year", and otherwise follows the server', async () => {
    // The stubbed answer reads this variable at every request, so changing it later acts as a
    // change on the server.
    let opening = 'May 1';
    await renderSettings(
      [...availability('Everyday', 'Seasonally')],
      { listingId: 5 },
      { answers: { listingSeasonalAvailability: () => ({ ...known, open_from: opening }) } },
    );
    await settleSheets();
    const lookAway = () => {
      press('radio', 'All year');
      press('radio', 'Seasonally');
    };
    // Looking away without having picked a day must not pin May 1: after the app returns to the
    // front, June 1 from the server is taken over.
    lookAway();
    opening = 'June 1';
    await comeToFront();
    await settleSheets();
    expect(season()).toEqual(['June 1', 'Early October']);

    // Now the host picks a day, and the same look away must keep March 20 while the untouched end
    // still comes from the server.
    press('button', 'June 1');
    await settleSheets();
    press('button', /March 20/);
    lookAway();
    await settleSheets();
    expect(season()).toEqual(['March 20', 'Early October']);
  });

  test('is kept as shown once the host picks a day', async () => {
    // No listingId is given here, and the suggested season is in the store before the host touches
    // anything.
    await renderSettings([...availability('Everyday', 'Seasonally')]);
    expect(season()).toEqual(['April 15', 'September 15']);
    expect(screen.getByText('Suggested, not saved yet')).toBeOnTheScreen();

    press('button', 'April 15');
    await settleSheets();
    press('button', /March 20/);
    await settleSheets();
    expect(season()).toEqual(['March 20', 'September 15']);
    expect(screen.getByText('Suggested, not saved yet')).toBeOnTheScreen();

    // The note outlasts the pick of the start and goes once the end has been picked too.
    press('button', 'September 15');
    await settleSheets();
    press('button', /March 21/);
    await settleSheets();
    expect(screen.queryByText('Suggested, not saved yet')).toBeNull();
  });
});
