import { ScreenLayout } from '@/components';

export function ReservationDetailsDeclineOther() {
  return <ScreenLayout title="Decline changes" />;
}
