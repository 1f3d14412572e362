/*
 * Lays out the top of a screen: a row with the left button and the right element, and a title
 * either inside that row or large beneath it. Presses on the button run through `goBack`, which
 * lets the caller's `onBack` stand in for the navigator. Row and title are decided apart, so a
 * header can have one without the other.
 */
import { IconButton, presets, Row, Spacer, Text, type TextPreset } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';

const LEFT_BUTTONS = {
  Back: { icon: 'caret-left', accessibilityLabel: 'Go back' },
  Close: { icon: 'x', accessibilityLabel: 'Close' },
} as const;

export type HeaderProps = {
  leftIcon?: keyof typeof LEFT_BUTTONS | 'None';
  right?: ReactNode;
  title?: string;
  /** For a title under the row. */
  titlePreset?: TextPreset;
  /** Takes the place of going back. */
  onBack?(): void;
  /** Puts the title between the left button and the right element. */
  inlineTitle?: boolean;
};

export function Header({
  leftIcon = 'Back',
  right,
  title,
  titlePreset = 'title-3',
  onBack,
  inlineTitle,
}: HeaderProps) {
  const navigation = useAppNavigation();
  // `inlineTitle` opens the row even while `title` is still empty. With `leftIcon="None"`, no
  // `right` and no `inlineTitle`, the row's 48 points go too.
  const hasRow = leftIcon !== 'None' || !!right || inlineTitle;

  // An `onBack` must leave the screen itself, since the navigator is then not asked. Without one,
  // a press on the first screen of the history does nothing.
  const goBack = () => {
    if (onBack) onBack();
    else if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <View style={styles.header}>
      {hasRow && (
        <Row style={styles.row}>
          {leftIcon !== 'None' && (
            // Kept as a view of its own, so that the button's wide reach ends with its half of the row.
            <View collapsable={false} style={styles.left}>
              <IconButton
                {...LEFT_BUTTONS[leftIcon]}
                variant="tertiary"
                shadow
                hitSlop={100}
                onPress={goBack}
                style={styles.button}
              />
            </View>
          )}
          {inlineTitle && !!title && (
            <Text role="heading" preset="subheadline" numberOfLines={1} style={styles.inlineTitle}>
              {title}
            </Text>
          )}
          <View style={styles.right}>{right || null}</View>
        </Row>
      )}
      {!inlineTitle && !!title && (
        <>
          <Spacer height={2} />
          <Text role="heading" preset={titlePreset} weight="bold">
            {title}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * Equal flex on both sides keeps an inline title in the middle, whatever the right element's
 * width, as long as the left button is shown. `minWidth` saves 44 points per side from a long
 * title.
 */
const half = { flex: 1, minWidth: 44, alignSelf: 'stretch', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  header: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  row: { minHeight: 48 },
  left: { ...half, alignItems: 'flex-start' },
  right: { ...half, alignItems: 'flex-end' },
  button: { width: moderateScale(32), height: moderateScale(32) },
  inlineTitle: { flexShrink: 1 },
});
