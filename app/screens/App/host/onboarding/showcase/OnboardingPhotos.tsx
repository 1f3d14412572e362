/*
 * The onboarding step on which a host adds, orders and removes a listing's photos. The images live
 * in useListingImages, whose whole result goes on to usePhotoStepSave to be saved. The screen
 * itself chooses what to show: a picture and tips while there are no photos, the gallery once
 * there are, a skeleton during loading, and a message with a retry after a failure. New photos
 * come in through the camera sheet, which is rendered beside the frame and opened by the button in
 * the banner.
 */
import { Image } from 'expo-image';
import { colors, presets, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MessageCard } from '@/components/banners/MessageCard';
import { Button } from '@/components/button/Button';
import { CameraSheet } from '@/components/camera/CameraSheet';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useDeprecatedOnboardingStore } from '@/core/onboarding/onboardingStore';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { GallerySkeleton } from '@/domain/listing-photos/GallerySkeleton';
import { TILE_HEIGHTS } from '@/domain/listing-photos/galleryLayout';
import { isExisting, isUploading } from '@/domain/listing-photos/listingImages';
import { useListingImages } from '@/domain/listing-photos/useListingImages';
import { usePhotoStepSave } from '@/domain/listing-photos/usePhotoStepSave';
import { FirstStepFrame } from '@/screens/App/host/onboarding/FirstStepFrame';
import { FooterCard } from '@/screens/App/host/onboarding/FooterCard';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { useStepTitle } from '@/screens/App/host/onboarding/useStepTitle';
import { DraggableImageGallery } from './DraggableImageGallery';

/**
 * Merges this route into the shared route types, so that its name and its optional params are
 * known to typed navigation.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Photos: OnboardingStepParams | undefined;
  }
}

/**
 * The title, the save and the search for a completed step all use this name, and must mean the
 * same step.
 */
const SCREEN_NAME = OnboardingScreenName.Photos;

const SUBTITLE = 'Our top hosts have 5-10 photos, but all you need is one for now.';

function Photos({ listingId }: ListingStepProps) {
  const title = useStepTitle(SCREEN_NAME, 'Show off your space');
  const photos = useListingImages({
    listingId,
    fromOnboarding: true,
    // Any photo may become the cover, which is the largest.
    itemHeight: TILE_HEIGHTS.first.cover,
    itemWidth: useWindowDimensions().width,
  });
  const { images, imageLimit, loadingImages, hasFailedToLoad, cameraSheetRef } = photos;
  const { saveAndContinue, saveAndExit, saving } = usePhotoStepSave({
    screenName: SCREEN_NAME,
    listingId,
    photos,
  });
  // If the step was completed before, there are probably photos to wait for.
  const expectsPhotos = useDeprecatedOnboardingStore(({ onboardingPath }) =>
    onboardingPath.some(
      ({ isCompleted, onboardingScreen }) => isCompleted && onboardingScreen.name === SCREEN_NAME,
    ),
  );
  // During loading, an empty list counts as empty only for a host who has not completed this step.
  // They see the picture at once, while one who has been here before gets the gallery's skeleton.
  // After loading, only the number of images decides.
  const isEmpty = images.length === 0 && !(loadingImages && expectsPhotos);
  // On a short phone, the tips leave no room for the picture.
  const hasRoom = useScreenHeight() > 700;

  // False on a short screen, which React renders as nothing. A height of exactly 700 still counts
  // as short.
  const picture = hasRoom && (
    <Image source={require('@/assets/gallery/gallery.webp')} contentFit="contain" style={styles.picture} />
  );

  // Continue needs one existing photo and no upload under way. A failed upload therefore doesn't
  // block it beside an existing photo, but is not enough by itself. “Save & exit” is not bound by
  // this. The camera sheet may add only what the limit leaves: with a limit of 20 and 12 images, 8
  // more. Failed images take up room in that count until they are removed.
  return (
    <>
      <FirstStepFrame
        title={title}
        subtitle={isEmpty && !hasFailedToLoad ? SUBTITLE : undefined}
        // The gallery brings its own scroll view.
        preset={isEmpty ? 'scroll' : 'fixed'}
        loading={loadingImages}
        skeleton={isEmpty ? picture : <GallerySkeleton generation="first" />}
        failure={
          hasFailedToLoad
            ? { message: "We couldn't load your photos.", onRetry: photos.reloadImages }
            : undefined
        }
        banner={
          <>
            <View style={styles.adding}>
              <Button
                preset="halfWidthPrimary"
                text="+ Add photos"
                accessibilityLabel="Add photos"
                disabled={loadingImages}
                onPress={photos.openCameraSheet}
              />
            </View>
            {isEmpty && <PhotoTips />}
          </>
        }
        nextLabel="Continue"
        continueDisabled={images.some(isUploading) || !images.some(isExisting)}
        saving={saving}
        onContinue={saveAndContinue}
        onSaveAndExit={saveAndExit}
      >
        {isEmpty ? (
          picture
        ) : (
          <DraggableImageGallery
            images={images}
            setImages={photos.setImages}
            retry={photos.retryUpload}
            remove={photos.removeImage}
            renderHeaderView={
              <MessageCard
                icon="Lightbulb"
                title="Your cover photo is everything!"
                message="Picking a great cover photo will help you make the first impression you want!"
              />
            }
          />
        )}
      </FirstStepFrame>

      <CameraSheet
        isModal
        allowMultiple
        format="file"
        forwardRef={cameraSheetRef}
        maxImageCount={imageLimit - images.length}
        keptFor={photos.keptFor}
        photoCallback={photos.cameraSheetCallback}
      />
    </>
  );
}

/**
 * Register this one with a navigator, not Photos, which can't do without the listing id in its
 * props.
 */
export const OnboardingPhotos = forListing(Photos);

/**
 * The texts double as React keys and so must differ.
 */
const TIPS = ['Clean and tidy space', 'Take horizontal, landscape photos', 'Have great lighting'];

/**
 * Shown only while isEmpty, so the tips leave as soon as a first photo joins the list, even if it
 * is still uploading. Photos can use this constant from above because it does so only when it
 * renders, after the module has run.
 */
const PhotoTips = () => (
  <FooterCard>
    <Text weight="semibold">When taking photos, make sure to...</Text>
    {TIPS.map((tip) => (
      <View key={tip} style={styles.tip}>
        <LagunexSvg icon="Check" width={20} height={20} color={colors.white} fill={colors['green-500']} />
        <Text preset="subheadline" style={styles.words}>
          {tip}
        </Text>
      </View>
    ))}
  </FooterCard>
);

/**
 * The picture takes the height that is left, and its contentFit shows it whole.
 */
const styles = StyleSheet.create({
  adding: { alignItems: 'center', paddingVertical: presets[3] },
  picture: { flex: 1, marginTop: presets[3] },
  tip: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  words: { flex: 1 },
});
