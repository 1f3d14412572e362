/*
 * Lays out a listing as a photo on the left and a few lines of text on the right, the whole of it
 * one button with a single spoken label. The values worked out at the top feed both the drawing
 * and that label, so the two tell the same. The photo checks its address first and shows a spinner
 * until the image view reports an end or a time limit passes. The favourites heart lies over the
 * photo but outside the button, so that it takes its own presses.
 */
import { colors, radius, shadows, Text, Touchable } from 'korvane';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  horizontalSpacing,
  isValidImageUri,
  LagunexSvg,
  moderateScale,
  useIsSmallScreen,
} from '@/components';
import type { ListingType } from '@/core/enums/listing';
import { SocialIcons } from '@/domain/favorites/SocialIcons';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { CategoriesListingNewBadge } from './CategoriesListingNewBadge';
import { describeListing, distanceText, guestsText, QUALITY_TEXT, ratingText } from './cardTexts';
import { factsPreset } from './factsPreset';
import { ListingMarks } from './ListingMarks';

/**
 * Photo width, least height of the body and width of the heart's box in one. They must stay equal
 * for the heart to sit in the photo's right corner.
 */
const SIDE = moderateScale(120);

type Props = {
  /**
   * Gives the texts, the photo's address and the id, which is parsed as a decimal number for the
   * heart.
   */
  listing: SearchPool;
  /** The list of favourites on whose map the card lies. */
  collectionId?: number;
  /** A new listing says so in place of its rating, not by a badge on the photo. */
  tellsNewInWords?: boolean;
  /** Names the caller in the report of a refused address. */
  context: string;
  onPress(): void;
};

/** A listing in brief, for the card that its pin brings up. The pin tells the price. */
export function MapCardBody({ listing, collectionId, tellsNewInWords = false, context, onPress }: Props) {
  const { city, is_new, is_quality } = listing;
  // A missing distance counts as 0 here.
  const distance = distanceText(listing.distance ?? 0, listing.country_code);
  const guests = guestsText(listing.max_guests);
  // A new listing is marked once: by the badge, or by the words below when `tellsNewInWords` is
  // set. In the second case the corner is free for the quality star.
  const hasNewBadge = is_new && !tellsNewInWords;
  // Passed to `ListingMarks`, which shows it just where the listing has no rating. The label below
  // makes the same test.
  const unratedText = is_new && tellsNewInWords ? 'New listing' : undefined;
  const isCompact = useIsSmallScreen();
  // Shared by the town, the distance and the guests, so that they look like one line of facts. `as
  // const` keeps the literal types that the props of `Text` ask for.
  const facts = {
    preset: factsPreset(useWindowDimensions().width, isCompact),
    weight: 'medium',
    color: 'secondary',
  } as const;

  // The heart comes after the button, so it is drawn on top, and its `box-none` box lets presses
  // beside the icon through to the card. In the label "new" goes before quality, as it does in the
  // photo's corner.
  return (
    <View style={styles.card}>
      <Touchable
        aria-label={describeListing(
          listing,
          [city, distance, guests],
          [!ratingText(listing) && unratedText, hasNewBadge ? 'new' : is_quality && QUALITY_TEXT],
        )}
        onPress={onPress}
        style={styles.body}
      >
        <View style={styles.photo}>
          <MapCardPhoto url={listing.cover_image_url} listingType={listing.listing_type} context={context} />
          <View style={styles.corner}>
            {hasNewBadge && <CategoriesListingNewBadge />}
            {!hasNewBadge && is_quality && (
              <View testID="quality-star" style={styles.star}>
                <LagunexSvg icon="Rating" width={14} color={colors.white} />
              </View>
            )}
          </View>
        </View>
        <View style={[styles.details, isCompact && styles.compactDetails]}>
          <Text weight="bold" numberOfLines={1}>
            {listing.title}
          </Text>
          <View style={styles.place}>
            <Text {...facts} numberOfLines={1} style={styles.city}>
              {city}
            </Text>
            <Text {...facts} style={styles.distance}>
              {city && distance ? ` • ${distance}` : distance}
            </Text>
          </View>
          {guests && <Text {...facts}>{guests}</Text>}
          <ListingMarks listing={listing} unratedText={unratedText} isCompact={isCompact} />
        </View>
      </Touchable>
      <View style={styles.heart}>
        <SocialIcons poolId={Number.parseInt(listing.id, 10)} collectionId={collectionId} />
      </View>
    </View>
  );
}

/** An image view does not always say that it has finished. */
const PATIENCE_MS = 3000;

type MapCardPhotoProps = { url?: string | null; listingType?: ListingType; context: string };

/**
 * Puts a spinner over the photo while its address is unsettled. Without a valid address there is
 * no spinner, and `ListingPhoto` gets `undefined`.
 */
function MapCardPhoto({ url, listingType, context }: MapCardPhotoProps) {
  const validUrl = isValidImageUri(url, context) ? url : undefined;
  // Holds the address that has settled, not a mere flag. When the card moves from photo A to photo
  // B, B differs from the stored A, so the spinner is back at once without a reset.
  const [settledUrl, setSettledUrl] = useState<string>();

  // Ends the spinner after 3000 ms even if `onLoadEnd` never comes. A new address clears the old
  // timer, which would otherwise store the former address and could bring the spinner back over a
  // loaded photo.
  useEffect(() => {
    const timer = setTimeout(() => setSettledUrl(validUrl), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [validUrl]);

  return (
    <>
      {validUrl && validUrl !== settledUrl && (
        <ActivityIndicator
          testID="photo-spinner"
          aria-hidden
          color={colors['accent-500']}
          style={StyleSheet.absoluteFill}
        />
      )}
      <ListingPhoto
        url={validUrl}
        width={SIDE}
        listingType={listingType}
        onLoadEnd={() => setSettledUrl(validUrl)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: radius.lg,
    backgroundColor: colors['background-primary'],
    boxShadow: shadows.floating,
  },
  body: { minHeight: SIDE, flexDirection: 'row', borderRadius: radius.lg, overflow: 'hidden' },
  photo: { width: SIDE, backgroundColor: colors['background-quaternary'] },
  corner: { position: 'absolute', top: horizontalSpacing.small, left: horizontalSpacing.small },
  star: { padding: 5, borderRadius: radius.sm, backgroundColor: colors['background-accent'] },
  details: { flex: 1, justifyContent: 'center', marginHorizontal: horizontalSpacing.medium },
  // Where the line is too short, it is the town that gives way.
  place: { flexDirection: 'row' },
  city: { flexShrink: 1 },
  distance: { flexShrink: 0, maxWidth: '100%' },
  compactDetails: { marginHorizontal: horizontalSpacing.small },
  heart: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: SIDE,
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
});
