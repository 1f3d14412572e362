/*
 * Drives `BottomSheet` through its handle, the back button and presses, and checks what is on
 * screen and what the shared mocks were told. The clock is fake, so a test can stop in the middle
 * of a move: `move` waits until the sheet has come to rest, `pass` only for some milliseconds.
 * `leaveScreen` stands for the screen underneath and shows whether a back press got past the
 * sheet. Modal sheets come first, then inline ones, then the room kept for the navigation bar.
 */
import { type ParamListBase, StackActions, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { timesBarIsCleared } from '@testing/timesBarIsCleared';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { createRef, useLayoutEffect, useState } from 'react';
import { Dimensions, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { createTopTabNavigator } from '@/core/navigation/createTopTabNavigator';
import { IndependentStack } from '@/core/navigation/IndependentStack';
import { IndependentTabs } from '@/core/navigation/IndependentTabs';
import { backButton, pressBackButton } from '@/platform/backButton';
import { BottomSheet } from './BottomSheet';
import type { BottomSheetProps } from './BottomSheetProps';
import type { SheetHandle } from './SheetHandle';
import { useSnapPoints } from './useSnapPoints';

/**
 * Taken before the fake clock replaces it, for the one test that has to wait for real turns of the
 * event loop.
 */
const realImmediate = setImmediate;
const Stack = createNativeStackNavigator();
const sheet = createRef<SheetHandle>();
const leaveScreen = jest.fn(() => true);
const onChange = jest.fn();
const onDismiss = jest.fn();

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * `void` drops the result, so `act` gets a callback that returns nothing and stays synchronous.
 */
const pressBack = () => act(() => void pressBackButton());
/**
 * The index last reported, or undefined if there was no report since the mocks were cleared.
 */
const index = () => onChange.mock.lastCall?.[0];

/**
 * For moves that may run to their end. A test that needs a moment halfway calls the handle itself
 * and then `pass`.
 */
async function move(operation: 'present' | 'dismiss' | 'expand') {
  act(() => sheet.current?.[operation]());
  await settleSheets();
  await pass(100);
}

/** By default, a test's frames follow one another at once. Lasts until the real clock is back. */
function drawFramesAsOnPhone() {
  // This is the fake `setTimeout`, already in place by now. A delay of 0 or none becomes 16 ms; a
  // longer one stays as it is.
  const { setTimeout } = globalThis;
  const waitForFrame = (run: () => void, ms?: number) => setTimeout(run, ms || 16);
  // The fake function's own properties are copied to the wrapper, so code that looks for them
  // there still finds them.
  globalThis.setTimeout = Object.assign(waitForFrame, setTimeout);
}

/**
 * `props` is spread last, so a test can replace each default, even with an explicit `undefined`.
 */
async function renderSheet(props: Partial<BottomSheetProps>) {
  await renderWithApp(
    <BottomSheet forwardRef={sheet} snapPoints={['50%', '90%']} {...{ onChange, onDismiss }} {...props}>
      <Text>Pool rules</Text>
    </BottomSheet>,
  );
  await settleSheets();
}

/**
 * Set while `Rules` draws, which lets a test change its state from outside.
 */
let changeRules: (rules: string) => void;
function Rules() {
  const [rules, setRules] = useState('Pool rules');
  changeRules = setRules;
  return (
    <BottomSheet isModal forwardRef={sheet} snapPoints={['50%']}>
      <Text>{rules}</Text>
    </BottomSheet>
  );
}

/**
 * This and the stack below put the sheet one navigator deeper, so a push to the outer stack does
 * not go through the navigator that holds the sheet.
 */
const Tab = createTopTabNavigator();
const RulesInTab = () => (
  <IndependentTabs>
    <Tab.Navigator tabBar={() => null}>
      <Tab.Screen name="Rules" component={Rules} />
    </Tab.Navigator>
  </IndependentTabs>
);
const RulesInStack = () => (
  <IndependentStack stack={useNavigationContainerRef<ParamListBase>()}>
    <Stack.Navigator>
      <Stack.Screen name="Rules" component={Rules} />
    </Stack.Navigator>
  </IndependentStack>
);

let rename: (label: string) => void;
/** Takes so long to draw a new name that the sheet's move ends meanwhile. */
function SlowlyRenamed() {
  const [label, setLabel] = useState('Rules');
  rename = setLabel;
  // Moves the clock within the commit, before the passive effects of that draw have run. The first
  // name is spared, so mounting costs no time.
  useLayoutEffect(() => {
    if (label !== 'Rules') jest.advanceTimersByTime(1000);
  }, [label]);
  return (
    <BottomSheet isModal forwardRef={sheet} snapPoints={['50%']} accessibilityLabel={label}>
      <Text>Pool rules</Text>
    </BottomSheet>
  );
}

let stopListening: () => void;
// The fake clock must come before `drawFramesAsOnPhone`, which wraps whatever `setTimeout` it
// finds; the other way round, the wrapper would be replaced. Clearing the mocks forgets their
// calls but keeps `leaveScreen` returning true.
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  drawFramesAsOnPhone();
  jest.clearAllMocks();
  stopListening = backButton.onPress(leaveScreen);
});
// Without the first call the handlers of earlier tests would pile up. The second also drops the
// wrapped `setTimeout`.
afterEach(() => {
  stopListening();
  jest.useRealTimers();
});

