/*
 * Draws a tile with a picture header, a title, a description and, at its foot, a call to action.
 * The body is built once and then put into one of two frames: a pressable one, or a plain view
 * when there is no action or the tool is locked. A non-empty unlockText is what locks it: that one
 * value dims the picture, puts a pill over it, replaces the action's text at the foot and takes
 * the press away.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { shadows } from '../tokens/shadows';
import { Unlock } from './Unlock';

/**
 * "fluid" has no number on purpose: width and maxWidth then stay unset, and the parent decides the
 * size.
 */
const WIDTHS = { desktop: 333, mobile: 300, fluid: undefined };

export type ToolsProps = {
  /** A picture or drawing. */
  headerImage?: ReactNode;
  title: string;
  description: string;
  /** Makes the whole tile one button; its text stands at the foot, with a spinner while a press is being answered. */
  cta?: { text?: string; onCta(): void; isBusy?: boolean };
  /** What unlocks the tool. It is locked as long as this is given. */
  unlockText?: string;
  isNew?: boolean;
  /** "fluid" fills its parent. */
  variant?: keyof typeof WIDTHS;
};

/** One of the things that a host can do for more bookings. */
export function Tools({
  headerImage,
  title,
  description,
  cta,
  unlockText,
  isNew,
  variant = 'desktop',
}: ToolsProps) {
  const width = WIDTHS[variant];
  const frame = [styles.card, { width, maxWidth: width }];

  // The foot appears only if cta has a text. With cta.text "Start" and unlockText "Book 3" it
  // shows a padlock and "Book 3", which therefore stands on the tile twice, in the header and at
  // the foot. Without unlockText it shows "Start" with a caret, or with a spinner while isBusy is
  // set.
  const content = (
    <>
      <View style={styles.header}>
        <View aria-hidden style={[styles.backdrop, !!unlockText && styles.dimmed]}>
          {headerImage}
        </View>
        {!!unlockText && <Unlock text={unlockText} />}
      </View>
      <View style={styles.content}>
        <View style={styles.titleRow}>
          <Typography weight="semibold" letterSpacing={0.08} style={styles.shrinking}>
            {title}
          </Typography>
          {isNew === true && (
            <View style={styles.badge}>
              <Typography
                weight="extrabold"
                color="text-on-accent"
                fontSize={11}
                lineHeight={16}
                letterSpacing={0.165}
              >
                NEW
              </Typography>
            </View>
          )}
        </View>
        <Typography size="sm" weight="medium" color="text-secondary" letterSpacing={0.07}>
          {description}
        </Typography>
        {!!cta?.text && (
          <View style={styles.action}>
            {unlockText ? (
              <>
                <Icon name="padlock" width={20} color="text-secondary" />
                <Typography color="text-secondary" style={styles.shrinking}>
                  {unlockText}
                </Typography>
              </>
            ) : (
              <>
                <Typography weight="medium" color="text-accent" style={styles.shrinking}>
                  {cta.text}
                </Typography>
                {cta.isBusy ? (
                  <ActivityIndicator aria-hidden size={20} color={colors['text-accent']} />
                ) : (
                  <Icon name="caret-right" width={20} color="text-accent" />
                )}
              </>
            )}
          </View>
        )}
      </View>
    </>
  );

  // The lock wins over the action: a tile given both cta and unlockText is no button. A cta
  // without text still makes one, only with no foot.
  if (!cta || unlockText) return <View style={frame}>{content}</View>;
  // The label joins the parts that are there, as in "Passes. New. Monthly swims. Start"; filter
  // drops false, missing and empty ones, so no stray full stops are read out.
  return (
    <Touchable
      aria-label={[title, isNew === true && 'New', description, cta.text].filter(Boolean).join('. ')}
      aria-busy={cta.isBusy}
      pressedOpacity={0.9}
      onPress={() => cta.onCta()}
      style={frame}
    >
      {content}
    </Touchable>
  );
}

/**
 * The backdrop is absolute, so it takes no room and the header centres the pill alone, over the
 * picture. The header clips its content, or a picture would stick out past the rounded top
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    borderRadius: 24,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  header: {
    height: 120,
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors['accent-100'],
    overflow: 'hidden',
  },
  backdrop: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.3 },
  content: { gap: presets[2], padding: 20 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  shrinking: { flexShrink: 1 },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: colors['background-accent'],
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: presets[1] },
});
