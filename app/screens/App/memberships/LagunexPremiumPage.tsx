/*
 * Draws the membership screen from what useMemberships returns: skeleton blocks while it loads, a
 * message with a retry if it failed, and otherwise the status, billing, savings, benefits and the
 * row that opens the cancel sheet. Whether there is a membership, and whether it is running,
 * decides which of these appear. Once loading has settled, the running state is compared with the
 * one in userStore, and the user cache is refreshed if the two disagree. The row and the sheet
 * share one ref, through which the row presents the sheet.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LagunexSvg,
  LoadFailure,
  NavigationRow,
  ScreenLayout,
  type SheetHandle,
  SkeletonLoader,
} from '@/components';
import { PremiumType } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore } from '@/core/stores/userStore';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { LagunexPremiumCancel } from './cancel/LagunexPremiumCancel';
import { MembershipBilling } from './manage/MembershipBilling';
import { canCancel, canPause, isRenewing, isRunning } from './manage/membershipState';
import { type MembershipFigures, useMembershipFigures } from './manage/useMembershipFigures';
import { useMemberships } from './manage/useMemberships';
import { LagunexPremiumBenefits } from './sell/LagunexPremiumBenefits';
import { LagunexPremiumStatus } from './status/LagunexPremiumStatus';

/**
 * Merges this route into the shared RootRoutes interface, so that it is known to the type checker
 * wherever those routes are used. The undefined says that the screen takes no parameters.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LagunexPremium: undefined;
  }
}

/** Where a member looks after the membership. */
export function LagunexPremiumPage() {
  const { mostRecent, other, isLoading, hasFailed, reload } = useMemberships();
  const cancelSheet = useRef<SheetHandle>(null);
  // False when there is no membership at all, which is why the effect below also waits for the
  // load to settle: data still on its way would look like a membership that has ended.
  const isActive = !!mostRecent && isRunning(mostRecent);

  // It may have ended since the app last asked who the user is.
  useEffect(() => {
    // Works in both directions: a refresh follows if the store says active and the membership has
    // ended, or if the store says inactive and the membership runs. A failed load proves neither,
    // so it is left out. The store is read once with getState and not subscribed to, so a later
    // change in it doesn't run this again.
    if (!isLoading && !hasFailed && isActive !== userStore.getState().userIsLagunexPremiumActive())
      void refreshUserCache();
  }, [isLoading, hasFailed, isActive]);

  // Made here because it has two possible places: inside MembershipSavings for a running
  // membership, directly on the page otherwise. The row asks canCancel and not isActive, so the
  // two conditions can differ.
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
          {/* Stays mounted once there is nothing left to cancel, since its last step says so. */}
          {mostRecent && <LagunexPremiumCancel sheetRef={cancelSheet} membership={mostRecent} />}
        </View>
      )}
    </ScreenLayout>
  );
}

type MembershipSavingsProps = {
  membership: Premium;
  /** Stands below, and comes with the savings: they would push it down. */
  children: ReactNode;
};

/** What the member has saved. Draws nothing until the membership has been used. */
function MembershipSavings({ membership, children }: MembershipSavingsProps) {
  // Cancelling may charge fees that it had saved.
  const { figures, hasFailed } = useMembershipFigures(membership.id, membership.autoRenewState);
  // The children are held back as well while the figures load. If the request fails without
  // figures, this line lets them through and only the savings card is missing, so the row for
  // canceling stays within reach.
  if (!figures && !hasFailed) return <SkeletonLoader height={280} style={styles.block} />;

  // The double negation turns a count of 0 into false. A bare 0 would be drawn as text outside a
  // Text element, which React Native doesn't accept.
  return (
    <>
      {!!figures?.totalPremiumBookings && <Savings figures={figures} />}
      {children}
    </>
  );
}

/**
 * Credits are mentioned only above zero: with 30 saved and 0 earned, the first sentence stands
 * alone.
 */
function Savings({ figures }: { figures: MembershipFigures }) {
  const format = (amount: number) => Localization().formatCurrency(amount, { showZeroCents: true });
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Text preset="headline">{`You've saved ${format(figures.totalFeesSaved)} so far`}</Text>
        {figures.totalCreditsEarned > 0 && (
          <Text preset="subheadline" color="secondary">
            {`And earned ${format(figures.totalCreditsEarned)} in credits.`}
          </Text>
        )}
      </View>
      <LagunexSvg icon="PremiumPool" width={100} height={82} />
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: presets[4], paddingTop: presets[2], paddingBottom: presets[4] },
  block: { borderRadius: 20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, gap: 2 },
});