describe('a modal sheet', () => {
  test('takes the back presses that close it, and no later one', async () => {
    await renderSheet({ isModal: true });
    await move('present');
    expect(screen.getByText('Pool rules')).toBeOnTheScreen();

    // The second press comes while the sheet is closing. It must neither dismiss it twice nor
    // reach the screen.
    pressBack();
    await pass(100);
    pressBack();
    expect(onDismiss).toHaveBeenCalledTimes(1);
    await settleSheets();
    expect(screen.queryByText('Pool rules')).toBeNull();
    expect(leaveScreen).not.toHaveBeenCalled();

    pressBack();
    expect(leaveScreen).toHaveBeenCalledTimes(1);
  });

  test('lets no press through to the screen from the moment it is asked for', async () => {
    await renderSheet({ isModal: true });
    act(() => sheet.current?.present());
    // One frame has passed and no index is reported yet, but the backdrop is already there to
    // catch the press, which does not stop the sheet from opening.
    await pass(20);
    expect(onChange).not.toHaveBeenCalled();
    fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true }));
    await settleSheets();
    expect(index()).toBe(0);
  });

  // At 0 ms no 16 ms frame has passed since the call, at 30 ms one has. Either way `onDismiss` is
  // heard although `onChange` never was.
  test.each([0, 30])('is called off by a back press %i ms after it was asked for', async (wait) => {
    await renderSheet({ isModal: true });
    act(() => sheet.current?.present());
    await pass(wait);
    pressBack();
    await settleSheets();
    expect(onChange).not.toHaveBeenCalled();
    expect(onDismiss).toHaveBeenCalled();
    expect(leaveScreen).not.toHaveBeenCalled();
    pressBack();
    expect(leaveScreen).toHaveBeenCalled();

    // The cancelled opening must leave nothing behind that blocks the next one.
    await move('present');
    expect(index()).toBe(0);
  });

  // The new request comes either in the same frame as the dismissal or after a further one. The
  // single `onDismiss` belongs to the opening that was called off.
  test.each([0, 20])(
    'that is called off opens all the same when asked for again %i ms later',
    async (wait) => {
      await renderSheet({ isModal: true });
      act(() => sheet.current?.present());
      await pass(30);
      act(() => sheet.current?.dismiss());
      await pass(wait);
      await move('present');
      expect(index()).toBe(0);
      expect(screen.getByText('Pool rules')).toBeOnTheScreen();
      expect(onDismiss).toHaveBeenCalledTimes(1);
    },
  );

  // The second column only completes the test's title; the third is the component that owns the
  // sheet.
  test.each([
    ['still to rise', 'of a screen', Rules],
    ['up', 'of a screen', Rules],
    ['up', 'of a tab within one', RulesInTab],
    ['up', 'of a stack within one', RulesInStack],
  ])('that is %s, %s, does not lie over another that opens', async (moment, _, Owner) => {
    const { navigation } = await renderWithApp(
      <Stack.Navigator>
        <Stack.Screen name="ChatRules" component={Owner} />
        <Stack.Screen name="ContactHost">{() => <Text>Write to Ana</Text>}</Stack.Screen>
      </Stack.Navigator>,
    );
    await settleSheets();
    const leave = () => navigation.dispatch(StackActions.push('ContactHost'));
    // For "still to rise" the push falls in the same `act` as `present`, before the sheet has had
    // a frame to move in.
    act(() => {
      sheet.current?.present();
      if (moment === 'still to rise') leave();
    });
    await settleSheets();
    if (moment === 'up') act(leave);
    await settleSheets();
    expect(screen.getByText('Write to Ana')).toBeOnTheScreen();
    // Hidden elements are searched too, so the sheet has to be gone from the tree and not merely
    // out of sight.
    expect(screen.queryByText('Pool rules', { includeHiddenElements: true })).toBeNull();

    act(() => navigation.goBack());
    await move('present');
    expect(screen.getByText('Pool rules')).toBeOnTheScreen();
  });

  test('may leave the back button alone, and still closes by its cross', async () => {
    await renderSheet({ isModal: true, interceptHardwareBack: false, dismissPreset: 'leftX' });
    await move('present');
    // The press goes to the screen and leaves the sheet open, so the cross is still there to be
    // pressed.
    pressBack();
    expect(leaveScreen).toHaveBeenCalled();
    expect(onDismiss).not.toHaveBeenCalled();

    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await settleSheets();
    expect(index()).toBe(-1);
    expect(onDismiss).toHaveBeenCalled();
  });

  // Dismisses a sheet that was never opened, then one just asked for, then one already gone. None
  // of these may spoil the `present` at the end.
  test('opens again after being dismissed while it was away, or before it came', async () => {
    await renderSheet({ isModal: true });
    await move('dismiss');
    act(() => sheet.current?.present());
    await move('dismiss');
    await settleSheets();
    expect(screen.queryByText('Pool rules')).toBeNull();

    await move('dismiss');
    await move('present');
    expect(screen.getByText('Pool rules')).toBeOnTheScreen();
  });

  test('is gone for good, and opens again, when a slow render held up its end', async () => {
    await renderWithApp(<SlowlyRenamed />);
    await move('present');
    // 50 ms leaves the sheet on its way out, so the slow draw begins before the closing has ended.
    act(() => sheet.current?.dismiss());
    await pass(50);
    // Within `act`, React would draw and run all effects in one go.
    const { IS_REACT_ACT_ENVIRONMENT } = globalThis as Record<string, unknown>;
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    rename('New rules');
    // Outside `act`, React schedules the draw by itself, and these turns give it time to finish.
    // The faked `setImmediate` would not fire unless the clock were moved.
    for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => realImmediate(resolve));
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT });
    await pass(50);
    expect(screen.queryByText('Pool rules', { includeHiddenElements: true })).toBeNull();

    await move('present');
    expect(screen.getByText('Pool rules')).toBeOnTheScreen();
  });

  test('keeps what it showed when its owner empties it on dismissing it', async () => {
    await renderWithApp(<Rules />);
    await move('present');
    // Both happen in one `act`, as when an owner clears its state in the handler that dismisses
    // the sheet. The old text must last through the closing, and the new one appears at the next
    // opening.
    act(() => {
      sheet.current?.dismiss();
      changeRules('Nothing');
    });
    await pass(50);
    expect(screen.getByText('Pool rules', { includeHiddenElements: true })).toBeOnTheScreen();

    await move('present');
    expect(screen.getByText('Nothing')).toBeOnTheScreen();
  });

  // The upper sheet is drawn inside the lower one's header, yet takes the press alone. `onDismiss`
  // is given only to the lower sheet, so its silence shows that this one was not dismissed.
  test('stays under a sheet that opens over it, which takes the back press first', async () => {
    const upper = createRef<SheetHandle>();
    const renderHeaderContent = (
      <BottomSheet isModal forwardRef={upper} snapPoints={['30%']}>
        <Text>Are you sure?</Text>
      </BottomSheet>
    );
    await renderSheet({ isModal: true, renderHeaderContent });
    await move('present');
    act(() => upper.current?.present());
    await settleSheets();
    expect(screen.getByText('Are you sure?')).toBeOnTheScreen();

    pressBack();
    await settleSheets();
    expect(screen.queryByText('Are you sure?')).toBeNull();
    expect(screen.getByText('Pool rules')).toBeOnTheScreen();
    expect(onDismiss).not.toHaveBeenCalled();
  });

  // The sheet starts at index 1, the 90% point. Closing reports -1, collapsing goes to 0, the 50%
  // point, and "none" changes nothing.
  test.each([
    ['close', -1],
    ['collapse', 0],
    ['none', 1],
  ] as const)('a press on a "%s" backdrop leaves it at index %i', async (backdropBehavior, expected) => {
    await renderSheet({ isModal: true, index: 1, backdropBehavior });
    await move('present');
    fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true }));
    await settleSheets();
    expect(index()).toBe(expected);
  });
});

