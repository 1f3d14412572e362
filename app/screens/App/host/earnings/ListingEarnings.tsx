import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { presets, useReducedMotion } from 'korvane';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { useChoiceSheet } from '@/components/picker/useChoiceSheet';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useFigures } from '@/core/graphql/useFigures';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { GET_LISTING_BOOKABILITY_SCORE } from '@/domain/hosting/bookability/getListingBookabilityScore';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { useHubTargets } from '@/domain/hosting/manage/useHubTargets';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { WorldCupFlow, type WorldCupFlowHandle } from '@/domain/hosting/seasonal/WorldCupFlow';
import type { HostEarningsRoutes } from '@/screens/App/navigation/HostEarningsRoutes';
import { EarningsScreenBody } from './EarningsScreenBody';
import { EARNINGS_TIMEFRAMES, type EarningsTimeframe } from './earningsTimeframes';
import { ListingScore } from './score/ListingScore';
import { useShouldShowVextaScoreModal } from './score/useShouldShowVextaScoreModal';
import { VextaScoreModal } from './score/VextaScoreModal';
import { useListingFigures } from './useListingFigures';

type Props = {
  listing: HostListing;
  /** Another one is on its way. */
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
    // Left unmarked, it only comes once more.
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
      <WorldCupFlow ref={worldCup} listingId={listing.id} />
    </>
  );
}

const styles = StyleSheet.create({
  selector: { marginTop: presets[2], marginBottom: moderateScale(25) },
});
