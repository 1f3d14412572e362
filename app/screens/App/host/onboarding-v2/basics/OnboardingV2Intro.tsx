/*
 * Introduces the onboarding with a picture, a title and three checkpoints, and records the step as
 * completed when the host continues. The listing type from the store picks the picture, the
 * title's wording and the first checkpoint's icon. The screen size only changes measurements, so
 * both layouts share one tree.
 */
import { Image } from 'expo-image';
import { Checkpoint, listYourPool, presets, Typography } from 'korvane';
import poolHouse from 'korvane/assets/onboarding/onboarding-home.webp';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { SpacedContainerOnboardingV2 } from '@/components/primitives/SpacedContainer';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { useOnboardingListingId, useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { SpaceEmblem } from '@/domain/listing-onboarding/SpaceEmblem';
import { useScreenCompletion } from '@/domain/listing-onboarding/steps/useScreenCompletion';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

/**
 * Merges this route into the shared route map. It exists for the type checker only and has no
 * effect at runtime.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BasicsIntro: OnboardingStepParams | undefined;
  }
}

/** Shows the three parts of the onboarding, once the listing has been created. */
export function OnboardingV2Intro() {
  const listingId = useOnboardingListingId();
  const listingType = useOnboardingListingType();
  // `loading` goes to the footer as `saving`, so the button row reflects the running completion.
  const { completeScreen, loading } = useScreenCompletion();
  const isSmall = useIsSmallScreen();

  // Completion is recorded against a listing, so without an id the press does nothing.
  const begin = () => {
    if (listingId) completeScreen({ input: { listingId, onboardingScreenName: 'V2_BasicsIntro' } });
  };

  // The header has no button on its left; the way back is labelled in the footer instead.
  return (
    <ScreenLayout
      leftType="none"
      backgroundColor="accent-700"
      safeAreaProps={{ edges: ['top'] }}
      footer={<Footer nextLabel="Continue" goBackLabel="Back" saving={loading} handleContinue={begin} />}
    >
      <SpacedContainerOnboardingV2>
        <View style={styles.top}>
          {isPool(listingType) ? (
            <Image
              source={poolHouse}
              alt=""
              contentFit="contain"
              style={[styles.picture, isSmall && styles.smallPicture]}
            />
          ) : (
            <SpaceEmblem type={listingType} size={isSmall ? 80 : 128} />
          )}
          <Typography
            role="heading"
            variant="title"
            size={isSmall ? 'base' : 'lg'}
            weight="extrabold"
            color="white"
            style={styles.title}
          >
            {wordForSpace(listYourPool.title, listingType)}
          </Typography>
        </View>
        <View style={[styles.steps, isSmall && styles.tightSteps]}>
          <Checkpoint
            variant="STEP1"
            icon={isPool(listingType) ? undefined : 'house-line'}
            description="Tell the basics about your space & what makes it special."
          />
          <Checkpoint variant="STEP2" />
          <Checkpoint
            variant="STEP3"
            description="Set prices, booking settings, and access instructions for your guests."
          />
        </View>
      </SpacedContainerOnboardingV2>
    </ScreenLayout>
  );
}

/**
 * `smallPicture` comes after `picture` in the style array and so overrides just the height: 187 by
 * 160 becomes 187 by 100. With `contain` the image shrinks inside that box without being cropped
 * or stretched. `steps` grows into the height left under the title and centres the checkpoints
 * there; `tightSteps` removes its top padding on small screens.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: presets[3] },
  picture: { width: 187, height: 160 },
  smallPicture: { height: 100 },
  title: { maxWidth: 270, textAlign: 'center' },
  steps: { flexGrow: 1, justifyContent: 'center', paddingTop: presets[3] },
  tightSteps: { paddingTop: 0 },
});
