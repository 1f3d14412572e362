/*
 * Tests `ScreenLayout` and two hooks beside it, mostly through what a user can press or read.
 * Tables of cases cover the left action, the header's buttons and what stays within reach in each
 * loading state; the others deal with kept input, the safe area, the status bar and the back
 * label. A test that depends on a store sets it before rendering, since the outcome follows from
 * what the store holds.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StatusBar, Text, TextInput } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { LoaderType } from '@/components/loader/LoaderType';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';
import { BACK_LABEL, SAVE_AND_EXIT_LABEL } from './leftLabels';
import { ScreenLayout } from './ScreenLayout';
import type { FrameInsetProps, ScreenLayoutProps } from './ScreenLayoutProps';
import { useBackButtonProps } from './useBackButtonProps';
import { useFrameInsets } from './useFrameInsets';

/**
 * `getByRole` throws unless exactly one button has the name, so a press also proves that the
 * button is there.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

// These two stay real, so that work queued on them runs without the clock being advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a double tap on the left counts once, and the additional action runs first', () => {
  const calls: string[] = [];
  render(
    <ScreenLayout additionalOnLeftPress={() => calls.push('undo')} onLeftPress={() => calls.push('leave')} />,
  );

  press('Go back');
  jest.advanceTimersByTime(50);
  press('Go back');
  expect(calls).toEqual(['undo', 'leave']);

  // Makes 110 ms since the first press, past the guard of 100 ms. The press dropped at 50 ms must
  // not have started the wait again.
  jest.advanceTimersByTime(60);
  press('Go back');
  expect(calls).toEqual(['undo', 'leave', 'undo', 'leave']);
});

// The outcome 'out' stands for a reset of the navigation, 'back' for a step back, and undefined
// for neither.
test.each([
  ['leaves the new onboarding', { onboardingV2: true }, 'out'],
  ['goes back in the old one', {}, 'back'],
  ['stays on the first screen', { canGoBack: false }, undefined],
  ["yields to the screen's own action", { onboardingV2: true, onLeftPress() {} }, undefined],
])('"Save & exit" %s', (_, given, outcome) => {
  // A case names only what differs from these defaults; whatever is left over goes to the screen
  // as props.
  const { onboardingV2, canGoBack, ...props } = { onboardingV2: false, canGoBack: true, ...given };
  appStore.setState({ onboardingV2 });
  jest.spyOn(RootNavigation, 'canGoBack').mockReturnValue(canGoBack);
  const goBack = jest.spyOn(RootNavigation, 'goBack');
  const resetTo = jest.spyOn(RootNavigation, 'resetTo');
  render(<ScreenLayout leftType={SAVE_AND_EXIT_LABEL} {...props} />);

  press(SAVE_AND_EXIT_LABEL);
  expect(goBack).toHaveBeenCalledTimes(outcome === 'back' ? 1 : 0);
  expect(resetTo).toHaveBeenCalledTimes(outcome === 'out' ? 1 : 0);
});

/**
 * In this form a caption on the left disappears while a glyph stays, as the last two cases show.
 */
const down = { headerPreset: 'largeBold', rightButtonPositionOnBold: 'down' } as const;

// A `rightType` wins over a text in `right`, even as 'none', and an element in `right` wins over
// both. An empty text gives no button.
test.each<[ScreenLayoutProps, string[]]>([
  [{ leftType: 'none' }, []],
  [{ hideHeader: true, right: 'Skip' }, []],
  [{ leftType: 'close', right: '' }, ['Close']],
  [{ right: '', rightType: 'Manage listing', rightPreset: 'primary' }, ['Go back', 'Manage listing']],
  [{ right: 'Skip', rightType: 'none' }, ['Go back']],
  [{ right: <Text>3 left</Text>, rightType: 'Skip' }, ['Go back']],
  [{ headerPreset: 'largeBold', leftType: BACK_LABEL, right: 'Skip' }, ['Back', 'Skip']],
  [{ ...down, leftType: BACK_LABEL, right: 'Edit' }, ['Edit']],
  [{ ...down, rightType: 'Skip' }, ['Go back']],
])('the header of case %# has its buttons and no others', (props, names) => {
  const onPress = jest.fn();
  render(<ScreenLayout title="Pricing" onLeftPress={onPress} onRightPress={onPress} {...props} />);

  // Finds a button too many, which pressing the expected ones by name would miss.
  expect(screen.queryAllByRole('button')).toHaveLength(names.length);
  names.forEach(press);
  // Both sides share one mock, so the total shows that each expected button reached its handler.
  expect(onPress).toHaveBeenCalledTimes(names.length);
});

const over = { loading: true, loaderType: LoaderType.LoadingOverContent };

