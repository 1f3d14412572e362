import { colors, MIN_TARGET, Touchable, type TouchableProps } from 'korvane';
import { Children, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type ColorValue,
  type DimensionValue,
  processColor,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { pickPreset } from '@/components/text/pickPreset';
import { Text, type TextProps } from '@/components/text/Text';
import { translate } from '@/components/text/translate';
import { type ButtonPreset, dimmedTextPresets, textPresets, viewPresets } from './buttonPresets';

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

function getBodyStyle(preset: ButtonPreset | undefined, style: StyleProp<ViewStyle>, dimmed: boolean) {
  const { height, alignSelf, ...look } = pickPreset(viewPresets, preset, 'fullWidthPrimary');
  const own = StyleSheet.flatten(style) ?? {};
  // Only a round button keeps its height. The others grow with large type, a second line or a picture.
  const isFixed = typeof look.width === 'number' || own.height !== undefined;
  const body: ViewStyle = {
    ...look,
    ...(isFixed ? { height } : { minHeight: height }),
    // Stretching a button of a given width would only pull it to the left of a centred column.
    ...(own.width === undefined && { alignSelf }),
    ...own,
  };
  if (!dimmed) return body;

  const fill = look.backgroundColor === colors.transparent ? own.backgroundColor : look.backgroundColor;
  return {
    ...body,
    backgroundColor: dimColor(fill ?? colors.transparent),
    borderColor: body.borderColor && dimColor(body.borderColor),
  };
}

const DIMMED_ALPHA = 0x3f;

const hex = (value: number, digits: number) => value.toString(16).toUpperCase().padStart(digits, '0');

/** The colour at a quarter of its strength, in whatever form it is written. */
function dimColor(color: ColorValue): ColorValue {
  const argb = processColor(color);
  if (typeof argb !== 'number') return color;
  const alpha = Math.round(((argb >>> 24) * DIMMED_ALPHA) / 0xff);
  return `#${hex(argb & 0xffffff, 6)}${hex(alpha, 2).toLowerCase()}`;
}

const styles = StyleSheet.create({
  body: { justifyContent: 'center' },
  reach: { position: 'absolute' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
  faded: { opacity: 0.4 },
  hidden: { opacity: 0 },
});
