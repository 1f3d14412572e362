import { colors, Text, type TextProps } from 'korvane';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { type ButtonPreset, textPresets, viewPresets } from './buttonPresets';

const DIMMED_ALPHA = '3f';

export type ButtonProps = TouchableOpacityProps & {
  preset?: ButtonPreset;
  /** The label, unless `children` take its place. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
  loading?: boolean;
  loadingColor?: string;
};

export function Button({
  preset = 'fullWidthPrimary',
  text,
  textStyle,
  textProps,
  loading = false,
  loadingColor = colors.white,
  disabled = false,
  style,
  children,
  ...rest
}: ButtonProps) {
  const body = viewPresets[preset];
  const blocked = loading || disabled;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={text}
      aria-busy={loading}
      activeOpacity={0.7}
      {...rest}
      disabled={blocked}
      style={[styles.body, body, style, blocked && { backgroundColor: body.backgroundColor + DIMMED_ALPHA }]}
    >
      {/* A hidden label keeps its room, so the button keeps its width while it loads. */}
      <View style={[styles.row, loading && (children ? styles.faded : styles.hidden)]}>
        {children ?? (
          <Text preset="headline" style={[styles.label, textPresets[preset], textStyle]} {...textProps}>
            {text}
          </Text>
        )}
      </View>
      {loading && <ActivityIndicator aria-hidden color={loadingColor} style={StyleSheet.absoluteFill} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  body: { justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
  faded: { opacity: 0.4 },
  hidden: { opacity: 0 },
});
