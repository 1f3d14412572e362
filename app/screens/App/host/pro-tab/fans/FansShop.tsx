/*
 * Shows a panel of shop items in a sideways scroll, between a heading and a link to the whole
 * shop. The link and the items that have an address open it in WebViewComponent through the same
 * open function. Title and link text from the data come first, and the texts in copy step in when
 * those are null or missing.
 */
import { Button, colors, HorizontalScroll, Icon, presets, proTabFans, radius, Typography } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, mouseDragProps } from '@/components';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { BLOCK_GAP } from '@/screens/App/host/pro-tab/ProTabBlock';
import { ProTabDivider } from '@/screens/App/host/pro-tab/ProTabDivider';
import { FansShopItem } from './FansShopItem';

const copy = proTabFans.fans.shop;

/**
 * The ref goes to the outermost view, divider included; FansTab measures it to scroll here.
 */
type Props = { ref?: Ref<View>; shopInfo: NonNullable<ProFans['shop']> };

export function FansShop({ ref, shopInfo }: Props) {
  const { navigate } = useAppNavigation();
  const { title, cta, url, cards } = shopInfo;
  // An item without an address gets no handler, which makes FansShopItem render it as plain
  // content; the link ignores a press when url is absent.
  const open = (address: string) => navigate('WebViewComponent', { url: address });

  return (
    <View ref={ref} style={styles.block}>
      <ProTabDivider />
      <View style={styles.panel}>
        <View style={styles.header}>
          <Icon name="inflatable-duck" width={40} color="yellow-500" />
          <Typography role="heading" variant="title" size="sm" weight="bold" color="white">
            {title ?? copy.title}
          </Typography>
        </View>
        <HorizontalScroll contentContainerStyle={styles.items} {...mouseDragProps}>
          {cards?.map((card) => (
            <FansShopItem
              key={`${card.title} ${card.url}`}
              image={card.media}
              title={card.title ?? ''}
              price={card.description}
              onPress={card.url ? () => open(card.url ?? '') : undefined}
            />
          ))}
        </HorizontalScroll>
        <Button
          variant="ghost"
          size="md"
          underline
          labelColor="yellow-500"
          rightIcon="caret-right"
          iconColorOverride="yellow-500"
          onPress={() => url && open(url)}
          style={styles.link}
        >
          {cta ?? copy.cta}
        </Button>
      </View>
    </View>
  );
}

/**
 * Applied to the header, items and link one by one rather than to the panel, so the items can
 * scroll up to the panel's edges, where overflow cuts them off at the rounded corners.
 */
const INSET = 32;

const styles = StyleSheet.create({
  block: { gap: BLOCK_GAP },
  panel: {
    gap: presets[3],
    marginHorizontal: horizontalSpacing.midLarge,
    paddingVertical: 46,
    borderRadius: radius.xl,
    backgroundColor: colors['fans-shop'],
    overflow: 'hidden',
  },
  header: { gap: presets[2], paddingHorizontal: INSET },
  items: { gap: presets[3], paddingHorizontal: INSET },
  link: { alignSelf: 'flex-start', marginHorizontal: INSET, paddingHorizontal: 0 },
});
