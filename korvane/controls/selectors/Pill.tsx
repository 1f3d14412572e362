import type { JSXElementConstructor, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { Touchable } from '../Touchable';
import { PILL_LOOKS, type PillVariant, selectedPill } from './pillLooks';

export type PillProps = {
  variant?: PillVariant;
  selected?: boolean;
  /** Without it the pill only shows. */
  onPress?: () => void;
  /** "radio" for one choice of several, inside a view with the role "radiogroup". */
  role?: 'checkbox' | 'radio';
  /** The label. */
  children?: ReactNode;
  /** Wins over `iconName`, which wins over `icon`. */
  emoji?: string;
  iconName?: IconName;
  icon?: JSXElementConstructor<{ width: number; height: number; color: string }>;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Pill({
  variant = 'default',
  selected = false,
  onPress,
  role = 'checkbox',
  children,
  emoji,
  iconName,
  icon: Drawing,
  disabled = false,
  style,
  testID,
}: PillProps) {
  const look = PILL_LOOKS[variant];
  const color = colors[selected ? 'text-primary' : 'text-secondary'];
  const iconProps = { width: look.iconSize, height: look.iconSize, color };
  const icon = iconName ? <Icon name={iconName} {...iconProps} /> : Drawing && <Drawing {...iconProps} />;
  const frame = [look.frame, selected && selectedPill, disabled && styles.disabled, style];

  const content = (
    <>
      {emoji ? (
        <Typography aria-hidden style={look.emoji}>
          {emoji}
        </Typography>
      ) : (
        icon && (
          <View aria-hidden style={look.icon}>
            {icon}
          </View>
        )
      )}
      <Typography {...look.label} color={color}>
        {children}
      </Typography>
    </>
  );

  if (!onPress) {
    return (
      <View style={frame} testID={testID}>
        {content}
      </View>
    );
  }

  return (
    <Touchable
      role={role}
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onPress()}
      style={frame}
      testID={testID}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.6 },
});
