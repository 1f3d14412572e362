import { Button, DoubleTapGuard } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';

/** Ends the flow. It appears where the step before had its "Continue". */
export function Nevermind() {
  const { exitWithoutSaving, editInProgress } = useEditBookingContext();
  return (
    <DoubleTapGuard>
      <Button
        preset="fullWidthGhost"
        text="Nevermind"
        disabled={editInProgress}
        onPress={exitWithoutSaving}
      />
    </DoubleTapGuard>
  );
}
