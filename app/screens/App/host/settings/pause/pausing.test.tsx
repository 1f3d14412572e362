/*
 * Runs the pause sheet through its buttons, once for changing an existing pause and once for
 * planning a new one from the confirmation screen. The clock is fixed late in the evening, when
 * the listing's day and the UTC day differ, so a day read in the wrong zone would show up in the
 * labels.
 */
import { renderEditor } from '@testing/renderEditor';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { format } from 'date-fns';
import { useRef, useState } from 'react';
import { Button } from '@/components/button/Button';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { listingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { PauseBottomSheet } from './PauseBottomSheet';
import { PauseListing } from './PauseListing';

beforeEach(() => {
  // This is July 3, 05:00 in UTC but still July 2 in Los Angeles, the zone of both listings.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'], now: new Date('2031-07-02T22:00-07:00') });
});
afterEach(() => jest.useRealTimers());

/**
 * Waits after every press, since the next button may only be there once a sheet has opened or
 * closed.
 */
async function press(...names: (string | RegExp)[]) {
  for (const name of names) {
    fireEvent.press(screen.getByRole('button', { name }));
    await settleSheets();
  }
}

const confirm = jest.fn<void, string[]>();

/**
 * Stands in for a parent whose stored pause can change while the sheet stays mounted.
 */
function Owner() {
  // Midnight in UTC is still August 31 in Los Angeles, yet the sheet has to offer September 1.
  const [end, setEnd] = useState('2031-09-01T00:00:00.000Z');
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="Change date" onPress={() => sheet.current?.expand()} />
      <Button text="Move it elsewhere" onPress={() => setEnd('2031-10-05T00:00:00.000Z')} />
      <PauseBottomSheet
        changeDateMode
        pauseSheetRef={sheet}
        listing={{
          pause_start: '2031-06-20T00:00:00.000Z',
          pause_end: end,
          listingType: { name: 'tennisCourt' },
          time_zone: 'America/Los_Angeles',
        }}
        onConfirmPause={(...days) => confirm(...days.map((day) => format(day, 'yyyy-MM-dd')))}
      />
    </>
  );
}

test('a pause that has begun can end tomorrow at the earliest, and keeps what was picked until it moves', async () => {
  await renderWithApp(<Owner />, { as: 'host' });
  await settleSheets();
  await press('Change date');
  screen.getByText('How long would you like to pause your court?');
  screen.getByText(/members have to buy them again\.$/);
  expect(screen.getByRole('button', { name: 'From June 20, 2031' })).toBeDisabled();

  // Two months back from September is July. July 2 is today, and a pause that has begun can't end
  // before tomorrow.
  await press('To September 1, 2031', 'Previous month', 'Previous month');
  expect(screen.getByRole('button', { name: 'Wednesday, July 2, 2031' })).toBeDisabled();
  // "Nevermind" closes the sheet without dropping the picked day, so the reopened sheet still
  // submits July 3.
  await press('Thursday, July 3, 2031', 'Confirm', 'Nevermind', 'Change date', 'Update pause length');
  expect(confirm).toHaveBeenCalledWith('2031-06-20', '2031-07-03');

  // A new stored end replaces the earlier pick, so October 5 shows instead of July 3.
  await press('Move it elsewhere', 'Change date');
  screen.getByRole('button', { name: 'To October 5, 2031' });
});

test('a host can pause from today, late as it is, and whoever asked finds the days', async () => {
  const days = jest.fn();
  const onPauseListing = () => {
    const { pauseStart, pauseEnd } = listingSettingsStore.getState().customSettings;
    days(pauseStart, pauseEnd);
  };
  const { routeName } = await renderEditor('PauseListing', PauseListing, {
    params: { onPauseListing },
    prepare: () =>
      listingStore.getState().setSelectedListing({
        id: '1',
        listingType: { name: 'pool' },
        time_zone: 'America/Los_Angeles',
      } as never),
  });
  await settleSheets();
  await press('Select pause dates');
  screen.getByRole('button', { name: 'From July 2, 2031' });
  // July 30 is the default end, four weeks after July 2.
  await press('To July 30, 2031', 'Next month', 'Sunday, August 31, 2031', 'Confirm', /^Pause /);
  // The callback takes no days, so finding them in the store proves they were written before it
  // ran.
  expect(days.mock.calls).toEqual([['2031-07-02', '2031-08-31']]);
  await act(async () => {});
  expect(routeName()).toBe('HostView');
});
