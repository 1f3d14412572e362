/*
 * Draws one listing in the sheet as a single button: photo, title and, if asked for, its status.
 * The selected one gets a darker border, is announced through `aria-current`, and says "Currently
 * editing" unless the caller hides that. It decides nothing about the press, which goes straight
 * to `onPress`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingPhoto } from '@/domain/results/card/ListingPhoto';
import { ListingStatusLine } from './ListingStatusLine';

type Props = {
  listing: HostListing;
  isSelected: boolean;
  /**
   * Has an effect only on the selected option; the border marks the selection either way.
   */
  showsEditing: boolean;
  showsStatus: boolean;
  onPress(): void;
};

export const ListingOption = ({ listing, isSelected, showsEditing, showsStatus, onPress }: Props) => (
  <Touchable
    aria-current={isSelected}
    pressedOpacity={0.7}
    onPress={onPress}
    style={[styles.option, isSelected && styles.selected]}
  >
    <View style={styles.photo}>
      <ListingPhoto url={findCover(listing.images)?.url} width={PHOTO_WIDTH} />
    </View>
    <View style={styles.words}>
      <Text preset="headline" weight="bold" numberOfLines={2}>
        {listing.title || 'Untitled listing'}
      </Text>
      {showsStatus && <ListingStatusLine status={listing.status} />}
      {isSelected && showsEditing && (
        <Text preset="caption" weight="bold" color="text-accent">
          Currently editing
        </Text>
      )}
    </View>
  </Touchable>
);

/**
 * Shared by the photo and its frame, so the two stay equally wide. It must stand above `styles`,
 * which reads it while the module loads; the component reads it only when drawn.
 */
const PHOTO_WIDTH = 96;

/**
 * Every option has a border of 1 point, and selecting changes only its colour, so nothing shifts.
 * The photo's height scales with the device, while its width stays at 96.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[2],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
  },
  selected: { borderColor: colors['text-primary'] },
  photo: { width: PHOTO_WIDTH, height: moderateScale(76), overflow: 'hidden', borderRadius: radius.md },
  words: { flex: 1, gap: presets[1] },
});
