/*
 * Tests the web view screen without loading a real page: the tests call the page's own callbacks
 * and emit the keyboard's events by hand. They cover leaving, retrying, making room for the
 * keyboard, and which addresses get a page at all.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, ScreenProps } from '@/core/navigation/routes';
import { pressBackButton } from '@/platform/backButton';
import { webView } from '@/platform/webView';
import { WebViewComponent } from './WebViewComponent';

const url = 'https://example.com/terms';

/**
 * The screen reads nothing but `route.params`, so the cast spares the tests the other navigation
 * props.
 */
const open = (params: RootRoutes['WebViewComponent']) =>
  render(<WebViewComponent {...({ route: { params } } as ScreenProps<'WebViewComponent'>)} />);

/**
 * Gives null when the screen shows no page, which is how the refusals are checked.
 */
const page = () => screen.UNSAFE_queryByType(webView.Page);

test.each([
  ['its arrow', () => fireEvent.press(screen.getByRole('button', { name: 'Back' }))],
  ['the back button', pressBackButton],
])('a page that never loads can be left by %s', (_way, leave) => {
  const steps: string[] = [];
  // Both callbacks write to one array, so the test checks their order as well as that each ran
  // once.
  jest.spyOn(RootNavigation, 'goBack').mockImplementation(() => void steps.push('goBack'));
  open({ url, onBack: () => steps.push('onBack') });

  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  leave();
  expect(steps).toEqual(['onBack', 'goBack']);
});

test('a page that failed can be tried again', () => {
  const onLoad = jest.fn();
  open({ url, onLoad });

  act(() => page()?.props.onError());
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  act(() => page()?.props.onLoad());

  expect(onLoad).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('the keyboard covers nothing of a page with a form', () => {
  // The view starts at 100 and is 700 high, so it ends at 800. A keyboard whose top is at 500
  // covers 800 - 500 = 300 of it, the padding expected below.
  jest.spyOn(View.prototype, 'measure').mockImplementation((report) => report(0, 0, 390, 700, 0, 100));
  open({ url });
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  expect(JSON.stringify(screen.toJSON())).toContain('"paddingBottom":300');
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
});

test('an address written without its scheme opens safely', () => {
  open({ url: 'www.example.com/terms' });
  expect(page()?.props.url).toBe('https://www.example.com/terms');
});

test.each(['javascript:alert(1)//https://example.com', 'file:///data/secrets', '/terms', ''])(
  'refuses "%s"',
  (url) => {
    open({ url });
    expect(page()).toBeNull();
    expect(screen.getByText("This page won't open")).toBeOnTheScreen();
  },
);
