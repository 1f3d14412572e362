/*
 * Draws the story picture for inviting friends: a background, the brand and slogan, a gift card,
 * and the offer below. The same component serves as the preview and as the picture that is
 * captured, with the layout choosing the measurements. The outer component remounts the story when
 * the amount or layout changes, and the inner one reports once per mount that both of its pictures
 * are in. A capture should wait for that report, or it may lack a picture.
 */
import { Typography } from 'korvane';
import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { config } from '@/core/config';
import { formatReferralPayoutAmount } from '@/domain/referrals/formatReferralPayoutAmount';
import { PromoCard } from '@/domain/referrals/promo-card/PromoCard';
import { getLayoutDimensions, type StoriesLayout } from './getLayoutDimensions';
import type { StoriesPreviewSize } from './referralStoriesSizes';
import { storyBackground } from './storyBackground';

type ReferralStoriesPreviewCardProps = {
  /** What the invited friend gets. */
  giftAmount: number;
  /** "export" is what is captured and posted. */
  layout?: StoriesLayout;
  previewSize?: StoriesPreviewSize;
  /** Both pictures are there: once for each amount and layout. */
  onAssetsLoaded?(): void;
};

/** The story that invites a user's friends. */
export function ReferralStoriesPreviewCard({ layout = 'preview', ...rest }: ReferralStoriesPreviewCardProps) {
  // Pictures that stay would not load again, and a changed card would never be ready.
  return <Story key={`${layout} ${rest.giftAmount}`} layout={layout} {...rest} />;
}

/**
 * The outer component has filled in the default by now, so the layout is required here.
 */
type StoryProps = ReferralStoriesPreviewCardProps & { layout: StoriesLayout };

function Story({ giftAmount, layout, previewSize, onAssetsLoaded }: StoryProps) {
  // The texts below switch font scaling off, so these sizes hold whatever text size the phone is
  // set to. The brand's extra space at the bottom is cancelled by an equal negative margin: a font
  // size of 32 gives a padding of 4 and a margin of -4, and the slogan does not move.
  const sizes = getLayoutDimensions(layout, previewSize);
  const { width, height, borderRadius, textPaddingHorizontal: paddingHorizontal } = sizes;
  // 0 stands for an amount that is not known.
  const amount = giftAmount ? formatReferralPayoutAmount(giftAmount) : undefined;

  // Android cuts off what hangs below so low a line.
  const tail = sizes.brandFontSize / 8;

  // The pictures still to come, kept in a ref because ticking one off needs no new render. The
  // names must match those given to handleLoad: a name without a handler would hold the report
  // back for good, and a picture that is not listed here would not be waited for.
  const awaited = useRef(new Set(['background', 'gift card']));
  // Makes the handler for one picture. For the background it hangs on onLoadEnd, which React
  // Native also calls after a failed load, so a failure there does not hold the report back. That
  // image has no fade on Android either, so it is not captured half transparent.
  const handleLoad = (picture: string) => () => {
    // delete answers true only the first time for a name. The background's report leaves one name
    // and calls nothing, the gift card's leaves none and calls onAssetsLoaded, and a repeated
    // report from either stops at delete.
    if (awaited.current.delete(picture) && awaited.current.size === 0) onAssetsLoaded?.();
  };

  // The groups are captured as they stand, so the platform must not merge any into its parent.
  return (
    <View collapsable={false} style={[styles.frame, { width, height, borderRadius }]}>
      <Image
        aria-hidden
        source={storyBackground}
        fadeDuration={0}
        resizeMode="cover"
        onLoadEnd={handleLoad('background')}
        style={[styles.background, { width, height, borderRadius }]}
      />
      <View
        collapsable={false}
        style={[
          styles.column,
          { paddingTop: sizes.headerPaddingTop, paddingBottom: sizes.footerPaddingBottom },
        ]}
      >
        <View collapsable={false} style={styles.group}>
          <View collapsable={false} style={styles.group}>
            <View style={[styles.brand, { gap: sizes.brandGap }]}>
              <LagunexSvg icon="Duckie" width={sizes.duckSize} height={sizes.duckSize} color="white" />
              <Typography
                variant="title"
                weight="extrabold"
                color="white"
                allowFontScaling={false}
                fontSize={sizes.brandFontSize}
                lineHeight={sizes.brandLineHeight}
                style={{ paddingBottom: tail, marginBottom: -tail }}
              >
                Lagunex
              </Typography>
            </View>
            <Typography
              weight="bold"
              color="white"
              allowFontScaling={false}
              fontSize={sizes.sloganFontSize}
              lineHeight={sizes.sloganLineHeight}
              style={{ marginTop: sizes.sloganMarginTop }}
            >
              Rent private pools, by the hour
            </Typography>
          </View>
          <View collapsable={false} style={{ marginTop: sizes.promoMarginTop }}>
            <PromoCard
              variant="stories"
              giftAmount={giftAmount}
              containerWidth={sizes.promoCardWidth}
              onImageLoad={handleLoad('gift card')}
            />
          </View>
        </View>
        <View collapsable={false} style={styles.group}>
          {amount && (
            <Typography
              variant="title"
              weight="extrabold"
              color="white"
              allowFontScaling={false}
              fontSize={sizes.headlineFontSize}
              lineHeight={sizes.headlineLineHeight}
              style={[styles.text, { maxWidth: sizes.textMaxWidth, paddingHorizontal }]}
            >
              {`Get ${amount} for a private \nswim ${config.REFERRAL_STORY_HASHTAG}`}
            </Typography>
          )}
          <Typography
            weight="semibold"
            color="white"
            allowFontScaling={false}
            fontSize={sizes.subtextFontSize}
            lineHeight={sizes.subtextLineHeight}
            style={[
              styles.text,
              { maxWidth: sizes.textMaxWidth, marginTop: sizes.subtextMarginTop, paddingHorizontal },
            ]}
          >
            {`Get started at ${config.REFERRAL_STORY_DOMAIN}`}
          </Typography>
        </View>
      </View>
    </View>
  );
}

/**
 * The background is out of the flow and comes first, so the column lies over it and fills the
 * frame. In the column, space-between pushes the brand and gift card to the top and the offer to
 * the bottom, so a missing headline shortens the lower group without moving the upper one.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  background: { position: 'absolute' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  group: { alignItems: 'center' },
  brand: { flexDirection: 'row', alignItems: 'center' },
  text: { textAlign: 'center' },
});
