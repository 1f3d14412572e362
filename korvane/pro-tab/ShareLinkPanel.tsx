/*
 * Draws the link in a field with a copy button, above a row of share targets that scrolls
 * sideways. The row reports its width after layout, useItemGap turns that into a gap, and the
 * panel renders again with it. isCompact sets the smaller padding, corners and type.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../controls/button/Button';
import { Icon } from '../icons/Icon';
import { HorizontalScroll } from '../layout/HorizontalScroll';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import type { ShareLinkLayoutProps } from './ShareLinkLayoutProps';
import { DISC_MARGIN, ShareLinkShareItem, useShareItemWidth } from './ShareLinkShareItem';
import { ShareTexts } from './ShareTexts';

type Props = ShareLinkLayoutProps & { copyLabel: string; isCompact: boolean };

/** The gap at which a row that is too long ends in the middle of an icon, and so is seen to go on. */
function useItemGap(rowWidth: number, start: number, count: number) {
  const itemWidth = useShareItemWidth();
  const room = rowWidth - start - itemWidth / 2;
  // Rounding down with presets[1] as the least gap means that the final gap can be wider than that
  // but not narrower.
  const whole = Math.floor(room / (itemWidth + presets[1]));
  // Say the row is 375 wide, start 14, an item 64 and presets[1] 4. Then room is 375 - 14 - 32 =
  // 329, whole is floor(329 / 68) = 4 and the gap 329 / 4 - 64 = 18.25. The fifth item begins at
  // 14 + 4 * 82.25 = 343, so its middle falls on 375. With four items or fewer there is none to
  // cut, and presets[2] serves, as it does before the row is measured.
  return whole > 0 && whole < count ? room / whole - itemWidth : presets[2];
}

export function ShareLinkPanel({
  title,
  url,
  onCopy,
  copyLabel,
  subtitle,
  bookingsText,
  shareItems,
  isCompact,
  style,
}: Props) {
  const padding = isCompact ? 18 : 24;
  // The disc's own margin makes up the rest, so the first one starts at the panel's padding.
  const start = padding - DISC_MARGIN;
  const [rowWidth, setRowWidth] = useState(0);
  const gap = useItemGap(rowWidth, start, shareItems.length);

  // An empty or missing title leaves the header out, while an empty subtitle falls back to a
  // default. Item titles are the keys of the row and need to differ.
  return (
    <View style={[styles.panel, { padding, borderRadius: isCompact ? 20 : 32 }, style]}>
      {!!title && (
        <View style={styles.header}>
          <View style={styles.badge}>
            <Icon name="share-2" width={isCompact ? 12 : 16} color="text-accent" />
          </View>
          <Typography
            role="heading"
            weight="bold"
            {...(isCompact
              ? { letterSpacing: -0.16 }
              : { variant: 'title', size: 'sm', letterSpacing: -0.2 })}
            style={styles.title}
          >
            {title}
          </Typography>
        </View>
      )}
      <View style={styles.blocks}>
        <View style={styles.link}>
          <View style={styles.field}>
            <Typography size={isCompact ? 'sm' : 'base'} emphasized="semi" numberOfLines={1}>
              {url}
            </Typography>
          </View>
          <Button
            variant="primary"
            buttonStyle="capsule"
            size="md"
            fullWidth
            leftIcon="copy"
            typographyProps={{ weight: 'bold', letterSpacing: 0.16 }}
            onPress={() => onCopy()}
            style={styles.copy}
          >
            {copyLabel}
          </Button>
        </View>
        <View style={styles.share}>
          <ShareTexts subtitle={subtitle || 'More ways to share:'} bookingsText={bookingsText} />
          {/* The row runs on to the panel's edges, and its first icon begins where the text does. */}
          <HorizontalScroll
            style={{ marginHorizontal: -padding }}
            contentContainerStyle={{ gap, paddingHorizontal: start }}
            onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
          >
            {shareItems.map((item) => (
              <ShareLinkShareItem key={item.title} {...item} />
            ))}
          </HorizontalScroll>
        </View>
      </View>
    </View>
  );
}

/**
 * The hidden overflow cuts the share row, which runs to the edges, to the panel's rounded corners.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', gap: 10, backgroundColor: colors['blue-50'], overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12 },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  title: { flexShrink: 1 },
  blocks: { gap: presets[4] },
  link: { gap: 13 },
  field: {
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
    backgroundColor: colors['background-primary'],
  },
  copy: { minHeight: 48 },
  share: { gap: presets[2] },
});
