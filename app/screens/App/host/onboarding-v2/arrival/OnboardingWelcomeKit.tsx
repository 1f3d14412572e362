import { colors, presets, Typography, welcomeKit } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { moderateScale } from '@/components/theme/scaling';
import { navigateBackToManage } from '@/core/onboarding/leaveOnboarding';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { ArrivalFrame } from './ArrivalFrame';
import { openHubInPlaceOfSteps } from './openHubInPlaceOfSteps';
import { DownloadSign } from './welcome-kit/DownloadSign';
import { OrderKit } from './welcome-kit/OrderKit';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_WelcomeKit: OnboardingStepParams | undefined;
  }
}

/** Signs that tell guests where they are. There is nothing to save. */
function WelcomeKit({ listingId }: ListingStepProps) {
  const isSecondGeneration = useOnboardingV2();
  const { isFromManageV2Listing } = useBackButtonProps();
  const doneLabel = isSecondGeneration ? welcomeKit.footer : undefined;
  const finish = () =>
    isFromManageV2Listing ? navigateBackToManage() : openHubInPlaceOfSteps(`${listingId}`);

  return (
    <ArrivalFrame
      screen="WelcomeKit"
      title={welcomeKit.title}
      subtitle={welcomeKit.description}
      currentStep={3}
      nextLabel={isFromManageV2Listing ? 'Back' : doneLabel}
      onContinue={finish}
      onSaveAndExit={finish}
    >
      <View style={styles.card}>
        <OrderKit />
        <View style={styles.divider}>
          <View style={styles.line} />
          <Typography size="sm" weight="semibold" color="text-secondary">
            {welcomeKit.or}
          </Typography>
          <View style={styles.line} />
        </View>
        <DownloadSign />
      </View>
    </ArrivalFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: presets[3],
    marginVertical: presets[3],
    padding: presets[3],
    borderRadius: moderateScale(20),
    backgroundColor: colors.white,
    boxShadow: '0 4px 20px rgba(11, 53, 88, 0.08)',
  },
  divider: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  line: { flex: 1, height: 1, backgroundColor: colors['border-primary'] },
});

export const OnboardingWelcomeKit = forListing(WelcomeKit);
