/*
 * Tells whether a party is over the size that needs no words to the host, and phrases the request
 * for them.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { LARGEST_SILENT_PARTY } from './resolveCheckoutScreenName';

/** For a host who is asked first. */
export const isTooLargeToBeSilent = (party: Partial<BookingConfig>) =>
  sumGuests(party) > LARGEST_SILENT_PARTY;

/**
 * An empty name reads "Tell the host a little" too.
 */
export const askForNote = (hostName: string | null | undefined) =>
  `Tell ${hostName || 'the host'} a little about such a large group`;
