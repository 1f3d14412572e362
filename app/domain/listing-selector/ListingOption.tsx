/*
 * Draws one listing as a bordered row with its photo, its title and, if asked for, its status and
 * an editing note. It keeps no state: the parent decides which row is selected and what a press
 * does. Choosing and opening the menu are separate touchables, so that a press on one does not
 * trigger the other.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, StrokeGlyphIcon } from '@/components';
import { findCover } from '@/components/image/findCover';
import { describePlace } from '@/domain/hosting/listing-cards/describePlace';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingPhoto } from '@/domain/results/card/ListingPhoto';
import { ListingStatusLine } from './ListingStatusLine';

type Props = {
  listing: HostListing;
  isSelected: boolean;
  /**
   * Has no effect unless `isSelected` is set as well.
   */
  showsEditing: boolean;
  showsStatus: boolean;
  onPress(): void;
  /**
   * Its presence decides whether the menu button is drawn.
   */
  onMorePress?(): void;
};

export function ListingOption({
  listing,
  isSelected,
  showsEditing,
  showsStatus,
  onPress,
  onMorePress,
}: Props) {
  // Covers an empty title as well as a missing one. The menu button's label uses this text too, so
  // a screen reader can tell the rows' buttons apart. The place shown below depends on
  // `listing.title` itself and so appears for untitled listings alone.
  const title = listing.title || 'Untitled listing';

  return (
    <View style={[styles.option, isSelected && styles.selected]}>
      <Touchable aria-current={isSelected} pressedOpacity={0.7} onPress={onPress} style={styles.choice}>
        <View style={styles.photo}>
          <ListingPhoto
            url={findCover(listing.images)?.url}
            width={PHOTO_WIDTH}
            listingType={listing.listingType?.name}
          />
        </View>
        <View style={styles.words}>
          <Text preset="headline" weight="bold" numberOfLines={3}>
            {title}
          </Text>
          {!listing.title && (
            <Text preset="caption" color="secondary" numberOfLines={1}>
              {describePlace({ ...listing, state: '' })}
            </Text>
          )}
          {showsStatus && <ListingStatusLine status={listing.status} />}
          {isSelected && showsEditing && (
            <Text preset="caption" weight="bold" color="text-accent">
              Currently editing
            </Text>
          )}
        </View>
      </Touchable>
      {onMorePress && (
        <Touchable
          aria-label={`More for ${title}`}
          aria-haspopup="dialog"
          onPress={onMorePress}
          style={styles.more}
        >
          <StrokeGlyphIcon name="more-vertical" size={22} color={colors['icon-secondary']} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Sets both the width asked of `ListingPhoto` and that of the frame which clips it; change them
 * together.
 */
const PHOTO_WIDTH = 96;

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
  },
  selected: { borderColor: colors['text-primary'] },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[3], padding: presets[2] },
  photo: { width: PHOTO_WIDTH, height: moderateScale(76), overflow: 'hidden', borderRadius: radius.md },
  words: { flex: 1, gap: presets[1] },
  more: { width: MIN_TARGET, alignItems: 'center', justifyContent: 'center' },
});
