/*
 * Lets a host add, order and save the photos of one listing, either as a step of onboarding or
 * from the management of an existing listing. One photos object from useListingImages feeds the
 * gallery, the camera sheet and the saving, so that they work on the same list. Counts taken from
 * that list decide whether the host may continue. The sheets lie beside the frame, and where one
 * leads to the next, the open one is dismissed first.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { Button, Card, colors, Icon, presets, radius, Touchable, Typography } from 'korvane';
import { type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CameraSheet } from '@/components/camera/CameraSheet';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useOnboardingReadPropertiesV2 } from '@/domain/listing-onboarding/useOnboardingReadPropertiesV2';
import { GallerySkeleton } from '@/domain/listing-photos/GallerySkeleton';
import { TILE_HEIGHTS } from '@/domain/listing-photos/galleryLayout';
import { isExisting, isUploading } from '@/domain/listing-photos/listingImages';
import { exemplaryHostsForOnboarding } from '@/domain/listing-photos/listingPhotoDocuments';
import { useListingImages } from '@/domain/listing-photos/useListingImages';
import { usePhotoStepSave } from '@/domain/listing-photos/usePhotoStepSave';
import { useRefreshAfterChanges } from '@/domain/listing-photos/useRefreshAfterChanges';
import { storage } from '@/platform/storage';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { DraggableImageGalleryV2 } from './photos/DraggableImageGalleryV2';
import { PhotoGuideSheet } from './photos/guide/PhotoGuideSheet';
import { PhotoGuideInfoSheet } from './photos/PhotoGuideInfoSheet';

/**
 * The params may be missing as a whole, so they are read with params?. below.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_AddPhotos: (OnboardingStepParams & { openPhotoGuideInfoOnFocus?: boolean }) | undefined;
  }
}

const SCREEN_NAME = OnboardingScreenName.V2_AddPhotos;
const GALLERY_HEADING = { title: 'Here’s your listing gallery!', subtitle: 'Drag to re-order.' };

const TIPS = [
  'I’d recommend adding 10+ photos!',
  'Guests choose listings based on how the host captures the space.',
  '',
  'Also — more photos positively impacts your Vexta score.',
].join('\n');

function AddPhotos({ listingId }: ListingStepProps) {
  const { params } = useRoute<RouteProp<RootStackParamList, 'Onboarding_V2_AddPhotos'>>();
  const { isFromManageV2Listing } = useBackButtonProps();
  // Passed for uploads and removals alike, so that a change counts even if the host leaves without
  // saving. In photoStep.test.tsx, no refresh follows a deletion at once, but one does after Back.
  const noteChange = useRefreshAfterChanges(listingId);
  const photos = useListingImages({
    listingId,
    fromOnboarding: !isFromManageV2Listing,
    onImageSuccess: noteChange,
    onImageRemoved: noteChange,
    // Any photo may become the cover, which is the largest.
    itemHeight: TILE_HEIGHTS.second.cover,
    itemWidth: useWindowDimensions().width,
  });
  const { images, loadingImages } = photos;
  // The step doesn't wait for this answer. The guide gets hostData as undefined until it is there.
  const { data: hostData } = useQuery(exemplaryHostsForOnboarding, { context: ownErrors.context });
  // The minimum is read from these properties in onboarding alone. From the listing management it
  // is 0, so that a live listing with three photos, or none, can still be saved and is never told
  // that photos are required.
  const { readProperties } = useOnboardingReadPropertiesV2({ screenName: SCREEN_NAME, listingId });
  // Only a space that is being listed needs so many.
  const minPhotos = isFromManageV2Listing ? 0 : readMinPhotos(readProperties);

  const infoSheet = useRef<SheetHandle>(null);
  const guideSheet = useRef<SheetHandle>(null);
  // During loading or after a failed load, an empty list says nothing about the listing. The
  // prompt then gets undefined and waits, or a host with photos would be shown the introduction.
  const hasPhotos = images.length > 0;
  usePhotoGuidePrompt({
    infoSheet,
    listingId,
    isAskedFor: params?.openPhotoGuideInfoOnFocus === true,
    hasPhotos: loadingImages || photos.hasFailedToLoad ? undefined : hasPhotos,
  });

  // Uploads count towards the label but not towards continuing. With a minimum of 5, three stored
  // and two uploading photos hide the "required" label, as 5 is not below 5, yet the button stays
  // disabled until the uploads are over.
  const uploading = images.filter(isUploading).length;
  const stored = images.filter(isExisting).length;
  const { saveAndContinue, saveAndExit, saving } = usePhotoStepSave({
    screenName: SCREEN_NAME,
    listingId,
    photos,
  });

  // Takes the ref and not the handle, so that the handle is looked up at the press and not during
  // rendering, when the sheet may not be mounted yet.
  function addPhotosAfter(sheet: RefObject<SheetHandle | null>) {
    sheet.current?.dismiss();
    photos.openCameraSheet();
  }

  // The sheets are siblings of the frame and not its children, so they stay mounted while it shows
  // a skeleton or a failure. The camera sheet accepts what is left of the limit: with a limit of
  // 20 and 18 images, it takes 2 more.
  return (
    <>
      <StepFrame
        screenName={SCREEN_NAME}
        heading={hasPhotos ? GALLERY_HEADING : undefined}
        title="Add photos"
        subtitle={
          isFromManageV2Listing
            ? 'Upload 10 photos that show off your space and amenities.'
            : `Upload 10 photos that show off your space and amenities. At least ${minPhotos} are required to continue.`
        }
        tips={{
          expandLabel: 'Show tips for photos',
          description: TIPS,
          showButton: true,
          buttonLabel: 'See photo guide',
          onButtonPress: () => guideSheet.current?.present(),
        }}
        preset="fixed"
        currentStep={1}
        totalSteps={4}
        loading={loadingImages}
        skeleton={<GallerySkeleton generation="second" />}
        failure={
          photos.hasFailedToLoad
            ? { message: "We couldn't load your photos.", onRetry: photos.reloadImages }
            : undefined
        }
        middleLabel={
          !loadingImages && stored + uploading < minPhotos ? `${minPhotos} photos required` : undefined
        }
        continueDisabled={uploading > 0 || stored < minPhotos}
        saving={saving}
        onContinue={saveAndContinue}
        onSaveAndExit={saveAndExit}
      >
        {hasPhotos ? (
          <DraggableImageGalleryV2
            images={images}
            setImages={photos.setImages}
            retry={photos.retryUpload}
            remove={photos.removeImage}
            photoScores={photos.photoScores}
            renderFooterView={
              images.length < photos.imageLimit && <AddMorePhotos onPress={photos.openCameraSheet} />
            }
          />
        ) : (
          <EmptyGallery onAdd={photos.openCameraSheet} />
        )}
      </StepFrame>

      <CameraSheet
        isModal
        allowMultiple
        format="file"
        forwardRef={photos.cameraSheetRef}
        maxImageCount={photos.imageLimit - images.length}
        keptFor={photos.keptFor}
        photoCallback={photos.cameraSheetCallback}
      />
      <PhotoGuideInfoSheet
        forwardRef={infoSheet}
        openPhotGuide={() => {
          // The introduction has to go before the guide comes, or the two would be open at once.
          infoSheet.current?.dismiss();
          guideSheet.current?.present();
        }}
        uploadPhoto={() => addPhotosAfter(infoSheet)}
      />
      <PhotoGuideSheet
        forwardRef={guideSheet}
        closeBottomSheet={() => guideSheet.current?.dismiss()}
        onAddPhotos={() => addPhotosAfter(guideSheet)}
        hostData={hostData}
      />
    </>
  );
}

export const OnboardingAddPhotosV2 = forListing(AddPhotos);

/**
 * Also stands in for a property that is there but can't be used as a minimum.
 */
