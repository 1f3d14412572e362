/*
 * Draws one favorite list as a row with cover, name, count and collaborators, which either opens
 * the list or acts as a checkbox. The preset settles the role, the press and the icon at the end
 * together. With `onShare`, a second button is laid over a gap that the row keeps free for it, so
 * the sizes of the gap and the button belong together.
 */
import { CommonActions } from '@react-navigation/native';
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { Checkbox, InviteesBubble, LagunexSvg, ResponsiveImage, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { FavCollection } from './favoritesStore';
import { getCollectionTrackAttributes } from './favoriteTracking';
import { LARGE_COVER, listRow } from './listRow';

/**
 * `onSelect` and `selected` matter only to a selector, `onNavigate` only to a navigator.
 */
type Props = {
  favoriteList: FavCollection;
  /** A navigator opens its list; a selector is ticked. */
  preset?: 'navigator' | 'selector';
  selected?: boolean;
  /**
   * Sizes both the cover's box and the picture in it, and overrides the size in `listRow.cover`
   * because it comes later in the style array.
   */
  imageSize?: { width: number; height: number };
  onSelect?(): void;
  onNavigate?(): void;
  /** Adds a button to a navigator that shares the list. */
  onShare?(): void;
};

export function FavoriteListItem({
  favoriteList,
  preset = 'navigator',
  selected = false,
  imageSize = LARGE_COVER,
  onSelect,
  onNavigate,
  onShare,
}: Props) {
  const navigation = useAppNavigation();
  const { id, name, cover_image_url: cover, listing_count: count, collaborators } = favoriteList;
  const isSelector = preset === 'selector';

  // The caller's `onNavigate` runs before the navigation is dispatched, so it can still act on the
  // screen that is being left.
  function openList() {
    SegmentService.client?.guestSelectFavoriteList(getCollectionTrackAttributes(favoriteList));
    onNavigate?.();
    // No route of the root stack: the For You tab's own stack takes it.
    navigation.dispatch(CommonActions.navigate('FavoriteListDetails', { favoriteListId: id }));
  }

  // The label replaces the row's separate texts for a screen reader: a list named Summer with one
  // listing reads "Summer, 1 listing", and with three "Summer, 3 listings".
  const row = (
    <Touchable
      testID={`FavoriteList${name}`}
      role={isSelector ? 'checkbox' : 'button'}
      aria-checked={isSelector ? selected : undefined}
      aria-label={`${name}, ${pluralize('listing', count, true)}`}
      onPress={isSelector ? onSelect : openList}
      style={listRow.row}
    >
      <View aria-hidden style={[listRow.cover, imageSize, styles.bare]}>
        {cover ? (
          <ResponsiveImage key={cover} source={cover} containerStyle={imageSize} />
        ) : (
          <LagunexSvg icon="Heart" color={colors['accent-500']} />
        )}
      </View>
      <View style={listRow.words}>
        <Text preset="headline" numberOfLines={2}>
          {name}
        </Text>
        <Text preset="subheadline-small" color="secondary">
          ({count})
        </Text>
        <InviteesBubble invitees={collaborators} />
      </View>
      {onShare && <View style={styles.shareRoom} />}
      {isSelector ? (
        <Checkbox selected={selected} selectedColor={colors['accent-500']} />
      ) : (
        <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
      )}
    </Touchable>
  );
  if (!onShare) return row;

  // Over the row, as no button may hold another.
  return (
    <View>
      {row}
      <View style={styles.over}>
        <Touchable aria-label={`Share ${name}`} onPress={onShare} style={styles.share}>
          <LagunexSvg icon="Share" color={colors['text-accent']} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * Keeps the share button clear of the chevron at the row's end; it has to follow that icon's
 * width.
 */
const CHEVRON = 24;

const styles = StyleSheet.create({
  bare: { backgroundColor: colors['accent-100'] },
  // The button's target reaches over the gaps on both sides, which leaves more room for the name.
  shareRoom: { width: MIN_TARGET, marginHorizontal: -presets[3] },
  over: { position: 'absolute', right: CHEVRON - presets[1], top: 0, bottom: 0, justifyContent: 'center' },
  share: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
