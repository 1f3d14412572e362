import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { presets, Spacer, useReducedMotion } from 'korvane';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { useChoiceSheet } from '@/components/picker/useChoiceSheet';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useFigures } from '@/core/graphql/useFigures';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { GET_LISTING_BOOKABILITY_SCORE } from '@/domain/hosting/getListingBookabilityScore';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { useHubTargets } from '@/domain/hosting/manage/useHubTargets';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { PERFORMANCE_OVERVIEW_QUERY } from '@/domain/hosting/performanceOverviewQuery';
import { WorldCupFlow, type WorldCupFlowHandle } from '@/domain/hosting/seasonal/WorldCupFlow';
import { useHostFormats } from '@/domain/hosting/useHostFormats';
import type { HostEarningsRoutes } from '@/screens/App/navigation/HostEarningsRoutes';
import type { EarningsCardMetrics } from './EarningsCard';
import { EarningsScreenBody } from './EarningsScreenBody';
import { EARNINGS_TIMEFRAMES, type EarningsTimeframe, overviewOf } from './earningsTimeframes';
import { BookabilityScoreCard } from './score/BookabilityScoreCard';
import { BookabilityScoreModal } from './score/BookabilityScoreModal';
import { categoryScoresToScoreCategories } from './score/categoryScoresToScoreCategories';
import { ImproveYourScore } from './score/ImproveYourScore';
import { getImproveTabForCategory, type ImproveTab } from './score/improvementTips';
import type { BookabilityCta, ListingBookabilityScore } from './score/ListingBookabilityScore';
import { useShouldShowVextaScoreModal } from './score/useShouldShowVextaScoreModal';
import { VextaScoreModal } from './score/VextaScoreModal';

type Props = {
  listing: HostListing;
  /** Another listing is being loaded. */
  isListingSwitching: boolean;
  listingSelector: ReactNode;
  timeframe: EarningsTimeframe;
  onTimeframeChange(timeframe: EarningsTimeframe): void;
};

export function ListingEarnings({
  listing,
  isListingSwitching,
  listingSelector,
  timeframe,
  onTimeframeChange,
}: Props) {
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (isFocused) SegmentService.client?.hostViewedPerfDashboard({});
  }, [isFocused]);

  const { navigate } = useNavigation<NativeStackNavigationProp<HostEarningsRoutes>>();
  const { headerRight, hostingGuideSheet, presentHostingGuide } = useHostHeaderActions({
    listingId: listing.id,
    listingType: listing.listingType?.name,
  });
  const worldCup = useRef<WorldCupFlowHandle>(null);
  const { openManageTarget } = useHubTargets(listing, {
    openGuide: presentHostingGuide,
    openSpringRelease: presentHostingGuide,
    openWorldCup: () => worldCup.current?.presentIntro(),
  });

  const figures = useListingFigures(listing, timeframe);
  const bookability = useFigures(GET_LISTING_BOOKABILITY_SCORE, {
    variables: { listingId: listing.id },
    isPrefetched: true,
  });
  const score = bookability.data?.listingBookabilityScore;

  const [isIntroducing, setIsIntroducing] = useShouldShowVextaScoreModal();
  const { setPopupValue } = useSeePopup();
  function endIntroduction() {
    setIsIntroducing(false);
    // If this fails, the introduction only comes once more.
    setPopupValue(PopupNames.VEXTA_SCORE).catch(() => {});
  }

  const { openChoices, choiceSheet } = useChoiceSheet();
  const chooseTimeframe = () =>
    openChoices(EARNINGS_TIMEFRAMES, {
      selected: timeframe,
      onSelect(choice) {
        if (choice !== 'cancel') onTimeframeChange(choice);
      },
    });

  const page = useRef<ScreenScrollHandle>(null);
  const animated = !useReducedMotion();

  return (
    <>
      <HostTabLayout preset="scroll" scrollViewRef={page} addHorizontalSpacing>
        <HostTitleRow title="Earnings" actions={headerRight} />
        {listingSelector && <View style={styles.selector}>{listingSelector}</View>}
        <EarningsScreenBody
          isListingSwitching={isListingSwitching}
          earningsCardMetrics={figures}
          selectedLabel={EARNINGS_TIMEFRAMES.find(({ value }) => value === timeframe)?.title ?? ''}
          onPressTimeframe={chooseTimeframe}
          onPressSeeTransactions={() => navigate('EarningsLedger', { initialInsightsTab: 'Transactions' })}
          onPressShowVextaModal={() => setIsIntroducing(true)}
          bookabilityError={bookability.hasFailed}
          onRetryBookability={bookability.retry}
          bookabilityLoading={bookability.isLoading}
          hasBookabilityScore={!!score}
          bookabilityContent={
            score && (
              <ListingScore
                key={listing.id}
                score={score}
                onCtaPress={openManageTarget}
                onTipsWanted={() => page.current?.scrollToEnd(animated)}
              />
            )
          }
          selectedListingId={listing.id}
        />
      </HostTabLayout>
      <VextaScoreModal
        visible={isIntroducing}
        onClose={endIntroduction}
        onThanks={() => setIsIntroducing(false)}
      />
      {choiceSheet}
      {hostingGuideSheet}
      <WorldCupFlow key={listing.id} ref={worldCup} listingId={listing.id} />
    </>
  );
}

