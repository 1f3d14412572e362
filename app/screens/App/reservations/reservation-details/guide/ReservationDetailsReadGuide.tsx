import { View } from 'react-native';
import type { ReservationGuideParams } from './ReservationGuideParams';

/** Invites to the guide before a stay, and gives thanks for reading it. */
export function ReservationDetailsReadGuide(_props: ReservationGuideParams) {
  return <View />;
}
