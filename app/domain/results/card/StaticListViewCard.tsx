/*
 * Draws a listing as a card: photos with badge, price, banner and heart on top, and the title,
 * facts and marks below. It first works out width, distance, deal, badge and price, then uses
 * these for both the drawing and one spoken label, so that the two agree. A press on the photos or
 * on the words runs the same `open`. The day searched for comes from one of two stores, depending
 * on whether the card stands in a list of favourites. `PhotoCard` supplies the frame and the press
 * handling.
 */
import { type AwardInfo, Text } from 'korvane';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';
import { SocialIcons } from '@/domain/favorites/SocialIcons';
import { getSearchListingImageAndVideos } from '@/domain/listings/getSearchListingImageAndVideos';
import { findPartnership } from '@/domain/partnerships/Partnership';
import { PartnershipBadge } from '@/domain/partnerships/PartnershipBadge';
import { usePartnershipStore } from '@/domain/partnerships/partnershipStore';
import { useIsPartnershipListing } from '@/domain/partnerships/useIsPartnershipListing';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { ImageGallery } from '@/domain/results/photos/ImageGallery';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { CategoriesListingAvailableSoonBanner } from './CategoriesListingAvailableSoonBanner';
import { CategoriesListingBadge } from './CategoriesListingBadge';
import { CategoriesListingNewBadge } from './CategoriesListingNewBadge';
import { CategoriesPriceBadge } from './CategoriesPriceBadge';
import {
  availableSoonText,
  dealText,
  describeListing,
  distanceText,
  guestsText,
  joinFacts,
  QUALITY_TEXT,
  spokenPrice,
} from './cardTexts';
import { factsPreset } from './factsPreset';
import { ListingAwardTag } from './ListingAwardTag';
import { ListingMark } from './ListingMark';
import { ListingMarks } from './ListingMarks';
import {
  LISTING_CARD_CAROUSEL_ASPECT_RATIO,
  LISTING_CARD_INSET,
  listingCardWidthIn,
} from './listingCardSizes';
import { PhotoCard } from './PhotoCard';
import { useOpenListing } from './useOpenListing';
import { useShownAward } from './useShownAward';

/** Below this width the facts fit on their line only in smaller letters. */
const COMPACT_WIDTH = 330;

export type StaticListViewCardProps = {
  listing: SearchPool;
  /** The card's place in its list, from 0. */
  position: number;
  /** Only "quality" lets the quality badge show. */
  badgeName?: string;
  /** The card's width; the window's within its margins by default. */
  shrinkTo?: number;
  /** The list of favourites in which the card stands. */
  collectionId?: number;
  /** In miles. The listing's own distance is measured from where a search last found it. */
  overridenDistance?: number;
  /**
   * Leaves out the centring, the bottom margin and the inset of the words, so that the surrounding
   * carousel can do the spacing.
   */
  applyCarouselStyles?: boolean;
};

