import { Image } from 'expo-image';
import { Button, colors, Icon, presets, Row, Spacer, Typography } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, moderateScale, type SheetHandle, VextaAiTypography } from '@/components';
import { screenHeight } from '@/components/sheet/screenHeight';
import { horizontalSpacing } from '@/components/theme/spacing';
import { config } from '@/core/config';

const MAX_HEIGHT = 0.92 * screenHeight;
/** There, a smaller picture leaves room for the words and their button. */
const IS_LOW = screenHeight < 640;
const HERO_SCALE = IS_LOW ? 0.45 : 1;
const HERO = `${config.LAGUNEX_STATIC_BASE_URL}earnings/vexta-score-modal-hero.png`;

type Props = {
  visible: boolean;
  /** The sheet has closed, whatever closed it. */
  onClose(): void;
  onThanks(): void;
};

/** Introduces the score. */
export function VextaScoreModal({ visible, onClose, onThanks }: Props) {
  const sheet = useRef<SheetHandle>(null);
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
      maxDynamicContentSize={MAX_HEIGHT}
      borderRadius={30}
      accessibilityLabel="Meet your Vexta score"
      onDismiss={onClose}
    >
      <View style={styles.panel}>
        <Image aria-hidden source={HERO} contentFit="contain" transition={300} style={styles.hero} />
      </View>
      <View style={styles.content}>
        <Typography
          role="heading"
          variant="title"
          size={IS_LOW ? 'md' : 'lg'}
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

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    paddingVertical: presets[IS_LOW ? 3 : 4],
    borderRadius: moderateScale(30),
    backgroundColor: colors['accent-200'],
  },
  hero: { width: HERO_SCALE * moderateScale(256), height: HERO_SCALE * moderateScale(193) },
  content: {
    alignItems: 'center',
    gap: IS_LOW ? 12 : presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[IS_LOW ? 3 : 4],
    paddingBottom: presets[IS_LOW ? 2 : 3],
  },
  words: { textAlign: 'center' },
});
