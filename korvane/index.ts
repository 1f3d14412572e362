// Re-export by name only: a member's module then runs when it is first used, not at start.
export { LinearGradient } from 'expo-linear-gradient';
export { View } from 'react-native';
export { CheckboxWithIcon, type CheckboxWithIconProps } from './controls/choices/CheckboxWithIcon';
export { RadioSelector, type RadioSelectorProps } from './controls/choices/RadioSelector';
export {
  getRadioButtonContainerStyle,
  getRadioButtonInnerStyle,
  getRadioSelectorContainerStyle,
  getRadioSelectorContentStyle,
  getRadioSelectorLabelContainerStyle,
  getRecommendedBadgeContainerStyle,
} from './controls/choices/radioSelectorStyles';
export {
  SliderToggle,
  type SliderToggleOption,
  type SliderToggleProps,
} from './controls/choices/SliderToggle';
export { ThumbToggle, type ThumbToggleProps } from './controls/choices/ThumbToggle';
export { IconButton, type IconButtonProps } from './controls/IconButton';
export { Pill, type PillProps } from './controls/selectors/Pill';
export { Slider, type SliderProps } from './controls/slider/Slider';
export { Tag, type TagProps } from './controls/Tag';
export { Touchable, type TouchableProps } from './controls/Touchable';
export { interpolate } from './copy/interpolate';
export type { Font, FontWeight } from './fonts/faces';
export { Icon, type IconProps } from './icons/Icon';
export { ICON_MAP } from './icons/iconMap';
export { ICON_NAMES, type IconName, isIconName } from './icons/iconNames';
export { init } from './init';
export { Card } from './layout/Card';
export { HorizontalScroll } from './layout/HorizontalScroll';
export { Row, type RowProps } from './layout/Row';
export { Spacer } from './layout/Spacer';
export { presets, type SpacingStep } from './presets';
export { STATIC_BASE_URL } from './staticHost';
export { Text, type TextProps } from './text/Text';
export { TextGroup } from './text/TextGroup';
export { Typography, type TypographyProps } from './text/Typography';
export { type ColorToken, colors } from './tokens/colors';
export {
  backgroundColor,
  buttonColor,
  type IconColor,
  iconColor,
  semanticLight,
  type TextColor,
  textColor,
} from './tokens/namedColors';
export { radius } from './tokens/radius';
export { shadows } from './tokens/shadows';
export { type TextPreset, textPresets } from './tokens/textPresets';
