import { dateTimeUtils } from '@/components';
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

const inZone = (date: string | null | undefined, source: TemplateSource, format: string) =>
  date && source.listing?.time_zone
    ? dateTimeUtils.utcToFormat({ date, zone: source.listing.time_zone, format })
    : undefined;

/** The server's variables. */
const VALUES: Record<string, Read> = {
  guest_first_name: ({ guestName }) => guestName,
  host_first_name: ({ hostName }) => hostName,
  listing_title: ({ listing }) => listing?.title,
  booking_date: (source) => inZone(source.start, source, 'EEEE, MMMM d'),
  start_time: (source) => inZone(source.start, source, 'h:mm a'),
  end_time: (source) => inZone(source.end, source, 'h:mm a'),
  address: ({ listing }) => listing?.full_address,
  access_instructions: ({ listing }) => listing?.special_access_instruction,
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
