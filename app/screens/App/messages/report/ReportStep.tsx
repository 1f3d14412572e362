/*
 * Lays out a step of the report sheet, with an arrow at the top, a scrolling middle and the
 * actions below it. Only the middle scrolls, so the buttons stay in reach when the text is long.
 * The two button styles are kept here as well, and the steps pass them in through `actions`, where
 * a single `DoubleTapGuard` surrounds them.
 */
import { colors, presets, radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, type ButtonProps, DoubleTapGuard, horizontalSpacing, OutlineGlyphIcon } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { CentredText } from '@/components/text/CentredText';

/**
 * Callers may set only these, so the look of the buttons stays in this module.
 */
type Action = Pick<ButtonProps, 'text' | 'disabled' | 'onPress'>;

type Props = {
  /** Whether the arrow leads to an earlier step or out of the sheet. */
  backLabel: 'Back' | 'Close';
  onBack(): void;
  picture: ReactNode;
  title: string;
  children: ReactNode;
  /** Above the buttons. */
  note?: string;
  actions: ReactNode;
};

/** The frame of the three steps. */
export function ReportStep({ backLabel, onBack, picture, title, children, note, actions }: Props) {
  // The safe area is added to the usual spacing, which keeps the last button clear of the system's
  // gesture area.
  const paddingBottom = useSafeAreaInsets().bottom + presets[3];

  return (
    <View style={[styles.step, { paddingBottom }]}>
      <OutlineGlyphIcon
        name="left"
        size={15}
        color={colors['text-primary']}
        aria-label={backLabel}
        onPress={onBack}
        style={styles.back}
      />
      <ScrollBody contentContainerStyle={styles.body}>
        {picture}
        <CentredText role="heading" preset="title-2" weight="bold">
          {title}
        </CentredText>
        {children}
      </ScrollBody>
      <DoubleTapGuard>
        <View style={styles.actions}>
          {!!note && (
            <CentredText preset="subheadline" color="secondary">
              {note}
            </CentredText>
          )}
          {actions}
        </View>
      </DoubleTapGuard>
    </View>
  );
}

export const RedButton = (props: Action) => <Button preset="fullWidthSummerSun" {...props} />;

/**
 * The styles follow the spread, so they hold whatever the props contain.
 */
export const QuietButton = (props: Action) => (
  <Button preset="fullWidthDark" {...props} style={styles.quiet} textStyle={styles.quietLabel} />
);

/**
 * Side of the arrow's square box, which the full radius rounds into a circle.
 */
const DISC = 30;

/**
 * With `flexGrow` the body fills the scroll area when its content is short, so the content sits in
 * the middle; longer content grows past the area and scrolls.
 */
const styles = StyleSheet.create({
  step: { flex: 1, paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  back: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderWidth: 2,
    borderRadius: radius.full,
    borderColor: colors['gray-2'],
  },
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    paddingVertical: presets[2],
  },
  actions: { gap: presets[2] },
  quiet: { backgroundColor: colors['background-tertiary'] },
  quietLabel: { color: colors['text-secondary'] },
});
