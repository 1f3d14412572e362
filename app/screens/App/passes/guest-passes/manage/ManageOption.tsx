/*
 * Draws one pressable row: an icon on a tinted tile, a title that takes the free width, and a
 * chevron. `isGrave` moves the icon, the tile and the title to the danger colours.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';

type Props = { icon: IconName; title: string; isGrave?: boolean; onPress(): void };

/** Something that a guest can do with a pass. */
export function ManageOption({ icon, title, isGrave = false, onPress }: Props) {
  // The icon takes this colour in both cases, the title only when the option is grave; otherwise
  // it keeps the default of `Text`.
  const ink = isGrave ? colors['text-danger'] : colors['text-accent'];
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={[styles.tile, isGrave && styles.graveTile]}>
        <LagunexSvg icon={icon} width={22} height={22} color={ink} />
      </View>
      <Text weight="semibold" style={[styles.title, isGrave && { color: ink }]}>
        {title}
      </Text>
      <LagunexSvg icon="ChevronRight" />
    </Touchable>
  );
}

/**
 * Both width and height, so the 22-wide icon is centred with 9 left on either side.
 */
const TILE = 40;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: MIN_TARGET + presets[3],
  },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors['accent-100'],
  },
  graveTile: { backgroundColor: colors['red-100'] },
  title: { flex: 1 },
});
