/*
 * Shows the entries of STEPS in the shared introFrame and, unless told not to, asks about a
 * listing begun earlier. The route's omitPending decides this for both the loading state and the
 * prompt. The frame brings the footer, from which the host goes on to the first real step.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { presets } from 'korvane';
import poolHouse from 'korvane/assets/onboarding/onboarding-home.webp';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import { UnfinishedListingPrompt } from '@/screens/App/host/onboarding/UnfinishedListingPrompt';
import { IntroStep } from './IntroStep';
import { introFrame } from './introFrame';
import { STEPS } from './steps';

/**
 * Adds this route to the shared list by declaration merging, so its parameters are typed wherever
 * RootRoutes is used.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /** `omitPending` suppresses the question whether to finish a listing that was begun before. */
    OnboardingIntro: { omitPending?: boolean } | undefined;
  }
}

/** Explains in a few steps what listing a space takes. */
export function OnboardingIntro() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'OnboardingIntro'>>();
  // A low window drops the picture to leave its 150 points to the steps.
  const isLow = useIsLowWindow();
  // Opening the route without parameters counts as asking; only a true omitPending turns it off.
  const asks = !params?.omitPending;
  // The listings matter here only for the question, so their loading holds up the screen only if
  // it may be asked.
  const { loading } = useMyPools({ fetchPolicy: 'cache-first' });

  return (
    <>
      <ScreenLayout {...introFrame} loading={asks && loading}>
        <SpacedContainer>
          {!isLow && <Image source={poolHouse} alt="" contentFit="contain" style={styles.picture} />}
          <View style={styles.steps}>
            {STEPS.map((step) => (
              <IntroStep key={step.label} {...step} />
            ))}
          </View>
        </SpacedContainer>
      </ScreenLayout>
      <UnfinishedListingPrompt isDue={asks} />
    </>
  );
}

/**
 * The steps grow into the free height and sit in its middle; the padding keeps them apart from the
 * picture when there is none to spare.
 */
const styles = StyleSheet.create({
  picture: { height: 150 },
  steps: { flexGrow: 1, justifyContent: 'center', gap: presets[4], paddingVertical: presets[4] },
});
