import { unescapeContent } from '@/components/utils/text/unescapeContent';
import { type InstantForm, writeInstant } from '@/components/utils/time/writeTime';
import type { ChatBooking } from '@/screens/App/messages/booking/getBookingForChat';

type Listing = NonNullable<ChatBooking['poolPrivate']>;

type TemplateSource = {
  guestName?: string | null;
  hostName?: string | null;
  start?: string | null;
  end?: string | null;
  listing?: Pick<Listing, 'title' | 'time_zone' | 'full_address' | 'special_access_instruction'> | null;
};

type Read = (source: TemplateSource) => string | null | undefined;

const inZone = (time: string | null | undefined, { listing }: TemplateSource, form: InstantForm) =>
  listing?.time_zone && writeInstant(time, form, listing.time_zone);

/** The server's variables. */
const VALUES: Record<string, Read> = {
  guest_first_name: ({ guestName }) => guestName,
  host_first_name: ({ hostName }) => hostName,
  listing_title: ({ listing }) => listing?.title,
  booking_date: (source) => inZone(source.start, source, 'Thursday, July 4'),
  // A question may name only its day.
  start_time: (source) => source.end && inZone(source.start, source, '9:05 AM'),
  end_time: (source) => inZone(source.end, source, '9:05 AM'),
  address: ({ listing }) => listing?.full_address,
  access_instructions: ({ listing }) => unescapeContent(listing?.special_access_instruction),
};

// With the little word that leads to it: "Park in front of the house, at {{address}}."
const VARIABLE = /((?:,? (?:at|by|from|in|on|to|until)\b)? ?)\{\{([\s\S]*?)\}\}/g;

/** What can't be filled goes, together with what leads to it: no braces ever reach a guest. */
export function fillTemplate(text: string, source: TemplateSource): string {
  return text
    .replace(VARIABLE, (_all, lead: string, key: string) => {
      const read = Object.hasOwn(VALUES, key.trim()) ? VALUES[key.trim()] : undefined;
      const value = read?.(source)?.trim();
      return value ? lead + value : '';
    })
    .trim();
}
