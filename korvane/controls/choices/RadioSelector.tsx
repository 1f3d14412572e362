/*
 * Draws one pressable card: a label with an optional badge, a description, something leading, and
 * a round radio mark on either side. The card keeps no state. `selected` comes from the owner and
 * sets the checked state, the label colour and, through the style functions, the looks of card and
 * mark together. A press leaves through the touchable's own props, so nothing changes until the
 * owner passes a new `selected`.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { GradientText } from '../../text/GradientText';
import { Typography } from '../../text/Typography';
import { Touchable, type TouchableProps } from '../Touchable';
import {
  getRadioButtonContainerStyle,
  getRadioButtonInnerStyle,
  getRadioSelectorContainerStyle,
  getRadioSelectorContentStyle,
  getRadioSelectorLabelContainerStyle,
  getRecommendedBadgeContainerStyle,
} from './radioSelectorStyles';

/**
 * `children` is left out because the card fills the touchable itself.
 */
export type RadioSelectorProps = Omit<TouchableProps, 'children' | 'drawnHeight'> & {
  label: string;
  description?: string | null;
  selected?: boolean;
  recommended?: boolean;
  recommendedText?: string;
  radioSide?: 'left' | 'right';
  leftIcon?: IconName;
  /** Drawn in place of `leftIcon`. */
  leftIconNode?: ReactNode;
  leftIconStyle?: StyleProp<ViewStyle>;
};

/** One card of a single choice. Inside a view with the role `radiogroup`, the arrow keys move between them. */
export const RadioSelector = memo(function RadioSelector({
  label,
  description,
  selected = false,
  recommended = false,
  recommendedText = 'Recommended',
  radioSide = 'right',
  leftIcon,
  leftIconNode,
  leftIconStyle,
  style,
  ...rest
}: RadioSelectorProps) {
  // A `leftIconNode` of null or false falls through to `leftIcon`. With neither, `leading` is
  // falsy, and the `!!` below keeps both a bare value and an empty box with its margin of 12 out
  // of the row.
  const leading = leftIconNode || (leftIcon && <Icon name={leftIcon} width={24} />);
  const radio = (
    <View style={getRadioButtonContainerStyle(selected)}>
      {selected && <View style={getRadioButtonInnerStyle()} />}
    </View>
  );

  // `rest` follows the defaults, so a caller can replace the role, `aria-checked` or
  // `pressedOpacity`. `style` was taken out of it and is laid over the container style instead of
  // replacing it.
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      pressedOpacity={0.7}
      {...rest}
      style={[getRadioSelectorContainerStyle(selected), style]}
    >
      {radioSide === 'left' && radio}
      <View style={styles.body}>
        {!!leading && <View style={[styles.leading, leftIconStyle]}>{leading}</View>}
        <View style={getRadioSelectorContentStyle()}>
          <View style={getRadioSelectorLabelContainerStyle()}>
            <Typography color={selected ? 'primary' : 'secondary'} style={styles.label}>
              {label}
            </Typography>
            {recommended && (
              <View style={getRecommendedBadgeContainerStyle()}>
                <Icon name="vexta-ai" width={18} height={20} color="accent-400" />
                <GradientText>{recommendedText}</GradientText>
              </View>
            )}
          </View>
          {!!description && (
            <Typography size="sm" color="tertiary">
              {description}
            </Typography>
          )}
        </View>
      </View>
      {radioSide === 'right' && radio}
    </Touchable>
  );
});

/**
 * `body` takes the width that the radio leaves, and a long label shrinks within its row.
 */
const styles = StyleSheet.create({
  body: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  leading: { alignItems: 'center', justifyContent: 'center', marginRight: 12 },
  label: { flexShrink: 1 },
});
