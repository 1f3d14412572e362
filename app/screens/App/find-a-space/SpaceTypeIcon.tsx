/*
 * Picks what is drawn inside a space type's tile: a partner's picture, a small grid of coloured
 * squares for an unselected "all spaces", or a white icon.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';

const SIZE = moderateScale(29);

type Props = {
  icon?: string | null;
  /** A partner's own picture. */
  iconUrl?: string | null;
  isAllSpaces: boolean;
  selected: boolean;
};

export function SpaceTypeIcon({ icon, iconUrl, isAllSpaces, selected }: Props) {
  // The order matters: a partner's picture wins over the named icon, which is otherwise the last
  // resort.
  if (iconUrl) return <PartnershipIcon iconUrl={iconUrl} size={SIZE} isCategoryIcon />;
  if (isAllSpaces && !selected) return <AllSpacesIcon />;
  return <LagunexSvg icon={icon} color={colors.white} width={SIZE} height={SIZE} />;
}

/**
 * The names serve as React keys too, so each may appear once.
 */
const TILES = ['background-accent', 'light-orange', 'green', 'lagunex-brand-pink'] as const;

const AllSpacesIcon = () => (
  <View aria-hidden style={styles.box}>
    {TILES.map((name) => (
      <View key={name} style={[styles.tile, { backgroundColor: colors[name] }]} />
    ))}
  </View>
);

/**
 * The box is exactly two squares and one gap wide, 6 + 4 + 6 = 16 before scaling, so the four
 * squares wrap into two rows of two.
 */
const TILE = moderateScale(6);
const GAP = moderateScale(4);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, width: 2 * TILE + GAP },
  tile: { width: TILE, height: TILE, borderRadius: moderateScale(2) },
});
