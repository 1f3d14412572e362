import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { useLeaveFlow } from '@/domain/booking-changes/useLeaveFlow';
import { LeaveAMessage } from './LeaveAMessage';
import type { SpecialOffersRoutes } from './OfferRoutes';
import { SpecialOffers } from './SpecialOffers';

const Stack = createNativeStackNavigator<SpecialOffersRoutes>();

/** A host's offer to a guest: its terms, and the words that go with it. */
export function SpecialOffersNavigator() {
  const leave = useLeaveFlow();

  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="SpecialOffer" component={SpecialOffers} />
      <Stack.Screen name="SpecialOfferMessage">{() => <LeaveAMessage onDone={leave} />}</Stack.Screen>
    </Stack.Navigator>
  );
}
