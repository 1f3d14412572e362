/*
 * Shows the cards of the Home screen: pools, offers and pictures that lead into Explore. Pools and
 * tiles stand in rows that scroll sideways with the same gap, while the offers are stacked under
 * captions. The pools come from the samples of the search results and the tiles from the app's own
 * list, so only the offers are written out here. Widths are passed to the cards, as they would be
 * by the row that holds them.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { ListingCard } from '@/screens/App/today-tab/listings/ListingCard';
import { ListingCardLoading } from '@/screens/App/today-tab/listings/ListingCardLoading';
import { nivloTile, useCaseTiles } from '@/screens/App/today-tab/offers/useCaseTiles';
import { WaysToLagunexCard } from '@/screens/App/today-tab/offers/WaysToLagunexCard';
import { WhatsNewCard, type WhatsNewContent } from '@/screens/App/today-tab/offers/WhatsNewCard';
import { samples } from './results';

/**
 * The demos are hoisted functions, so they can be listed first. The widths, offers and styles they
 * use are constants below, read only once a demo renders.
 */
export const homeCards: Exhibit[] = [
  {
    name: 'ListingCard',
    from: '@/screens/App/today-tab/listings/ListingCard',
    use: "A pool in one of Home's rows. Search results have StaticListViewCard.",
    Demo: ListingCards,
  },
  {
    name: 'WhatsNewCard',
    from: '@/screens/App/today-tab/offers/WhatsNewCard',
    use: 'An offer that can be closed for a week.',
    Demo: Offers,
  },
  {
    name: 'WaysToLagunexCard',
    from: '@/screens/App/today-tab/offers/WaysToLagunexCard',
    use: 'A picture of something to do, which leads into Explore.',
    Demo: Tiles,
  },
];

/**
 * Shared by pools, their loading card and the offers, so a loading card takes up the same room as
 * a loaded one.
 */
const CARD_WIDTH = 290;

/**
 * The loading card closes the row, next to real ones for comparison. Listing ids serve as keys and
 * so must differ among the samples.
 */
function ListingCards() {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {samples().map((listing) => (
        <ListingCard key={listing.id} listing={listing} cardWidth={CARD_WIDTH} />
      ))}
      <ListingCardLoading cardWidth={CARD_WIDTH} />
    </ScrollView>
  );
}

/**
 * Drawn twice, the second time with `isLoading`, so both states have the same content behind them.
 */
const PASS: WhatsNewContent = {
  label: 'Limited time!',
  title: 'Get the Zerazi Ziro',
  description: '$0 service fees and 10% back, all summer long.',
  graphic: 'KorvaneSummerPassCardSmall',
  action: 'get-premium',
  whiteText: true,
  showNewTag: true,
};

/**
 * The base of three looks. It has no graphic, so the amount of 10 is what sets the first apart.
 */
const GIFT: WhatsNewContent = {
  label: 'FREE SWIMS',
  title: 'Get $20 credit',
  description: 'After you gift a friend $10 (on us!)',
  action: 'earn-credits',
  giftAmount: 10,
};

/**
 * The only offer here with a background colour of its own, and the only one without a label.
 */
const NIVLO: WhatsNewContent = {
  title: 'Pay less with an Nivlo pass!',
  description: 'Save on every nivlo booking and earn free credits when you book.',
  graphic: 'GetLagunexNivlo',
  action: 'get-nivlo',
  backgroundColor: '#21037B',
  whiteText: true,
};

/**
 * Varies GIFT by spreading it and replacing fields. `giftAmount` is 10, then null, then undefined:
 * the last must be written out, because leaving it away would keep the 10 from GIFT. That third
 * look also brings a graphic and another label.
 */
function Offers() {
  return (
    <>
      <Specimen caption="get-premium, then loading">
        <WhatsNewCard content={PASS} cardWidth={CARD_WIDTH} />
        <WhatsNewCard content={PASS} cardWidth={CARD_WIDTH} isLoading />
      </Specimen>
      <Specimen caption="earn-credits, with a giftAmount, with null, and with a graphic">
        <WhatsNewCard content={GIFT} cardWidth={CARD_WIDTH} />
        <WhatsNewCard content={{ ...GIFT, giftAmount: null }} cardWidth={CARD_WIDTH} />
        <WhatsNewCard
          content={{ ...GIFT, label: 'Earn credits', giftAmount: undefined, graphic: 'InviteFriends' }}
          cardWidth={CARD_WIDTH}
        />
      </Specimen>
      <Specimen caption="get-nivlo, hideClose, reorder">
        <WhatsNewCard content={NIVLO} cardWidth={CARD_WIDTH} hideClose reorder />
      </Specimen>
    </>
  );
}

/**
 * Narrower than the 290 of the other cards, so more tiles fit in view at once.
 */
const TILE_WIDTH = 200;

/**
 * The nivlo tile is kept apart from the list and put in front of it. Titles serve as keys, so no
 * two tiles may share one.
 */
function Tiles() {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {[nivloTile, ...useCaseTiles].map((tile) => (
        <WaysToLagunexCard key={tile.title} content={tile} cardWidth={TILE_WIDTH} />
      ))}
    </ScrollView>
  );
}

/**
 * One style for both rows. The gap belongs to the content container, as the cards are laid out
 * there and not in the scroll view's outer frame.
 */
const styles = StyleSheet.create({ row: { gap: horizontalSpacing.midLarge } });
