/*
 * Draws one pool as a pressable photo card with price, award and availability laid over the
 * gallery, and title, facts and marks below. Price, facts, rating and the day of availability are
 * worked out once, before rendering, and feed both the visible parts and the single spoken label,
 * so what is heard matches what is seen. A press on the card or on its gallery opens the pool's
 * page.
 */
import { millisecondsInDay } from 'date-fns/constants';
import { parseISO } from 'date-fns/parseISO';
import { Text, textPresets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getSearchListingImageAndVideos } from '@/domain/listings/getSearchListingImageAndVideos';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { CategoriesListingAvailableSoonBanner } from '@/domain/results/card/CategoriesListingAvailableSoonBanner';
import { CategoriesPriceBadge } from '@/domain/results/card/CategoriesPriceBadge';
import {
  availableSoonText,
  describeListing,
  distanceText,
  guestsText,
  INSTANT_BOOK_TEXT,
  joinFacts,
  ratingText,
  spokenPrice,
} from '@/domain/results/card/cardTexts';
import { ListingAwardTag } from '@/domain/results/card/ListingAwardTag';
import { ListingMark } from '@/domain/results/card/ListingMark';
import { LISTING_CARD_IMAGE_HEIGHT } from '@/domain/results/card/listingCardSizes';
import { PhotoCard } from '@/domain/results/card/PhotoCard';
import { useShownAward } from '@/domain/results/card/useShownAward';
import { ImageGallery } from '@/domain/results/photos/ImageGallery';
import type { TodayListing } from '@/domain/search/searchTodayTabListings';

type Props = { listing: TodayListing; cardWidth: number };

/**
 * A sample of the wanted date form, given to both the banner and the spoken text so that they word
 * the day alike: 2099-08-03 is spoken as "August 3".
 */
const DAY_FORM = 'July 4';
/**
 * Counted in milliseconds from the present moment, not in calendar days: a day 20.9 days ahead
 * falls short of the limit and one 21.1 days ahead passes it.
 */
const FAR_OFF_MS = 21 * millisecondsInDay;

/** Three full weeks away. The warning of a search result goes by the nearest day instead. */
const isFarOff = (day?: string | null) => !!day && parseISO(day).getTime() - Date.now() >= FAR_OFF_MS;

/** A pool in a row of the Home tab. */
export function ListingCard({ listing, cardWidth }: Props) {
  const navigation = useAppNavigation();
  const award = useShownAward(listing.badges);

  const { pricing, next_available_day: nextDay } = listing;
  // A missing day or one nearer than the limit becomes undefined here, so banner and label leave
  // out the warning together.
  const nextAvailableDay = isFarOff(nextDay) ? nextDay : undefined;
  // Spread into the price badge and handed to spokenPrice, so a change to this object reaches both
  // the drawn and the spoken price.
  const price = {
    originalPrice: pricing.price,
    modifiedPrice: pricing.discounted_price,
    countryCode: listing.country_code,
    isDailyPricing: pricingSchemeUtils.isDailyPricing(pricing.pricing_scheme),
  };
  // Kept as a list because it is joined twice: with dots for the line under the title, and within
  // the label.
  const facts = [distanceText(listing.distance ?? 0), guestsText(listing.max_guests)];
  const rating = ratingText(listing);
  // Has to cover whatever the overlay shows, since the overlay is aria-hidden. Parts that don't
  // apply come in as empty values and leave no gap in the text.
  const label = describeListing(listing, facts, [
    spokenPrice(price),
    award && 'award winning',
    availableSoonText(nextAvailableDay, undefined, DAY_FORM),
  ]);

  // Passed to the card and the gallery alike, so a tap on a photo leads to the same page. The
  // overlay lets touches through to the gallery beneath.
  const open = () => navigation.navigate('PoolDetailsLong', { poolId: listing.id, isSearched: false });

  return (
    <PhotoCard
      width={cardWidth}
      label={label}
      onPress={open}
      wordsStyle={styles.words}
      photos={
        <>
          <ImageGallery
            images={getSearchListingImageAndVideos(listing)}
            listingId={listing.id}
            badgeName="none"
            width={cardWidth}
            height={LISTING_CARD_IMAGE_HEIGHT}
            onPress={open}
            context="ImageGallery"
          />
          <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay]}>
            {award && (
              <View style={styles.award}>
                <ListingAwardTag award={award} />
              </View>
            )}
            <CategoriesListingAvailableSoonBanner nextAvailableDay={nextAvailableDay} dayForm={DAY_FORM} />
            <View style={styles.price}>
              <CategoriesPriceBadge {...price} showModifiedPricing />
            </View>
          </View>
        </>
      }
    >
      <Text weight="bold" numberOfLines={1}>
        {listing.title}
      </Text>
      <Text preset="subheadline" color="secondary" numberOfLines={1}>
        {joinFacts(facts, '  •  ')}
      </Text>
      <View style={styles.marks}>
        {rating && <ListingMark icon="Rating" text={rating} />}
        {listing.default_instant_booking && <ListingMark icon="InstantBook" text={INSTANT_BOOK_TEXT} />}
      </View>
    </PhotoCard>
  );
}

const INSET = horizontalSpacing.small + horizontalSpacing.tiny;
/**
 * The metrics of the subheadline text give the marks row its minimum height, so that follows the
 * preset if its sizes change.
 */
const { lineHeight, paddingTop, paddingBottom } = textPresets.proxima.subheadline;

const styles = StyleSheet.create({
  overlay: { pointerEvents: 'none' },
  award: { position: 'absolute', top: horizontalSpacing.medium, left: horizontalSpacing.small },
  price: { position: 'absolute', left: INSET, bottom: verticalSpacing.small + verticalSpacing.tiny },
  words: { gap: 4, paddingTop: 8 },
  marks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: verticalSpacing.medium,
    // The line keeps its height without marks, or the row would grow when a card with some scrolls in.
    minHeight: lineHeight + paddingTop + paddingBottom,
  },
});
