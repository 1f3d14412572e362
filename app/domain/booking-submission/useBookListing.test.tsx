import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { useBookListing } from './useBookListing';

const Stack = createNativeStackNavigator<RootStackParamList>();
const evening = { selectedDate: '2027-07-02', startTime: 18, endTime: 20, surveyResponse: { song: 'Sol' } };

function Join() {
  const { listing } = ListingDetailContext.useListingDetailContext();
  const partner = { listing: listing?.id ? listing : undefined, isPartnershipListing: true };
  const { bookPartnershipCallback } = useBookListing(partner);
  return partner.listing ? <Text onPress={() => bookPartnershipCallback(evening)}>Join</Text> : null;
}

const Survey = () => (
  <ListingDetailContext.Provider listingId="1" bookingConfig={{ adults: 2 }}>
    <Join />
  </ListingDetailContext.Provider>
);

test("a partner's evening takes nothing along from another booking, and leads to the waitlist", async () => {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator initialRouteName="PoolDetailsLong">
      <Stack.Screen name="PoolDetailsLong">{() => <Text>The listing</Text>}</Stack.Screen>
      <Stack.Screen name="SurveyScreen" component={Survey} />
      <Stack.Screen name="WaitlistConfirmationScreen">{() => <Text>On the list</Text>}</Stack.Screen>
    </Stack.Navigator>,
    {
      as: 'guest',
      answers: { bookPool: { status: 'BOOKING_SUCCESSFUL', message: null, booking_id: 5, booking: null } },
    },
  );
  const store = checkoutStore.getState();
  store.updateBookingConfig({ adults: 4 });
  store.setApplyCredits(true);
  store.setPaymentMethod({ id: 'card_1' });
  store.setMessageForHost('For somebody else');
  await act(async () => navigation.navigate('SurveyScreen', {}));
  fireEvent.press(await screen.findByText('Join'));

  expect(await screen.findByText('On the list')).toBeOnTheScreen();
  const sent = marketplace.requests.find(({ operationName }) => operationName === 'bookPool');
  expect(sent?.variables.data).toMatchObject({ adult_guests: 4, from: '18:00', useAward: false });
  expect(sent?.variables.data).toMatchObject({ survey_response: evening.surveyResponse });
  expect(Object.keys(sent?.variables.data ?? {})).not.toContain('payment_source_id');
  expect(Object.keys(sent?.variables.data ?? {})).not.toContain('host_message');
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('PoolDetailsLong');
});
