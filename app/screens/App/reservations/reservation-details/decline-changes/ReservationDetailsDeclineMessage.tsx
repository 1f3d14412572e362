import { ScreenLayout } from '@/components';

export function ReservationDetailsDeclineMessage() {
  return <ScreenLayout title="Decline changes" />;
}
