/*
 * Writes the heading of a confirmed booking. Without a guest pass, or with nothing saved, it is
 * the headline alone; otherwise the pass and the saved sum stand above a smaller headline. In both
 * cases the headline carries the heading role, so a screen reader finds one heading.
 */
import { Text } from 'korvane';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { formatListingTypeArena } from '@/domain/listings/formatListingTypeArena';
import { getStyles } from './getStyles';

/** Whose the place is now and, where a pass paid for it, what that saved. */
export function ConfirmedTitle({ listing, guestPass, savedAmount = 0 }: ConfirmedBooking) {
  const styles = getStyles(useSafeAreaInsets());
  const headline = `The ${formatListingTypeArena(listing.listingType?.name)} is officially yours!`;

  if (!guestPass || savedAmount <= 0) {
    return (
      <Text role="heading" weight="extrabold" style={styles.confirmedBookingTitle}>
        {headline}
      </Text>
    );
  }

  // Formatted for the listing's country, not the guest's. The pass name below loses its word
  // "Pass", which is then added again in dark blue: "Summer Pass" becomes "Summer" and " Pass". A
  // name such as "Passport" stays whole, as only the separate word matches.
  const saved = Localization(listing.country_code).formatCurrency(savedAmount, { showZeroCents: true });
  return (
    <>
      <View style={styles.passInfoRow}>
        <LagunexSvg icon="PassesColored" />
        <Text preset="title-4" weight="extrabold">
          {guestPass.pass.name?.replace(/\s*\bPass\b/, '').trim()}
          <Text preset="title-4" weight="extrabold" color="dark-blue">
            {' Pass'}
          </Text>
        </Text>
      </View>
      <View style={styles.passTitleContainer}>
        <Text preset="title-1" weight="bold">
          You saved {saved}
        </Text>
        <Text role="heading" preset="headline" weight="semibold">
          {headline}
        </Text>
      </View>
    </>
  );
}
