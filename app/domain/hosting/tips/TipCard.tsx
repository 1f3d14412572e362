/*
 * Draws one tip as a card with a picture, a title, a description and a button. The id of the
 * listing is not a prop: the card reads the selected one from the host analytics store and gets
 * the listing's type from that. A press sends an analytics event and then runs the entry for the
 * tip's `slug` in `tipDestinations`. The slug `stripe` leaves this path early and goes through
 * `openStripe`.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, shadows, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { isValidImageUri } from '@/components/image/isValidImageUri';
import { poolDefaultImage } from '@/components/image/poolDefaultImage';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useOpenStripe } from '@/domain/hosting/payouts/useOpenStripe';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';
import { type TipListing, tipDestinations } from './tipDestinations';

export type TipType = 'Marketing' | 'Performance';

type Props = {
  title: string;
  description: string;
  /**
   * Null or missing gives `Learn more`.
   */
  ctaText?: string | null;
  slug: string;
  image?: string | null;
  width: number;
  type: TipType;
  /** Missing if it did not load. */
  listing?: TipListing | null;
};

/** A tip for the listing that the host has selected, with a button that acts on it. */
export function TipCard({ title, description, ctaText, slug, image, width, type, listing }: Props) {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const listingType = useListingType(listingId);
  const [isOpeningStripe, setIsOpeningStripe] = useState(false);
  // The hook is handed the setter, so the button's `loading` follows what it reports.
  const openStripe = useOpenStripe(setIsOpeningStripe);

  function act() {
    // Stands before the check for a listing, so it runs even with none selected, and no tip event
    // is sent from here.
    if (slug === 'stripe') return openStripe();
    if (!listingId) return;
    const event = type === 'Marketing' ? 'hostMarketingPressedTips' : 'hostPerfPressedPerfTips';
    // Without a client the event is skipped, and the tip still opens.
    SegmentService.client?.[event]({ tipName: slug, listingId });
    // A slug without an entry does nothing. The listing is passed on even when it did not load, so
    // a destination must cope without it.
    tipDestinations[slug]?.(listingId, listing, listingType);
  }

  return (
    <View style={[styles.card, { width }]}>
      {isValidImageUri(image, 'TipCard') ? (
        <ResponsiveImage source={image} defaultSource={poolDefaultImage} containerStyle={styles.picture} />
      ) : (
        <Image source={poolDefaultImage} style={styles.picture} />
      )}
      <View style={styles.body}>
        <View style={styles.words}>
          <Typography role="heading" weight="bold">
            {title}
          </Typography>
          <Typography size="sm" color="secondary">
            {description}
          </Typography>
        </View>
        <Button
          preset="smallPrimary"
          text={ctaText ?? 'Learn more'}
          loading={isOpeningStripe}
          onPress={act}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  picture: {
    height: 150,
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    overflow: 'hidden',
  },
  body: { flexGrow: 1, justifyContent: 'space-between', gap: presets[3], padding: presets[3] },
  words: { gap: presets[1] },
  button: { alignSelf: 'flex-end' },
});
