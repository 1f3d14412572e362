/*
 * Shows search results as cards and the awards that a listing can carry. The cards all draw on
 * `samples`, which builds five listings through `sample`, each departing from a common look in its
 * own way. The award demos need no listing; they go through types and ranks and share `WON_IN`.
 * The functions below are hoisted, and the constants between them are read only when a demo
 * renders.
 */
import { AwardMedallion, AwardTag, AwardTagDetailed, AwardTagType, presets } from 'korvane';
import { FlatList, StyleSheet, View } from 'react-native';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import { MapCardBody } from '@/domain/results/card/MapCardBody';
import { StaticListViewCard } from '@/domain/results/card/StaticListViewCard';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';

/** One listing of each look. */
export const samples = () => [
  sample(1, { is_quality: true }, { price: 80, featured_promo_code_percent: 15 }),
  sample(2, { is_new: true, rating: null, next_available_day: '2099-08-03' }),
  sample(3, {
    badges: ['choice-1'],
    title: 'Heated Saltwater Lagoon with Grotto, Slide and Outdoor Kitchen',
  }),
  sample(
    4,
    { badges: ['pets'], country_code: 'AU', city: 'Bondi Junction' },
    { discounted_price: 240, price: 240, pricing_scheme: 'DAILY' },
  ),
  sample(
    5,
    { cover_image_url: null, image_urls: [], city: null, rating: null, default_instant_booking: false },
    { discounted_price: null },
  ),
];

/**
 * Spread into each medallion and detailed tag, so place and year are the same and only type and
 * rank vary.
 */
const WON_IN = { city: 'Santa Monica', year: 2026 };

/**
 * The last three entries have no `from`: those components come from korvane and not from a path
 * within the app.
 */
export const results: Exhibit[] = [
  {
    name: 'StaticListViewCard',
    from: '@/domain/results/card/StaticListViewCard',
    use: 'A search result, in a list or a carousel.',
    Demo: Cards,
  },
  {
    name: 'MapCardBody',
    from: '@/domain/results/card/MapCardBody',
    use: "A selected pin's listing. FloatingCard brings it up over the map.",
    Demo: MapCards,
  },
  { name: 'AwardTag', use: "A listing's award, on its card.", Demo: Awards },
  { name: 'AwardMedallion', use: "A listing's award, on its page's photos.", Demo: Medallions },
  { name: 'AwardTagDetailed', use: 'The same in a row.', Demo: DetailedTags },
];

/**
 * Goes to the carousel's cards as `shrinkTo`; the cards in the plain list get no such limit.
 */
const CAROUSEL_CARD_WIDTH = 270;

/**
 * The same five listings twice, first sideways and then as a list that ends in the loading card.
 * `samples` is called once per render, so both parts show the same objects.
 */
function Cards() {
  const listings = samples();
  return (
    <CollectionsDialogs>
      <Specimen caption="applyCarouselStyles, shrinkTo">
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={listings}
          contentContainerStyle={styles.cards}
          renderItem={({ item, index }) => (
            <StaticListViewCard
              listing={item}
              position={index}
              badgeName="quality"
              shrinkTo={CAROUSEL_CARD_WIDTH}
              applyCarouselStyles
            />
          )}
        />
      </Specimen>
      <Specimen caption="in a list, with ListViewCardLoading">
        {listings.map((listing, index) => (
          <StaticListViewCard key={listing.id} listing={listing} position={index} badgeName="quality" />
        ))}
        <ListViewCardLoading />
      </Specimen>
    </CollectionsDialogs>
  );
}

/**
 * The map cards take the same samples. `onPress` gets `ignore`, so a tap opens nothing.
 */
function MapCards() {
  return (
    <CollectionsDialogs>
      <View style={styles.cards}>
        {samples().map((listing) => (
          <MapCardBody key={listing.id} listing={listing} context="Gallery" onPress={ignore} />
        ))}
      </View>
    </CollectionsDialogs>
  );
}

function ignore() {}

/**
 * The first tag repeats a type that the loop draws again, to show it with and without
 * `isFirstRank`. The loop reads the enum itself, so a type added there appears without a change
 * here.
 */
function Awards() {
  return (
    <Specimen caption="isFirstRank, then every type">
      <AwardTag type={AwardTagType.LAGUNEX} isFirstRank />
      {Object.values(AwardTagType).map((type) => (
        <AwardTag key={type} type={type} />
      ))}
    </Specimen>
  );
}

/**
 * The index runs from 0 to 9, so adding 1 gives the ranks 1 to 10.
 */
const RANKS = Array.from({ length: 10 }, (_, index) => index + 1);
/**
 * Written out by hand, unlike the loop in `Awards`: a new type must be added here to show up among
 * the medallions and detailed tags.
 */
const OTHERS = [AwardTagType.PETS, AwardTagType.ULTIMATE, AwardTagType.FAMILIES];

/**
 * Only our own award gets a `rank`; the other types are drawn without one.
 */
function Medallions() {
  return (
    <Specimen caption="the ranks of our own award, then the other types" row>
      {RANKS.map((rank) => (
        <AwardMedallion key={rank} type={AwardTagType.LAGUNEX} rank={rank} {...WON_IN} />
      ))}
      {OTHERS.map((type) => (
        <AwardMedallion key={type} type={type} {...WON_IN} />
      ))}
    </Specimen>
  );
}

/**
 * A selection of ranks is enough here: the first, the one after it, and 10 for the width of two
 * digits.
 */
function DetailedTags() {
  return (
    <Specimen row>
      {[1, 2, 10].map((rank) => (
        <AwardTagDetailed key={rank} type={AwardTagType.LAGUNEX} rank={rank} {...WON_IN} />
      ))}
      {OTHERS.map((type) => (
        <AwardTagDetailed key={type} type={type} {...WON_IN} />
      ))}
    </Specimen>
  );
}

/**
 * Builds one listing. `seed` is both its id, which the lists use as React key, and its photo
 * folder, so two samples must not share one. Pricing is a separate argument because it is a nested
 * record: put into `changes`, it would go through the flat spread with the other fields.
 */
function sample(seed: number, changes: Partial<SearchPool>, pricing?: Partial<SearchPool['pricing']>) {
  // For seed 3, view 0 gives the path `/media/listings/pool/3/0.svg`. View 0 is the cover and 1 to
  // 4 are the further pictures. `map` also passes an index, which this function ignores.
  const photo = (view: number) => `${device.sandboxOrigin()}/media/listings/pool/${seed}/${view}.svg`;
  const look = {
    id: String(seed),
    title: 'Palm Court Oasis',
    distance: 2.4,
    default_instant_booking: true,
    max_guests: 12,
    cover_image_url: photo(0),
    image_urls: [1, 2, 3, 4].map(photo),
    rating: 4.87,
    review_count: 128,
  };
  // `changes` comes second and wins, also with null: the fifth sample really loses its cover, city
  // and rating instead of falling back to the look above.
  return searchListing({ ...look, ...changes }, pricing);
}

/**
 * Used in two directions: the gap runs sideways in the horizontal list and downwards between the
 * map cards.
 */
const styles = StyleSheet.create({
  cards: { gap: presets[3] },
});
