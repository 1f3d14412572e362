import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { HostingGuideLabel } from 'korvane';
import { ScrollView } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import type { DemoRole } from '../../../../sandbox/demoAccounts';
import { HOST_GUIDE_KEY } from '../../../../sandbox/hosting/recordedKeys';
import { useHostHeaderActions } from './useHostHeaderActions';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const Screen = () => {
  const { headerRight, hostingGuideSheet } = useHostHeaderActions();
  return (
    <>
      {headerRight}
      {hostingGuideSheet}
    </>
  );
};

async function openScreen(as: DemoRole, proTab = true) {
  const app = await renderWithApp(<Screen />, { as });
  act(() => appStore.getState().setProTab(proTab));
  await settleSheets();
  return app;
}

const press = (role: 'button' | 'tab', name: string) => fireEvent.press(screen.getByRole(role, { name }));

function readPage(name: string) {
  press('tab', name);
  const [body] = screen.UNSAFE_getAllByType(ScrollView).reverse();
  act(() => {
    body?.props.onLayout({ nativeEvent: { layout: { height: 700 } } });
    body?.props.onContentSizeChange(390, 600);
  });
}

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
  expect(navigate).toHaveBeenCalledWith('CalendarScreen', { poolId: '1', isTab: false });
});

test('the guide counts as read once every page was read to its end in one go', async () => {
  const { sent } = await openScreen('host');
  expect(screen.getByTestId('HostingGuideDot')).toBeOnTheScreen();
  const pages = Object.values(HostingGuideLabel);
  const [last = '', ...others] = pages.reverse();

  press('button', 'Open hosting guide');
  await settleSheets();
  others.forEach(readPage);
  press('tab', last);
  press('button', 'Done');
  await settleSheets();
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByTestId('HostingGuideDot')).toBeNull();

  press('button', 'Open hosting guide');
  await settleSheets();
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Welcome');
  readPage(last);
  await settleSheets();
  expect(sent('setIdempotencyKey')).toEqual([]);

  others.forEach(readPage);
  readPage(last);
  await settleSheets();
  expect(sent('setIdempotencyKey').map(({ variables }) => variables)).toEqual([
    { key: HOST_GUIDE_KEY, listingId: 1 },
  ]);
});
