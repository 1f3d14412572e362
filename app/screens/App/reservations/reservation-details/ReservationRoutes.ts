import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { DeclineRoutes } from './decline-changes/DeclineRoutes';
import type { ReservationGuideParams } from './guide/ReservationGuideParams';

/** The stack of one reservation. Its steps return to "Details" with `refresh`. */
export type ReservationRoutes = DeclineRoutes & {
  Details: { refresh?: boolean } | undefined;
  ReservationGuide: ReservationGuideParams;
};

export type DetailsProps = NativeStackScreenProps<ReservationRoutes, 'Details'>;
