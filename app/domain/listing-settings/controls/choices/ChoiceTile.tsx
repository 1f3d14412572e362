/*
 * Draws one pressable choice, an icon in a coloured tile above its label. It is purely controlled:
 * the parent says whether it is chosen and changes that in onPress.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import type { Choice } from '@/domain/listing-settings/controls/getChoices';

type Props = {
  /**
   * Sets what a screen reader announces: radio where one choice replaces another, checkbox where
   * several can be on.
   */
  role: 'radio' | 'checkbox';
  choice: Choice;
  isChosen: boolean;
  isRound?: boolean | null;
  onPress(): void;
  /**
   * Applied after the tile's own outer style, so a parent can set the width or padding.
   */
  style?: StyleProp<ViewStyle>;
};

/** A choice that its icon tells apart, with its name below. */
export const ChoiceTile = ({ role, choice, isChosen, isRound, onPress, style }: Props) => (
  <Touchable role={role} aria-checked={isChosen} onPress={onPress} style={[styles.choice, style]}>
    <View style={[styles.tile, isRound && styles.disc, isChosen && styles.chosen]}>
      <LagunexSvg icon={choice.icon} width={28} height={28} color={isChosen ? colors.white : undefined} />
    </View>
    <Text
      preset="subheadline"
      weight={isChosen ? 'semibold' : undefined}
      color={isChosen ? undefined : 'secondary'}
      numberOfLines={2}
      // A word that is wider than its tile would break.
      maxFontSizeMultiplier={1.2}
      style={styles.name}
    >
      {choice.label}
    </Text>
  </Touchable>
);

/**
 * The order in the style list matters: disc comes after tile and replaces its size of 58 and its
 * corners with 64 and a full radius, then chosen changes the background alone, in either shape.
 */
const styles = StyleSheet.create({
  choice: { alignItems: 'center', gap: presets[2] },
  tile: {
    width: moderateScale(58),
    height: moderateScale(58),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(10),
    backgroundColor: colors['gray-2'],
  },
  disc: { width: moderateScale(64), height: moderateScale(64), borderRadius: radius.full },
  chosen: { backgroundColor: colors['background-accent'] },
  name: { textAlign: 'center', textTransform: 'capitalize' },
});
