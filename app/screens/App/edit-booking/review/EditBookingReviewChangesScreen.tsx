import { Screen } from '@/components';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';

/** A change that waits for an answer, for both sides. */
export function EditBookingReviewChangesScreen() {
  return (
    <Screen>
      <EditDateTab userIsReviewing />
    </Screen>
  );
}
