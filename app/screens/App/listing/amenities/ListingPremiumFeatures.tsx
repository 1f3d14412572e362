/*
 * Shows a listing's amenities as up to four cards, with a button that opens the complete list in a
 * modal when there are more. The listing comes from the context and passes through
 * `listAmenities`, whose result feeds both cards and modal, so the two agree on order and prices.
 * The one piece of state, whether the modal is open, lives in the section; the modal reports back
 * through `onClose`.
 */
import { colors, IconButton, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ModalView, moderateScale, shortenContent, unescapeContent } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { AmenityIcon } from '@/domain/listings/amenities/AmenityIcon';
import { ListingOutlineButton } from '@/domain/listings/ListingOutlineButton';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';
import { listAmenities, type ShownAmenity } from './listAmenities';

/**
 * An even number, so that a full set of cards makes complete rows of two.
 */
const MAX_CARDS = 4;

/** What the host offers with the space, free or for a price. */
export function ListingPremiumFeatures() {
  const { listing, loading } = ListingDetailContext.useListingDetailContext();
  const [isListOpen, setIsListOpen] = useState(false);
  // Must stay below the hooks, which have to run in the same order whether or not the listing has
  // loaded.
  if (loading || !listing?.id) return null;

  // The country matters for the price text: a flat 25 reads "AUD $25" in Australia. A missing list
  // is treated as an empty one.
  const amenities = listAmenities(listing.enabled_premium_amenities ?? [], listing.country_code);
  // Tested after `listAmenities`, which leaves out what is switched off or awaits approval; a
  // listing with nothing but such amenities gets no title or divider either.
  if (amenities.length === 0) return null;
  const cards = amenities.slice(0, MAX_CARDS);

  // An odd card would grow over its whole row, so an empty view of the same width takes the second
  // place: three cards give two rows, the last one half empty. The button counts all amenities,
  // those on the cards included: four show no button, five show "Show all 5 amenities".
  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <ListingSectionTitle>What makes it special</ListingSectionTitle>
      <View style={styles.content}>
        <View style={styles.cards}>
          {cards.map((amenity) => (
            <AmenityCard key={amenity.id} amenity={amenity} />
          ))}
          {cards.length % 2 === 1 && <View style={amenityCardWidth} />}
        </View>
        {amenities.length > MAX_CARDS && (
          <ListingOutlineButton
            title={isListOpen ? 'Show less' : `Show all ${amenities.length} amenities`}
            onPress={() => setIsListOpen(!isListOpen)}
          />
        )}
      </View>
      <AmenitiesModal isVisible={isListOpen} amenities={amenities} onClose={() => setIsListOpen(false)} />
    </View>
  );
}

/**
 * The limit for the cards alone; rows in the modal carry the full description.
 */
const MAX_DESCRIPTION = 30;

/** Two to a row. */
const amenityCardWidth = { flexGrow: 1, flexBasis: '40%' } as const;

/**
 * Whitespace is collapsed after the shortening, so "Gas\n\ngrill" becomes "Gas grill" and a line
 * break typed by the host does not stretch the card.
 */
function AmenityCard({ amenity }: { amenity: ShownAmenity }) {
  const { name, price, priceLabel } = amenity;
  // A few words, which read on.
  const description = shortenContent(amenity.description, MAX_DESCRIPTION).replace(/\s+/g, ' ');

  // The amount sits in a `Text` nested in that of its label, so "$2" can be bolder than "/guest"
  // while both wrap as one run of text.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <AmenityIcon name={name} size={moderateScale(36)} />
        {!!price && (
          <Text preset="subheadline" color="secondary" style={[styles.price, styles.line]}>
            <Text preset="subheadline" weight="semibold" color="secondary" style={styles.line}>
              {price}
            </Text>
            {priceLabel}
          </Text>
        )}
      </View>
      <Text weight="bold">{name}</Text>
      {!!description && (
        <Text preset="subheadline-small" color="secondary">
          {description}
        </Text>
      )}
    </View>
  );
}

