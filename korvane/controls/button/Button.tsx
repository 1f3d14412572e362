import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { presets } from '../../presets';
import { Typography, type TypographyProps } from '../../text/Typography';
import { type IconColor, iconColor, resolveColor } from '../../tokens/namedColors';
import { memoDeep } from '../memoDeep';
import { Touchable, type TouchableProps } from '../Touchable';
import { sizeConfig, variantConfig } from './buttonConfig';
import {
  type ContainerLook,
  getButtonContainerStyle,
  getButtonTypographyProps,
  getIconSizeAndGap,
  type LabelLook,
  mapTextColorToIconColor,
} from './buttonStyles';

export type ButtonProps = Omit<TouchableProps, 'disabled' | 'pressedOpacity' | 'drawnHeight'> &
  ContainerLook &
  LabelLook & {
    leftIcon?: IconName;
    rightIcon?: IconName;
    /** Its press is still being answered: a spinner takes the place of the left icon, and the words stay. */
    isBusy?: boolean;
    /** A badge: never pressable, never dimmed. */
    isLabel?: boolean;
    /** Laid over the label's own. The icons do not follow its colour; `numberOfLines` goes here too. */
    typographyProps?: Omit<TypographyProps, 'children'>;
    iconColorOverride?: IconColor;
    iconSizeOverride?: number;
    iconGapOverride?: number;
  };

function withoutUndefined(props: TypographyProps = {}): TypographyProps {
  return Object.fromEntries(Object.entries(props).filter(([, value]) => value !== undefined));
}

function ButtonView({
  size = 'md',
  variant = 'accent',
  buttonStyle,
  disabled = false,
  isLabel = false,
  isBusy = false,
  fullWidth,
  backgroundColor,
  borderColor,
  underline,
  labelColor,
  textAlign,
  textFullFlex,
  typographyProps,
  leftIcon,
  rightIcon,
  iconColorOverride,
  iconSizeOverride,
  iconGapOverride,
  style,
  children,
  onPress,
  ...rest
}: ButtonProps) {
  const look = { size, variant, disabled: disabled && !isLabel };
  const surface = getButtonContainerStyle({ ...look, buttonStyle, fullWidth, backgroundColor, borderColor });
  const label = getButtonTypographyProps({ ...look, underline, labelColor, textAlign, textFullFlex });
  const { iconSize, iconGap } = getIconSizeAndGap(size, iconSizeOverride, iconGapOverride);
  const icon = { width: iconSize, color: iconColorOverride ?? mapTextColorToIconColor(label.color) };

  const content = (
    <>
      {isBusy ? (
        <ActivityIndicator
          aria-hidden
          size={iconSize}
          color={resolveColor(iconColor, icon.color)}
          style={leftIcon ? { marginRight: iconGap } : styles.besideWords}
        />
      ) : (
        leftIcon && <Icon {...icon} name={leftIcon} style={{ marginRight: iconGap }} />
      )}
      <Typography
        {...label}
        {...withoutUndefined(typographyProps)}
        style={[label.style, typographyProps?.style]}
      >
        {children}
      </Typography>
      {rightIcon && <Icon {...icon} name={rightIcon} style={{ marginLeft: iconGap }} />}
    </>
  );

  // As a disabled button, a badge would be read out as one and swallow the presses of the card around it.
  if (isLabel) {
    return (
      <View {...rest} style={[surface, style]}>
        {content}
      </View>
    );
  }

  return (
    <Touchable
      role={rest.accessibilityRole as TouchableProps['role']}
      aria-busy={isBusy}
      {...rest}
      onPress={onPress}
      disabled={disabled}
      pressedOpacity={variantConfig[variant].pressedOpacity}
      drawnHeight={sizeConfig[size].minHeight}
      style={[surface, style]}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Without an icon to take the place of, it must not push the words aside.
  besideWords: { position: 'absolute', left: presets[3] },
});

export const Button = memoDeep(ButtonView);
