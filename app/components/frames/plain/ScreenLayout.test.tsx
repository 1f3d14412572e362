/*
 * Checks two promises of the plain frame: loading hides the body without unmounting it, and the
 * left button goes back only when it can and no owner's action replaces it. Navigation is played
 * by spies on the shared `RootNavigation`, so no navigator is mounted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { ScreenLayout } from './ScreenLayout';

// Without this the spies on `RootNavigation` would last into later tests.
afterEach(() => jest.restoreAllMocks());

test('loading covers the body, which stays mounted, and takes the footer away until it ends', () => {
  const layout = (loading: boolean) => (
    <ScreenLayout loading={loading} loadingText="Saving…" footer={<Text>Continue</Text>}>
      <Text>Your price</Text>
    </ScreenLayout>
  );
  render(layout(true));
  expect(screen.getByText('Saving…')).toBeOnTheScreen();
  // The covered body is `aria-hidden`, so a query finds it only when asked for hidden elements.
  expect(screen.getByText('Your price', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.queryByText('Continue')).toBeNull();

  screen.rerender(layout(false));
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByText('Continue')).toBeOnTheScreen();
});

test.each([
  ['goes back', { canGoBack: true, onBack: undefined }, 1],
  ['does nothing on the first screen', { canGoBack: false, onBack: undefined }, 0],
  ["runs the owner's action instead", { canGoBack: true, onBack: jest.fn() }, 0],
])('the left button %s', (_, { canGoBack, onBack }, timesBack) => {
  jest.spyOn(RootNavigation, 'canGoBack').mockReturnValue(canGoBack);
  const goBack = jest.spyOn(RootNavigation, 'goBack');
  render(<ScreenLayout title="Pricing" onBack={onBack} />);

  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(goBack).toHaveBeenCalledTimes(timesBack);
  // The rows without an action fall back to `goBackIfAble`, which the count above covers.
  if (onBack) expect(onBack).toHaveBeenCalledTimes(1);
});
