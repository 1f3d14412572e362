/*
 * Stacks the marketing sections of a listing: the link to share, the tools, the videos and the
 * tips. Each shows only if its part of the data has something in it, and gets the listing's id
 * where it needs one.
 */
import { proTabFans, proTabMarketing } from 'korvane';
import { TipsAndArticles } from '@/screens/App/host/pro-tab/fans/TipsAndArticles';
import type { ProMarketing } from '@/screens/App/host/pro-tab/getProTab';
import { ProTabScroll } from '@/screens/App/host/pro-tab/ProTabScroll';
import { ProTools } from '@/screens/App/host/pro-tab/tools/ProTools';
import { MarketingExpert } from './MarketingExpert';
import { MarketingHero } from './MarketingHero';

type Props = { marketing?: ProMarketing | null; listingId: string };

/** How a host brings guests to a listing by themselves. */
export function MarketingTab({ marketing, listingId }: Props) {
  // With no marketing data, all of these are undefined and the scroll view stays empty.
  const { title, description, share, tools, marketContent, tips } = marketing ?? {};

  // A count of 0 is turned into false below, because React would draw a bare 0, which React Native
  // doesn't allow outside a Text.
  return (
    <ProTabScroll>
      {share?.link && (
        <MarketingHero shareInfo={share} title={title} subtitle={description} listingId={listingId} />
      )}
      {!!tools?.cards?.length && (
        <ProTools
          toolsInfo={tools}
          fallbackTitle={proTabMarketing.marketing.tools.title}
          listingId={listingId}
        />
      )}
      {!!marketContent?.cards?.length && <MarketingExpert marketExpertInfo={marketContent} />}
      {!!tips?.cards?.length && (
        <TipsAndArticles tipsInfo={tips} fallbackTitle={proTabFans.fans.tips.title} />
      )}
    </ProTabScroll>
  );
}
