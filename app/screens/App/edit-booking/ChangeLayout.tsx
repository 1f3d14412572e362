import { usePreventRemove } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { LoadFailure, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { ChangedBooking } from './ChangedBooking';

type Props = {
  title: string;
  /** A small line above the title, in place of the booking's picture. */
  breadcrumbTitle?: string;
  leftType?: 'left' | 'close';
  onLeftPress?(): void;
  footer: ReactNode;
  children: ReactNode;
};

/** The frame of a step, which has nothing to show before its booking is there. */
export function ChangeLayout({ footer, children, ...header }: Props) {
  const { booking, loading, refetch } = useEditBookingContext();
  // Whoever leaves while money moves would miss what came of it.
  const isPaying = usePaymentLock((state) => state.isPaying);
  usePreventRemove(isPaying, () => {});

  return (
    <ScreenLayout
      {...header}
      headerPreset="largeBold"
      addHorizontalSpacing
      loading={!booking && loading}
      error={!booking && !loading}
      errorComponent={<LoadFailure message="We couldn’t load this booking." onRetry={refetch} />}
      footer={<LinedFooter>{footer}</LinedFooter>}
    >
      {booking && !header.breadcrumbTitle && <ChangedBooking pool={booking.pool} />}
      {children}
    </ScreenLayout>
  );
}
