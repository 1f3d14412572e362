/*
 * Shows a call to action beside a ghost button that opens and closes a longer explanation below
 * them. One boolean drives the caret, the expanded state told to assistive technology and whether
 * the sections are mounted at all. A press on the call to action goes straight to the caller and
 * leaves that boolean alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../controls/button/Button';
import { hostingGuideBookings as copy } from '../../copy/hosting-guide/hostingGuideBookings';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { GuideCta } from './GuideCta';

/**
 * Each text is also its own React key in the list below, so no two of them may be equal.
 */
const BULLETS = [
  copy.bookingsInstantExpandCustomBullet1,
  copy.bookingsInstantExpandCustomBullet2,
  copy.bookingsInstantExpandCustomBullet3,
];

/**
 * The fragment adds no wrapper: the buttons and the opened text become two separate children of
 * whatever holds this component, so the space between them is up to that parent.
 */
export function InstantBookAdvice({ onTryInstantBook }: { onTryInstantBook?(): void }) {
  // Starts closed and lives only as long as the component is mounted, so a remount folds the text
  // again.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <View style={styles.actions}>
        <GuideCta onPress={onTryInstantBook}>{copy.bookingsInstantCta}</GuideCta>
        <Button
          size="sm"
          variant="ghost"
          buttonStyle="capsule"
          rightIcon={isOpen ? 'caret-up' : 'caret-down'}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        >
          {copy.bookingsInstantLearnMore}
        </Button>
      </View>
      {isOpen && (
        <View style={styles.more}>
          <View style={styles.section}>
            <Title>{copy.bookingsInstantExpandEarningTitle}</Title>
            <Body>{copy.bookingsInstantExpandEarningBody}</Body>
          </View>
          <View style={styles.section}>
            <Title>{copy.bookingsInstantExpandCustomTitle}</Title>
            <Body>{copy.bookingsInstantExpandCustomIntro}</Body>
            {BULLETS.map((bullet) => (
              <View key={bullet} style={styles.bullet}>
                <Typography aria-hidden size="sm" weight="bold" color="accent-400">
                  •
                </Typography>
                <View style={styles.bulletText}>
                  <Body>{bullet}</Body>
                </View>
              </View>
            ))}
          </View>
          <View style={styles.section}>
            <Title>{copy.bookingsInstantExpandManualTitle}</Title>
            <Body>{copy.bookingsInstantExpandManualBodyLead}</Body>
            <Body>{copy.bookingsInstantExpandManualBodyNote}</Body>
          </View>
        </View>
      )}
    </>
  );
}

const Title = ({ children }: { children: string }) => (
  <Typography role="heading" weight="bold">
    {children}
  </Typography>
);

const Body = ({ children }: { children: string }) => (
  <Typography size="sm" color="text-secondary">
    {children}
  </Typography>
);

/**
 * `actions` may wrap, so large type or a narrow window moves the second button to a new line
 * instead of squeezing both. `bulletText` takes the width that the dot leaves, which keeps the
 * later lines of a long bullet under its first one.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[1] },
  more: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  section: { gap: presets[1] },
  bullet: { flexDirection: 'row', gap: presets[2], paddingLeft: presets[1] },
  bulletText: { flex: 1 },
});
