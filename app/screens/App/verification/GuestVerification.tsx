/*
 * Shows how far a guest has come with two steps, an identity check and a first booking, and offers
 * the step still open. The identity status comes from a query, the booking from the stored user,
 * which `useFreshVerifications` reloads when the status changes. Pressing the identity row asks
 * for a check and opens its page; coming back reloads the status, and a changed status in turn
 * refreshes the stored user. Until both sources have answered, placeholders stand in for the rows.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, ListNotice, ScreenLayout, SkeletonLoader, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { delay } from '@/core/delay';
import type { IdVerificationStatus } from '@/core/graphql/generated';
import { useLazyQuery, useMutation, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { openView } from '@/core/links/linkNavigation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { hasBooked } from '@/domain/account/hasBooked';
import { VerificationRow } from '@/domain/booking-entry/VerificationRow';
import { identityRows } from './identityRows';
import { getMyVerifications, getVerificationStatus, verifyGuest } from './verificationDocuments';

/**
 * Adds the param types of two routes to the shared list; the second takes an optional
 * `enteredFrom`.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GuestVerification: undefined;
    VerificationGetStarted: { enteredFrom?: string } | undefined;
  }
}

/**
 * Indexed by the number of steps done, from 0 to 2, so the order matters.
 */
const LEVELS: IconName[] = ['NonVerified', 'HalfVerified', 'FullyVerified'];

/** The two steps that show a host who is coming: an identity document, and a first booking. */
export function GuestVerification() {
  // Read through the store's hook, so the booking row changes as soon as the refreshed user is
  // stored.
  const isBooker = useUserStore(({ user }) => hasBooked(user));
  const { data, loading, error, reload } = useQuery(getVerificationStatus, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const status = data?.getVerificationStatus;
  const hasLoaded = useFreshVerifications(status);
  // `reload` runs when the person returns from the check, which is how a new status reaches this
  // screen.
  const [startCheck, isStarting] = useIdentityCheck(reload);

  // Before the status is there, the unverified row stands in, so the lookup has a key; `isKnown`
  // keeps it from being drawn while loading. `isOpen` is split off because the row takes an
  // `action` instead.
  const { isOpen, ...identity } = identityRows[status ?? 'UNVERIFIED'];
  // Both are needed: the user may be refreshed before the status has come, and the status may come
  // while the user is still being refreshed.
  const isKnown = !loading && hasLoaded;
  // A booker with status VERIFIED has 1 + 1 = 2. With PENDING it is 1 + 0 = 1, since a check under
  // way doesn't count yet.
  const level = Number(isBooker) + Number(status === 'VERIFIED');
  const openExplore = () => openView('guest', { screen: 'ExploreTab' });

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Guest verification"
      addHorizontalSpacing
      loading={isStarting}
      loadingTransparent
      error={!loading && error}
      errorComponent={
        <ListNotice
          picture="ErrorNetwork"
          title="There was an error getting your verifications"
          action="Try again"
          onPress={reload}
        />
      }
    >
      <View style={styles.body}>
        <Text color="secondary">
          Lagunex asks for ID verification to make sure everyone is who they say they are, keeping the
          community safe and trustworthy.
        </Text>
        <View style={styles.level}>
          <View style={styles.emblem}>
            {isKnown && (
              <LagunexSvg
                icon={LEVELS[level] ?? 'NonVerified'}
                width={44}
                height={44}
                color={colors['accent-500']}
                role="img"
                aria-label={`${level} of 2 steps done`}
              />
            )}
          </View>
          <View style={styles.words}>
            <Text weight="bold">Complete both steps below to be fully verified.</Text>
            <Text preset="subheadline" color="secondary">
              Each step earns you a separate level of verification.
            </Text>
          </View>
        </View>
        {isKnown ? (
          <View style={styles.steps}>
            <VerificationRow
              verification={{
                ...identity,
                isVerified: status === 'VERIFIED',
                action: isOpen ? startCheck : undefined,
              }}
            />
            <VerificationRow
              verification={{
                icon: 'Duckie',
                title: 'Complete a Lagunex booking!',
                subtitle: isBooker
                  ? undefined
                  : 'Verification will automatically complete after the booking ends',
                isVerified: isBooker,
                action: isBooker ? undefined : openExplore,
              }}
            />
          </View>
        ) : (
          <View accessible role="progressbar" aria-label="Loading your verifications" style={styles.steps}>
            <SkeletonLoader height={ROW} style={styles.row} />
            <SkeletonLoader height={ROW} style={styles.row} />
          </View>
        )}
      </View>
    </ScreenLayout>
  );
}

