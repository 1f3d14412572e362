/*
 * Drives the contact picker inside a real sheet, against a simulated phone. The simulator supplies
 * the address book and the permission, and the tests act through labels as a user would. `open`
 * has to come after any change to the simulator that the first permission check should see.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState } from 'react-native';
import { BottomSheet, type SheetHandle } from '@/components';
import { simulator } from '@/platform/simulator';
import { type ContactRow, contactName, contactValue } from './contactRows';
import { SelectContacts } from './SelectContacts';

const onSubmit = jest.fn<void, [ContactRow[]]>();
const onGranted = jest.fn();
const onDenied = jest.fn();

/**
 * The async `act` also lets promises that the press started settle before the test goes on.
 */
const press = (name: RegExp | string) => act(async () => fireEvent.press(screen.getByLabelText(name)));

async function search(text: string) {
  await act(async () => fireEvent.changeText(screen.getByLabelText('Search contacts'), text));
}

async function open() {
  const sheet = createRef<SheetHandle>();
  await renderWithApp(
    <BottomSheet isModal forwardRef={sheet} snapPoints={['90%']}>
      <SelectContacts onSubmit={onSubmit} onGranted={onGranted} onDenied={onDenied} />
    </BottomSheet>,
  );
  act(() => sheet.current?.present());
  await settleSheets();
  await settleSheets();
}

beforeEach(() => {
  // Timers are faked, but microtasks and ticks stay real, so promises still resolve without the
  // clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
  // Mom and Bo share a number on purpose: choosing it for one chooses it for both.
  simulator.set({
    addressBook: [
      { givenName: 'ana', phones: [{ number: '1' }] },
      { givenName: 'Mom', phones: [{ number: '(310) 555-0142' }] },
      { givenName: 'Bo', familyName: 'Reyes', phones: [{ number: '(310) 555-0142' }, { number: '2' }] },
    ],
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('hands over whoever was chosen: also under another name, and out of sight of the search', async () => {
  await open();
  expect(onGranted).toHaveBeenCalledTimes(1);

  await search('reyes');
  await press('Bo Reyes, (310) 555-0142');
  await search('ANA');
  await press('ana, 1');
  // Two values are chosen, "(310) 555-0142" and "1", yet three rows are handed over, because the
  // first belongs to two contacts. Bo and Mom come before ana since capitals have lower codes.
  await press('Invite selected (2)');
  const chosen = onSubmit.mock.calls[0]?.[0].map((row) => `${contactName(row)}: ${contactValue(row)}`);
  expect(chosen).toEqual(['Bo Reyes: (310) 555-0142', 'Mom : (310) 555-0142', 'ana : 1']);
});

test('says how to allow the contacts, and reads them on the way back from the settings', async () => {
  simulator.set({ contactsAnswer: 'blocked' });
  // The spy records the listeners, so that the test can call them itself below.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open();
  expect(onDenied).toHaveBeenCalledTimes(1);

  await press('Go to settings');
  expect(simulator.calls('device', 'openAppSettings')).toHaveLength(1);
  // Must be set before the listeners run, as they check the permission at once.
  simulator.set({ contactsPermission: 'granted' });
  await act(async () => {
    for (const [, onChange] of listen.mock.calls) onChange('active');
  });
  await settleSheets();
  await search('ana');
  await press('ana, 1');
  expect(screen.getByText('Invite selected (1)')).toBeOnTheScreen();
});
