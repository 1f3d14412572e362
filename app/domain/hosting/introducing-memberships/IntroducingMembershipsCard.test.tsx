/*
 * Checks when the card that introduces passes appears, with the sandbox's passes and the selected
 * listing as the two inputs. Passes are switched off by changing the sandbox's data directly, and
 * the listing is selected through the analytics store.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { IntroducingMembershipsCard } from './IntroducingMembershipsCard';

const TITLE = 'Introducing vedu zivues!';
/**
 * Two sections on one screen show that closing one card leaves the other.
 */
const BOTH = (
  <>
    <IntroducingMembershipsCard section="manage-listing" />
    <IntroducingMembershipsCard section="hosting" />
  </>
);

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each([
  ['newer kinds', '1'],
  ['types', '2'],
  ['bundles of hours', '3'],
])('whoever sells passes of the %s is not introduced to passes', async (_forms, listingId) => {
  const { marketplace } = await renderWithApp(BOTH, { as: 'host' });
  const select = (id: string) => settleAfter(() => hostAnalyticsStore.getState().setSelectedListingId(id));
  await select(listingId);
  expect(screen.queryByText(TITLE)).toBeNull();
  // With no pass active any more, the card is expected in both sections for listing 4.
  for (const pass of marketplace.world.passes) pass.state = 'INACTIVE';
  await select('4');
  expect(screen.getAllByText(TITLE)).toHaveLength(2);
});

test('stays away where its host has closed it, but not elsewhere, nor from another host', async () => {
  const { marketplace } = await renderWithApp(BOTH, { as: 'host' });
  for (const pass of marketplace.world.passes) pass.state = 'INACTIVE';
  act(() => hostAnalyticsStore.getState().setSelectedListingId('1'));
  expect(await screen.findAllByText(TITLE)).toHaveLength(2);
  const [first] = screen.getAllByRole('button', { name: 'Close' });
  if (first) fireEvent.press(first);
  expect(screen.getAllByText(TITLE)).toHaveLength(1);

  // The dismissal is stored under a key that holds the user's id. Under another id both cards
  // return, though the stored entry is still there.
  const { user } = userStore.getState();
  await act(async () => userStore.setState({ user: user && { ...user, id: '4711' } }));
  expect(await screen.findAllByText(TITLE)).toHaveLength(2);
});
