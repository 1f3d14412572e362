import { presets, Row, Text, type TextPreset } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { GLYPH_LABELS, GLYPHS, NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import { horizontalSpacing } from '@/components/theme/spacing';

export type HeaderProps = {
  leftIcon?: keyof typeof GLYPHS | 'None';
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
  onBack = goBackIfAble,
  inlineTitle,
}: HeaderProps) {
  const hasRow = leftIcon !== 'None' || !!right || inlineTitle;

  return (
    <View style={[styles.header, !hasRow && styles.bare]}>
      {hasRow && (
        <Row style={styles.row}>
          {leftIcon !== 'None' && (
            <View style={styles.left}>
              <HeaderButton aria-label={GLYPH_LABELS[GLYPHS[leftIcon]]} onPress={() => onBack()}>
                <NavGlyph name={GLYPHS[leftIcon]} />
              </HeaderButton>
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
        <Text role="heading" preset={titlePreset} weight="bold">
          {title}
        </Text>
      )}
    </View>
  );
}

const half = {
  flex: 1,
  minWidth: 44 + horizontalSpacing.midLarge,
  alignSelf: 'stretch',
  justifyContent: 'center',
} as const;

const styles = StyleSheet.create({
  header: { paddingHorizontal: horizontalSpacing.midLarge },
  bare: { paddingTop: presets[3] },
  // As high as the row of the header scaffold.
  row: { minHeight: 60 },
  // Both halves run to the screen's edges, so that clipping the button's reach spares its shadow.
  left: {
    ...half,
    alignItems: 'flex-start',
    marginLeft: -horizontalSpacing.midLarge,
    paddingLeft: horizontalSpacing.midLarge,
    overflow: 'hidden',
  },
  right: {
    ...half,
    alignItems: 'flex-end',
    marginRight: -horizontalSpacing.midLarge,
    paddingRight: horizontalSpacing.midLarge,
  },
  inlineTitle: { flexShrink: 1 },
});
