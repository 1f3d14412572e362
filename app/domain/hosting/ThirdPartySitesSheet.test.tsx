/*
 * Runs the sheet in the app's test harness against a marketplace whose operations can be made to
 * fail or stall. The first test walks through a failed load, a refused save and a repeated save;
 * the second closes and reopens the sheet while a save is still unanswered. Both judge the result
 * by the switch on screen, and the first also by what was sent.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { ThirdPartySitesSheet } from './ThirdPartySitesSheet';

// Microtasks and ticks stay real, so promises can still settle while the timers stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

async function press(role: 'button' | 'switch', name?: string) {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settleSheets();
}

test('saves what the host allows, but nothing before it is known what they had allowed', async () => {
  const sheet = createRef<SheetHandle>();
  const { marketplace, sent } = await renderWithApp(<ThirdPartySitesSheet sheetRef={sheet} listingId={1} />, {
    as: 'host',
    isTerse: true,
  });
  const open = async () => {
    act(() => sheet.current?.present());
    await settleSheets();
  };
  // Fails only the first load, so that the retry below gets an answer.
  marketplace.faults.fail({ operation: 'isListingOptedIn', times: 1 });
  await open();
  await screen.findByText('Your choice did not load.');
  expect(screen.queryByRole('button', { name: 'Done' })).toBeNull();

  await press('button', 'Try again');
  expect(await screen.findByRole('switch')).not.toBeChecked();
  await press('switch');
  marketplace.faults.fail({ operation: 'setThirdPartyAddressOptIn', message: 'Not on a Sunday.', times: 1 });
  await press('button', 'Done');
  await screen.findByText('Error opting in');
  expect(screen.getByRole('switch')).toBeChecked();

  // The switch isn't touched again: the choice outlived the refusal and is sent as it was.
  await press('button', 'Done');
  expect(screen.queryByRole('switch')).toBeNull();
  await open();
  expect(await screen.findByRole('switch')).toBeChecked();
  // The refused attempt counts too, hence two equal requests.
  expect(sent('setThirdPartyAddressOptIn').map(({ variables }) => variables)).toEqual(
    Array(2).fill({ listingId: 1, isOptedIn: true }),
  );
});

test('a sheet that is opened again during a save stays open, and then shows what was saved', async () => {
  const sheet = createRef<SheetHandle>();
  const { marketplace } = await renderWithApp(<ThirdPartySitesSheet sheetRef={sheet} listingId={1} />, {
    as: 'host',
  });
  marketplace.faults.stall({ operation: 'setThirdPartyAddressOptIn' });
  await settleAfter(() => sheet.current?.present());
  await press('switch');
  await press('button', 'Done');
  await settleAfter(() => sheet.current?.dismiss());
  await settleAfter(() => sheet.current?.present());
  // The reopened form has lost the unsaved choice and shows the stored answer, as the save is
  // still stalled.
  expect(screen.getByRole('switch')).not.toBeChecked();
  await settleAfter(() => marketplace.faults.clear());
  expect(screen.getByRole('switch')).toBeChecked();
});