// `shown` follows the order in which the assertion gathers the names, not their order on the
// screen. The 'failed' case is loading as well: the error wins, and "Skip" can be pressed again.
test.each<[string, ScreenLayoutProps, { isMounted: boolean; shown: string[] }]>([
  ['ready', {}, { isMounted: true, shown: ['Body', 'Footer', 'Go back', 'Skip'] }],
  ['loading', { loading: true }, { isMounted: false, shown: ['Loading', 'Go back'] }],
  ['saving', over, { isMounted: true, shown: ['Loading', 'Go back'] }],
  ['veiled', { ...over, loadingTransparent: true }, { isMounted: true, shown: ['Loading'] }],
  [
    'failed',
    { loading: true, error: new Error() },
    { isMounted: false, shown: ['Sorry', 'Go back', 'Skip'] },
  ],
])('what is within reach when %s', (_, props, { isMounted, shown }) => {
  render(
    <ScreenLayout right="Skip" footer={<Text>Footer</Text>} errorComponent={<Text>Sorry</Text>} {...props}>
      <Text>Body</Text>
    </ScreenLayout>,
  );

  // Hidden elements are not found by these queries, and a disabled button counts as out of reach.
  expect([
    ...['Body', 'Footer', 'Sorry'].filter((text) => screen.queryByText(text)),
    ...['Loading'].filter((name) => screen.queryByRole('progressbar', { name })),
    ...['Go back', 'Skip'].filter((name) => screen.queryByRole('button', { name, disabled: false })),
  ]).toEqual(shown);
  // Includes hidden elements, to tell a body that is kept under the loader from one that is not
  // mounted.
  expect(!!screen.queryByText('Body', { includeHiddenElements: true })).toBe(isMounted);
});

/**
 * Keeps its text in its own state, which is lost on unmounting. What it displays later therefore
 * tells whether the form stayed mounted.
 */
function Field() {
  const [text, setText] = useState('');
  return <TextInput aria-label="Getting in" value={text} onChangeText={setText} />;
}

test.each([
  ['keeps what was typed', undefined, 'Use the side gate'],
  ['starts over when told to', LoaderType.LoadingNoContent, ''],
])('a form that saves shows its title, takes no presses, and %s', (_, loaderType, textAfterwards) => {
  const save = jest.fn();
  const form = (loading: boolean) => (
    <ScreenLayout
      headerPreset="largeBold"
      title="Arrival"
      loading={loading}
      loaderType={loaderType}
      footer={<Text onPress={save}>Save</Text>}
    >
      <Field />
    </ScreenLayout>
  );
  // The form loads once before it is ready. Without a `loaderType`, that first loading does not
  // mount the body, as the 'loading' case above shows, but a later one has to keep it.
  render(form(true));
  screen.rerender(form(false));
  fireEvent.changeText(screen.getByLabelText('Getting in'), 'Use the side gate');

  screen.rerender(form(true));
  expect(screen.getByRole('heading', { name: 'Arrival' })).toBeOnTheScreen();
  // The footer may be hidden or gone while the form saves, so finding no button is fine too; any
  // that is found must not react.
  for (const button of screen.queryAllByText('Save', { includeHiddenElements: true }))
    fireEvent.press(button);
  expect(save).not.toHaveBeenCalled();

  screen.rerender(form(false));
  expect(screen.getByLabelText('Getting in')).toHaveDisplayValue(textAfterwards);
});

/**
 * Leaves out the bottom edge, to show that a footer is kept clear of it all the same.
 */
const onlyTop = { edges: ['top'] } as const;

test.each<[string, FrameInsetProps, 'under' | 'after']>([
  ['under a footer, whatever the edges', { footer: 'Save', safeAreaProps: onlyTop }, 'under'],
  ['under a fixed body', { preset: 'fixed' }, 'under'],
  ['after the end of a scrolling one', {}, 'after'],
])('the bottom safe area is kept clear once, %s', (_, props, place) => {
  // `ignorePaddingBottom` is set in each case, and the inset of 30 is still expected.
  const { result } = renderHook(() => useFrameInsets({ ...props, ignorePaddingBottom: true }), {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={{ top: 40, bottom: 30, left: 0, right: 0 }}>
        {children}
      </SafeAreaInsetsContext>
    ),
  });
  // The 30 has to land in one of the two and leave the other at 0; in both, it would add up to 60.
  expect(result.current).toMatchObject(
    place === 'under' ? { bottomSpace: 30, endSpace: 0 } : { bottomSpace: 0, endSpace: 30 },
  );
});

test('a dark screen lights the status bar only while it is in front', () => {
  const Stack = createNativeStackNavigator<{ Dark: undefined; Other: undefined }>();
  const navigation = createNavigationContainerRef<{ Dark: undefined; Other: undefined }>();
  // Lists the style of each mounted `StatusBar`, so an empty list means that the screen has let go
  // of it.
  const barStyles = () => screen.UNSAFE_queryAllByType(StatusBar).map((bar) => bar.props.barStyle);
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Dark">{() => <ScreenLayout backgroundColor="accent-700" />}</Stack.Screen>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(barStyles()).toEqual(['light-content']);

  // The stack keeps the dark screen mounted under the new one, so its bar has to go because of the
  // lost focus, not by unmounting.
  act(() => navigation.navigate('Other'));
  expect(barStyles()).toEqual([]);
  act(() => navigation.goBack());
  expect(barStyles()).toEqual(['light-content']);
});

// Two of the names differ only in their ending and need different labels, so a match by prefix
// would fail here. With nothing recorded, the label is "Save & exit".
test.each([
  ['PerformanceTips', BACK_LABEL],
  ['HostExistingListingManagementV2', BACK_LABEL],
  ['HostExistingListingManagement', SAVE_AND_EXIT_LABEL],
  [undefined, SAVE_AND_EXIT_LABEL],
] as const)('a step entered from %s offers "%s"', (enteredFrom, leftType) => {
  onboardingStore.setState({ enteredFrom });
  expect(renderHook(useBackButtonProps).result.current.leftType).toBe(leftType);
});
