import { colors, presets, Row, Spacer, Text, type TextPreset } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { HeaderDisc } from '@/components/frames/HeaderDisc';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

const BUTTON_SIZE = moderateScale(32);
const ICON_SHARE = 0.6;
const CHEVRON_SHARE = 0.45;

export type HeaderProps = {
  leftIcon?: IconName | 'None';
  leftIconSize?: number;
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
  leftIconSize = BUTTON_SIZE,
  right,
  title,
  titlePreset = 'title-3',
  onBack = goBackIfAble,
  inlineTitle,
}: HeaderProps) {
  const hasRow = leftIcon !== 'None' || !!right || inlineTitle;

  return (
    <View style={styles.header}>
      {hasRow && (
        <Row style={styles.row}>
          {leftIcon !== 'None' && (
            <View style={styles.left}>
              <HeaderButton aria-label={leftIcon === 'Back' ? 'Go back' : 'Close'} onPress={() => onBack()}>
                <HeaderDisc size={leftIconSize}>
                  {leftIcon === 'Back' ? (
                    <StrokeGlyphIcon
                      name="chevron-left"
                      size={leftIconSize * CHEVRON_SHARE}
                      color={colors['text-primary']}
                    />
                  ) : (
                    <LagunexSvg
                      icon={leftIcon}
                      width={leftIconSize * ICON_SHARE}
                      height={leftIconSize * ICON_SHARE}
                      color={colors['text-primary']}
                    />
                  )}
                </HeaderDisc>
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

const half = {
  flex: 1,
  minWidth: 44 + horizontalSpacing.midLarge,
  alignSelf: 'stretch',
  justifyContent: 'center',
} as const;

const styles = StyleSheet.create({
  header: { paddingTop: presets[1], paddingHorizontal: horizontalSpacing.midLarge },
  row: { minHeight: 56 },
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
