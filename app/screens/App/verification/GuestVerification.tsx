import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, DuckNotice, type IconName, LagunexSvg, ScreenLayout } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { VerificationRow } from '@/domain/booking-entry/VerificationRow';
import { identityRows } from './identityRows';
import { hasBooked, useFreshVerifications } from './useFreshVerifications';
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
  });
  const status = data?.getVerificationStatus;
  const hasLoaded = useFreshVerifications(status);
  const [startCheck, isStarting] = useIdentityCheck(reload);

  const { isOpen, ...identity } = identityRows[status ?? 'UNVERIFIED'];
  const level = Number(isBooker) + Number(status === 'VERIFIED');
  const openExplore = () => navigation.navigate('GuestView', { screen: 'ExploreTab' });

  return (
    <ScreenLayout
      addHorizontalSpacing
      loading={loading || !hasLoaded || isStarting}
      error={!loading && error}
      errorComponent={
        <DuckNotice
          title="There was an error getting your verifications"
          message="Check your connection and try again."
        >
          <Button text="Try again" onPress={reload} />
        </DuckNotice>
      }
    >
      <View style={styles.body}>
        <View style={styles.title}>
          <Text role="heading" preset="title-4" weight="bold">
            Guest verification
          </Text>
          <LagunexSvg
            icon={LEVELS[level] ?? 'NonVerified'}
            width={32}
            height={32}
            color={colors.blue}
            role="img"
            aria-label={`${level} of 2 steps done`}
          />
        </View>
        <Text color="secondary">
          Lagunex asks for ID verification to make sure everyone is who they say they are, keeping the
          community safe and trustworthy.
        </Text>
        <Text color="secondary" weight="bold">
          Complete both steps below to be fully verified.
        </Text>
        <Text color="secondary">Each step earns you a separate level of verification.</Text>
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
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3] },
  title: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  steps: { gap: presets[3], marginTop: presets[2] },
});
