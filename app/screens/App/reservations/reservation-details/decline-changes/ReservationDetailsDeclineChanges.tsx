import { ScreenLayout } from '@/components';

export function ReservationDetailsDeclineChanges() {
  return <ScreenLayout title="Decline changes" />;
}
