import { presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, NavigationRow, ScreenLayout, type SheetHandle, SkeletonLoader } from '@/components';
import { PremiumType } from '@/core/enums/membership';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore } from '@/core/stores/userStore';
import { LagunexPremiumCancel } from './cancel/LagunexPremiumCancel';
import { MembershipBilling } from './manage/MembershipBilling';
import { MembershipSavings } from './manage/MembershipSavings';
import { canCancel, canPause, isRenewing, isRunning } from './manage/membershipState';
import { useMemberships } from './manage/useMemberships';
import { LagunexPremiumBenefits } from './sell/LagunexPremiumBenefits';
import { LagunexPremiumStatus } from './status/LagunexPremiumStatus';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LagunexPremium: undefined;
  }
}

/** Where a member looks after the membership. */
export function LagunexPremiumPage() {
  const { mostRecent, other, isLoading, hasFailed, reload } = useMemberships();
  const cancelSheet = useRef<SheetHandle>(null);
  const isActive = !!mostRecent && isRunning(mostRecent);

  // It may have ended since the app last asked who the user is.
  useEffect(() => {
    if (!isLoading && !hasFailed && isActive !== userStore.getState().userIsLagunexPremiumActive())
      void refreshUserCache();
  }, [isLoading, hasFailed, isActive]);

  const foot = (
    <>
      <LagunexPremiumBenefits isLagunexPremiumScreen isNivlo={mostRecent?.type === PremiumType.NIVLO} />
      {mostRecent && canCancel(mostRecent) && (
        <NavigationRow
          title={canPause(mostRecent) ? 'Pause or cancel membership' : 'Cancel membership'}
          onPress={() => cancelSheet.current?.present()}
        />
      )}
    </>
  );

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Your membership"
      addHorizontalSpacing
      error={hasFailed}
      errorComponent={<LoadFailure message="We couldn't load your membership." onRetry={reload} />}
    >
      {isLoading ? (
        <View style={styles.sections}>
          <SkeletonLoader height={84} style={styles.block} />
          <SkeletonLoader height={172} style={styles.block} />
          <SkeletonLoader height={280} style={styles.block} />
        </View>
      ) : (
        <View style={styles.sections}>
          <LagunexPremiumStatus
            mostRecent={mostRecent}
            other={other}
            isActive={isActive}
            isRenewEnabled={!!mostRecent && isRenewing(mostRecent)}
          />
          {mostRecent && <MembershipBilling membership={mostRecent} />}
          {mostRecent && isActive ? (
            <MembershipSavings key={mostRecent.id} membership={mostRecent}>
              {foot}
            </MembershipSavings>
          ) : (
            foot
          )}
          {/* Stays for its last word, when there is nothing left to cancel. */}
          {mostRecent && <LagunexPremiumCancel sheetRef={cancelSheet} membership={mostRecent} />}
        </View>
      )}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  sections: { gap: presets[4], paddingTop: presets[2], paddingBottom: presets[4] },
  block: { borderRadius: 20 },
});
