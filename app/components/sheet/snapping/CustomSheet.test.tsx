/*
 * Drives both custom sheets, the snapping and the fitted one, through their ref, the back button,
 * the backdrop and the close button. Each test renders an element, presents it, and lets the sheet
 * settle on fake timers before it looks at the content or the callbacks. The sheet ref and the two
 * mocks are shared by the tests, so the mocks are cleared before each.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { timesBarIsCleared } from '@testing/timesBarIsCleared';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type ReactElement, useState } from 'react';
import { AccessibilityInfo, Button, Text } from 'react-native';
import {
  type CustomSheetProps as FittedProps,
  CustomSheet as FittedSheet,
} from '@/components/sheet/fitted/CustomSheet';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { backButton, pressBackButton } from '@/platform/backButton';
import { CustomSheet, type CustomSheetProps } from './CustomSheet';

const sheet = createRef<SheetHandle>();
/**
 * Stands for the screen behind the sheet. It is registered before a sheet renders, and a call to
 * it means that the sheet let the back press through.
 */
const leaveScreen = jest.fn(() => true);
const onDismiss = jest.fn();

const first = (props?: Partial<CustomSheetProps>) => (
  <CustomSheet isModal sheetRef={sheet} snapPoints={['50%']} onDismiss={onDismiss} {...props}>
    <Text>Pool rules</Text>
  </CustomSheet>
);
const fitted = (props?: Partial<FittedProps>) => (
  <FittedSheet sheetRef={sheet} onDismiss={onDismiss} {...props}>
    <Text>Pool rules</Text>
  </FittedSheet>
);

const isOpen = () => screen.queryByText('Pool rules') !== null;

/**
 * `void` drops the action's result, so that `act` stays synchronous even if the action returns a
 * promise; the settling is awaited separately.
 */
async function after(action: () => unknown) {
  act(() => void action());
  await settleSheets();
}

async function open(element: ReactElement) {
  await renderWithApp(element);
  await after(() => sheet.current?.present());
}

let stopListening: () => void;
beforeEach(() => {
  // Microtasks and `nextTick` stay real, so that awaited promises resolve without the clock being
  // moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
  stopListening = backButton.onPress(leaveScreen);
});
afterEach(() => {
  stopListening();
  jest.useRealTimers();
});

/**
 * Without a close button these two settings make `mustBeAnswered` true, and back is then refused
 * instead of dismissing.
 */
const locked = { backdropBehavior: 'none', enablePanDownToClose: false } as const;

// The last value says whether the sheet stays. `canClose` lifts the refusal, and the fitted sheet
// needs only `enableGestureToClose: false`, because its backdrop is "none" by default.
test.each([
  ['a plain sheet', first(), false],
  ['one that must be answered', first(locked), true],
  ['one with only a close button', first({ ...locked, canClose: true }), false],
  ['one without snap points', first({ snapPoints: undefined }), false],
  ['a fitted sheet', fitted(), false],
  ['a fitted one that must be answered', fitted({ enableGestureToClose: false }), true],
])('back never takes the screen from under %s', async (_, element, stays) => {
  await open(element);
  await after(pressBackButton);
  expect(isOpen()).toBe(stays);
  expect(onDismiss).toHaveBeenCalledTimes(stays ? 0 : 1);
  expect(leaveScreen).not.toHaveBeenCalled();
});

// The defaults differ: "close" for the snapping sheet, "none" for the fitted one.
test.each([
  ['closes a plain sheet', first(), false],
  ['leaves a "none" sheet', first({ backdropBehavior: 'none' }), true],
  ['leaves a fitted sheet', fitted(), true],
  ['closes a fitted "close" sheet', fitted({ backdropPressBehavior: 'close' }), false],
])('the backdrop %s', async (_, element, stays) => {
  await open(element);
  fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true }));
  await settleSheets();
  expect(isOpen()).toBe(stays);
});

