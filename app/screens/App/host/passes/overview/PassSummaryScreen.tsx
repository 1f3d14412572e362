/*
 * Shows one pass of a listing with the people who hold it, and tells the host after an update whom
 * the change leaves alone. The route's params pass through forPass, which leads to the summary or
 * to a not-found view. The summary takes the chosen segment, the list and the active count from
 * usePassHolders, and shares them between the list's head, its rows and the update sheet. The
 * count is remembered apart from the list, because the sheet and the next screen need it while
 * expired holders are shown. The update sheet is opened by a route param, which is reset as soon
 * as it has been acted on.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, presets, Text } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  AnimatedSwitch,
  GenericWave,
  horizontalSpacing,
  LagunexSvg,
  LoadFailure,
  LongList,
  ScreenLayout,
  type SheetHandle,
  useAppNavigation,
} from '@/components';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { CentredText } from '@/components/text/CentredText';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ActiveOrExpired } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { RootRoutes, ScreenProps } from '@/core/navigation/routes';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { HoldersSkeleton } from '@/domain/hosting/HoldersSkeleton';
import { countHolders } from '@/domain/passes/holders/countHolders';
import { passHoldersQuery } from '@/domain/passes/hostPassDocuments';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import { forPass } from '@/screens/App/host/passes/forPass';
import { PassHolderRow } from '@/screens/App/host/passes/holders/PassHolderRow';
import { PassNotFound } from '@/screens/App/host/passes/PassNotFound';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { passesStore, usePassesStore } from '@/screens/App/host/passes/store/passesStore';
import { PassManageCard } from './PassManageCard';
import { UpdatePassSuccessModalContent } from './UpdatePassSuccessModalContent';

/**
 * Merges this screen's params into the app-wide route map, which is what lets ScreenProps and
 * forPass be typed by the name PassSummary here.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSummary: PassSetupParams & {
      /** The host has just changed the pass, and is told whom that concerns. */
      showUpdateModal?: boolean;
    };
  }
}

/** One typed pass, and who holds it. */
export const PassSummaryScreen = forPass<RootRoutes['PassSummary']>(({ params, pass }) =>
  pass ? <PassSummary {...params} /> : <PassNotFound {...params} />,
);

/**
 * showUpdateModal defaults to false, so an ordinary visit without the param leaves the sheet
 * closed.
 */
function PassSummary({ listingID, passType, config, showUpdateModal = false }: RootRoutes['PassSummary']) {
  const navigation = useNavigation<ScreenProps<'PassSummary'>['navigation']>();
  const { bottom } = useSafeAreaInsets();
  // The hook sits here and not in the head, because the list, the head and the sheet all read the
  // same segment and count.
  const { segment, setSegment, holders, hasFailed, activeCount, refresh } = usePassHolders({
    listingID,
    passType,
  });
  // Goes to the head and to every row. showUpdateModal is left out on purpose of what they pass
  // on, and the count is undefined until active holders have first come.
  const params = { listingID, passType, config, totalPassHolderCount: activeCount };

  const sheet = useRef<SheetHandle>(null);
  // Does nothing while the sheet is not mounted, since the ref is then null.
  const close = () => sheet.current?.dismiss();
  // An effect event reads the current navigation and setter without making them dependencies, so
  // the effect below runs for a change of the flag and not for every render.
  const tellUpdate = useEffectEvent(() => {
    sheet.current?.present();
    // The sheet speaks of people who can still use the pass, so the list behind it returns to
    // them. This also asks for the active holders again, from which the count is taken.
    setSegment('Active');
    // Without this the flag would stay true, and a second update that navigates here with true
    // would change nothing and open no sheet.
    navigation.setParams({ showUpdateModal: false });
  });
  useEffect(() => {
    // The reset to false runs this effect once more, and the check makes that run do nothing.
    if (showUpdateModal) tellUpdate();
  }, [showUpdateModal]);

  // The empty part of the list has three cases, tested in this order: a failure with nothing to
  // show offers a retry, an answer with no holders shows the notice, and no answer yet shows the
  // skeleton. An empty array is truthy, which is what separates "none" from "not yet".
  return (
    <ScreenLayout preset="fixed" title="Manage Pass" safeAreaProps={underBottomBar}>
      <LongList
        data={holders}
        keyExtractor={({ guestPass }) => guestPass.id}
        renderItem={({ item }) => <PassHolderRow passHolder={item} {...params} />}
        ListHeaderComponent={<PassSummaryHead {...params} segment={segment} setSegment={setSegment} />}
        ListEmptyComponent={
          hasFailed ? (
            <View style={styles.failure}>
              <LoadFailure message="We couldn’t load your passholders." onRetry={refresh} />
            </View>
          ) : holders ? (
            <NoPassHolders />
          ) : (
            <HoldersSkeleton label="Loading your passholders" />
          )
        }
        contentContainerStyle={{ paddingBottom: bottom + presets[4] }}
      />
      <CustomSheet
        sheetRef={sheet}
        hideHandle
        backdropPressBehavior="close"
        accessibilityLabel="Your pass is updated"
      >
        <UpdatePassSuccessModalContent
          passType={passType}
          listingID={listingID}
          numberOfPurchasers={activeCount}
          onDismiss={close}
        />
      </CustomSheet>
    </ScreenLayout>
  );
}

