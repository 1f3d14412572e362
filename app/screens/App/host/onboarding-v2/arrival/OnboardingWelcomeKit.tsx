/*
 * Ends the arrival steps by offering a kit to order and a sign to download. Both of the frame's
 * buttons run the same `finish`, which returns to the manage screens or puts the hub where the
 * onboarding steps were. The download goes through the cache folder into the phone's gallery and
 * reports its outcome to the host, without affecting the way out.
 */
import { Button, colors, presets, Typography, welcomeKit } from 'korvane';
import sign from 'korvane/assets/onboarding/welcome-kit-download.webp';
import { Image, StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { handleImagePickerError } from '@/components/image/handleImagePickerError';
import { moderateScale } from '@/components/theme/scaling';
import { config } from '@/core/config';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateBackToManage } from '@/core/onboarding/leaveOnboarding';
import { flowInFront } from '@/core/onboarding/openStep';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { appStore } from '@/core/stores/appStore';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { files } from '@/platform/files';
import { gallery } from '@/platform/gallery';
import { systemAlert } from '@/platform/systemAlert';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { ArrivalFrame } from './ArrivalFrame';
import { OrderKit } from './OrderKit';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_WelcomeKit: OnboardingStepParams | undefined;
  }
}

/** Offers the host signs for their space. There is nothing to save. */
function WelcomeKit({ listingId }: ListingStepProps) {
  const isSecondGeneration = useOnboardingV2();
  const { isFromManageV2Listing } = useBackButtonProps();
  // Undefined leaves the button's wording to ArrivalFrame.
  const doneLabel = isSecondGeneration ? welcomeKit.footer : undefined;
  // A host who came from the manage screens goes back to them; anyone else gets the hub opened,
  // with the listing id turned into a string for the route's params.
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

export const OnboardingWelcomeKit = forListing(WelcomeKit);

/** Opens the manage hub in place of the onboarding's steps, so that going back leads to the host's tabs. */
function openHubInPlaceOfSteps(listingId: string) {
  // The host view has to be in front before the steps are replaced, or going back from the hub
  // would not lead to the host's tabs. Home is opened only if another view is showing.
  appStore.getState().handleAppView('host');
  if (whereabouts.view() !== 'host') whereabouts.openHome('host');

  // Routes are matched by key rather than by name, so that just these instances of the steps are
  // taken off, not another visit to the same screen elsewhere in the stack.
  const steps = flowInFront();
  whereabouts.returnFrom((route) => steps.some(({ key }) => key === route.key), 'ManageListingScreenV2', {
    listingId,
  });
}

const { download } = welcomeKit;
const SIZE = moderateScale(95);

function DownloadSign() {
  // isSaving disables the button, drops its icon and changes its words, and a second press during
  // a download starts no second one.
  const [save, isSaving] = useSubmit(savePaperSign);

  return (
    <View style={styles.section}>
      <View style={styles.offer}>
        <Image aria-hidden source={sign} style={styles.picture} />
        <View style={styles.words}>
          <Typography size="lg" weight="bold">
            {download.title}
          </Typography>
          <Typography color="text-secondary">{download.cost}</Typography>
        </View>
      </View>
      <Button
        fullWidth
        variant="secondary"
        buttonStyle="capsule"
        rightIcon={isSaving ? undefined : 'download'}
        disabled={isSaving}
        aria-busy={isSaving}
        onPress={save}
      >
        {isSaving ? 'Downloading…' : download.cta}
      </Button>
    </View>
  );
}

/**
 * No slash is added between the parts, so the base URL has to end in one.
 */
const SIGN_URL = `${config.LAGUNEX_STATIC_BASE_URL}listing-management/paper-sign.png`;

/** Downloads the printable sign into the phone's gallery, and tells the host whether that worked. Never rejects. */
async function savePaperSign() {
  try {
    // A fixed name, so a repeated download reuses the same cache path instead of piling up files.
    const path = `${files.cachesFolder}/paper-sign.png`;
    const { status } = await files.download(SIGN_URL, path);
    // An answer such as 404 arrives as a status and not as an exception. Without this check the
    // gallery would be given whatever was written to the path.
    if (status !== 200) throw new Error(`Download failed with status: ${status}`);

    // A falsy result is treated as a missing gallery permission and goes to
    // handleImagePickerError; it is not logged as a failed download.
    if (await gallery.save(path)) systemAlert.show('Success', 'Image saved to your gallery!');
    else handleImagePickerError({ code: 'E_NO_LIBRARY_PERMISSION' });
  } catch (error) {
    Logger.ddReport({
      name: 'onboarding-welcome-kit',
      message: `Failed to download image ${SIGN_URL}: ${getErrorMessage(error)}`,
      stacktrace: error instanceof Error ? error.stack : undefined,
    });
    systemAlert.show('Error', 'Failed to download image. Please try again.');
  }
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
  section: { gap: presets[3] },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: SIZE, height: SIZE, borderRadius: moderateScale(12) },
  words: { flex: 1, gap: presets[1] },
});
