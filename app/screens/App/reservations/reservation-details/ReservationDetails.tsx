import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetails: {
      bookingId: string | number;
      isHost?: boolean;
      afterChange?: () => void;
      onBack?: () => void;
      goToReview?: boolean;
      goToEditRequest?: boolean;
      scrollToAcceptRequest?: boolean;
      openInitiateRefundModal?: boolean;
      openRequestRefundModal?: boolean;
      afterNavigate?: unknown;
      successfulCheckIn?: boolean;
      refresh?: boolean;
      bookedLifeguardOrMonitor?: boolean;
      lifeguardOrMonitorServiceData?: unknown;
    };
  }
}

export function ReservationDetails() {
  return <NotBuiltYet title="Reservation details" />;
}