const DEFAULT_MIN_PHOTOS = 5;

/**
 * A value of "8" gives 8. A missing property or a text that is no number becomes NaN, and null
 * becomes 0. Neither is above 0, so both give 5, as do "0" and negative values. The property can
 * therefore not switch the minimum off.
 */
function readMinPhotos(properties: readonly { fieldName: string; value?: string | null }[]) {
  const least = Number(properties.find(({ fieldName }) => fieldName === 'validation_min_photos')?.value);
  return least > 0 ? least : DEFAULT_MIN_PHOTOS;
}

type Prompt = {
  infoSheet: RefObject<SheetHandle | null>;
  /**
   * While this is undefined, nothing is presented, as there would be no listing to remember it
   * for.
   */
  listingId: string | number | undefined;
  /** Set if the host has come for the guide. It is then introduced each time. */
  isAskedFor: boolean;
  /** Undefined until the photos have loaded. */
  hasPhotos: boolean | undefined;
};

/** Introduces the photo guide to a host without photos, once per listing. */
function usePhotoGuidePrompt({ infoSheet, listingId, isAskedFor, hasPhotos }: Prompt) {
  const isFocused = useIsScreenFocused();
  // With photos, the prompt is due only if it was asked for. Without photos, it is due in either
  // case, but not before hasPhotos is known and the screen has focus.
  const isDue = isFocused && hasPhotos !== undefined && (isAskedFor || !hasPhotos);

  // Depends on the boolean isDue and not on the images, so further uploads don't run it again. If
  // the first photo arrives while an unrequested introduction is open, isDue turns false and the
  // cleanup dismisses the sheet.
  useEffect(() => {
    if (!isDue || listingId === undefined) return;
    // Belongs to this run of the effect. A storage read that ends after the host has left finds it
    // true and presents nothing.
    let isCancelled = false;
    const present = () => {
      if (!isCancelled) infoSheet.current?.present();
    };

    async function maybeShowPhotoGuide() {
      // The id is part of the key, so each listing gets its own introduction.
      const key = `photo_guide_info_shown_${listingId}`;
      // If this can't be read, the guide is shown again rather than never.
      const wasShown = await storage.getItem(key).catch(() => null);
      if (isCancelled || wasShown) return;
      // Presented before it is noted as shown. If the write fails, the host merely sees the
      // introduction again next time.
      present();
      await storage.setItem(key, 'true').catch(() => {});
    }

    // On request, the sheet opens with the next frame, and storage is neither read nor written.
    // Such a visit doesn't use up the introduction that the listing gets by itself.
    const frame = isAskedFor ? requestAnimationFrame(present) : undefined;
    if (!isAskedFor) void maybeShowPhotoGuide();
    // Kept for the cleanup, because React may have cleared the ref by the time the screen
    // unmounts.
    const sheet = infoSheet.current;
    return () => {
      isCancelled = true;
      if (frame !== undefined) cancelAnimationFrame(frame);
      sheet?.dismiss();
    };
  }, [isDue, isAskedFor, listingId, infoSheet]);
}

