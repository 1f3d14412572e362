import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type IconKey, icons } from './icons';

type IconProps = {
  icon: IconKey;
  /** `width` and `height` replace the icon's own size, `tintColor` its ink. */
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The older screens' icon. It is decoration: the control around it carries the name. */
export function Icon({ icon, style, containerStyle }: IconProps) {
  if (!Object.hasOwn(icons, icon)) return <View style={containerStyle} />;

  const { Drawing, size, ink } = icons[icon];
  const { tintColor = ink, resizeMode: _alwaysContained, ...box } = StyleSheet.flatten(style) ?? {};
  const side = [box.width, box.height].find((given) => typeof given === 'number') ?? size;

  return (
    <View aria-hidden style={containerStyle}>
      <View style={[box, { width: box.width ?? side, height: box.height ?? side }]}>
        <Drawing width="100%" height="100%" color={tintColor} />
      </View>
    </View>
  );
}
