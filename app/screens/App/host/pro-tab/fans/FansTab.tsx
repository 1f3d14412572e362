import { proTabFans } from 'korvane';
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { ProTabScroll } from '@/screens/App/host/pro-tab/ProTabScroll';
import { ProTools } from '@/screens/App/host/pro-tab/tools/ProTools';
import { FansHero } from './FansHero';
import { FansReviews } from './FansReviews';
import { FansShop } from './FansShop';
import { FansShopPrompt } from './FansShopPrompt';
import { TipsAndArticles } from './TipsAndArticles';

type Props = { fans?: ProFans | null; listingId: string };

/** Who likes a listing, and what its host can do for them. */
export function FansTab({ fans, listingId }: Props) {
  const scroll = useRef<ScrollView>(null);
  const shopOffset = useRef(0);
  const { fansInfo, reviews, tools, tips, shopPrompt, shop } = fans ?? {};
  const hasShop = !!shop?.cards?.length;

  return (
    <ProTabScroll ref={scroll}>
      <FansHero listingId={listingId} heroSectionInfo={fansInfo} toolsSectionInfo={tools} />
      {hasShop && (
        <FansShopPrompt
          shopPromptInfo={shopPrompt}
          onScrollToShop={() => scroll.current?.scrollTo({ y: shopOffset.current, animated: true })}
        />
      )}
      {!!tools?.cards?.length && (
        <ProTools toolsInfo={tools} fallbackTitle={proTabFans.fans.tools.title} listingId={listingId} />
      )}
      {reviews?.hasReviews && <FansReviews fansReviewsInfo={reviews} listingId={listingId} />}
      {!!tips?.cards?.length && (
        <TipsAndArticles tipsInfo={tips} fallbackTitle={proTabFans.fans.tips.title} />
      )}
      {hasShop && (
        <FansShop
          shopInfo={shop}
          onLayout={({ nativeEvent }) => {
            shopOffset.current = nativeEvent.layout.y;
          }}
        />
      )}
    </ProTabScroll>
  );
}
