import { connectToSandbox } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'korvane';
import { createRef } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { simulator } from '@/platform/simulator';
import { GuestNavigator } from '@/screens/App/guest-tabs/GuestNavigator';
import { HostNavigator } from '@/screens/App/host/navigators/HostNavigator';
import { HostNavigatorProTab } from '@/screens/App/host/navigators/HostNavigatorProTab';
import { HostNavigatorV2 } from '@/screens/App/host/navigators/HostNavigatorV2';
import * as ListingPage from '@/screens/App/listing/ListingDetailScreen';
import * as ChatTab from '@/screens/App/messages/chat-tab/ChatScreen';
import { App } from './App';

const sheet = createRef<SheetHandle>();
/**
 * Says where Pump sits and whether it throws: 'screen' puts it straight on the screen, 'sheet'
 * inside a bottom sheet, and undefined lets it render. Changing it renders nothing by itself; it
 * counts from the next render on.
 */
let broken: 'screen' | 'sheet' | undefined;

function Pump() {
  if (broken) throw new Error('Pump failure');
  return <Text>All is well</Text>;
}

const Screen = () =>
  broken === 'sheet' ? (
    <BottomSheet isModal forwardRef={sheet} snapPoints={['50%']}>
      <Pump />
    </BottomSheet>
  ) : (
    <Pump />
  );

const openListing = (poolId: string) =>
  act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId }));
const press = (name: string) => fireEventAsync.press(screen.getByRole('button', { name }));
const reports = () => simulator.calls('monitoring', 'trackError').map(({ details }) => details);

// Each test starts out broken and with no recorded calls, so reports() counts the crashes of that
// test alone.
beforeEach(() => {
  broken = 'screen';
  simulator.reset();
  simulator.set({ locationPermission: 'granted' });
  // React logs the errors that a boundary catches, and these are expected here.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(ChatTab, 'ChatScreen').mockImplementation(Screen);
  jest.spyOn(ListingPage, 'ListingDetailScreen').mockImplementation(Screen);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['guest', 'Home', 'Chat', GuestNavigator],
  ['host', 'Bookings', 'Inbox', HostNavigator],
  ['host', 'Today', 'Chat', HostNavigatorV2],
  ['host', 'Today', 'Chat', HostNavigatorProTab],
] as const)('a tab that crashes leaves a %s the others: %s beside %s', async (as, home, chat, Navigator) => {
  // Takes the label alone or with a comma after it, so "Chat" and "Chat, 2 new" both match, but
  // "Chats" does not.
  const tab = (label: string) => screen.getByLabelText(new RegExp(`^${label}(,|$)`));
  await renderWithApp(<Navigator />, { as });
  await fireEventAsync.press(tab(chat));
  expect(screen.getByText('Well, this is awkward')).toBeOnTheScreen();
  expect(reports()).toEqual([expect.objectContaining({ message: 'Pump failure' })]);

  await fireEventAsync.press(tab(home));
  expect(screen.queryByText('Well, this is awkward')).toBeNull();
  // Coming back does not clear the failure: the button pressed below has to be there still.
  await fireEventAsync.press(tab(chat));
  // Has to come before the press, since trying again renders Pump anew and it would throw once
  // more.
  broken = undefined;
  await press('Try again');
  expect(screen.getByText('All is well')).toBeOnTheScreen();
});

test('a page that crashes can be left, and a link opens it for something else', async () => {
  await connectToSandbox({ as: 'guest' });
  localeStore.getState().setRegion('US');
  await renderAsync(<App />);
  await screen.findByLabelText('Home');

  await openListing('1');
  await press('Go back');
  expect(screen.queryByText('Well, this is awkward')).toBeNull();
  expect(screen.getByLabelText('Home')).toBeSelected();

  // Crashes a second time, and this time the fallback stays open while the link arrives.
  await openListing('1');
  screen.getByText('Well, this is awkward');
  broken = undefined;
  // Same route with another poolId. The content has to appear without a press on "Try again", so
  // the new listing itself must clear the failure.
  await openListing('2');
  screen.getByText('All is well');
});

test('a sheet that crashes takes no more than its screen', async () => {
  // Timers are faked so that the sheet's movement can be run to its end, while microtasks and
  // nextTick stay real for the promises awaited meanwhile.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  broken = 'sheet';
  await renderWithApp(<GuestNavigator />, { as: 'guest' });
  await fireEventAsync.press(screen.getByLabelText(/^Chat/));
  act(() => sheet.current?.present());
  await settleSheets();

  screen.getByText('Well, this is awkward');
  // One report, so the error was not passed on and counted again further up.
  expect(reports()).toHaveLength(1);
  // The tab bar is still there with its tab selected, which it would not be if the failure had
  // replaced the whole navigator.
  expect(screen.getByLabelText(/^Chat/)).toBeSelected();
});
