/*
 * Draws one pass as a coloured tile with its number of hours, an optional emoji disc on the tile's
 * corner and a line of description underneath. The tile's look and hours come from the step's
 * `itemConfig`, while the description goes through `wordForSpace` with the listing type before it
 * is shown. The card shares its row by `flex: 1`, but its least width follows the reader's font
 * scale: at 1.5 it is 70 * 1.5 = 105 points.
 */
import { colors, presets, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CentredText } from '@/components/text/CentredText';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import type { PassStep } from './membershipScreens';

/**
 * Width and height of the emoji disc. Half of it, 20, recurs in the styles, so the disc stays
 * round and centred on the corner if this changes.
 */
const DISC = 40;
/** "Instructor", in points at the usual size of type. */
const LONGEST_WORD = 70;

type Props = { step: PassStep; listingType: ListingTypeName };

/** One of the passes that a host can sell, and for whom it is. */
export const StepCard = ({ step: { itemConfig, description }, listingType }: Props) => (
  <View style={[styles.step, { minWidth: LONGEST_WORD * useWindowDimensions().fontScale }]}>
    <View style={[styles.tile, { backgroundColor: colors[itemConfig.color] }]}>
      <CentredText preset="headline" color="white">
        <Text preset="title-2" color="white">
          {itemConfig.hours}
        </Text>
        {`\n${pluralize('hour', itemConfig.hours)}`}
      </CentredText>
      {itemConfig.emoji && (
        <View aria-hidden style={styles.emoji}>
          <Text preset="title-4">{itemConfig.emoji}</Text>
        </View>
      )}
    </View>
    <CentredText preset="subheadline-small" color="secondary">
      {wordForSpace(description, listingType)}
    </CentredText>
  </View>
);

/**
 * The disc hangs 20 points above and to the left of the tile, and the step's top padding of DISC /
 * 2 keeps room for the upper half.
 */
const styles = StyleSheet.create({
  step: { flex: 1, gap: presets[2], paddingTop: DISC / 2 },
  tile: {
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    padding: presets[2],
    borderRadius: radius.lg,
  },
  emoji: {
    position: 'absolute',
    top: -DISC / 2,
    left: -DISC / 2,
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: colors['red-100'],
  },
});
