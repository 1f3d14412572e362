import { colors, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import type { SpaceOption } from './SpaceOption';
import { SpaceTypeIcon } from './SpaceTypeIcon';
import { SpaceTypeLabel } from './SpaceTypeLabel';

export function SpaceTypeCard({ slug, name, icon, color, iconUrl, selected, onPress }: SpaceOption) {
  const isAllSpaces = !slug;
  const isPlain = isAllSpaces && !selected;
  const backgroundColor = isPlain ? colors['gray-3'] : (color ?? colors['accent-500']);

  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      aria-label={name}
      testID={`space-type-${slug ?? 'all'}`}
      onPress={onPress}
      style={[styles.card, selected && styles.selected]}
    >
      <View style={[styles.tile, { backgroundColor }]}>
        <SpaceTypeIcon icon={icon} iconUrl={iconUrl} isAllSpaces={isAllSpaces} selected={selected} />
      </View>
      <SpaceTypeLabel name={name} selected={selected} />
    </Touchable>
  );
}

const TILE = moderateScale(48);
const CORNER = moderateScale(16);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(12),
    paddingHorizontal: 2,
    // Always there, so that a choice moves nothing.
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: CORNER,
  },
  selected: { backgroundColor: colors['accent-100'], borderColor: colors['background-accent'] },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: CORNER,
  },
});
