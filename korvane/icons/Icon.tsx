import type { ComponentType } from 'react';
import {
  type AccessibilityProps,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { PressTarget } from '../controls/PressTarget';
import { type IconColor, iconColor, resolveColor } from '../tokens/namedColors';
import { ICON_FILES } from './iconFiles';
import { type IconName, isIconName } from './iconNames';

const DEFAULT_SIZE = 24;

export type IconProps = AccessibilityProps & {
  name: IconName;
  /** Icons are square: one of `width` and `height` is enough. */
  width?: number;
  height?: number;
  /** In percent of the size. */
  scale?: number;
  color?: IconColor;
  onPress?: PressableProps['onPress'];
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Decoration, which screen readers skip, unless it has a label or can be pressed. */
export function Icon({
  name,
  width,
  height,
  scale = 100,
  color,
  onPress,
  disabled,
  style,
  ...rest
}: IconProps) {
  const size = {
    width: ((width ?? height ?? DEFAULT_SIZE) * scale) / 100,
    height: ((height ?? width ?? DEFAULT_SIZE) * scale) / 100,
  };
  const tint = resolveColor(iconColor, color ?? (name?.startsWith('blue-tone/') ? 'blue' : 'primary'));
  // A name from data that slipped past the types leaves its room empty.
  const Drawing: ComponentType<SvgProps> | undefined = isIconName(name)
    ? ICON_FILES[name]().default
    : undefined;
  const drawing = Drawing && <Drawing {...size} color={tint} style={styles.drawing} />;

  if (onPress) {
    return (
      <PressTarget {...rest} {...size} onPress={onPress} disabled={disabled} style={style}>
        {drawing}
      </PressTarget>
    );
  }

  const labelled = Boolean(rest.accessibilityLabel ?? rest['aria-label']);
  return (
    <View
      accessible={labelled}
      accessibilityRole={labelled ? 'image' : undefined}
      aria-hidden={!labelled}
      {...rest}
      style={[size, style]}
    >
      {drawing}
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { pointerEvents: 'none' },
});
