import { colors, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import type { SpaceOption } from './SpaceOption';

export function SpaceTypeCircle({ name, icon, color, iconUrl, selected, onPress }: SpaceOption) {
  const backgroundColor = selected ? (color ?? colors['accent-500']) : colors['gray-3'];

  return (
    <Touchable role="radio" aria-checked={selected} aria-label={name} onPress={onPress} style={styles.option}>
      <View style={[styles.circle, { backgroundColor }]}>
        {iconUrl ? (
          <PartnershipIcon iconUrl={iconUrl} size={ICON} isCategoryIcon />
        ) : (
          <LagunexSvg
            icon={icon}
            color={selected ? colors.white : colors['text-secondary']}
            width={ICON}
            height={ICON}
          />
        )}
      </View>
      <Text
        preset="subheadline"
        weight={selected ? 'extrabold' : 'bold'}
        color={selected ? 'primary' : 'secondary'}
        numberOfLines={2}
        style={styles.name}
      >
        {name}
      </Text>
    </Touchable>
  );
}

const CIRCLE = moderateScale(55);
const ICON = moderateScale(24);

const styles = StyleSheet.create({
  option: { alignItems: 'center', gap: 6 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.full,
  },
  name: { textAlign: 'center' },
});