describe('an inline sheet', () => {
  test('is out of reach until it is raised, and goes down a step with each back press', async () => {
    await renderSheet({});
    expect(screen.queryByText('Pool rules')).toBeNull();
    await move('expand');
    expect(screen.getByText('Pool rules')).toBeOnTheScreen();

    // `expand` goes to the highest point, index 1, so two presses lead through 0 to -1 and only
    // the third reaches the screen.
    for (const expected of [0, -1]) {
      pressBack();
      await settleSheets();
      expect(index()).toBe(expected);
    }
    expect(leaveScreen).not.toHaveBeenCalled();
    pressBack();
    expect(leaveScreen).toHaveBeenCalled();
  });

  test('stays closed on a screen that loses its height under another one, as in a browser', async () => {
    await renderSheet({ backdropBehavior: 'close' });
    // Picks the native views that listen for their layout and let touches through, then tells each
    // that its height is 0. A sheet that took this for a move would bring up its backdrop.
    const rooms = screen.UNSAFE_root.findAll(
      ({ type, props }) => `${type}` === 'View' && props.onLayout && props.pointerEvents === 'box-none',
    );
    for (const room of rooms) fireEvent(room, 'layout', { nativeEvent: { layout: { height: 0 } } });
    await pass(100);
    expect(screen.queryByRole('button', { name: 'Dismiss' })).toBeNull();
  });

  // The wave text adds a point below the given ones: index 0 is the peek and the single 70%
  // becomes index 1. While peeking there is no backdrop.
  test('with a wave text peeks, rises at a press, and leaves the back button alone while it peeks', async () => {
    await renderSheet({ waveText: 'Tips for better photos', snapPoints: ['70%'] });
    expect(index()).toBe(0);
    expect(screen.queryByLabelText('Dismiss', { includeHiddenElements: true })).toBeNull();

    fireEvent.press(screen.getByRole('button', { name: 'Tips for better photos' }));
    await settleSheets();
    expect(index()).toBe(1);

    pressBack();
    await settleSheets();
    expect(index()).toBe(0);
    expect(leaveScreen).not.toHaveBeenCalled();
    pressBack();
    expect(leaveScreen).toHaveBeenCalled();
  });
});

