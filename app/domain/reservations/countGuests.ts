import { sumGuests } from '@/components/utils/sumGuests';
import { type BookedParty, readParty } from './readParty';

/** Everybody who comes to a booking, pets included. */
export const countGuests = (booking: BookedParty) => sumGuests(readParty(booking));
