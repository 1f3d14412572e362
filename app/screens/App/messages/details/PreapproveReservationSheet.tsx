import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BottomSheet, Button, type SheetHandle } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { SendOfferButton } from '@/screens/App/messages/special-offers/SendOfferButton';
import { BookingDetails, canPreApprove } from './BookingDetails';
import type { Inquiry } from './Inquiry';

type Props = {
  forwardRef: Ref<SheetHandle>;
  bookingInquiry?: Inquiry | null;
  isHost: boolean;
  /** What the host earns, or what the guest pays. */
  subtotal?: number | null;
  /** In cents. */
  securityDepositAmount?: number | null;
  canCreateSpecialOffer?: boolean;
  /** `preApprove` of `usePreApproveReservation`: it hears which booking is shown, and closes the sheet when done. */
  submit(bookingId: string, close: () => void): void;
  loading?: boolean;
  onSendSpecialOffer?(): void;
  onDismiss?(): void;
};

/** An inquiry in full. Its host can let the guest book it at once, or answer with a price of their own. */
export function PreapproveReservationSheet({
  forwardRef,
  bookingInquiry,
  isHost,
  subtotal,
  securityDepositAmount,
  canCreateSpecialOffer = false,
  submit,
  loading = false,
  onSendSpecialOffer,
  onDismiss,
}: Props) {
  const sheet = useSheetHandle(forwardRef);
  if (!bookingInquiry) return null;
  const close = () => sheet.current?.dismiss();

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      snapPoints={['95%']}
      backdropBehavior="close"
      accessibilityLabel="Inquiry"
      onClose={onDismiss}
    >
      <BookingDetails
        booking={bookingInquiry}
        subtotal={subtotal}
        close={close}
        isHost={isHost}
        securityDepositAmount={securityDepositAmount}
      />
      {isHost && bookingInquiry.status === BookingStatuses.Empty && (
        <LinedFooter style={styles.footer}>
          {canPreApprove(bookingInquiry) && (
            <Button
              text="Confirm pre-approval"
              loading={loading}
              onPress={() => submit(bookingInquiry.id, close)}
            />
          )}
          {canCreateSpecialOffer && <SendOfferButton loading={loading} onPress={onSendSpecialOffer} />}
        </LinedFooter>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ footer: { paddingBottom: presets[3] } });
