/*
 * Draws the host's name, verifications and usual response time beside a photo, as one pressable
 * line. The listing record supplies all the facts, while the caller decides how the verifications
 * are laid out and what opening the profile means. A press is reported first and then handed to
 * the caller.
 */
import { presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '@/components';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { ListingHostVerifications } from '@/screens/App/listing/host/ListingHostVerifications';
import { reportHostView } from '@/screens/App/listing/host/reportHostView';

const PHOTO = 56;

type Props = {
  listing: ListingRecord;
  onOpenHostProfile(): void;
  layout?: 'stacked' | 'inline';
  minReviewsToShow?: number;
};

/** Whose place it is. A press anywhere on it opens the host's profile. */
export function HostLine({ listing, onOpenHostProfile, layout, minReviewsToShow }: Props) {
  const { user: host, reviewsCount, response_time } = listing;
  // Empty or missing text leaves the row out. The double negation below matters, as React Native
  // accepts a bare string only inside Text, and an empty string would otherwise reach the View.
  const responseTime = response_time?.response_time_text;

  // Reports before handing over, so the view is recorded whatever the caller's navigation does
  // next.
  function open() {
    reportHostView(listing);
    onOpenHostProfile();
  }

  return (
    <Touchable onPress={open} style={styles.line}>
      <View style={styles.words}>
        <Text preset="title-4" weight="bold">
          Hosted by{' '}
          <Text preset="title-4" weight="bold" style={styles.name}>
            {host?.firstname}
          </Text>
        </Text>
        <ListingHostVerifications
          isVerified={host?.is_verified}
          isProHost={host?.is_pro_host}
          reviewsCount={reviewsCount}
          layout={layout}
          minReviewsToShow={minReviewsToShow}
        />
        {!!responseTime && (
          <Text preset="subheadline" color="secondary">
            Typical response time: {responseTime}
          </Text>
        )}
      </View>
      <UserAvatar user={host} style={styles.photo} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: presets[1] + 2 },
  photo: { width: PHOTO, height: PHOTO },
  name: { textDecorationLine: 'underline' },
});
