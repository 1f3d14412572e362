/*
 * Shows one inquiry in a sheet that presents itself once mounted, so a parent opens it by
 * rendering it and removes it on onClose. The inquiry and the current user's id decide whether the
 * host's or the guest's side is shown. Approval runs through usePreApproveReservation, which is
 * handed onApproved, while a special offer leaves the sheet and carries the same inquiry along.
 */
import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { HostPressedSendSpecialOfferFromMessagesEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useUserStore } from '@/core/stores/userStore';
import { isHostOf } from '@/domain/reservations/isHostOf';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { conversationBookingUtils } from '@/screens/App/messages/booking/conversationBookingUtils';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';
import { PreapproveReservationSheet } from '@/screens/App/messages/details/PreapproveReservationSheet';
import { usePreApproveReservation } from '@/screens/App/messages/details/usePreApproveReservation';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';
import { openSpecialOffer } from '@/screens/App/messages/special-offers/openSpecialOffer';

type Props = {
  inquiry: Reservation | ChatBooking;
  otherParticipant?: UserEntity;
  roomId?: string | number;
  messageId?: string | number;
  onApproved(): void;
  onClose(): void;
};

/** Opens as it is drawn. A host answers the inquiry there: with a yes, or with an offer. */
export function InquirySheet({ inquiry, otherParticipant, roomId, messageId, onApproved, onClose }: Props) {
  const userId = useUserStore((state) => state.user?.id);
  const sheet = useRef<SheetHandle>(null);
  // Runs once, after the ref is filled. A different inquiry needs a new mount, which the
  // conversation forces by using the inquiry's id as key.
  useEffect(() => sheet.current?.present(), []);
  const { preApprove, loading } = usePreApproveReservation({ onApproved });
  // Taken from this inquiry, not from the conversation, whose current booking may be another one.
  // It also picks the subtotal: host_will_earn for a host, reservation_price for a guest.
  const isHost = isHostOf(inquiry, userId);

  return (
    <PreapproveReservationSheet
      forwardRef={sheet}
      bookingInquiry={inquiry}
      isHost={isHost}
      subtotal={isHost ? inquiry.host_will_earn : inquiry.reservation_price}
      securityDepositAmount={inquiry.security_deposit?.amount_minor}
      canCreateSpecialOffer={conversationBookingUtils.canCreateSpecialOffer(inquiry)}
      submit={preApprove}
      loading={loading}
      onSendSpecialOffer={() => {
        // The sheet is dismissed before the offer opens, so it does not stay in front.
        sheet.current?.dismiss();
        openSpecialOffer({
          booking: inquiry,
          otherParticipant,
          roomId,
          messageId,
          enteredFrom: EnteredFrom.ViewInquiry,
        });
      }}
      onDismiss={onClose}
    />
  );
}