/** As high as a `VerificationRow`. */
const ROW = 80;

/**
 * Brings the stored user's verifications up to date whenever the status changes. Returns whether that has
 * happened yet.
 */
function useFreshVerifications(status: IdVerificationStatus | undefined): boolean {
  // Bypasses the cache when reading, as a cached answer could miss a booking that has ended since.
  const [load] = useLazyQuery(getMyVerifications, {
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });
  const [hasLoaded, setHasLoaded] = useState(false);

  // An effect event sees the current `status` without being a dependency itself, so the effect
  // reruns for a new status and not for each render.
  const refresh = useEffectEvent(async () => {
    // Nothing more can come for somebody who has taken both steps.
    const isDone = status === 'VERIFIED' || status === 'PENDING';
    // PENDING with a booking skips the request, PENDING without one still asks. So does an
    // undefined status, which means that the first request can go out before the status is known.
    if (!isDone || !hasBooked(userStore.getState().user)) {
      // The watch starts before the request, so a sign-out during the wait is noticed and the late
      // answer isn't written over another session's user.
      const hasSignedOut = watchSession();
      // Taken before the request, so that `updateUser` is told when the question was asked and not
      // when the answer came.
      const askedAt = nextMoment();
      const { data } = await load();
      if (data?.meQuery && !hasSignedOut()) userStore.getState().updateUser(data.meQuery, askedAt);
    }
    // Also reached when the request was skipped or brought no user; otherwise the placeholders
    // would stay. It isn't set back to false, so a later status refreshes the user without hiding
    // the rows on that account.
    setHasLoaded(true);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new status is a reason to ask again
  useEffect(() => void refresh(), [status]);

  return hasLoaded;
}

/** The page of the check slides in over the screen, which stays busy until it is covered. */
const UNTIL_COVERED_MS = 300;

/**
 * Failures are logged under the screen's name, with the details turned into JSON as the stack
 * trace.
 */
const report = (message: string, details: unknown) =>
  Logger.ddReport({ message, name: 'GuestVerification', stacktrace: toLogJson(details) });

const showFailure = (text1: string) => showToast({ type: ToastTypes.API_ERROR, text1 });

/** Opens the verification service's own page. `onReturn` runs when the person comes back from it. */
function useIdentityCheck(onReturn: () => void) {
  const navigation = useAppNavigation();
  const [verify] = useMutation(verifyGuest, ownErrors);

  // The returned pair is the function to press and a busy flag, which the screen shows as its
  // loading state.
  return useSubmit(async (isInFront) => {
    SegmentService.client?.userPressedProfileVerificationUploadID({});
    const { data, error } = await verify();
    // Doesn't return: without data the first branch below reports again and shows the toast, so a
    // failed request leaves two reports and one message.
    if (error) report('There was an error getting user verifications', error);

    const answer = data?.verifyGuest;
    // The mutation can answer with an error type such as `UserNotFoundError`, and a missing answer
    // lands here as well. Past this test the type is narrowed and `url` can be read.
    if (answer?.__typename !== 'VerifyGuestResponse') {
      report('Error verifying user', answer);
      showFailure('Error verifying user');
    } else if (!answer.url) {
      showFailure('Error while verifying, please try again');
    } else if (isInFront()) {
      // The status is asked for first; the user cache is refreshed alongside it, and nobody waits
      // for that.
      const onBack = () => {
        onReturn();
        void refreshUserCache();
      };
      navigation.navigate('WebViewComponent', { url: answer.url, usesCamera: true, onBack });
    }
    // Reached from each branch, so after a failure too the screen stays busy for another 300 ms.
    await delay(UNTIL_COVERED_MS);
  });
}

const styles = StyleSheet.create({
  body: { gap: presets[4] },
  level: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  emblem: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  words: { flex: 1, gap: presets[1] },
  steps: { gap: presets[3] },
  row: { borderRadius: radius.lg },
});
