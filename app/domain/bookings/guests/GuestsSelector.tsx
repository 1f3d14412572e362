export type GuestCounts = { adults: number; children: number; infants: number; pets: number };

export type GuestsSelectorProps = {
  /** Where the counts start. Later changes are not followed. */
  bookingConfig?: Partial<GuestCounts>;
  maxGuests?: number | null;
  onChange(counts: GuestCounts): void;
  /** The kinds of guest that are welcome besides adults. */
  allowed?: { children?: boolean | null; infants?: boolean | null; pets?: boolean | null };
  allowKeyboardInput?: boolean;
  /** Nobody who is on the booking can be taken off it. */
  isCheckIn?: boolean;
  booking?: { adult_guests?: number; children_guests?: number; infant_guests?: number; pet_guests?: number };
  subtitles?: { infants?: string };
};

export function GuestsSelector(_props: GuestsSelectorProps) {
  return null;
}
