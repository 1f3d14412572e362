/*
 * Draws the pressable card with a listing's cover photo, its title and, if asked for, its status;
 * the chevron at its end gives way to a spinner while another listing loads. It keeps no state:
 * what it shows comes from its props, and a press goes straight to `onPress`, also while it is
 * busy. The compact form lays its own styles over the regular ones. Photo sizes are worked out
 * once, as the module loads.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { moderateScale, StrokeGlyphIcon, verticalScale } from '@/components';
import { findCover } from '@/components/image/findCover';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingPhoto } from '@/domain/results/photos/ListingPhoto';
import { ListingStatusLine } from './ListingStatusLine';

type Props = {
  listing?: HostListing | null;
  /** Another listing has been chosen and is loading. */
  isBusy: boolean;
  isCompact: boolean;
  /**
   * On a low screen, the status line costs the title its second line.
   */
  showsStatus: boolean;
  onPress(): void;
};

/** Names the listing that the host works on. */
export function ListingTrigger({ listing, isBusy, isCompact, showsStatus, onPress }: Props) {
  const iconSize = isCompact ? 16 : 24;
  // An empty title becomes 'Untitled listing'. Without a listing it stays undefined, so that the
  // label and the visible text can each fall back on words of their own.
  const title = listing ? listing.title || 'Untitled listing' : undefined;

  return (
    <Touchable
      aria-label={`${title ?? 'No listing'}, select another listing`}
      aria-haspopup="dialog"
      aria-busy={isBusy}
      pressedOpacity={0.7}
      onPress={onPress}
      style={[styles.card, isCompact && styles.compactCard]}
    >
      <View style={[styles.photo, isCompact && styles.compactPhoto]}>
        <ListingPhoto
          url={findCover(listing?.images)?.url}
          width={isCompact ? COMPACT_PHOTO_SIZE : triggerPhoto.width}
          listingType={listing?.listingType?.name}
        />
      </View>
      <View style={[styles.words, isCompact && styles.compactWords]}>
        <Text
          preset={isCompact ? 'subheadline' : 'headline'}
          weight="bold"
          numberOfLines={isCompact || (showsStatus && IS_LOW) ? 1 : 2}
        >
          {title ?? 'Select a listing'}
        </Text>
        {showsStatus && <ListingStatusLine status={listing?.status} />}
      </View>
      {isBusy ? (
        <ActivityIndicator aria-hidden size={iconSize} color={colors['text-accent']} />
      ) : (
        <StrokeGlyphIcon name="chevron-down" size={iconSize} />
      )}
    </Touchable>
  );
}

/** Lower on a low screen, where what the listing is selected for needs the room. */
export const triggerPhoto = {
  width: moderateScale(74),
  height: Math.min(moderateScale(64), verticalScale(56)),
};
/** Two lines fit beside the photo, but not three. */
const IS_LOW = triggerPhoto.height < 60;
/**
 * Given to the photo as its width and to the frame around it as both sides, so that the two agree.
 */
const COMPACT_PHOTO_SIZE = 36;

/**
 * Has to stand below the sizes, which it reads while the module loads. The component reads them
 * only when it renders.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[2],
    paddingRight: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
    backgroundColor: colors['background-elevated'],
  },
  compactCard: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: presets[2],
    padding: presets[1],
    paddingRight: presets[3],
  },
  photo: { ...triggerPhoto, overflow: 'hidden', borderRadius: radius.md },
  compactPhoto: { width: COMPACT_PHOTO_SIZE, height: COMPACT_PHOTO_SIZE },
  words: { flex: 1, gap: presets[1] },
  // As wide as the title, if there is room.
  compactWords: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', gap: 0 },
});
