import type { Ref } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { ReferralStoriesPreviewCard } from './ReferralStoriesPreviewCard';
import { REFERRAL_STORIES_EXPORT_HEIGHT, REFERRAL_STORIES_EXPORT_WIDTH } from './referralStoriesSizes';

type Props = {
  /** The view to capture. */
  ref: Ref<View>;
  giftAmount: number;
  onAssetsLoaded(): void;
};

/** The story in full size, drawn where nobody sees it. */
export function StoryExport({ ref, giftAmount, onAssetsLoaded }: Props) {
  // A capture holds each of its view's pixels in memory: as many as the picture has, not nine times as many.
  const scale = 1 / PixelRatio.get();
  const captured = {
    width: REFERRAL_STORIES_EXPORT_WIDTH * scale,
    height: REFERRAL_STORIES_EXPORT_HEIGHT * scale,
  };

  // What hides it stays outside of the captured view, which would be captured hidden.
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.hidden}>
      <View ref={ref} collapsable={false} style={captured}>
        <View collapsable={false} style={[styles.story, { transform: [{ scale }] }]}>
          <ReferralStoriesPreviewCard
            layout="export"
            giftAmount={giftAmount}
            onAssetsLoaded={onAssetsLoaded}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: {
    position: 'absolute',
    left: 0,
    top: -REFERRAL_STORIES_EXPORT_HEIGHT - 100,
    opacity: 0,
    pointerEvents: 'none',
  },
  story: {
    width: REFERRAL_STORIES_EXPORT_WIDTH,
    height: REFERRAL_STORIES_EXPORT_HEIGHT,
    transformOrigin: 'top left',
  },
});
