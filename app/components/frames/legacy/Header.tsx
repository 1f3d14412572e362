/*
 * Draws a header in one of two layouts from the same parts. The title and the left and right
 * buttons are built first; the default form then sets them in a single row, while both large forms
 * put the title and subtitle under the row. Navigation is used only when the caller gives no left
 * action of its own.
 */
import { colors, MIN_TARGET, presets, Text, type TextProps } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import { TextOrElement } from '@/components/frames/TextOrElement';
import { translate } from '@/components/text/translate';
import { moderateScale, verticalScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { fontSizes } from '@/components/theme/typography';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

export type HeaderPreset = 'default' | 'large' | 'largeBold';

export type HeaderProps = {
  /** "large" and "largeBold" look alike: the title stands under the row. */
  preset?: HeaderPreset;
  /** Whether there is a left button. */
  leftIcon?: boolean;
  /** False draws a cross in place of the chevron. */
  back?: boolean;
  /** Takes the place of going back. */
  onLeftPress?(): void;
  /**
   * Used only where `headerTx` yields no text.
   */
  headerText?: ReactNode;
  headerTx?: string;
  /** Only in the large form. */
  subheaderText?: ReactNode;
  subheaderTx?: string;
  /**
   * An empty string counts as no button.
   */
  rightText?: string;
  onRightPress?(): void;
  /** In the row it gives way to `rightText`; in the large form it stands beside the title. */
  customRightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
};

/** The header of the older screens. */
export function Header({
  preset = 'default',
  leftIcon = false,
  back = true,
  onLeftPress,
  headerText,
  headerTx,
  subheaderText,
  subheaderTx,
  rightText,
  onRightPress,
  customRightComponent,
  style,
  titleStyle,
  subtitleStyle,
}: HeaderProps) {
  const navigation = useAppNavigation();
  // Only null or undefined gives way to `headerText`; an empty translation would still win.
  const title = translate(headerTx) ?? headerText;
  // Decides the look of the default form: with words it is a bar with a line under it, without
  // them just padding around the disc. A custom right component does not count as words.
  const hasWords = !!title || !!rightText;

  // The box is drawn even without a button. It and its twin on the right grow equally, which keeps
  // the title in the middle.
  const left = (
    <View style={styles.half}>
      {leftIcon && (
        <Button
          testID="screenBack"
          aria-label={back ? 'Go back' : 'Close'}
          preset="linkInline"
          hitSlop={8}
          onPress={() => (onLeftPress ?? navigation.goBack)()}
          style={styles.button}
        >
          <NavGlyph name={back ? 'left' : 'close'} />
        </Button>
      )}
    </View>
  );

  // The `!!` turns an empty string into false, so no bare string ends up inside a `View`, where
  // React Native does not allow text.
  const rightButton = !!rightText && (
    <Button preset="linkInline" onPress={() => onRightPress?.()} style={styles.rightButton}>
      <Text weight="regular" color="gray-dark" numberOfLines={1} style={styles.rightText}>
        {rightText}
      </Text>
    </Button>
  );

  // Here the right side has one slot, so `customRightComponent` shows only when there is no
  // `rightText`. In the large form below, both can show at once.
  if (preset === 'default') {
    return (
      <View
        style={[styles.header, styles.row, styles.compact, hasWords ? styles.bar : styles.aroundDisc, style]}
      >
        {left}
        <TextOrElement {...BAR_TITLE} style={[styles.barTitle, titleStyle]}>
          {title}
        </TextOrElement>
        <View style={[styles.half, styles.end]}>{rightButton || customRightComponent}</View>
      </View>
    );
  }

  // The right button is pinned to the corner and takes no room itself, so the first row is made
  // tall enough for it. The button starts at `verticalSpacing.large` and is at least `MIN_TARGET`
  // high, which is just the sum that `roomForButton` reserves; without it the button could overlap
  // the title line.
  return (
    <View style={[styles.header, style]}>
      <View style={[styles.row, styles.largeRow, !!rightText && styles.roomForButton]}>{left}</View>
      <View style={[styles.row, styles.titleLine]}>
        <TextOrElement role="heading" preset="title-2" weight="bold" style={[styles.largeTitle, titleStyle]}>
          {title}
        </TextOrElement>
        {customRightComponent}
      </View>
      <TextOrElement
        font="proxima"
        preset="title-4"
        color="secondary"
        style={[styles.subtitle, subtitleStyle]}
      >
        {translate(subheaderTx) ?? subheaderText}
      </TextOrElement>
      {rightButton && <View style={styles.pinned}>{rightButton}</View>}
    </View>
  );
}

/**
 * Spread before the `style` prop in the row, so the caller's `titleStyle` still applies. Two lines
 * at most, as the title shares its row with the buttons.
 */
const BAR_TITLE: TextProps = {
  role: 'heading',
  preset: 'headline',
  weight: 'bold',
  color: colors['text-primary'],
  numberOfLines: 2,
};

/**
 * `pinned` and `largeRow` use the same vertical spacing, which sets the right button level with
 * the left one; change them together, along with `roomForButton`. `minWidth` on `half` keeps a
 * full press target on either side, however long the title is.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: horizontalSpacing.medium },
  row: { flexDirection: 'row', alignItems: 'center' },
  compact: { minHeight: verticalScale(44) },
  // Otherwise the disc would touch the top of a small screen, and the body would cut off its shadow.
  aroundDisc: { paddingVertical: presets[2] },
  bar: {
    zIndex: 10,
    borderBottomWidth: 1.5,
    borderBottomColor: colors['gray-3'],
    backgroundColor: colors['background-primary'],
  },
  half: { flex: 1, minWidth: MIN_TARGET, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  button: { minWidth: MIN_TARGET, minHeight: MIN_TARGET, alignItems: 'flex-start' },
  rightButton: { minWidth: MIN_TARGET, minHeight: MIN_TARGET, maxWidth: '100%', alignItems: 'flex-end' },
  rightText: { minHeight: moderateScale(25), textAlignVertical: 'center' },
  // The halves have no width of their own: a long title would leave none for a caption.
  barTitle: { flexShrink: 1, maxWidth: '60%', textAlign: 'center' },
  largeRow: { paddingTop: verticalSpacing.large },
  roomForButton: { minHeight: verticalSpacing.large + MIN_TARGET },
  titleLine: { justifyContent: 'space-between', gap: presets[3] },
  largeTitle: { flexShrink: 1, fontSize: fontSizes.massive },
  subtitle: { fontSize: fontSizes.large },
  pinned: { position: 'absolute', top: verticalSpacing.large, right: moderateScale(14) },
});