type AmenitiesModalProps = { isVisible: boolean; amenities: ShownAmenity[]; onClose(): void };

/** All amenities, on a page that slides up over the listing's. */
function AmenitiesModal({ isVisible, amenities, onClose }: AmenitiesModalProps) {
  const insets = useSafeAreaInsets();
  // `price` is the formatted text, not a number, so its absence is what marks an amenity as
  // included. Groups without members are removed together with their headings.
  const groups = [
    { title: 'Included amenities', members: amenities.filter(({ price }) => !price) },
    { title: 'Premium amenities', members: amenities.filter(({ price }) => price) },
  ].filter(({ members }) => members.length > 0);

  // The list scrolls beneath a fixed header, so the close button stays in reach however long the
  // list is. The top padding leaves a strip above the page, below the status bar.
  return (
    <ModalView
      isVisible={isVisible}
      animation="slideUp"
      onBackdropPress={onClose}
      accessibilityLabel="Amenities"
      style={[styles.modal, { paddingTop: insets.top + presets[3] }]}
    >
      <View style={styles.page}>
        <View style={styles.pageHeader}>
          <IconButton icon="x" accessibilityLabel="Close" onPress={onClose} />
        </View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.pageContent, { paddingBottom: insets.bottom + presets[4] }]}
        >
          {groups.map(({ title, members }) => (
            <View key={title}>
              <Text role="heading" preset="title-3" weight="bold">
                {title}
              </Text>
              {members.map((amenity, place) => (
                <AmenityRow key={amenity.id} amenity={amenity} isFirst={place === 0} />
              ))}
            </View>
          ))}
        </ScrollView>
      </View>
    </ModalView>
  );
}

/**
 * `isFirst` refers to the row's own group; the line is drawn above a row, so the first one goes
 * without and no line touches the heading.
 */
function AmenityRow({ amenity, isFirst }: { amenity: ShownAmenity; isFirst: boolean }) {
  // The empty default keeps the word "undefined" out of the template string below: "$2" with
  // "/guest" gives "Towels • $2/guest", and "$25" with no label gives "Grill • $25".
  const { name, price, priceLabel = '' } = amenity;
  const description = unescapeContent(amenity.description);

  // Icons of 26 and 24 are centred in a column 26 wide, which keeps the names of priced and
  // included amenities aligned.
  return (
    <View style={[styles.row, !isFirst && styles.rowBorder]}>
      <View style={styles.rowIcon}>
        <AmenityIcon name={name} size={price ? 26 : 24} />
      </View>
      <View style={styles.rowTexts}>
        <Text weight="semibold">
          {name}
          {!!price && <Text color="secondary">{` • ${price}${priceLabel}`}</Text>}
        </Text>
        {!!description && (
          <Text preset="subheadline" color="secondary">
            {description}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * `amenityCardWidth` is spread into `card` while the module loads, so its declaration must stay
 * above this call. The components may stand above it, since they read it when they render.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  content: { gap: presets[3] },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[3] },
  card: {
    ...amenityCardWidth,
    gap: presets[1],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  top: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: presets[2],
    marginBottom: presets[2],
  },
  price: { flexShrink: 1, textAlign: 'right' },
  line: { lineHeight: 17 },
  modal: { alignItems: 'stretch', justifyContent: 'flex-end' },
  page: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.white,
  },
  pageHeader: { alignItems: 'flex-end', paddingHorizontal: presets[3], paddingTop: presets[3] },
  pageContent: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  row: { flexDirection: 'row', gap: presets[3], paddingVertical: presets[3] },
  rowBorder: { borderTopWidth: 1, borderTopColor: colors['border-tertiary'] },
  rowIcon: { width: 26, alignItems: 'center' },
  rowTexts: { flex: 1, gap: presets[1] },
});
