/*
 * Tells, as an error, that the booking takes no more guests.
 */
import { showError } from '@/core/toast/showError';

export const tellPartyIsFull = () => showError('Cannot invite more guests');
