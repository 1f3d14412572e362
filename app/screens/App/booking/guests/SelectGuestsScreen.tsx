/*
 * Lets the guest count the party, beside the listing's rules and above a footer that leads on. The
 * party arrives in the route parameters, and changes from the selector are kept in local state.
 * The resulting counts go back to the selector and down to the footer, which prices and checks
 * them. Through a ref, the footer can have the selector settle its last entry before moving on.
 * The helpers further down word the subtitle and the terms.
 */
import { Card, colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, ScreenLayout } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { passToUse } from '@/domain/booking-entry/passToUse';
import { GuestsSelector, type GuestsSelectorHandle } from '@/domain/bookings/guests/GuestsSelector';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { readGuestRules } from '@/domain/bookings/guests/readGuestRules';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { childrenPolicy, petsPolicy } from '@/domain/listings/listingPolicies';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import { usePassCover } from '@/domain/passes/booking/usePassCover';
import { usePriceForGuest } from '@/domain/pricing/usePriceForGuest';
import { FooterRoom } from '@/screens/App/booking/FooterRoom';
import { MissingListing } from '@/screens/App/booking/MissingListing';
import { GuestsFooter } from './GuestsFooter';

declare module '@/core/navigation/routes' {
  // Merges this screen's parameters into the shared route types, which is what lets `ScreenProps`
  // accept its name.
  interface RootRoutes {
    SelectGuestsScreen: BookingFlowParams;
  }
}

const TITLE = "Who's coming?";

/** The step of a booking in which the guest says who comes. */
export function SelectGuestsScreen({ route: { params } }: ScreenProps<'SelectGuestsScreen'>) {
  // The listing can arrive under any of three names, and the first one present wins.
  const listing = params.pool ?? params.poolDetails ?? params.listing;
  const selector = useRef<GuestsSelectorHandle>(null);
  const received = partyOf(params);
  // A later step can change the party, which this one then shows.
  const version = Object.values(received).join();
  // Changes count only for the version they were made on. If 2 adults came in and the guest makes
  // it 3, `counts` says 3. Should the parameters later say 4, the versions differ and the 4 shows,
  // with no effect needed to clear the state.
  const [changed, setChanged] = useState<{ version: string; counts: GuestCounts }>();
  const counts = changed?.version === version ? changed.counts : received;

  const guestPass = passToUse(params);
  const { selectedDate, startTime, endTime } = params;
  // Built from `received`, so the pass card and its cover follow the parameters and not each press
  // in the selector.
  const visit = { ...received, selectedDate, startTime, endTime };
  const cover = usePassCover({ guestPass, bookingConfig: visit, listingTimezone: listing?.time_zone });

  // This return has to stay below the hooks, which must run in the same order on each render. That
  // is why the one above reads the time zone with `?.`.
  if (!listing) return <MissingListing title={TITLE} />;
  // Only a cover of exactly 0 hours counts as having no pass. While the cover is undefined, a
  // guest with a pass is treated as holding one.
  const hasPass = !!guestPass && cover?.hours !== 0;
  // The selector's `key` is the version: a party that comes in anew mounts a fresh selector, while
  // the guest's own changes keep the one they are using. If no selector is mounted, `settle` falls
  // back on `counts`.
  return (
    <ScreenLayout
      title={TITLE}
      subtitle={describeRoom(listing)}
      headerPreset="largeBold"
      addHorizontalSpacing
      footer={
        <GuestsFooter
          listing={listing}
          params={params}
          counts={counts}
          settle={() => selector.current?.settle() ?? counts}
        />
      }
      testID="SelectGuestsScreen"
    >
      <View style={styles.body}>
        {guestPass && (
          <BookingMembershipCard
            fullWidth
            screen="guests"
            guestPass={guestPass}
            bookingConfig={visit}
            listingTimezone={listing.time_zone}
          />
        )}
        <Card>
          <GuestsSelector
            key={version}
            ref={selector}
            allowKeyboardInput
            bookingConfig={counts}
            {...readGuestRules(listing)}
            subtitles={{ infants: 'Count as guests' }}
            onChange={(next) => setChanged({ version, counts: next })}
          />
        </Card>
        <PartyTerms listing={listing} isPartnership={params.isPartnershipListing} hasPass={hasPass} />
      </View>
      <FooterRoom />
      <ListingPoolPassPurchaseSuccessOverlay />
    </ScreenLayout>
  );
}

