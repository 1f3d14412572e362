import { Button, colors, IconButton, presets, proTabFans, radius, Typography } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { Logger } from '@/core/logging/Logger';
import { storage } from '@/platform/storage';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { BLOCK_GAP } from '@/screens/App/host/pro-tab/ProTabBlock';
import { ProTabDivider } from '@/screens/App/host/pro-tab/ProTabDivider';
import Shop from './shop.svg';

const DISMISSED_KEY = 'fans_shop_prompt_dismissed';
const copy = proTabFans.fans.shopPrompt;

type Props = { shopPromptInfo?: ProFans['shopPrompt']; onScrollToShop(): void };

/** Points to the shop further down, until it is closed once on this phone. */
export function FansShopPrompt({ shopPromptInfo, onScrollToShop }: Props) {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    let isGone = false;
    storage
      .getItem(DISMISSED_KEY)
      .catch((error) => {
        Logger.ddReport(error);
        return null;
      })
      .then((dismissed) => {
        if (!isGone) setIsVisible(dismissed !== 'true');
      });
    return () => {
      isGone = true;
    };
  }, []);

  function dismiss() {
    setIsVisible(false);
    storage.setItem(DISMISSED_KEY, 'true').catch(Logger.ddReport);
  }

  if (!isVisible) return null;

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
          onPress={dismiss}
          style={styles.close}
        />
      </View>
    </View>
  );
}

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