/**
 * Forms the footer of the gallery. It is left out once the images reach the limit, when the camera
 * sheet could take no more.
 */
const AddMorePhotos = ({ onPress }: { onPress(): void }) => (
  <Touchable onPress={onPress} style={styles.addMore}>
    <Icon name="plus" width={20} color="text-accent" />
    <Typography weight="semibold" color="text-accent">
      Add more photos
    </Typography>
  </Touchable>
);

/**
 * Takes the place of the gallery while there are no images, and opens the same camera sheet as the
 * footer.
 */
function EmptyGallery({ onAdd }: { onAdd(): void }) {
  return (
    <Card style={[styles.empty, useIsSmallScreen() && styles.compact]}>
      <Image source={require('@/assets/gallery/gallery.webp')} contentFit="contain" style={styles.picture} />
      <Typography weight="medium" color="secondary" style={styles.words}>
        Upload from gallery or take photos now
      </Typography>
      <Button size="sm" buttonStyle="capsule" leftIcon="plus" onPress={onAdd}>
        Add photos
      </Button>
    </Card>
  );
}

/**
 * The compact style changes the vertical padding alone, and has to follow the empty style in the
 * array to win over it.
 */
const styles = StyleSheet.create({
  addMore: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    borderRadius: radius.md,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors['accent-200'],
    backgroundColor: colors['accent-50'],
  },
  empty: { alignItems: 'center', gap: presets[3], paddingVertical: presets[5] },
  compact: { paddingVertical: presets[3] },
  picture: { width: '70%', maxWidth: 260, aspectRatio: 1.5 },
  words: { textAlign: 'center' },
});