/** A search result. It needs `CollectionsDialogs` above it, and may be recycled for another listing. */
export const StaticListViewCard = memo(function StaticListViewCard({
  listing,
  position,
  badgeName,
  shrinkTo,
  collectionId,
  overridenDistance,
  applyCarouselStyles = false,
}: StaticListViewCardProps) {
  const window = useWindowDimensions();
  const { openListing } = useOpenListing();
  const award = useShownAward(listing.badges);
  // Both days are read on each render, since hooks may not be called conditionally; the choice
  // between them follows. The selectors pick out the day alone, so other changes in these stores
  // do not render the card again.
  const searchDay = useListingSearchStore((state) => state.searchInput?.input.date);
  const listDay = useFindSpaceStore((state) => state.searchFilters?.selectedDate);
  // The banner, and its words in the label, are judged against this day. A card in a list of
  // favourites ignores the day of the current search, and the other way round.
  const searchedDate = collectionId ? listDay : searchDay;
  // Looked up by the listing's type among the active partnerships. It decides, through the next
  // hook, between the seal and the banner.
  const partnership = usePartnershipStore((state) =>
    findPartnership(state.activePartnerships, listing.listing_type),
  );
  const isPartnershipListing = useIsPartnershipListing({
    partnership,
    listingTypeName: listing.listing_type,
  });

  // `shrinkTo` wins over the width derived from the window. The photo's height follows from the
  // width, so the gallery knows its size before any image has loaded.
  const width = shrinkTo ?? listingCardWidthIn(window.width);
  const height = width / LISTING_CARD_CAROUSEL_ASPECT_RATIO;
  // Goes by the card, not by the window: a card of 300 in a wide window is compact, one of exactly
  // 330 is not.
  const isCompact = width < COMPACT_WIDTH;
  // An override of 0 falls through to the listing's own distance, just like a missing one, and if
  // that is missing too the result is 0. An override of 9 on a listing without a distance gives 9.
  const distance = overridenDistance || (listing.distance ?? 0);
  // Drawn as one line and also read out in the label, in this order. Parts without a text are left
  // out of the line.
  const facts = [listing.city, distanceText(distance, listing.country_code), guestsText(listing.max_guests)];
  const deal = dealText(listing.pricing);
  const badge = chooseBadge(listing, award, badgeName === 'quality');
  // One object for the price badge and for `spokenPrice`, so the price seen and the price heard
  // cannot drift apart.
  const price = {
    originalPrice: listing.pricing.price,
    modifiedPrice: listing.pricing.discounted_price,
    countryCode: listing.country_code,
    isDailyPricing: pricingSchemeUtils.isDailyPricing(listing.pricing.pricing_scheme),
  };
  // A partner's listing shows its seal instead of the banner. `undefined` spreads to no props at
  // all, and through `?.` it also keeps the day out of the label.
  const availability = isPartnershipListing
    ? undefined
    : { nextAvailableDay: listing.next_available_day, searchedDate };
  // The overlay on the photo is hidden from screen readers, so whatever it shows must be repeated
  // here. Anything new drawn there needs its words in this list.
  const label = describeListing(listing, facts, [
    spokenPrice(price),
    deal,
    badge?.words,
    availableSoonText(availability?.nextAvailableDay, searchedDate),
  ]);

  // Passes on the distance worked out above, not the listing's own, together with the place in the
  // list and the list's id.
  const open = () => openListing({ listing, position, distance, collectionId });

  // The overlay takes no touches, so swipes and presses reach the gallery beneath it. The heart
  // stands outside the overlay, as it must be pressed itself and found by a screen reader.
  return (
    <PhotoCard
      testID="listing-card"
      width={width}
      label={label}
      onPress={open}
      style={!applyCarouselStyles && styles.inList}
      wordsStyle={[styles.words, !applyCarouselStyles && styles.wordsInList]}
      photos={
        <>
          <ImageGallery
            images={getSearchListingImageAndVideos(listing)}
            listingId={listing.id}
            listingType={listing.listing_type}
            badgeName={badgeName}
            width={width}
            height={height}
            onPress={open}
            context="CategoriesListingCard"
          />
          <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay]}>
            {badge && <View style={styles.corner}>{badge.drawing}</View>}
            {isPartnershipListing && (
              // The seal places itself in its parent's corner, so this box keeps it clear of the badge.
              <View style={styles.rest}>
                <PartnershipBadge listingTypeId={partnership?.listingTypeId} />
              </View>
            )}
            <View style={styles.price}>
              <CategoriesPriceBadge {...price} showModifiedPricing />
            </View>
            <CategoriesListingAvailableSoonBanner {...availability} />
          </View>
          <View style={styles.heart}>
            <SocialIcons poolId={Number(listing.id)} collectionId={collectionId} />
          </View>
        </>
      }
    >
      <Text weight="bold" numberOfLines={1}>
        {listing.title}
      </Text>
      <Text preset={factsPreset(window.width, isCompact)} color="secondary" numberOfLines={1}>
        {joinFacts(facts, '  •  ')}
      </Text>
      <ListingMarks listing={listing} isCompact={isCompact} style={styles.marks} />
      {deal && <ListingMark icon="DealIcon" color="green" text={deal} isCompact={isCompact} />}
    </PhotoCard>
  );
});

/** The corner has room for one badge. Gives its drawing, and its words for a screen reader. */
function chooseBadge(listing: SearchPool, award: AwardInfo | undefined, showsQuality: boolean) {
  // The order of these tests is the ranking. A new listing with an award and good quality shows
  // "new", and its award is neither drawn nor spoken.
  if (listing.is_new) return { drawing: <CategoriesListingNewBadge />, words: 'new' };
  if (award) return { drawing: <ListingAwardTag award={award} />, words: 'award winning' };
  // Quality comes last and needs both the listing's flag and the caller's consent, which is a
  // `badgeName` of "quality".
  if (showsQuality && listing.is_quality) {
    return { drawing: <CategoriesListingBadge isQuality isVisible />, words: QUALITY_TEXT };
  }
  // Without a badge the corner's box is not drawn, and the label gets no words for it.
  return undefined;
}

/**
 * `ListViewCardLoading` repeats the bottom margin and the inset of the words, so a change here has
 * to be made there as well. In a partner's card `rest` fills the height that the badge leaves.
 */
const styles = StyleSheet.create({
  inList: { alignSelf: 'center', marginBottom: verticalSpacing.midLarge },
  overlay: { pointerEvents: 'none' },
  corner: {
    alignSelf: 'flex-start',
    marginTop: horizontalSpacing.medium,
    marginLeft: LISTING_CARD_INSET,
  },
  rest: { flex: 1, marginLeft: horizontalSpacing.tiny },
  price: { position: 'absolute', left: LISTING_CARD_INSET, bottom: LISTING_CARD_INSET },
  heart: { position: 'absolute', top: horizontalSpacing.small, right: horizontalSpacing.small },
  words: { paddingTop: verticalSpacing.small },
  wordsInList: { paddingHorizontal: LISTING_CARD_INSET, paddingBottom: verticalSpacing.small },
  marks: { marginTop: verticalSpacing.tiny },
});
