/*
 * Lays out the fans section in one scroll: the hero at once, and the parts below it when the
 * phone's storage has told whether the shop prompt was dismissed. Those parts are left out when
 * their data is missing or empty. The refs to the scroll, its content and the shop work together
 * so that the prompt's button can scroll to the shop.
 */
import { proTabFans } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { Logger } from '@/core/logging/Logger';
import { storage } from '@/platform/storage';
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
  const content = useRef<View>(null);
  const shopBlock = useRef<View>(null);
  const { fansInfo, reviews, tools, tips, shopPrompt, shop } = fans ?? {};
  // Decides on both the prompt and the shop, so the prompt never points to a shop that is not
  // there.
  const hasShop = !!shop?.cards?.length;
  const { isDue, dismiss } = useShopPrompt();

  // Measured when asked for: reviews that arrive later push the shop down.
  function scrollToShop() {
    if (!content.current) return;
    // Measured against the content, not the screen, so y is the scroll offset itself wherever the
    // host has scrolled to: a shop 1800 down the content gives scrollTo 1800.
    shopBlock.current?.measureLayout(content.current, (_x, y) =>
      scroll.current?.scrollTo({ y, animated: true }),
    );
  }

  // Waiting for isDue keeps the prompt from appearing late and pushing down parts already on show.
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

const DISMISSED_KEY = 'fans_shop_prompt_dismissed';

/**
 * Whether the prompt for the shop is still to be shown on this phone. Undefined until the phone's storage has been
 * read.
 */
function useShopPrompt() {
  const [isDue, setIsDue] = useState<boolean>();

  useEffect(() => {
    let isGone = false;
    // A failed read is reported and goes on as null, so the prompt is shown: null gives true, the
    // stored 'true' gives false.
    storage
      .getItem(DISMISSED_KEY)
      .catch((error) => {
        Logger.ddReport(error);
        return null;
      })
      .then((dismissed) => {
        if (!isGone) setIsDue(dismissed !== 'true');
      });
    return () => {
      isGone = true;
    };
  }, []);

  function dismiss() {
    // Hides the prompt at once without waiting for the write; if that fails, the prompt can return
    // on the next visit.
    setIsDue(false);
    storage.setItem(DISMISSED_KEY, 'true').catch(Logger.ddReport);
  }

  return { isDue, dismiss };
}
