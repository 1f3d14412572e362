import { View } from 'react-native';
import type { ReservationGuideParams } from './ReservationGuideParams';

type Props = { route: { params: ReservationGuideParams } };

/** Three pages to read before a stay. */
export function ReservationGuide(_props: Props) {
  return <View />;
}
