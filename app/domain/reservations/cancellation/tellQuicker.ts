import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { CancelAnswer } from './useCancelReservation';

/** Whether somebody else was the first to call the booking off. If so, this says who. */
export function tellQuicker({ done, cancelledBy }: CancelAnswer): boolean {
  if (done || !cancelledBy) return false;
  const who = cancelledBy === 'support' ? 'Our support team' : `Your ${cancelledBy}`;
  showToast({ type: ToastTypes.INFO, text1: `${who} has already canceled this booking.` });
  return true;
}
