import type { ReactNode } from 'react';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectDateTimeScreen: BookingFlowParams & {
      onNext?: (choice: { selectedDate: string; startTime: number; endTime: number }) => void;
      renderFooter?: () => ReactNode;
    };
  }
}

export function SelectDateTimeScreen() {
  return <NotBuiltYet title="Date and time" />;
}
