/*
 * Shows what is known about parking in up to three blocks: spaces on site, options nearby and the
 * host's own words. The "Parking" heading is drawn even when all three are missing, so
 * `isParkingKnown` is there to be asked before the component is rendered.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, unescapeContent } from '@/components';

/** What the details of every kind of listing say about parking. */
export type ParkingDetails = {
  /** For guests, on site. 0 is a no, and null not known. */
  numberOfParkingSpaces?: number | null;
  /** Other places nearby. */
  parkingOptions?: readonly string[] | null;
  /** In the host's own words. */
  parkingContext?: string | null;
};

/**
 * Zero spaces are an answer too: `{ numberOfParkingSpaces: 0 }` gives true and is shown as "No
 * onsite parking". An empty list of options or an empty text alone gives false.
 */
export const isParkingKnown = ({ numberOfParkingSpaces, parkingOptions, parkingContext }: ParkingDetails) =>
  numberOfParkingSpaces != null || !!parkingOptions?.length || !!parkingContext;

export function ListingParkingInfo({ listing }: { listing: ParkingDetails }) {
  const { numberOfParkingSpaces: spaces, parkingOptions: options, parkingContext } = listing;

  // The count brings its noun along: 1 reads "Up to 1 car on site", 3 reads "Up to 3 cars on
  // site". The options are keyed by their own text, so two equal ones in a list would clash.
  return (
    <View style={styles.info}>
      <View style={styles.part}>
        <Text role="heading" weight="bold">
          Parking
        </Text>
        {spaces != null && (
          <Text preset="subheadline" color="secondary">
            {spaces > 0 ? `Up to ${pluralize('car', spaces, true)} on site` : 'No onsite parking'}
          </Text>
        )}
      </View>
      {!!options?.length && (
        <Part title="Other parking options nearby">
          {options.map((option) => (
            <View key={option} style={styles.option}>
              <View style={styles.mark}>
                <LagunexSvg icon="CheckThin" color={colors['accent-500']} />
              </View>
              <Text preset="subheadline" color="secondary" style={styles.words}>
                {option}
              </Text>
            </View>
          ))}
        </Part>
      )}
      {parkingContext != null && (
        <Part title="Additional parking details">
          <Text preset="subheadline" color="secondary">
            {unescapeContent(parkingContext)}
          </Text>
        </Part>
      )}
    </View>
  );
}

/**
 * A block below the main one, with a smaller heading than "Parking" has.
 */
function Part({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.part}>
      <Text role="heading" preset="subheadline" weight="semibold">
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * `words` takes the width left beside the mark, so that a long option wraps there instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  info: { gap: presets[4], paddingBottom: presets[4] },
  part: { gap: presets[1] },
  option: { flexDirection: 'row', gap: presets[2] },
  // As wide as the icons of the rules below.
  mark: { width: 24, alignItems: 'center' },
  words: { flex: 1 },
});
