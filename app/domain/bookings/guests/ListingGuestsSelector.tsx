/*
 * Shows the listing's guest limit as text above a selector that is held to the same listing's
 * rules.
 */
import { Text } from 'korvane';
import { Divider } from '@/components';
import { GuestsSelector, type GuestsSelectorProps } from './GuestsSelector';
import { type GuestRules, readGuestRules } from './readGuestRules';

/**
 * Callers can't pass the limit, the welcome kinds or the listing type: what is read from the
 * listing is spread last.
 */
type Props = Omit<GuestsSelectorProps, 'maxGuests' | 'allowed' | 'listingType'> & {
  listing: GuestRules & { max_guests: number };
};

/** The guests selector, below what the listing allows. */
export const ListingGuestsSelector = ({ listing, ...selector }: Props) => (
  <>
    <Text preset="subheadline" color="secondary">
      {`Up to ${listing.max_guests} guests are allowed${listing.guests_pets_allowed ? ', pets allowed' : ''}. `}
      Bringing additional guests will result in penalty.
    </Text>
    <Divider />
    <GuestsSelector {...selector} {...readGuestRules(listing)} />
  </>
);
