/*
 * Draws the confirmation step, which says what is lost and passes the press on to `onDelete`. The
 * deletion and its `loading` state belong to the caller.
 */
import pluralize from 'pluralize';
import { Button, DoubleTapGuard } from '@/components';
import { SheetStep } from './SheetStep';

type Props = { listingCount: number; loading: boolean; onDelete(): void };

/** Asks before a whole list is deleted. */
export function Remove({ listingCount, loading, onDelete }: Props) {
  // 1 gives '1 saved listing', 3 gives '3 saved listings', and 0 falls back to 'this list'.
  const loss = listingCount > 0 ? `${listingCount} saved ${pluralize('listing', listingCount)}` : 'this list';

  return (
    <SheetStep
      title="Are you sure you want to delete?"
      message={`You will permanently lose ${loss}`}
      loading={loading}
    >
      <DoubleTapGuard>
        <Button preset="fullWidthSummerSun" text="Delete this list" onPress={onDelete} />
      </DoubleTapGuard>
    </SheetStep>
  );
}