test.each([true, false])('the close button closes it (isModal: %s)', async (isModal) => {
  const onChange = jest.fn();
  await open(first({ isModal, canClose: true, onChange }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settleSheets();
  // The library reports a closed sheet as index -1.
  expect(onChange.mock.lastCall[0]).toBe(-1);
});

test('presented straight after a dismissal, it comes back, and its owner is not told that it went', async () => {
  await open(first());
  // Both calls fall into one `act`, so `present()` arrives before the dismissal has run its
  // course.
  await after(() => {
    sheet.current?.dismiss();
    sheet.current?.present();
  });
  await settleSheets();
  expect(isOpen()).toBe(true);
  expect(onDismiss).not.toHaveBeenCalled();

  // A real closing afterwards proves that `onDismiss` still works, and that the earlier round trip
  // left no late call behind.
  await after(() => sheet.current?.forceClose());
  expect(isOpen()).toBe(false);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('an owner that answers the closing with a dismissal hears of it once', async () => {
  // The closing reports -1, and the owner's `dismiss()` then meets a sheet that is already going;
  // this must not add a second `onDismiss`.
  await open(first({ onChange: (index) => index === -1 && sheet.current?.dismiss() }));
  await after(() => sheet.current?.close());
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('sent to a height that is no snap point, it stays open there', async () => {
  const onChange = jest.fn();
  await open(first({ onChange }));
  await after(() => sheet.current?.snapToPosition('40%'));
  expect(isOpen()).toBe(true);
  // The single 0 comes from opening at "50%". The move to "40%" matches no snap point and must not
  // be reported as a change, least of all as -1.
  expect(onChange.mock.calls.map(([index]) => index)).toEqual([0]);
});

function Steps() {
  const [step, setStep] = useState(1);
  useSheetStep(step);
  return <Button title={`STEP ${step}`} onPress={() => setStep(step + 1)} />;
}

test('a screen reader begins at the start of the sheet, and of each step in it', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  await open(
    <CustomSheet isModal sheetRef={sheet} snapPoints={['50%']}>
      <Steps />
    </CustomSheet>,
  );
  // This one comes from the opening: `useSheetStep` skips its first step, since its ref starts out
  // with that same value.
  expect(focus).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('STEP 1'));
  expect(focus).toHaveBeenCalledTimes(2);
  // Both times the focus goes to the same target, the sheet's start, and not to the button that
  // was pressed.
  expect(focus.mock.calls[1]?.[0]).toBe(focus.mock.calls[0]?.[0]);
});

test('a double tap neither closes a rising sheet nor reaches into a leaving one', async () => {
  const moment = () => act(() => jest.advanceTimersByTimeAsync(60));
  // Without dismissal on close the sheet stays mounted, so that `expand()` can raise it again
  // below.
  await open(first({ enableDismissOnClose: false }));
  act(() => sheet.current?.close());
  // After 60 ms the sheet is still on its way down, yet its content must already be out of reach.
  await moment();
  expect(isOpen()).toBe(false);
  await settleSheets();

  act(() => sheet.current?.expand());
  await moment();
  // This press lands 60 ms into the rise, like the second half of a double tap, and must not send
  // the sheet back down.
  fireEvent.press(screen.getByLabelText('Dismiss'));
  await settleSheets();
  expect(screen.getByLabelText('Dismiss')).toBeOnTheScreen();
});

function Owner() {
  const [hasLeft, setLeft] = useState(false);
  return hasLeft ? null : (
    <>
      <Button title="Leave" onPress={() => setLeft(true)} />
      {first(locked)}
    </>
  );
}

test.each(['open', 'still coming'])('goes with an owner that leaves while it is %s', async (moment) => {
  await renderWithApp(<Owner />);
  act(() => sheet.current?.present());
  // 50 ms catches the sheet midway through its rise, when its content is already shown.
  await (moment === 'open' ? settleSheets() : act(() => jest.advanceTimersByTimeAsync(50)));
  expect(isOpen()).toBe(true);

  // The open sheet hides the button from default queries, and Android draws button titles in
  // capitals, hence the loose match.
  fireEvent.press(screen.getByText('Leave', { exact: false, includeHiddenElements: true }));
  await settleSheets();
  await settleSheets();
  expect(isOpen()).toBe(false);
});

// Two would mean that the bottom inset is added twice. With `customContent` the sheet adds none
// and leaves it to the children.
test.each([
  ['a plain sheet', first(), 1],
  ['a scrolling one', first({ useScrollView: true, enableDynamicResize: true }), 1],
  ['one whose content does so itself', first({ customContent: true }), 0],
])('the navigation bar is kept clear once in %s', async (_, element, times) => {
  expect(await timesBarIsCleared('Pool rules', () => open(element))).toBe(times);
});
