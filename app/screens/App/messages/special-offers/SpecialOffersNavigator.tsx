import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useLeaveFlow } from '@/domain/booking-changes/useLeaveFlow';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { LeaveAMessage } from './LeaveAMessage';
import type { SpecialOffersRoutes } from './OfferRoutes';
import { SpecialOffers } from './SpecialOffers';

const Stack = createNativeStackNavigator<SpecialOffersRoutes>();

/** A host's offer to a guest: its terms, and the words that go with it. */
export function SpecialOffersNavigator() {
  const leave = useLeaveFlow();

  // Clears the store: the next booking must not begin with this offer's terms or price.
  useEffect(
    () => () => {
      const { resetStore, setCustomPrice } = checkoutStore.getState();
      resetStore();
      setCustomPrice(undefined);
    },
    [],
  );

  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="SpecialOffer" component={SpecialOffers} />
      <Stack.Screen name="SpecialOfferMessage">{() => <LeaveAMessage onDone={leave} />}</Stack.Screen>
    </Stack.Navigator>
  );
}
