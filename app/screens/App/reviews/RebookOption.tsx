/*
 * Draws one pressable option as a row: an icon, a title over its description, and an arrow. Rebook
 * uses it to start the booking.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps, moderateScale } from '@/components';

type Props = {
  title: string;
  description: string;
  icon: LagunexSvgProps['icon'];
  action(): void;
};

/**
 * The whole row takes the press, so the arrow needs no handler of its own.
 */
export const RebookOption = ({ title, description, icon, action }: Props) => (
  <Touchable onPress={action} style={styles.option}>
    <LagunexSvg icon={icon} width={ICON_SIZE} height={ICON_SIZE} />
    <View style={styles.words}>
      <Text weight="bold">{title}</Text>
      <Text preset="subheadline" color="secondary">
        {description}
      </Text>
    </View>
    <View style={styles.arrow}>
      <LagunexSvg icon="ArrowRight" color={colors['blackAlpha-full']} />
    </View>
  </Touchable>
);

/**
 * Declared below the component, which reads it only when rendering, after the module has run.
 */
const ICON_SIZE = moderateScale(40);

/**
 * The words take the remaining width, which keeps the arrow at the far edge; the arrow centres
 * itself although the row aligns to the top.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(8),
    backgroundColor: colors['neutralLight-200'],
  },
  words: { flex: 1, gap: presets[1] },
  arrow: { alignSelf: 'center' },
});