/** How many may come, and whether infants and pets count. */
function describeRoom({ max_guests, guests_infants_allowed, guests_pets_allowed }: BookedListing) {
  // The filter drops the flags that are not set. For 8 guests with both set, the result is "Up to
  // 8 guests, infants and pets included.", and with neither it is "Up to 8 guests."
  const counted = [guests_infants_allowed && 'infants', guests_pets_allowed && 'pets'].filter(Boolean);
  const included = counted.length > 0 ? `, ${counted.join(' and ')} included` : '';
  return `Up to ${countGuests(max_guests)}${included}.`;
}

/**
 * The last argument puts the number in front, as in "1 guest" or "3 guests".
 */
const countGuests = (count: number) => pluralize('guest', count, true);

type PartyTermsProps = { listing: BookedListing; isPartnership?: boolean; hasPass: boolean };

/** What the listing says of parties, so that nobody runs into a limit. */
function PartyTerms({ listing, isPartnership = false, hasPass }: PartyTermsProps) {
  const price = usePriceForGuest(listing);
  return (
    <View style={styles.terms}>
      {listPartyTerms(listing, { price, isPartnership, hasPass }).map(({ icon, text }) => (
        <View key={text} style={styles.term}>
          <LagunexSvg icon={icon} width={22} height={22} color={colors['text-primary']} />
          <Text preset="subheadline" color="secondary" style={styles.words}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

type PartyTerm = { icon: IconName; text: string };
type PartyTermsContext = {
  price: ReturnType<typeof usePriceForGuest>;
  isPartnership: boolean;
  hasPass: boolean;
};

function listPartyTerms(
  listing: BookedListing,
  { price, isPartnership, hasPass }: PartyTermsContext,
): PartyTerm[] {
  const { max_guests, instant_group_size } = listing;
  const terms: PartyTerm[] = [];

  // `??` passes over null and undefined only, so a full price of 0 is kept, and the term below is
  // then left out.
  const extraGuest = price?.full_price_per_guest ?? price?.price_per_guest;
  const included = price?.price_per_guest_threshold ?? 0;
  // A pass has a guest limit of its own.
  const isPaidByHead = price?.is_price_per_guest_enabled && !isPartnership && !hasPass;
  // If the threshold reaches the maximum, nobody is left to pay extra. With 5 included, room for
  // 10 and an amount of $8, it reads "5 guests included, then $8 an hour for each one more."
  if (isPaidByHead && extraGuest && included < max_guests) {
    const amount = Localization(listing.country_code).formatCurrency(extraGuest);
    const text = `${countGuests(included)} included, then ${amount} an hour for each one more.`;
    terms.push({ icon: 'PricingPerGuest', text });
  }
  // The limit matters only if a party can exceed it: 6 out of 10 gives a term, 10 out of 10 gives
  // none.
  if (listing.default_instant_booking && instant_group_size < max_guests && !isPartnership) {
    const text = `For more than ${countGuests(instant_group_size)}, the host is asked first.`;
    terms.push({ icon: 'InstantBook', text });
  }

  const ages = childrenPolicy({
    children: listing.guests_children_allowed,
    infants: listing.guests_infants_allowed,
    isPartnership,
  });
  const pets = petsPolicy(listing.pets_rule, listing.listingType.name);
  // A policy without a description adds no row. The pattern matches a final full stop or the bare
  // end, so a sentence ends with one stop either way.
  for (const { icon, description } of [ages, pets]) {
    // Some of these sentences lack their full stop.
    if (description) terms.push({ icon, text: description.replace(/\.?$/, '.') });
  }
  return terms;
}

const styles = StyleSheet.create({
  body: { gap: presets[4] },
  terms: { gap: presets[3] },
  term: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  words: { flex: 1 },
});
