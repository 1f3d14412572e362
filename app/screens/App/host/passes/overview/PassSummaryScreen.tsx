import { useNavigation } from '@react-navigation/native';
import { presets } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LoadFailure, LongList, ScreenLayout, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { RootRoutes, ScreenProps } from '@/core/navigation/routes';
import { HoldersSkeleton } from '@/domain/hosting/HoldersSkeleton';
import { PassHolderRow } from '@/screens/App/host/passes/holders/PassHolderRow';
import { PassNotFound } from '@/screens/App/host/passes/PassNotFound';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { forPass } from '@/screens/App/host/passes/setup/forPass';
import { NoPassHolders } from './NoPassHolders';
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
export const PassSummaryScreen = forPass<RootRoutes['PassSummary']>(({ params, pass }) =>
  pass ? <PassSummary {...params} /> : <PassNotFound listingID={params.listingID} />,
);

function PassSummary({ listingID, passType, config, showUpdateModal = false }: RootRoutes['PassSummary']) {
  const navigation = useNavigation<ScreenProps<'PassSummary'>['navigation']>();
  const { bottom } = useSafeAreaInsets();
  const { segment, setSegment, holders, hasFailed, activeCount, refresh } = usePassHolders({
    listingID,
    passType,
  });
  const params = { listingID, passType, config, totalPassHolderCount: activeCount };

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

  return (
    <ScreenLayout preset="fixed" title="Manage Pass" safeAreaProps={EDGES}>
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

// The list runs on under the bottom one.
const EDGES = { edges: ['top', 'left', 'right'] } as const;

const styles = StyleSheet.create({ failure: { paddingHorizontal: horizontalSpacing.midLarge } });
