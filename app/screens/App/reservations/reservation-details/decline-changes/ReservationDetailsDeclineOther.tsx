/*
 * Collects an explanation and hands it on to SendDeclineMessage without sending anything itself.
 * There it takes the place of the label as the decline reason, apart from the message written to
 * the other side.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import type { RoutesAroundDecline } from './DeclineRoutes';
import { DeclineWords } from './DeclineWords';
import { useDecliningSide } from './useDecliningSide';

/** Asks for the reason behind "Other", which the other side does not get to see. */
export function ReservationDetailsDeclineOther() {
  const navigation = useNavigation<NativeStackNavigationProp<RoutesAroundDecline>>();
  const { params } = useRoute<RouteProp<RoutesAroundDecline, 'DeclineOther'>>();
  const { otherSide } = useDecliningSide();
  const [customMessage, setCustomMessage] = useState('');

  // Spreading the parameters keeps the reason and the amenity ids, both of which the last step
  // needs.
  return (
    <DeclineWords
      title="Please tell us why you're declining"
      subtitle={`This information won't be shared with your ${otherSide}`}
      placeholder="Let us know why..."
      text={customMessage}
      onChangeText={setCustomMessage}
      onSubmit={() => navigation.navigate('SendDeclineMessage', { ...params, customMessage })}
    />
  );
}
