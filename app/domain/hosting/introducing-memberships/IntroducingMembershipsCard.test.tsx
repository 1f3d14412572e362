import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { userStore } from '@/core/stores/userStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { IntroducingMembershipsCard } from './IntroducingMembershipsCard';

const TITLE = 'Introducing vedu zivues!';
const BOTH = (
  <>
    <IntroducingMembershipsCard section="manage-listing" />
    <IntroducingMembershipsCard section="hosting" />
  </>
);

test('stays away where its host has closed it, but not elsewhere, nor from another host', async () => {
  await renderWithApp(BOTH, { as: 'host' });
  act(() => hostAnalyticsStore.getState().setSelectedListingId('1'));
  expect(await screen.findAllByText(TITLE)).toHaveLength(2);
  const [first] = screen.getAllByRole('button', { name: 'Close' });
  if (first) fireEvent.press(first);
  expect(screen.getAllByText(TITLE)).toHaveLength(1);

  const { user } = userStore.getState();
  await act(async () => userStore.setState({ user: user && { ...user, id: '4711' } }));
  expect(await screen.findAllByText(TITLE)).toHaveLength(2);
});
