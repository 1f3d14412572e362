import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, ListNotice, ScreenLayout, SkeletonLoader } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { hasBooked } from '@/domain/account/hasBooked';
import { VerificationRow } from '@/domain/booking-entry/VerificationRow';
import { identityRows } from './identityRows';
import { useFreshVerifications } from './useFreshVerifications';
import { useIdentityCheck } from './useIdentityCheck';
import { getVerificationStatus } from './verificationDocuments';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GuestVerification: undefined;
    VerificationGetStarted: { enteredFrom?: string } | undefined;
  }
}

const LEVELS: IconName[] = ['NonVerified', 'HalfVerified', 'FullyVerified'];

/** The two steps that show a host who is coming: an identity document, and a first booking. */
export function GuestVerification() {
  const navigation = useAppNavigation();
  const isBooker = useUserStore(({ user }) => hasBooked(user));
  const { data, loading, error, reload } = useQuery(getVerificationStatus, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const status = data?.getVerificationStatus;
  const hasLoaded = useFreshVerifications(status);
  const [startCheck, isStarting] = useIdentityCheck(reload);

  const { isOpen, ...identity } = identityRows[status ?? 'UNVERIFIED'];
  const isKnown = !loading && hasLoaded;
  const level = Number(isBooker) + Number(status === 'VERIFIED');
  const openExplore = () => navigation.navigate('GuestView', { screen: 'ExploreTab' });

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
