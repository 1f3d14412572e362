/*
 * Presents a sheet that introduces the score with a picture, a short text and a button. An effect
 * turns `visible` into calls on the sheet's ref, and the sheet reports its closing through
 * `onClose`. The button just calls `onThanks`, so it is the caller who closes the sheet, by
 * turning `visible` off.
 */
import { Image } from 'expo-image';
import { Button, colors, Icon, presets, Row, Spacer, Typography } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, moderateScale, type SheetHandle, VextaAiTypography } from '@/components';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { config } from '@/core/config';

/**
 * No slash is put in between, so the base URL has to end with one.
 */
const HERO = `${config.LAGUNEX_STATIC_BASE_URL}earnings/vexta-score-modal-hero.png`;

type Props = {
  visible: boolean;
  /** Called once the sheet has closed, whatever closed it. */
  onClose(): void;
  onThanks(): void;
};

/** Introduces the score. */
export function VextaScoreModal({ visible, onClose, onThanks }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // Limits the sheet and picks its layout. A screen 600 high is below 640, so it gets the low
  // layout and a sheet of at most 552, which is 0.92 of 600. At exactly 640 the full layout
  // applies.
  const screenHeight = useScreenHeight();
  // A smaller picture leaves room for the words and the button.
  const isLow = screenHeight < 640;
  // The ref is attached by the time an effect runs, which it is not during the first render. When
  // the sheet is closed from its own side, `visible` is still true, so `onClose` has to turn it
  // off: otherwise the next opening is no change and the effect does not run.
  useEffect(() => {
    if (visible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [visible]);

  return (
    <CustomSheet
      sheetRef={sheet}
      isModal
      enableDynamicResize
      useScrollView
      hideSpacing
      handleComponent={null}
      maxDynamicContentSize={0.92 * screenHeight}
      borderRadius={30}
      accessibilityLabel="Meet your Vexta score"
      onDismiss={onClose}
    >
      <View style={[styles.panel, isLow && styles.lowPanel]}>
        <Image
          aria-hidden
          source={HERO}
          contentFit="contain"
          transition={300}
          style={isLow ? styles.lowHero : styles.hero}
        />
      </View>
      <View style={[styles.content, isLow && styles.lowContent]}>
        <Typography
          role="heading"
          variant="title"
          size={isLow ? 'md' : 'lg'}
          weight="bold"
          style={styles.words}
        >
          Meet your Vexta score
        </Typography>
        <Row spacing={1}>
          <VextaAiTypography size="sm">Powered by Vexta AI</VextaAiTypography>
          <Icon name="vexta-ai" width={16} color="primary" />
        </Row>
        <Typography weight="medium" color="text-secondary" style={styles.words}>
          Vexta AI will analyze your space details, photos, amenities, response time, booking acceptance &
          cancellation rates, nearby listings and more to predict demand and recommend the best pricing and
          personalized tips
        </Typography>
        <Button size="lg" buttonStyle="capsule" fullWidth onPress={() => onThanks()}>
          Thanks!
        </Button>
      </View>
      <Spacer height={2} />
    </CustomSheet>
  );
}

/**
 * The low styles come second in their arrays, so they replace just the keys they name:
 * `lowContent` keeps the alignment and the side padding of `content`. The low picture is about 45%
 * of the full one in both directions, 115 of 256 by 87 of 193, so its proportions hold.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    paddingVertical: presets[4],
    borderRadius: moderateScale(30),
    backgroundColor: colors['accent-200'],
  },
  lowPanel: { paddingVertical: presets[3] },
  hero: { width: moderateScale(256), height: moderateScale(193) },
  lowHero: { width: moderateScale(115), height: moderateScale(87) },
  content: {
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[4],
    paddingBottom: presets[3],
  },
  lowContent: { gap: 12, paddingTop: presets[3], paddingBottom: presets[2] },
  words: { textAlign: 'center' },
});
