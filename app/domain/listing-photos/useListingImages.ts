import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { handleImage, type PhotoMetadata } from '@/components/camera/handleImage';
import { handleImagePickerError } from '@/components/image/handleImagePickerError';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { safeAddImgixParams } from '@/components/utils/safeAddImgixParams';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { imagePicker } from '@/platform/imagePicker';
import { type ImagesUpdate, imagesOf, listingImagesStore, useImagesOf } from './listingImagesStore';
import { MAX_IMAGES_TOAST_MESSAGE } from './listingMedia';
import {
  addPhoto,
  type EditedListing,
  loadPhotos,
  removePhoto,
  renewPhotos,
  retryPhoto,
  settleUploads,
} from './photoSync';
import { usePhotoScores } from './usePhotoScores';

const IMAGE_LIMIT = 50;

type Options = {
  /** Nothing is loaded while there is none. */
  listingId: string | number | undefined;
  fromOnboarding?: boolean;
  /** The size in which stored photos are asked for. */
  itemHeight?: number;
  itemWidth?: number;
  /** Called after each photo that the server has taken. */
  onImageSuccess?(): void;
  /** Called after each photo that the server has removed. */
  onImageRemoved?(): void;
};

type Load = { listingId: Options['listingId']; isDone: boolean };

/** The photos of a listing while its host adds, orders and removes them. The owner saves their order itself. */
export function useListingImages({
  listingId,
  fromOnboarding = false,
  itemHeight,
  itemWidth,
  onImageSuccess,
  onImageRemoved,
}: Options) {
  const { width } = useWindowDimensions();
  const size = `h=${itemHeight ?? 0.285 * width}&w=${itemWidth ?? 0.432 * width}`;
  const images = useImagesOf(listingId);
  const photoScores = usePhotoScores(listingId, images);
  const cameraSheetRef = useRef<SheetHandle>(null);
  const [load, setLoad] = useState<Load>();
  const outcome = load?.listingId === listingId ? load : undefined;

  const mapListingPhotoUrl = (url: string) => safeAddImgixParams(url, `${size}&fit=crop`);
  const listing: EditedListing | undefined =
    listingId === undefined
      ? undefined
      : {
          listingId,
          fromOnboarding,
          onImageSuccess,
          onImageRemoved,
          mapUrl: mapListingPhotoUrl,
        };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another size asks for nothing anew
  useEffect(() => {
    if (!listing || outcome) return;
    let isGone = false;
    void loadPhotos(listing).then((isDone) => {
      if (isGone) return;
      setLoad({ listingId, isDone });
      // Only after the stored photos have loaded: the first photo of a listing becomes its cover.
      if (isDone) addInterrupted().catch(handleImagePickerError);
    });
    return () => {
      isGone = true;
    };
  }, [listingId, outcome]);

  // They may have been sorted elsewhere, which counts until the host does so here.
  const sortedId = useRef<Options['listingId']>(undefined);
  useOnReturn(() => {
    if (listing && outcome?.isDone) void loadPhotos(listing, () => sortedId.current === listingId);
  });

  function cameraSheetCallback(uri: string | null, { mime, error }: PhotoMetadata) {
    if (error) showToast({ type: ToastTypes.ERROR, text1: error });
    else if (listing && uri) addPhoto(listing, uri, mime);
  }

  const keptFor = `listing ${listingId}`;

  /** What the host took or picked when Android ended the app. */
  async function addInterrupted() {
    for (const photo of await imagePicker.takeInterrupted(keptFor)) {
      cameraSheetCallback(...(await handleImage(photo, 'file')));
    }
  }

  /** Offers the camera and the gallery. Before the others are known, a photo would become the listing's cover. */
  function openCameraSheet() {
    if (!outcome?.isDone) return;
    if (images.length < IMAGE_LIMIT) cameraSheetRef.current?.present();
    else showError(MAX_IMAGES_TOAST_MESSAGE);
  }

  /** Runs with the photo that was drawn at a position, as it is by now. */
  const at = (run: typeof removePhoto | typeof retryPhoto) => (position: number) => {
    const image = imagesOf(listingId).find(({ id }) => id === images[position]?.id);
    if (listing && image) void run(listing, image);
  };

  return {
    images,
    setImages(update: ImagesUpdate) {
      if (listingId === undefined) return;
      sortedId.current = listingId;
      listingImagesStore.getState().change(listingId, update);
    },
    loadingImages: listingId !== undefined && !outcome,
    /** Nothing may be saved then: the order would lack what was not loaded. */
    hasFailedToLoad: outcome?.isDone === false,
    reloadImages: () => setLoad(undefined),
    renewImages: () => listing && void renewPhotos(listing),
    /** Before an order is saved. */
    settleUploads: async () => !listing || settleUploads(listing),
    imageLimit: IMAGE_LIMIT,
    cameraSheetRef,
    openCameraSheet,
    cameraSheetCallback,
    /** For the camera sheet. */
    keptFor,
    showImageUploader: () => cameraSheetRef.current?.expand(),
    closeImageUploader: () => cameraSheetRef.current?.close(),
    removeImage: at(removePhoto),
    retryUpload: at(retryPhoto),
    photoScores,
  };
}
