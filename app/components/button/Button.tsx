import { MIN_TARGET, Touchable, type TouchableProps } from 'korvane';
import { Children, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { pickPreset } from '@/components/text/pickPreset';
import { Text, type TextProps } from '@/components/text/Text';
import { translate } from '@/components/text/translate';
import { type ButtonPreset, dimmedTextPresets, textPresets } from './buttonPresets';
import { getBodyStyle } from './getBodyStyle';

export type ButtonProps = Omit<TouchableProps, 'pressedOpacity' | 'drawnHeight'> & {
  preset?: ButtonPreset;
  /** The label, unless `children` take its place. */
  text?: string;
  tx?: string;
  textStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
  loading?: boolean;
  /** White by default, or the label's colour where the button is itself pale. */
  loadingColor?: string;
  activeOpacity?: number;
};

export function Button({
  preset,
  text,
  tx,
  textStyle,
  textProps,
  loading = false,
  loadingColor,
  disabled,
  activeOpacity = 0.7,
  style,
  children,
  ...rest
}: ButtonProps) {
  const blocked = loading || !!disabled;
  const body = getBodyStyle(preset, style, blocked);
  const labelStyle = pickPreset(disabled ? dimmedTextPresets : textPresets, preset, 'fullWidthPrimary');
  const spinnerColor = loadingColor ?? pickPreset(textPresets, preset, 'fullWidthPrimary').color;

  const parts = Children.toArray(children);
  const hasOwnContent = !parts.every(isWords);
  const label = parts.length > 0 ? parts.join('') : translate(tx) || text;
  const drawLabel = (words?: string) => (
    <Text
      weight="bold"
      text={words}
      {...textProps}
      style={[styles.label, labelStyle, textStyle, textProps?.style]}
    />
  );

  const slopX = getSlop(body.width);
  const slopY = getSlop(body.height ?? body.minHeight);
  const isSmall = slopX > 0 || slopY > 0;

  return (
    <Touchable
      role={rest.accessibilityRole as TouchableProps['role']}
      aria-label={rest.accessibilityLabel ?? (hasOwnContent ? undefined : label)}
      aria-busy={loading}
      hitSlop={isSmall ? { top: slopY, bottom: slopY, left: slopX, right: slopX } : undefined}
      {...rest}
      disabled={blocked}
      pressedOpacity={activeOpacity}
      style={[styles.body, body]}
    >
      {/* Browsers know no hitSlop. */}
      {isSmall && (
        <View style={[styles.reach, { top: -slopY, bottom: -slopY, left: -slopX, right: -slopX }]} />
      )}
      {hasOwnContent ? (
        <View style={[styles.row, loading && styles.faded]}>
          {Children.map(children, (child) => (isWords(child) ? drawLabel(String(child)) : child))}
        </View>
      ) : (
        // A hidden label keeps its room, so the button keeps its width while it loads.
        <View aria-hidden={loading} style={[styles.row, loading && styles.hidden]}>
          {drawLabel(label)}
        </View>
      )}
      {loading && <ActivityIndicator aria-hidden color={spinnerColor} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

/** Bare words can't stand in a view, so they become the label. */
const isWords = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

const getSlop = (size?: DimensionValue) =>
  typeof size === 'number' ? Math.max(0, (MIN_TARGET - size) / 2) : 0;

const styles = StyleSheet.create({
  body: { justifyContent: 'center' },
  reach: { position: 'absolute' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
  faded: { opacity: 0.4 },
  hidden: { opacity: 0 },
});
