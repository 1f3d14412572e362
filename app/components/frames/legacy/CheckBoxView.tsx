/*
 * Draws a pressable row with an icon, two texts and a tick or an empty ring. It keeps no state:
 * `checked` comes from the caller, and a press only calls `onPress`.
 */
import { colors, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { Fonts } from '@/components/theme/Fonts';

type CheckBoxViewProps = {
  icon?: IconName;
  label?: string;
  text?: ReactNode;
  /**
   * The mark changes only when the caller passes a new value after a press.
   */
  checked?: boolean;
  onPress?(): void;
  containerStyles?: StyleProp<ViewStyle>;
  /** 20 by 20 points, unless given. */
  iconStyle?: { width?: number; height?: number };
};

/** A row to agree to, as a whole. */
export function CheckBoxView({
  icon,
  label = '',
  text = '',
  checked = false,
  onPress,
  containerStyles,
  iconStyle,
}: CheckBoxViewProps) {
  // The icon's column is drawn even without an icon, so the words of several rows line up.
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      pressedOpacity={0.6}
      onPress={() => onPress?.()}
      style={[styles.row, containerStyles]}
    >
      <View style={styles.side}>
        {icon && (
          <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-500']} {...iconStyle} />
        )}
      </View>
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <View style={[styles.side, styles.mark]}>
        {checked ? (
          <LagunexSvg icon="CheckFilled" width={MARK} height={MARK} color={colors['accent-500']} />
        ) : (
          <View style={styles.empty} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * Has to stay above `styles`, which reads it as the module loads.
 */
const MARK = 24;

/**
 * The columns add up to the full width: 12% + 76% + 12%. The ring is 24 - 4 = 20 wide with a
 * margin of 2 on each side, so it fills the same 24 as the tick and the row does not shift when
 * checked.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 15 },
  side: { width: '12%' },
  mark: { alignItems: 'flex-end', justifyContent: 'center' },
  words: { width: '76%', gap: 4 },
  label: {
    color: colors['text-primary'],
    fontFamily: Fonts.Proxima_SemiBold,
    fontSize: 16,
    lineHeight: 22,
  },
  text: { color: colors['text-secondary'], fontFamily: Fonts.Proxima_Regular, fontSize: 14, lineHeight: 20 },
  empty: {
    width: MARK - 4,
    height: MARK - 4,
    margin: 2,
    borderWidth: 1.5,
    borderColor: colors['text-tertiary'],
    borderRadius: MARK,
  },
});
