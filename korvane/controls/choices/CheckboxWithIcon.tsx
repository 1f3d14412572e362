/*
 * Draws a checkbox row with a label and an icon, in a low form with one line or a taller one with
 * a sublabel. The whole row is the control, and a press on it calls onChange with the opposite of
 * checked. No state is kept here, so the mark changes only when the parent passes the new value
 * back. Rendering is skipped while the props are shallowly equal, which an onChange made anew each
 * time prevents.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { IconColor } from '../../tokens/namedColors';
import { radius } from '../../tokens/radius';
import { Touchable } from '../Touchable';

/**
 * The 24 of the box, the icon and a line of text, plus the padding of 8 above and below. Change it
 * together with those styles: Touchable derives the extra reach from it, here (44 - 40) / 2 = 2
 * above and below.
 */
const ONE_LINE_HEIGHT = 40;

type CheckboxWithIconProps = {
  label: string;
  /** A second line, under a smaller and bolder label. */
  sublabel?: string | null;
  icon: IconName;
  iconColor?: IconColor;
  checked: boolean;
  /**
   * Receives the state asked for, not the present one.
   */
  onChange(checked: boolean): void;
  style?: StyleProp<ViewStyle>;
  /**
   * Names the row; the box inside gets the same name with "-box" added.
   */
  testID?: string;
};

export const CheckboxWithIcon = memo(function CheckboxWithIcon({
  label,
  sublabel,
  icon,
  iconColor = 'blackAlpha-90',
  checked,
  onChange,
  style,
  testID,
}: CheckboxWithIconProps) {
  // With a sublabel, drawnHeight is undefined and Touchable falls back to 44, which adds no reach.
  // None is needed, as the box of 24 and the padding of 14 on both sides already make 52.
  return (
    <Touchable
      role="checkbox"
      aria-checked={checked}
      pressedOpacity={0.7}
      drawnHeight={sublabel ? undefined : ONE_LINE_HEIGHT}
      testID={testID}
      onPress={() => onChange(!checked)}
      style={[styles.row, sublabel ? styles.twoLineRow : styles.oneLineRow, style]}
    >
      <View testID={testID && `${testID}-box`} style={[styles.box, checked && styles.checkedBox]}>
        {checked && <Icon name="check" width={16} color="whiteAlpha-full" />}
      </View>
      {sublabel ? (
        <View style={styles.content}>
          <View style={styles.heading}>
            <Typography
              size="sm"
              weight="bold"
              fontSize="font/size/sm"
              lineHeight="font/leading/6"
              letterSpacing={0.14}
              style={styles.text}
            >
              {label}
            </Typography>
            <Icon name={icon} width={20} color={iconColor} />
          </View>
          <Typography
            size="xs"
            weight="medium"
            fontSize="font/size/xs"
            lineHeight="font/leading/5"
            letterSpacing={0.06}
            style={styles.text}
          >
            {sublabel}
          </Typography>
        </View>
      ) : (
        <View style={[styles.content, styles.line]}>
          <Typography
            weight="medium"
            color="text-secondary"
            lineHeight={24}
            letterSpacing={0.08}
            style={styles.text}
          >
            {label}
          </Typography>
          <Icon name={icon} width={24} color={iconColor} />
        </View>
      )}
    </Touchable>
  );
});

/**
 * The content takes the width left by the box, and its text may shrink, so a long label wraps
 * instead of pushing the icon out of the row. The box has its border in both states and checkedBox
 * changes colours only, so nothing moves when the mark appears.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: radius.md },
  oneLineRow: { gap: 12, padding: 8 },
  twoLineRow: { gap: 16, paddingHorizontal: 8, paddingVertical: 14 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors['control-off'],
    backgroundColor: colors.white,
  },
  checkedBox: { borderColor: colors['accent-700'], backgroundColor: colors['background-accent'] },
  content: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
