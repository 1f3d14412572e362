/*
 * Shows a listing's amenities in a modal, split into those that cost nothing extra and those with
 * a price. Visibility belongs to the caller: the close button and a press on the backdrop both
 * just call `onClose`, and the modal goes once the caller passes `isVisible` as false.
 */
import { colors, IconButton, presets, radius, Text } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ModalView } from '@/components';
import { AmenityRow } from './AmenityRow';
import type { ShownAmenity } from './listAmenities';

type Props = { isVisible: boolean; amenities: ShownAmenity[]; onClose(): void };

/** All amenities, on a page that slides up over the listing's. */
export function AmenitiesModal({ isVisible, amenities, onClose }: Props) {
  const insets = useSafeAreaInsets();
  // A missing or empty `price` counts as included. Filtering keeps the given order within each
  // group, and an empty group is dropped so that no heading stands over nothing. With one priced
  // amenity and no others, just "Premium amenities" remains.
  const groups = [
    { title: 'Included amenities', members: amenities.filter(({ price }) => !price) },
    { title: 'Premium amenities', members: amenities.filter(({ price }) => price) },
  ].filter(({ members }) => members.length > 0);

  // The top padding keeps the page clear of the status bar, and the bottom inset lets the last row
  // scroll clear of the system's bar. `place` counts within a group, so each group starts with a
  // row that has no line above it.
  return (
    <ModalView
      isVisible={isVisible}
      animation="slideUp"
      onBackdropPress={onClose}
      accessibilityLabel="Amenities"
      style={[styles.frame, { paddingTop: insets.top + presets[3] }]}
    >
      <View style={styles.page}>
        <View style={styles.header}>
          <IconButton icon="x" accessibilityLabel="Close" onPress={onClose} />
        </View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + presets[4] }]}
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
 * `overflow: 'hidden'` makes the scrolled content follow the rounded top corners.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'stretch', justifyContent: 'flex-end' },
  page: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.white,
  },
  header: { alignItems: 'flex-end', paddingHorizontal: presets[3], paddingTop: presets[3] },
  content: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
});
