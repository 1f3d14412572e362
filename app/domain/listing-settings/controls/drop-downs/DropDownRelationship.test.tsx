/*
 * Drives the paired and the single drop-down through their sheets, as a host would, and checks the
 * text that ends up in the draft. The cases cover coupled hours, independent pool sides, metres
 * shown for stored feet, and a saved value that is no longer offered.
 */
import { renderSettings } from '@testing/renderSettings';
import { settleSheets } from '@testing/settleSheets';
import { fireEvent, screen } from '@testing-library/react-native';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';

/**
 * `coupled` may be null, which counts as coupled; only false sets the two numbers free.
 */
const renderPair = (fieldName: string, value: string | null, coupled: boolean | null, maxStart: number) =>
  renderSettings([
    {
      id: '3',
      fieldName,
      displayType: 'DropdownRelationship',
      value,
      options: [
        {
          __typename: 'DropdownRelationshipOptions',
          minStart: 6,
          maxStart,
          labelStart: 'FIRST',
          labelEnd: 'SECOND',
          unitTypeStart: 'ft',
          unitTypeEnd: 'ft',
          titleStart: 'Set the first',
          titleEnd: 'Set the second',
          coupled,
        },
      ],
    },
  ]);

/**
 * Waits for the sheet to settle, since a press may open or close one and the next step looks for
 * its content.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
};
/**
 * Moves a thumb by one step through its accessibility action, which spares the test from imitating
 * a drag.
 */
const nudge = (thumb: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByRole('adjustable', { name: thumb }), 'accessibilityAction', {
    nativeEvent: { actionName },
  });

// Microtasks and `nextTick` stay real, so that awaited promises can still resolve while the timers
// are faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('hours move by halves, keep apart, and are forgotten unless they are saved', async () => {
  // The stray spaces are deliberate: the saved text has to be read as 21.5 and 24 all the same.
  const { draft } = await renderPair('v2_booking_duration', ' 21.5, 24', null, 24);
  expect(screen.getByText('9:30 PM')).toBeOnTheScreen();

  await press(/^SECOND/);
  nudge('Set the second, Minimum', 'decrement');
  expect(screen.getByText('9:00 PM - 12:00 AM')).toBeOnTheScreen();
  await press('Dismiss');
  // Dismissing threw away the 21 that was set in the sheet.
  expect(screen.getByText('9:30 PM')).toBeOnTheScreen();

  await press(/^FIRST/);
  // Six half hours from 21.5 would reach 24.5, but the first has to stay half an hour below 24 and
  // so stops at 23.5.
  for (let step = 0; step < 6; step++) nudge('Set the first, Minimum', 'increment');
  await press('Save');
  expect(draft('3')).toBe('23.5,24');
});

test('the sides of a pool know nothing of each other, and begin within the bounds', async () => {
  const { draft } = await renderPair('v2_pool_size', null, false, 18);
  expect(screen.getAllByText('--')).toHaveLength(2);

  await press(/^FIRST/);
  // Nothing is saved, so the sheet starts from 20 by 10, and 20 is cut to the upper bound of 18.
  expect(screen.getByText('18 ft')).toBeOnTheScreen();
  await press('Save');
  await press(/^SECOND/);
  nudge('Set the second', 'decrement');
  await press('Save');
  // The first save stored "18,10"; the second lowered only the 10.
  expect(draft('3')).toBe('18,9');
});

test('an Australian host reads metres, and feet are kept', async () => {
  Localization().setGlobalRegion(Region.AU);
  const { draft } = await renderPair('v2_pool_size', null, false, 18);
  await press(/^FIRST/);
  // 18 ft times 0.3048 is 5.4864 m. Only the display is converted.
  expect(screen.getByText('5.49 m')).toBeOnTheScreen();
  await press('Save');
  expect(screen.getByRole('button', { name: /5.49 m/ })).toBeOnTheScreen();
  expect(draft('3')).toBe('18,10');
  // The region is global, so it is set back for the tests that follow.
  Localization().setGlobalRegion(Region.US);
});

test('a choice that is no longer on offer stays until another is saved', async () => {
  const { draft } = await renderSettings([
    {
      id: '4',
      displayType: 'Dropdown',
      value: '36',
      options: [
        {
          __typename: 'DropdownOptions',
          label: 'NOTICE',
          unitType: null,
          selectOptions: [
            { __typename: 'SelectOption', value: '0', description: 'None' },
            { __typename: 'SelectOption', value: '24', description: 'A day' },
            { __typename: 'SelectOption', value: null, description: 'Broken' },
          ],
        },
      ],
    },
  ]);
  await press(/36/);
  // An option without a value can't be saved, so it isn't listed.
  expect(screen.queryByText('Broken')).toBeNull();
  await press('Save');
  expect(draft('4')).toBe('36');

  await press(/36/);
  fireEvent.press(screen.getByRole('radio', { name: 'A day' }));
  await press('Save');
  expect(draft('4')).toBe('24');
  await press(/A day/);
  expect(screen.getByRole('radio', { name: 'A day' })).toBeChecked();
});
