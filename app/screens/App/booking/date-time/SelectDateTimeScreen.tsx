import type { ReactNode } from 'react';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectDateTimeScreen: BookingParams & {
      onNext?: (choice: { selectedDate: string; startTime: number; endTime: number }) => void;
      renderFooter?: () => ReactNode;
    };
  }
}

export function SelectDateTimeScreen() {
  return <NotBuiltYet title="Date and time" />;
}
