/*
 * Renders what useHostHeaderActions returns inside the demo app and checks who gets the buttons,
 * where the calendar button leads and when a guide counts as read. The tests start from
 * openScreen, which signs in a demo account, sets the pro tab and waits for the sheets to settle.
 * The guide test then drives the sheet with press and readPage, and reads the outgoing mutations
 * through sent.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { HostingGuideLabel } from 'korvane';
import { ScrollView } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import type { GuidedListing } from '@/domain/hosting/guide/useHostingGuideCallbacks';
import type { DemoRole } from '../../../../sandbox/demoAccounts';
import { HOST_GUIDE_KEY } from '../../../../sandbox/hosting/recordedKeys';
import { useHostHeaderActions } from './useHostHeaderActions';

// queueMicrotask and nextTick stay real, so work queued on them runs without the fake clock being
// advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Without props it names no listing, so the hook takes the selected one.
 */
const Screen = (listing: Partial<GuidedListing>) => {
  const { headerRight, hostingGuideSheet } = useHostHeaderActions(listing);
  return (
    <>
      {headerRight}
      {hostingGuideSheet}
    </>
  );
};

async function openScreen(as: DemoRole, proTab = true, content = <Screen />) {
  const app = await renderWithApp(content, { as });
  // Set after the render, so the actions come and go through the hook's subscription to the store.
  act(() => appStore.getState().setProTab(proTab));
  await settleSheets();
  return app;
}

const press = (role: 'button' | 'tab', name: string) => fireEvent.press(screen.getByRole(role, { name }));

function readPage(name: string) {
  press('tab', name);
  // Reversed, so that the first entry is the last scroll view in the tree.
  const [body] = screen.UNSAFE_getAllByType(ScrollView).reverse();
  // The sizes are handed over by hand: content of 600 fits into a height of 700, so the page is at
  // its end without any scrolling.
  act(() => {
    body?.props.onLayout({ nativeEvent: { layout: { height: 700 } } });
    body?.props.onContentSizeChange(390, 600);
  });
}

// Each row fails one half of the hook's condition: a guest with the pro tab on, and a host with it
// off.
test.each<[DemoRole, boolean]>([
  ['guest', true],
  ['host', false],
])('a %s, where the pro tab is on: %s, has no actions and asks for no listings', async (as, proTab) => {
  const { sent } = await openScreen(as, proTab);
  expect(screen.queryByRole('button')).toBeNull();
  expect(sent('myPools')).toEqual([]);
});

test('the calendar opens for the selected listing', async () => {
  await openScreen('host');
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  press('button', 'Open calendar');
  expect(navigate).toHaveBeenCalledWith('CalendarScreen', {
    poolId: '1',
    isTab: false,
    linkHandlingID: expect.any(Number),
  });
});

test('what was read of a listing’s guide outlasts its tips, until every page was read to its end', async () => {
  const { sent } = await openScreen(
    'host',
    true,
    <>
      <Screen listingId="1" />
      <Screen listingId="2" />
    </>,
  );
  jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  // The last page is held back, so that reading all the others leaves the guide one page short.
  const [last = '', ...others] = Object.values(HostingGuideLabel).reverse();
  const openGuide = async (place: 0 | 1) => {
    const buttons = screen.getAllByRole('button', { name: 'Open hosting guide' });
    fireEvent.press(buttons[place] as (typeof buttons)[number]);
    await settleSheets();
    expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Welcome');
  };
  const recorded = () => sent('setIdempotencyKey').map(({ variables }) => variables);

  expect(screen.getAllByTestId('HostingGuideDot')).toHaveLength(2);
  await openGuide(0);
  others.forEach(readPage);
  press('tab', HostingGuideLabel.SmartPricing);
  press('button', 'Go to pricing');
  await settleSheets();
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByTestId('HostingGuideDot')).toBeNull();

  // Progress belongs to one listing: the last page read for listing 2 does not complete what was
  // read for listing 1, so nothing is recorded.
  await openGuide(1);
  readPage(last);
  press('button', 'Done');
  await settleSheets();
  expect(recorded()).toEqual([]);

  // The first round completes listing 1 and records it; the second must leave that single record
  // as it is.
  for (const _ of ['read to the end', 'looked up again']) {
    await openGuide(0);
    readPage(last);
    press('button', 'Done');
    await settleSheets();
    expect(recorded()).toEqual([{ key: HOST_GUIDE_KEY, listingId: 1 }]);
  }
});
