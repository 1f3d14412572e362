import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { simulator } from '@/platform/simulator';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { App } from './App';

const front = () => RootNavigation.openRoutes().at(-1)?.name;
const visit = { selectedDate: '2031-07-05', startTime: 10, endTime: 12.5, adults: 2 };

test('a listing that a link opens over a checkout leaves the booking there as it was', async () => {
  const { marketplace } = await connectToSandbox({ now: () => new Date('2031-07-02T19:00Z') });
  localeStore.getState().setRegion('US');
  simulator.set({ locationPermission: 'granted', initialLink: 'lagunex://lagunex.test/invite' });
  await renderAsync(<App />);
  await waitFor(() => expect(front()).toBe('Authentication'));
  setAuthData({ access_token: marketplace.signIn('guest') });
  await act(endFlow);
  await waitFor(() => expect(front()).toBe('Invite'));

  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1' }));
  await act(async () => RootNavigation.navigate('BookingDetailsScreen', { poolId: '1', ...visit }));
  await waitFor(() => expect(checkoutStore.getState().bookingConfig).toMatchObject(visit));
  await act(async () => simulator.emit('link', 'lagunex://lagunex.test/pooldetails/5'));
  await screen.findAllByText('Saltwater Garden Pool');
  await waitFor(() => expect(checkoutStore.getState().bookingConfig.startTime).not.toBe(visit.startTime));

  await act(async () => RootNavigation.goBack());
  expect(front()).toBe('BookingDetailsScreen');
  expect(checkoutStore.getState().bookingConfig).toMatchObject(visit);
});