/**
 * The parent owns the segment, so the switch is controlled: it shows what it is given and reports
 * a press.
 */
type PassSummaryHeadProps = PassSetupParams & {
  totalPassHolderCount?: number;
  segment: HoldersSegment;
  setSegment(segment: HoldersSegment): void;
};

/** Above a pass's holders: the pass, and the choice which of them to list. */
function PassSummaryHead({ segment, setSegment, totalPassHolderCount, ...params }: PassSummaryHeadProps) {
  const { listingID, passType } = params;
  const navigation = useAppNavigation();
  const { width } = useWindowDimensions();
  // Subscribes to the stored pass, so the card follows a saved change. Pending edits do not show
  // here, and without a pass the band stays empty.
  const pass = usePassesStore((state) => state.getStoredPass(listingID, passType));

  // Takes the pass as an argument because the card exists only when there is one, which spares a
  // second check for undefined.
  function change(changed: HostPassV2) {
    // With no analytics client the whole call is skipped, its arguments included, and the host
    // still moves on.
    SegmentService.client?.hostPressedManagePassFromPassOverview(
      getHostPassTrackingAttributesForCurrentHost(changed),
    );
    // Clears edits that were begun and abandoned, before the confirmation step can read them. The
    // store is read through getState, as a press handler needs no subscription.
    passesStore.getState().resetPendingPassChanges(changed.id);
    navigation.navigate('PassSetupConfirmation', { ...params, isSummary: true, totalPassHolderCount });
  }

  return (
    <View style={styles.head}>
      <GenericWave disableTop fillColor={colors['accent-100']} childrenStyle={styles.band}>
        {pass && (
          <PassManageCard
            passType={passType}
            pass={pass}
            action="Make changes"
            onPress={() => change(pass)}
          />
        )}
      </GenericWave>
      <View style={styles.choice}>
        <Text role="heading" preset="title-3" weight="extrabold">
          Passholders
        </Text>
        <AnimatedSwitch<HoldersSegment>
          accessibilityLabel="Passholders to show"
          values={SEGMENTS}
          active={segment}
          width={width - 2 * horizontalSpacing.midLarge}
          height={60}
          onChange={setSegment}
        />
      </View>
    </View>
  );
}

/**
 * These words are both the labels of the switch and the keys of PERIODS, so a segment has to be
 * added in both places.
 */
const SEGMENTS = ['Active', 'Expired'] as const;

const NoPassHolders = () => (
  <View style={styles.notice}>
    <LagunexSvg icon="PassesColored" width={64} height={56} />
    <CentredText preset="headline" style={styles.title}>
      No Passholders
    </CentredText>
    <CentredText color="secondary">Your Passholders will appear here.</CentredText>
  </View>
);

/**
 * Translates a segment into the value that the query takes. HoldersSegment is derived from the
 * keys, so the two cannot drift apart.
 */
const PERIODS = { Active: ActiveOrExpired.ACTIVE, Expired: ActiveOrExpired.EXPIRED } as const;

type HoldersSegment = keyof typeof PERIODS;

/** Who holds a listing's pass of one type, or has held it. */
function usePassHolders({ listingID, passType }: Pick<PassSetupParams, 'listingID' | 'passType'>) {
  const [segment, setSegment] = useState<HoldersSegment>('Active');
  // The segment is part of the variables, so switching it asks for another list. With
  // cache-and-network, a list seen before shows at once and is still fetched anew.
  const { data, error, reload } = useQuery(passHoldersQuery, {
    variables: { input: { listingId: listingID, passType, activeOrExpired: PERIODS[segment] } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  // Undefined until there is an answer for the chosen segment, and the screen relies on telling
  // that from an empty list.
  const holders = data?.passHolders;

  const [activeCount, setActiveCount] = useState<number>();
  // Only an active list that has come may change the count. With 3 active holders it becomes 3,
  // and it stays 3 when the host switches to five expired ones. While an active list is still
  // loading, the last count holds.
  const count = segment === 'Active' && holders ? countHolders(holders) : activeCount;
  // State is set during rendering, so React renders again at once and no outdated count is
  // painted. The comparison ends this: on the second pass both are equal. Without it the component
  // would render without end.
  if (count !== activeCount) setActiveCount(count);

  // The host may have ended somebody's pass.
  useOnReturn(reload);

  // hasFailed needs both an error and no list, so a failed refresh leaves holders that are already
  // known on the screen.
  return {
    segment,
    setSegment,
    /** Absent until they have come. */
    holders,
    hasFailed: !holders && !!error,
    /** How many can use the pass now, also while the expired ones are shown. */
    activeCount,
    refresh: reload,
  };
}

/**
 * The head and the failure pad themselves at the sides, as the list's own container sets nothing
 * but the bottom padding.
 */
const styles = StyleSheet.create({
  failure: { paddingHorizontal: horizontalSpacing.midLarge },
  head: { gap: presets[3], paddingBottom: presets[2] },
  band: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
  choice: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  notice: { alignItems: 'center', gap: presets[1], padding: presets[5] },
  title: { paddingTop: presets[3] },
});
