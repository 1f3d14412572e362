/*
 * Lays out a row with a photo or a camera in its place, a title, whatever the card passes as
 * children, and a chevron. The whole row is one button, and both cards supply its press and the
 * content under the title. The place is shown only when neither the caller nor the listing has a
 * title, to tell untitled listings apart.
 */
import { colors, iconColor, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OutlineGlyphIcon, StrokeGlyphIcon } from '@/components';
import { findCover } from '@/components/image/findCover';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { describePlace } from './describePlace';

type Props = {
  listing: HostListing;
  title?: string;
  /**
   * Set by the first-generation card while its steps load; the second never sets it.
   */
  disabled?: boolean;
  onPress(): void;
  /** Under the title. */
  children?: ReactNode;
};

/** What both generations of the manage card look like. */
export function ManageListingRow({ listing, title, disabled, onPress, children }: Props) {
  const photo = findCover(listing.images)?.url;
  // An empty title counts as none. Such a listing also gets the line below, where the blanked
  // state is dropped by `describePlace`: "DJ loft · Austin · 1 guest".
  const ownTitle = listing.title || 'Untitled Listing';
  // Beside the photo, there is no room for the state.
  const place = !title && !listing.title && describePlace({ ...listing, state: '' });

  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.row}>
      {photo ? (
        <ResponsiveImageV2 source={photo} containerStyle={styles.photo} />
      ) : (
        <View style={[styles.photo, styles.noPhoto]}>
          <OutlineGlyphIcon name="camera" size={32} color={iconColor.tertiary} />
        </View>
      )}
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={2}>
          {title ?? ownTitle}
        </Text>
        {!!place && (
          <Text preset="caption" color="secondary" numberOfLines={1}>
            {place}
          </Text>
        )}
        {children}
      </View>
      <StrokeGlyphIcon name="chevron-right" size={16} color={iconColor.tertiary} />
    </Touchable>
  );
}

/**
 * In a row of 300 points the photo is 96 wide and 72 high. From 312.5 points on it stops at 100 by
 * 75, and the words take the rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  photo: {
    width: '32%',
    maxWidth: 100,
    aspectRatio: 4 / 3,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  noPhoto: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['background-tertiary'],
  },
  words: { flex: 1, gap: presets[1] },
});
