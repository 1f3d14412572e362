import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { CancelAnswer } from './useCancelReservation';

/** Whether somebody else has called the booking off before; the person then reads who. */
export function tellQuicker({ done, cancelledBy }: CancelAnswer): boolean {
  if (done || !cancelledBy) return false;
  const who = cancelledBy === 'support' ? 'Our support team' : `Your ${cancelledBy}`;
  showToast({ type: ToastTypes.INFO, text1: `${who} has already canceled this booking.` });
  return true;
}
