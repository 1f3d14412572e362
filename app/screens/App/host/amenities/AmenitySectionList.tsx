/*
 * Lays out the list of the amenities editor: the sections in the order given, a row for every
 * amenity in them, and a button at the end for one that the host names themselves. It holds no
 * state, so rows change when the caller passes new sections. A press on a row hands that row's
 * amenity to the caller, while the button hands over nothing, since the amenity has yet to be
 * created.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg } from '@/components';
import { AmenityIconDisc } from './AmenityIconDisc';
import type { AmenityItem } from './AmenityItem';
import { type AmenitySection, isAdditionalSection } from './amenitySections';
import { formatAmenityPrice } from './formatAmenityPrice';

type Props = {
  sections: readonly AmenitySection[];
  countryCode?: string;
  onPress(amenity: AmenityItem): void;
  onCustomAmenityAddPress(): void;
};

/**
 * Section titles serve as keys, so no two sections may share one. organizeByCategory sees to that
 * by merging categories that differ only in case or outer spaces. Rows are keyed by tempId,
 * because an amenity without a record has no id yet. The additional section shows a longer heading
 * than its own title, which has to stay as it is for isAdditionalSection to recognise it.
 */
export const AmenitySectionList = ({ sections, countryCode, onPress, onCustomAmenityAddPress }: Props) => (
  <View style={styles.list}>
    {sections.map((section) => (
      <View key={section.title}>
        <View style={styles.heading}>
          <Text role="heading" preset="title-4" weight="bold">
            {isAdditionalSection(section) ? 'Additional amenities and services' : section.title}
          </Text>
          {isAdditionalSection(section) && (
            <Text color="secondary">
              Add custom amenities and services like food and drinks or party decorations!
            </Text>
          )}
        </View>
        {section.data.map((amenity) => (
          <AmenityRow
            key={amenity.tempId}
            amenity={amenity}
            countryCode={countryCode}
            onPress={() => onPress(amenity)}
          />
        ))}
      </View>
    ))}
    <Button
      preset="fullWidthInverse"
      text="+ Add"
      accessibilityLabel="+ Add your own amenity"
      onPress={onCustomAmenityAddPress}
    />
  </View>
);

type AmenityRowProps = {
  amenity: AmenityItem;
  /** The listing's country, which decides the currency. */
  countryCode?: string;
  onPress(): void;
};

/**
 * The label replaces the row's separate texts with one phrase, such as "Towels, $2 per guest" when
 * offered and "Add Towels" when not.
 */
function AmenityRow({ amenity, countryCode, onPress }: AmenityRowProps) {
  const { title, iconName, enable } = amenity;
  const price = formatAmenityPrice(amenity, countryCode);

  return (
    <Touchable
      aria-label={enable ? `${title}, ${price}` : `Add ${title}`}
      onPress={onPress}
      style={styles.row}
    >
      <AmenityIconDisc iconName={iconName} size={40} isOffered={enable} />
      <Text weight="semibold" style={styles.title}>
        {title}
      </Text>
      {enable ? (
        <View style={styles.offer}>
          <LagunexSvg icon="CheckBold" width={16} height={16} color={colors['text-success']} />
          <Text preset="subheadline" weight="semibold" color="secondary" style={styles.price}>
            {price}
          </Text>
          <LagunexSvg icon="ChevronRight" width={16} height={16} color={colors['icon-secondary']} />
        </View>
      ) : (
        <View style={styles.pill}>
          <Text preset="subheadline" weight="bold" color="text-accent">
            + Add
          </Text>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { gap: presets[4], paddingTop: presets[2] },
  heading: { gap: presets[1], paddingBottom: presets[1] },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[2],
  },
  title: { flex: 1 },
  offer: { maxWidth: '60%', flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  price: { flexShrink: 1, textAlign: 'right' },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
});
