/*
 * Shows the ordinary first step of a booking change: tabs for date, guests and amenities, with the
 * price below and the way on in the footer. None of these gets props here; the booking and the
 * user's role come from the EditBookingContext around the flow.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditAmenitiesTab } from '@/domain/booking-changes/tabs/EditAmenitiesTab';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';
import { EditGuestsTab } from '@/domain/booking-changes/tabs/EditGuestsTab';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { ChangeLayout } from './ChangeLayout';
import { ConfirmEditChanges } from './ConfirmEditChanges';
import type { EditBookingRoutes } from './EditBookingRoutes';
import { EditPricing } from './pricing/EditPricing';

/** What can change in a booking, and what that does to its price. */
export function EditBookingScreen() {
  const navigation = useAppNavigation();
  const { params } = useRoute<RouteProp<EditBookingRoutes, 'EditBookingScreen'>>();
  const { bookingId, booking, guestPass, currentUserIsHost } = useEditBookingContext();

  // Reports the exit for a guest only, before going back. The optional call skips the report when
  // there is no analytics client, and the screen closes all the same.
  function close() {
    if (!currentUserIsHost) {
      const pass = getBookingPassTrackingAttributes(booking, guestPass);
      SegmentService.client?.guestExitChangeRequest({ bookingId, ...pass });
    }
    navigation.goBack();
  }

  return (
    <ChangeLayout
      title={
        params?.isRescheduleFlow
          ? 'Awesome. When would you like to reschedule for?'
          : 'What do you want to change?'
      }
      leftType="close"
      onLeftPress={close}
      footer={<ConfirmEditChanges />}
    >
      <EditDateTab />
      <EditGuestsTab />
      <EditAmenitiesTab />
      <EditPricing />
    </ChangeLayout>
  );
}
