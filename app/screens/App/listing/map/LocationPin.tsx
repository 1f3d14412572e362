/*
 * Draws the marker for a listing: a white icon on a coloured disc within a paler halo of the same
 * colour. Colour and icon are looked up separately by the listing's type, and each has its own
 * fallback. A pool has an icon of its own but no colour entry, so it shares its colour with
 * unknown types.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type Drawing, horizontalSpacing, moderateScale } from '@/components';
import { drawing } from '@/components/icon/drawing';
import type { ListingType, ListingTypeName } from '@/core/enums/listing';
import { getListingTypeColor } from './getListingTypeColor';

const ICON_SIZE = moderateScale(24);
/**
 * Appended to a six-digit hexadecimal colour as its alpha. 4D is 77 of 255, so the halo is about
 * 30% opaque.
 */
const HALO_ALPHA = '4D';

/** The halo says "around here": the address is for those who have booked. */
export function LocationPin({ type }: { type: ListingTypeName }) {
  // Has to stay a plain `#RRGGBB` value; a named colour or one that already has an alpha would
  // make the halo's colour invalid.
  const color = getListingTypeColor(type);
  const Icon = getListingTypeIcon(type);

  return (
    <View style={[styles.halo, { backgroundColor: color + HALO_ALPHA }]}>
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Icon aria-hidden fill={colors.white} width={ICON_SIZE} height={ICON_SIZE} />
      </View>
    </View>
  );
}

/** Filled icons, which read well on a coloured disc. */
const mapMarkerAssets = {
  Pool: drawing(() => require('@phosphor-icons/core/fill/swimming-pool-fill.svg')),
  Home: drawing(() => require('@phosphor-icons/core/fill/house-fill.svg')),
  Pickleball: drawing(() => require('korvane/icons/drawings/pickleball.svg')),
  TennisCourt: drawing(() => require('@phosphor-icons/core/fill/tennis-ball-fill.svg')),
  BasketballCourt: drawing(() => require('@phosphor-icons/core/fill/basketball-fill.svg')),
  Discover: drawing(() => require('@phosphor-icons/core/fill/binoculars-fill.svg')),
};

/**
 * `satisfies` checks the keys against `ListingType`, while the wider declared type lets any string
 * be looked up and makes a miss count as undefined.
 */
const ICONS: Partial<Record<string, Drawing>> = {
  pool: mapMarkerAssets.Pool,
  home: mapMarkerAssets.Home,
  pickleball: mapMarkerAssets.Pickleball,
  tennisCourt: mapMarkerAssets.TennisCourt,
  basketballCourt: mapMarkerAssets.BasketballCourt,
} satisfies Partial<Record<ListingType, Drawing>>;

/**
 * A missing type or one without an entry gets the binoculars.
 */
const getListingTypeIcon = (type?: ListingTypeName) => ICONS[type ?? ''] ?? mapMarkerAssets.Discover;

const styles = StyleSheet.create({
  halo: { padding: horizontalSpacing.midLarge, borderRadius: radius.full },
  disc: { padding: horizontalSpacing.medium, borderRadius: radius.full },
});
