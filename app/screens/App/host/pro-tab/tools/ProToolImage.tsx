/*
 * Picks the artwork for a tool by its target. Bitmaps are looked up first and SVG drawings second,
 * and a target found in neither table draws nothing. Both kinds carry the target's name as their
 * label for screen readers.
 */
import createPromoCode from 'korvane/assets/pro-tab/create-promo-code.png';
import downloadPostcard from 'korvane/assets/pro-tab/download-postcard.png';
import downloadSocialTemplates from 'korvane/assets/pro-tab/download-social-templates.png';
import hostExperience from 'korvane/assets/pro-tab/host-experience.png';
import hostSwimLessons from 'korvane/assets/pro-tab/host-swim-lessons.png';
import launchPoolPass from 'korvane/assets/pro-tab/launch-pool-pass.png';
import { Image, type ImageSourcePropType, View } from 'react-native';
import type { ProToolTarget } from '@/core/enums/marketing';
import AbandonedCart from './abandoned-cart.svg';
import PostedDeal from './posted-deal.svg';

const SIZE = { width: 240, height: 120 };

/**
 * Partial, because not every tool has a picture. The two targets that can lead to the templates
 * share one.
 */
const PICTURES: Partial<Record<ProToolTarget, ImageSourcePropType>> = {
  CreatePromoCode: createPromoCode,
  CustomUrl: downloadSocialTemplates,
  DownloadIGTemplates: downloadSocialTemplates,
  DownloadPostCard: downloadPostcard,
  HostExperience: hostExperience,
  HostSwimLessons: hostSwimLessons,
  LaunchMembership: launchPoolPass,
};

/**
 * Kept apart from the pictures because these are components to render, not sources for an Image.
 */
const DRAWINGS: Partial<Record<ProToolTarget, typeof PostedDeal>> = {
  AbandonCartPromo: AbandonedCart,
  PostDeal: PostedDeal,
};

/** The picture at the head of a tool's card. Some tools have none. */
export function ProToolImage({ tool }: { tool?: ProToolTarget | null }) {
  if (!tool) return null;
  const picture = PICTURES[tool];
  if (picture) {
    // The postcard has a size of its own, smaller than the 240 by 120 of the others.
    const size = tool === 'DownloadPostCard' ? { width: 150, height: 95 } : SIZE;
    return <Image source={picture} accessibilityLabel={tool} style={size} />;
  }
  const Drawing = DRAWINGS[tool];
  // Undefined for a tool without a drawing, and then nothing is rendered.
  return (
    Drawing && (
      <View accessible role="img" aria-label={tool}>
        <Drawing {...SIZE} />
      </View>
    )
  );
}
