/*
 * Presents the host of the listing in the context: name, photo, time on the platform,
 * verifications, biography and usual response time. It serves both the page's section and a modal,
 * which differ in greeting and photo size. Only the section can offer the message button, which
 * passes the planned visit and the listing to `useContactHost`. Parts without data are left out
 * rather than shown empty.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { UserAvatar, unescapeContent } from '@/components';
import { writeInstant } from '@/components/utils/time/writeTime';
import { ListingType } from '@/core/enums/listing';
import { useIsMe } from '@/domain/account/useIsMe';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingOutlineButton } from '@/domain/listings/ListingOutlineButton';
import { ListingHostVerifications } from './ListingHostVerifications';
import { useContactHost } from './useContactHost';

/**
 * The keys are also the allowed values of `variant`, so a new look added here becomes a valid
 * variant at once.
 */
const LOOKS = {
  section: { greeting: 'Hosted by', photo: 's' },
  modal: { greeting: "Hi, I'm", photo: 'm' },
} as const;

/**
 * For a listing that is not a pool, "swim " is cut out, leaving "great experiences for guests".
 * The cut looks for exactly that text, so rewording it here would silently stop it from working.
 */
const PRO_HOST =
  'Prohosts are experienced, top-rated hosts with several seasons of hosting under their belt, committed to providing great swim experiences for guests.';

type Props = {
  /**
   * Used only by the message button, so the modal can do without it.
   */
  bookingConfig?: BookingConfig;
  /** The section of the listing's page also offers to write to the host. */
  variant?: keyof typeof LOOKS;
};

/** Who the host is. */
export function ListingHostInfoContent({ bookingConfig, variant = 'section' }: Props) {
  const { listing, loading, isPartnershipListing } = ListingDetailContext.useListingDetailContext();
  // Undefined until a listing with a host is there. The two hooks below must still run on every
  // render, so the early return comes after them.
  const host = listing?.id ? listing.user : undefined;
  const isMyOwn = useIsMe(host?.id);
  const contactHost = useContactHost();
  if (loading || !listing?.id || !host) return null;

  const { greeting, photo } = LOOKS[variant];
  // Written in UTC, so the month does not depend on the phone: an account made on 1 July at 02:00
  // UTC reads July even where it was still 30 June.
  const since = writeInstant(host.created_at, 'Jul 2024', 'UTC');
  // Trimmed after unescaping, so a description of nothing but spaces becomes empty and its line is
  // left out.
  const biography = unescapeContent(host.description).trim();
  const isPool = listing.listingType?.name === ListingType.pool;
  const responseTime = listing.response_time?.response_time_text;

  return (
    <View style={styles.content}>
      <View style={styles.header}>
        <View style={styles.words}>
          <Text role="heading" preset="title-3" weight="bold">
            {greeting} {host.firstname}
          </Text>
          {!!since && <Text color="secondary">On Lagunex since {since}</Text>}
        </View>
        <UserAvatar user={host} size={photo} />
      </View>
      <ListingHostVerifications
        isVerified={host.is_verified}
        isProHost={host.is_pro_host}
        reviewsCount={listing.reviewsCount}
        minReviewsToShow={1}
      />
      {!!biography && <Text color="secondary">{biography}</Text>}
      {host.is_pro_host && (
        <View style={styles.proHost}>
          <Text weight="semibold">{host.firstname} is a Pro Host</Text>
          <Text color="secondary">{isPool ? PRO_HOST : PRO_HOST.replace('swim ', '')}</Text>
        </View>
      )}
      {!!responseTime && <Text color="secondary">Typical response time: {responseTime}</Text>}
      {variant === 'section' && !isMyOwn && !isPartnershipListing && (
        <ListingOutlineButton
          title="Message host"
          onPress={() => contactHost({ ...bookingConfig, listing })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3] },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
  proHost: { gap: presets[1] },
});
