import { proTabFans } from 'korvane';
import { useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { ProTabScroll } from '@/screens/App/host/pro-tab/ProTabScroll';
import { ProTools } from '@/screens/App/host/pro-tab/tools/ProTools';
import { FansHero } from './FansHero';
import { FansReviews } from './FansReviews';
import { FansShop } from './FansShop';
import { FansShopPrompt } from './FansShopPrompt';
import { TipsAndArticles } from './TipsAndArticles';
import { useShopPrompt } from './useShopPrompt';

type Props = { fans?: ProFans | null; listingId: string };

/** Who likes a listing, and what its host can do for them. */
export function FansTab({ fans, listingId }: Props) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shopBlock = useRef<View>(null);
  const { fansInfo, reviews, tools, tips, shopPrompt, shop } = fans ?? {};
  const hasShop = !!shop?.cards?.length;
  const { isDue, dismiss } = useShopPrompt();

  // Measured when asked for: reviews that arrive later push the shop down.
  function scrollToShop() {
    if (!content.current) return;
    shopBlock.current?.measureLayout(content.current, (_x, y) =>
      scroll.current?.scrollTo({ y, animated: true }),
    );
  }

  return (
    <ProTabScroll ref={scroll} contentRef={content}>
      <FansHero listingId={listingId} heroSectionInfo={fansInfo} toolsSectionInfo={tools} />
      {isDue !== undefined && (
        <>
          {hasShop && isDue && (
            <FansShopPrompt shopPromptInfo={shopPrompt} onScrollToShop={scrollToShop} onDismiss={dismiss} />
          )}
          {!!tools?.cards?.length && (
            <ProTools toolsInfo={tools} fallbackTitle={proTabFans.fans.tools.title} listingId={listingId} />
          )}
          {reviews?.hasReviews && <FansReviews fansReviewsInfo={reviews} listingId={listingId} />}
          {!!tips?.cards?.length && (
            <TipsAndArticles tipsInfo={tips} fallbackTitle={proTabFans.fans.tips.title} />
          )}
          {hasShop && <FansShop ref={shopBlock} shopInfo={shop} />}
        </>
      )}
    </ProTabScroll>
  );
}