// The second case removes the default snap points, so that the content alone sets the height.
test.each<[string, Partial<BottomSheetProps>]>([
  ['a modal sheet', { isModal: true }],
  ['one as high as its content', { isModal: true, enableDynamicSizing: true, snapPoints: undefined }],
  ['an inline sheet', {}],
])('%s keeps clear of the navigation bar', async (_, props) => {
  // Passed on without being called, so `timesBarIsCleared` decides when the sheet is rendered and
  // opened.
  const show = () => renderSheet(props).then(() => move('present'));
  expect(await timesBarIsCleared('Pool rules', show)).toBe(1);
});

// In a window 800 high the content would be 370 and half the window 400. With an inset of 24 it
// needs 394 and the share is enough; with 48 it needs 418, so the height in points takes the place
// of the percentage.
test('a sheet outgrows its share of the screen when the navigation bar would cut its content', () => {
  const content = Dimensions.get('window').height / 2 - 30;
  const snapPointsOver = (bottom: number) =>
    renderHook(() => useSnapPoints(50, content), {
      // Supplies the insets directly, so that each call sees just the bottom inset it was given.
      wrapper: ({ children }) => (
        <SafeAreaInsetsContext value={{ top: 0, bottom, left: 0, right: 0 }}>
          {children}
        </SafeAreaInsetsContext>
      ),
    }).result.current;
  expect([snapPointsOver(24), snapPointsOver(48)]).toEqual([['50%'], [content + 48]]);
});
