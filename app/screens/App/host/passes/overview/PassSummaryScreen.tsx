import { presets } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LoadFailure, LongList, ScreenLayout, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { ScreenProps } from '@/core/navigation/routes';
import { PassHolderRow } from '@/screens/App/host/passes/holders/PassHolderRow';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { usePasses } from '@/screens/App/host/passes/store/usePasses';
import { NoPassHolders } from './NoPassHolders';
import { PassHoldersLoading } from './PassHoldersLoading';
import { PassSummaryHead } from './PassSummaryHead';
import { UpdatePassSuccessModalContent } from './UpdatePassSuccessModalContent';
import { usePassHolders } from './usePassHolders';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSummary: PassSetupParams & {
      /** The host has just changed the pass, and is told for whom that holds. */
      showUpdateModal?: boolean;
    };
  }
}

/** One typed pass, and who holds it. */
export function PassSummaryScreen({ navigation, route }: ScreenProps<'PassSummary'>) {
  const { showUpdateModal = false, listingID, passType, config } = route.params;
  const { bottom } = useSafeAreaInsets();
  const { loadingPasses, hasLoaded, failedToLoad, initialize } = usePasses(listingID);
  const { segment, setSegment, holders, hasFailed, activeCount, refresh } = usePassHolders(route.params);
  const params = { listingID, passType, config, totalPassHolderCount: activeCount };

  // Only a link leads past the overview, which loads them.
  function loadPass() {
    if (!hasLoaded) void initialize();
  }
  const loadAtFirst = useEffectEvent(loadPass);
  useEffect(() => loadAtFirst(), []);

  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();
  const tellUpdate = useEffectEvent(() => {
    sheet.current?.present();
    setSegment('Active');
    navigation.setParams({ showUpdateModal: false });
  });
  useEffect(() => {
    if (showUpdateModal) tellUpdate();
  }, [showUpdateModal]);

  function retry() {
    refresh();
    loadPass();
  }

  return (
    <ScreenLayout preset="fixed" title="Manage Pass" safeAreaProps={EDGES}>
      <LongList
        data={holders}
        keyExtractor={({ guestPass }) => guestPass.id}
        renderItem={({ item }) => <PassHolderRow passHolder={item} {...params} />}
        ListHeaderComponent={<PassSummaryHead {...params} segment={segment} setSegment={setSegment} />}
        ListEmptyComponent={
          hasFailed || (failedToLoad && !loadingPasses && !hasLoaded) ? (
            <View style={styles.failure}>
              <LoadFailure
                message="We couldn’t load your passholders. Check your connection and try again."
                onRetry={retry}
              />
            </View>
          ) : holders ? (
            <NoPassHolders />
          ) : (
            <PassHoldersLoading />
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

// The list runs on under the bottom one.
const EDGES = { edges: ['top', 'left', 'right'] } as const;

const styles = StyleSheet.create({ failure: { paddingHorizontal: horizontalSpacing.midLarge } });
