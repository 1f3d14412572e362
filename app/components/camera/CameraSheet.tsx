import { colors, presets, Touchable } from 'korvane';
import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { Icon } from '@/components/icon/Icon';
import type { IconKey } from '@/components/icon/icons';
import { handleImagePickerError } from '@/components/image/handleImagePickerError';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { Text } from '@/components/text/Text';
import { horizontalSpacing } from '@/components/theme/spacing';
import { imagePicker } from '@/platform/imagePicker';
import type { PickerOptions, Size } from '@/platform/imagePicker/types';
import { handleImage, type PickedPhoto } from './handleImage';
import { handleVideo, type PickedVideo } from './handleVideo';
import type { MediaFormat } from './mediaFormat';

export type CameraSheetProps = {
  /** The owner opens the sheet through it. The sheet closes itself after a pick. */
  forwardRef: RefObject<SheetHandle | null>;
  isModal?: boolean;
  /** "base64" by default. */
  format?: MediaFormat;
  /** Called once for each photo. */
  photoCallback?(...photo: PickedPhoto): void;
  cropping?: boolean;
  /** The owner's name. Android may end the app behind the camera, and `imagePicker.takeInterrupted` asks by it. */
  keptFor?: string;
  /** Larger photos are scaled down to cover it. Also the aspect of the crop. */
  limitSize?: Partial<Size>;
  /** The gallery offers several photos; of videos always one. */
  allowMultiple?: boolean;
  maxImageCount?: number;
  isVideoUploader?: boolean;
  videoCallback?(...video: PickedVideo): void;
};

const SNAP_POINTS = ['22%'];

/** Offers the camera and the gallery, for photos or for a video. */
export function CameraSheet(props: CameraSheetProps) {
  const { forwardRef, isModal, isVideoUploader } = props;
  const pick = useMediaPick(props);
  const [chosen, setChosen] = useState<Source>();
  // A phone needs seconds to prepare ten photos, and takes no other pick until then, also if the sheet was closed.
  const [choose, isPicking] = useSubmit((_isInFront, source: Source) => {
    setChosen(source);
    return pick(source);
  });
  const from = (source: Source) => ({
    isBusy: isPicking && chosen === source,
    disabled: isPicking,
    onPress: () => choose(source),
  });

  return (
    <BottomSheet
      forwardRef={forwardRef}
      isModal={isModal}
      snapPoints={SNAP_POINTS}
      backdropBehavior="close"
      accessibilityLabel={isVideoUploader ? 'Add a video' : 'Add a photo'}
    >
      <View style={styles.rows}>
        {isVideoUploader ? (
          <SourceRow icon="recordVideo" label="Record a video" {...from('camera')} />
        ) : (
          <>
            <SourceRow icon="takePhoto" label="Take a photo" {...from('camera')} />
            <View style={styles.separator} />
          </>
        )}
        <SourceRow icon="photoGallery" label="Upload from gallery" {...from('library')} />
      </View>
    </BottomSheet>
  );
}

type SourceRowProps = {
  icon: IconKey;
  label: string;
  isBusy: boolean;
  disabled: boolean;
  onPress(): void;
};

function SourceRow({ icon, label, isBusy, disabled, onPress }: SourceRowProps) {
  return (
    <Touchable
      testID={icon}
      pressedOpacity={0.5}
      disabled={disabled}
      aria-busy={isBusy}
      onPress={onPress}
      style={styles.row}
    >
      <Icon icon={icon} containerStyle={styles.icon} />
      <Text preset="p" weight="regular" style={styles.label}>
        {label}
      </Text>
      {isBusy && <ActivityIndicator color={colors['accent-500']} style={styles.spinner} />}
    </Touchable>
  );
}

const DELIVERY_STEP_MS = 10;

type Source = 'camera' | 'library';

const pickOne = (source: Source, options: PickerOptions) =>
  source === 'camera' ? imagePicker.openCamera(options) : imagePicker.openPicker(options);

/** Opens the camera or the gallery. The sheet closes once it has handed over what was picked. */
function useMediaPick({
  forwardRef,
  format = 'base64',
  photoCallback,
  cropping = false,
  keptFor,
  limitSize,
  allowMultiple,
  maxImageCount,
  isVideoUploader,
  videoCallback,
}: CameraSheetProps) {
  // An owner may number each photo by those that it already holds, so each one goes to its latest callback.
  const owner = useRef({ photoCallback, videoCallback });
  useLayoutEffect(() => {
    owner.current = { photoCallback, videoCallback };
  });

  // Not as base64: the picker would hold the text of all photos in full size. `handleImage` reads the small ones.
  const photoOptions: PickerOptions = { mediaType: 'photo', cropping, keptFor, ...limitSize };

  async function pickPhoto(source: Source) {
    const photo = await handleImage(await pickOne(source, photoOptions), format, limitSize);
    owner.current.photoCallback?.(...photo);
  }

  async function pickPhotos() {
    const maxFiles = maxImageCount === undefined ? undefined : Math.max(0, maxImageCount);
    const assets = await imagePicker.openPicker({ ...photoOptions, multiple: true, maxFiles });
    const photos = await Promise.all(
      assets.slice(0, maxFiles).map((asset) => handleImage(asset, format, limitSize)),
    );
    processImages(photos).catch(handleImagePickerError);
  }

  async function processImages(photos: PickedPhoto[]) {
    for (const [index, photo] of photos.entries()) {
      await new Promise((resolve) => setTimeout(resolve, DELIVERY_STEP_MS * index));
      owner.current.photoCallback?.(...photo);
    }
  }

  async function pickVideo(source: Source) {
    const video = await handleVideo(await pickOne(source, { mediaType: 'video', keptFor }), format);
    owner.current.videoCallback?.(...video);
  }

  function pick(source: Source) {
    if (isVideoUploader) return pickVideo(source);
    return allowMultiple && source === 'library' ? pickPhotos() : pickPhoto(source);
  }

  return async (source: Source) => {
    if (isVideoUploader && !videoCallback) return;
    await pick(source).then(() => forwardRef.current?.close(), handleImagePickerError);
  };
}

const styles = StyleSheet.create({
  rows: { flex: 1, justifyContent: 'center', paddingHorizontal: horizontalSpacing.large },
  // The sheet's height follows the screen's: on a short one the rows give way, down to a fingertip.
  row: {
    height: presets[7],
    minHeight: 44,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
  },
  icon: { flex: 1 },
  label: { flex: 9 },
  // Beside the columns, which would move otherwise.
  spinner: { position: 'absolute', right: 0 },
  separator: { height: 1, backgroundColor: colors['border-secondary'] },
});
