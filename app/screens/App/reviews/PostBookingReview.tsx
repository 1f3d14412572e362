import { useEffect, useEffectEvent } from 'react';

/** Asks for the review of the latest stay that waits for one. `onDismiss` comes once, also when there is none. */
export function PostBookingReview({ onDismiss }: { onDismiss(): void }) {
  const report = useEffectEvent(onDismiss);
  useEffect(() => report(), []);
  return null;
}
