/*
 * Lists the seasons in a sheet, each with a swatch, a name and a description. The swatches take
 * their colours from the table that also fills the calendar's days, so a change there reaches
 * both.
 */
import { presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { SeasonSheet } from './SeasonSheet';
import { SEASONAL_COLORS, type Season } from './seasonDetails';

/**
 * Three entries for four seasons: "off-peak-pre" also speaks for "off-peak-post", which has the
 * same colour. If the two ever get different colours, the second needs an entry here, and no type
 * check will ask for it.
 */
const SEASONS: { season: Season; title: string; description: string }[] = [
  {
    season: 'peak',
    title: 'Peak Season',
    description:
      'The hottest months of the year — demand is at its highest and hosts can charge premium rates. Great for maximizing earnings.',
  },
  {
    season: 'off-peak-pre',
    title: 'Off-Peak Season',
    description:
      'Still busy, with plenty of swimmers booking before and after summer. A smart time to stay open, attract new guests, and lock in repeat bookings.',
  },
  {
    season: 'off-season',
    title: 'Off-Season',
    description:
      'Cooler months when outdoor bookings slow down. Perfect for hot tubs, saunas, and creative indoor experiences. Great time to prep for next summer.',
  },
];

/**
 * `listingType` affects only the descriptions, which pass through `wordForSpace`. The titles are
 * shown as they stand.
 */
type Props = { sheetRef: Ref<SheetHandle>; listingType: ListingTypeName };

/** What the calendar's colours mean. */
export const SeasonsOnLagunex = ({ sheetRef, listingType }: Props) => (
  <SeasonSheet sheetRef={sheetRef} title="Seasons on Lagunex">
    {SEASONS.map(({ season, title, description }) => (
      <View key={season} style={styles.season}>
        <View style={styles.name}>
          <View style={[styles.swatch, { backgroundColor: SEASONAL_COLORS[season] }]} />
          <Text preset="body" weight="semibold">
            {title}
          </Text>
        </View>
        <Text preset="subheadline" color="secondary">
          {wordForSpace(description, listingType)}
        </Text>
      </View>
    ))}
  </SeasonSheet>
);

/**
 * The swatch has a fixed size, unlike the season's tile, which scales.
 */
const styles = StyleSheet.create({
  season: { gap: presets[1] },
  name: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  swatch: { width: 16, height: 16, borderRadius: 4 },
});