/** What a listing has earned in a time, as its card shows it. */
function useListingFigures(listing: HostListing, timeframe: EarningsTimeframe): EarningsCardMetrics {
  const { formatCurrency } = useHostFormats();
  const { data, isLoading, hasFailed, retry } = useFigures(PERFORMANCE_OVERVIEW_QUERY, {
    variables: overviewOf(listing.id, timeframe),
    isPrefetched: true,
  });
  const figures = data?.performanceOverview;
  const earnings = figures?.earnings ?? 0;
  const isMissing = hasFailed || (!!data && !figures);
  const hint =
    timeframe === 'all_time' ? 'Your first earnings will show up here.' : 'Nothing was earned in this time.';

  return {
    earningsAmount: formatCurrency(earnings),
    viewsCount: figures?.views ?? 0,
    bookingsCount: figures?.bookingCount ?? 0,
    metricsLoading: isLoading,
    hint: earnings === 0 ? hint : undefined,
    onRetry: isMissing ? retry : undefined,
  };
}

type ListingScoreProps = {
  score: ListingBookabilityScore;
  onCtaPress(cta: BookabilityCta): void;
  /** Called when the host asks for the tips, which stand at the end of the page. */
  onTipsWanted(): void;
};

/** The score, what it is made of, and what would raise it. */
function ListingScore({ score, onCtaPress, onTipsWanted }: ListingScoreProps) {
  const [isExplained, setIsExplained] = useState(false);
  const [activeTab, setActiveTab] = useState<ImproveTab>('all_tips');

  // Scrolls after the chosen tab is drawn, when the page has its new height.
  const [asked, setAsked] = useState<object>();
  const showTips = useEffectEvent(onTipsWanted);
  useEffect(() => {
    if (asked) showTips();
  }, [asked]);

  const rows = categoryScoresToScoreCategories(score.categories).map((row, position) => {
    const category = score.categories[position]?.category;
    const tab = category && getImproveTabForCategory(category);
    return {
      ...row,
      onPress:
        tab &&
        (() => {
          setIsExplained(false);
          setActiveTab(tab);
          setAsked({});
        }),
    };
  });

  return (
    <>
      <BookabilityScoreCard data={score} onWhyPress={() => setIsExplained(true)} />
      <Spacer height={4} />
      <ImproveYourScore
        score={score}
        onCtaPress={onCtaPress}
        activeTab={activeTab}
        onActiveTabChange={setActiveTab}
      />
      <BookabilityScoreModal
        visible={isExplained}
        score={score.bookabilityScore}
        scoreLabel={score.bookabilityScoreLabel}
        status={score.bookabilityScoreStatus}
        categories={rows}
        onDismiss={() => setIsExplained(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  selector: { marginTop: presets[2], marginBottom: moderateScale(25) },
});
