/*
 * Draws a box with a picture, a title, a button towards the shop and a button to close it. It
 * keeps no state: FansTab decides whether it is shown, and both buttons only call back. Scrolling
 * to the shop does not dismiss it there; closing does.
 */
import { Button, colors, IconButton, presets, proTabFans, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { BLOCK_GAP } from '@/screens/App/host/pro-tab/ProTabBlock';
import { ProTabDivider } from '@/screens/App/host/pro-tab/ProTabDivider';
import Shop from './shop.svg';

/**
 * Used for the title and the button when the data has none; the label of the close button comes
 * from here alone.
 */
const copy = proTabFans.fans.shopPrompt;

type Props = {
  shopPromptInfo?: ProFans['shopPrompt'];
  onScrollToShop(): void;
  onDismiss(): void;
};

/** Points to the shop further down. */
export function FansShopPrompt({ shopPromptInfo, onScrollToShop, onDismiss }: Props) {
  return (
    <View style={styles.block}>
      <ProTabDivider />
      <View style={styles.box}>
        <Shop width={164} height={124} />
        <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.title}>
          {shopPromptInfo?.title ?? copy.title}
        </Typography>
        <Button variant="accent" size="lg" buttonStyle="capsule" onPress={onScrollToShop}>
          {shopPromptInfo?.cta ?? copy.shop}
        </Button>
        <IconButton
          icon="x"
          variant="tertiary"
          accessibilityLabel={copy.dismiss}
          onPress={onDismiss}
          style={styles.close}
        />
      </View>
    </View>
  );
}

/**
 * The close button is positioned absolutely, so it takes no part in the centred column and its
 * gaps.
 */
const styles = StyleSheet.create({
  block: { gap: BLOCK_GAP },
  box: {
    alignItems: 'center',
    gap: presets[3],
    marginHorizontal: horizontalSpacing.midLarge,
    paddingHorizontal: presets[4],
    paddingVertical: presets[4],
    borderRadius: radius.xl,
    backgroundColor: colors['accent-100'],
  },
  title: { textAlign: 'center' },
  close: { position: 'absolute', top: 12, right: 12 },
});
