/*
 * Holds the two steps of the flow in a stack of their own: the offer, then the message.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { LeaveAMessage } from './LeaveAMessage';
import type { SpecialOffersRoutes } from './OfferRoutes';
import { SpecialOffers } from './SpecialOffers';

const Stack = createNativeStackNavigator<SpecialOffersRoutes>();

/** A host's offer to a guest: its terms, and the words that go with it. */
export function SpecialOffersNavigator() {
  // Taken outside the stack below, so this belongs to the navigator around it. Its `goBack`
  // therefore leaves the whole flow, not just the message step.
  const flow = useNavigation();

  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="SpecialOffer" component={SpecialOffers} />
      <Stack.Screen name="SpecialOfferMessage">{() => <LeaveAMessage onDone={flow.goBack} />}</Stack.Screen>
    </Stack.Navigator>
  );
}
