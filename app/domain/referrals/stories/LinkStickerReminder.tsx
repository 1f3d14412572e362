/*
 * Shows a bottom sheet that explains how to add the copied link to a story, with a picture as a
 * guide. It keeps no state and does no copying or opening itself: its button calls onContinue and
 * the backdrop calls onClose, and the caller decides what follows.
 */
import { Button, colors, presets, Typography } from 'korvane';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalView, moderateScale } from '@/components';

const guide: number = require('@/assets/referrals/referral-stories-link-sticker-guide.png');
/**
 * Together with the height, this gives the guide's frame its shape before the picture has loaded.
 * A frame 300 wide is about 203 high, since 300 * 233 / 345 is 202.6; the width itself, once
 * scaled, is the most that the frame may take.
 */
const GUIDE_WIDTH = 345;
const GUIDE_HEIGHT = 233;

type Props = { visible: boolean; onClose(): void; onContinue(): void };

/** A story holds no link of its own: its author adds one in Instagram. */
export function LinkStickerReminder({ visible, onClose, onContinue }: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <ModalView
      isVisible={visible}
      animation="slideUp"
      accessibilityLabel="Add your link in Instagram"
      backdropLabel="Not now"
      onBackdropPress={onClose}
      style={styles.frame}
    >
      <ScrollView
        bounces={false}
        style={styles.sheet}
        contentContainerStyle={[styles.content, { paddingBottom: presets[4] + bottom }]}
      >
        <View style={styles.handle} />
        <Typography role="heading" variant="title" size="base" weight="extrabold" style={styles.text}>
          Add your link in Instagram
        </Typography>
        <Typography color="text-secondary" style={styles.text}>
          Tap the sticker button, choose Link and paste. That’s how friends claim their gift.
        </Typography>
        <View style={styles.guide}>
          <Image aria-hidden source={guide} resizeMode="contain" style={styles.picture} />
        </View>
        <Button size="xl" buttonStyle="capsule" fullWidth onPress={onContinue}>
          Copy link and continue
        </Button>
      </ScrollView>
    </ModalView>
  );
}

/**
 * A ScrollView grows to fill its parent by default. With flexGrow at 0 the sheet is only as high
 * as its content and sits at the bottom of the frame, yet it can still shrink and scroll in a low
 * window.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end' },
  sheet: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 520,
    borderTopLeftRadius: moderateScale(20),
    borderTopRightRadius: moderateScale(20),
    backgroundColor: colors.white,
  },
  content: {
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[2],
    paddingHorizontal: presets[4],
  },
  handle: {
    width: moderateScale(40),
    height: moderateScale(4),
    borderRadius: moderateScale(2),
    backgroundColor: colors['neutralLight-400'],
  },
  text: { textAlign: 'center' },
  guide: {
    width: '100%',
    maxWidth: moderateScale(GUIDE_WIDTH),
    aspectRatio: GUIDE_WIDTH / GUIDE_HEIGHT,
  },
  picture: { width: '100%', height: '100%' },
});
