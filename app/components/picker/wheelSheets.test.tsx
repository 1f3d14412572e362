/*
 * Drives the picker sheets through their wheel under fake timers, checking when a choice reaches
 * the owner and which row is shown. `Owner` holds the selected index as a screen would, `setIndex`
 * changes it from outside once `Owner` has rendered, and `onPicked` records what is handed over.
 * Timers run only when advanced, so the tests let the sheet settle after opening it and before
 * they touch the wheel.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { createRef, type ReactNode, useState } from 'react';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { pressBackButton } from '@/platform/backButton';
import { DropdownSelector } from './DropdownSelector';
import { PickerSheet } from './PickerSheet';

const TEXTS = ['5%', '10%', '15%', '20%', '25%', '30%', '35%', '40%'];
const sheet = createRef<SheetHandle>();
const onPicked = jest.fn();
let setIndex: (index?: number) => void;

function Owner({ initial, draw }: { initial?: number; draw(index?: number): ReactNode }) {
  const [index, set] = useState(initial);
  setIndex = set;
  return draw(index);
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * This role comes from the Android `useWheelInput`, which also puts the text of the current row in
 * the accessibility value. The browser one has a `listbox` instead.
 */
const wheel = () => screen.getByRole('adjustable');
const shown = () => wheel().props.accessibilityValue.text;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * At a row height of 50 the speed alone asks for 9000 * 0.18 / 50, some 32 rows, so `useWheel`
 * clamps the goal to the last row. Coasting over seven rows takes about 700 ms, so after 100 ms
 * the wheel still spins.
 */
async function flingToTheEnd() {
  const move = { translationY: -5, velocityY: -9000 };
  act(() => fireGestureHandler(getByGestureTestId('wheel'), [move, move, move, move]));
  await pass(100);
}

async function present() {
  act(() => sheet.current?.present());
  await settleSheets();
}

// `clearAllMocks` forgets calls but keeps implementations, so one that a test gives to `onPicked`
// lasts into the tests after it.
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

describe.each([true, false])('PickerSheet (isModal: %s)', (isModal) => {
  async function renderPicker(initial?: number) {
    const props = { forwardRef: sheet, data: TEXTS, selectedCallback: onPicked, isModal };
    await renderWithApp(
      <Owner initial={initial} draw={(i) => <PickerSheet {...props} selectedIndex={i} />} />,
    );
    await settleSheets();
  }

  test('only "Save" hands a choice over', async () => {
    await renderPicker(1);
    for (const close of [() => press('Close'), () => act(() => void pressBackButton())]) {
      await present();
      fireEvent.press(screen.getByText('20%'));
      expect(shown()).toBe('20%');
      close();
      await settleSheets();
    }
    // Both closings dropped row 3, so the wheel is back on the owner's row 1.
    await present();
    expect(shown()).toBe('10%');

    fireEvent(wheel(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
    press('Save');
    await settleSheets();
    expect(onPicked.mock.calls).toEqual([['15%', 2]]);
    expect(screen.queryByText('Save')).toBeNull();
  });

  test("follows the owner's value while closed, and not while open", async () => {
    await renderPicker(1);
    act(() => setIndex(4));
    await present();
    // Opening pinned row 4 as the pending index, so the owner's 6 has no effect until the sheet
    // closes.
    act(() => setIndex(6));
    expect(shown()).toBe('25%');
    press('Save');
    expect(onPicked).toHaveBeenCalledWith('25%', 4);
  });

  test('saves the row that an untouched wheel shows, also when nothing was ever selected', async () => {
    await renderPicker();
    await present();
    expect(shown()).toBe('5%');
    press('Save');
    expect(onPicked).toHaveBeenCalledWith('5%', 0);
  });

  test('saves the row that a spinning wheel shows', async () => {
    await renderPicker(0);
    await present();
    await flingToTheEnd();
    press('Save');
    const [text, index] = onPicked.mock.lastCall;
    // Between the ends: `stop` took the row in the band, not the last row that the fling was
    // heading for.
    expect(index).toBeGreaterThan(0);
    expect(index).toBeLessThan(TEXTS.length - 1);
    expect([text, shown()]).toEqual([TEXTS[index], TEXTS[index]]);
  });
});

test('DropdownSelector hands over each value as its wheel rests, and on "Save" only what takes the place of one that is not on offer', async () => {
  const data = ['Small', 'Small', 'Large'].map((label, value) => ({ label, value }));
  onPicked.mockImplementation((value) => setIndex(value));
  await renderWithApp(
    <Owner draw={(i) => <DropdownSelector data={data} selected={i} onSelect={onPicked} />} />,
  );
  press('Small');
  await settleSheets();

  // Labels may repeat. A press looks up the first equal text, so both twins report value 0.
  const twins = within(wheel()).getAllByText('Small');
  for (const twin of twins) fireEvent.press(twin);
  await flingToTheEnd();
  expect(onPicked.mock.calls).toEqual([[0], [0]]);
  await pass(1000);
  // The second fling ends on the row already chosen, which is not reported again.
  await flingToTheEnd();
  await pass(1000);
  press('Save');
  await settleSheets();
  expect(onPicked.mock.calls).toEqual([[0], [0], [2]]);
  expect(screen.getByRole('button', { name: 'Large' })).toBeOnTheScreen();

  // No entry has index -1, so the wheel falls back to row 0 and "Save" hands over its value.
  act(() => setIndex(-1));
  press('Select');
  await settleSheets();
  expect(shown()).toBe('Small');
  press('Save');
  expect(onPicked.mock.calls.slice(3)).toEqual([[0]]);
});
