/*
 * Shows the profile photo and lets it be replaced or removed. A press opens an alert, whose entry
 * for a new photo opens the bottom sheet, and the sheet's two buttons run the picker with the same
 * options. Each result leaves through onChange as a complete DraftPhoto, so the component keeps no
 * photo of its own.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Helpers, handleImagePickerError, LagunexSvg, toDataAddress } from '@/components';
import { imagePicker } from '@/platform/imagePicker';
import type { PickerOptions } from '@/platform/imagePicker/types';
import { systemAlert } from '@/platform/systemAlert';
import { CameraBottomSheet, type CameraBottomSheetHandle } from './CameraBottomSheet';
import type { DraftPhoto } from './profileDraft';

/**
 * The base64 data is asked for because a new photo travels as a data address and not as a file
 * path.
 */
const PHOTO_OPTIONS: PickerOptions = {
  width: 300,
  height: 400,
  cropping: true,
  includeBase64: true,
  mediaType: 'photo',
};

type Props = { photo: DraftPhoto; onChange(photo: DraftPhoto): void };

export function PhotoEditor({ photo, onChange }: Props) {
  const sheet = useRef<CameraBottomSheetHandle>(null);

  // The flag goes along with the empty address, so that a removed photo differs from one that was
  // never there: both have "" as image, but only the removed one has isModify set.
  const removeProfileImage = () => onChange({ image: '', imageSource: '', isModify: true });
  const openCameraBottomSheet = () => sheet.current?.open();

  // The removal is offered only if the draft holds a photo; with an empty image the alert has just
  // the entries for a new photo and for cancelling.
  function showProfileImageAlert() {
    Keyboard.dismiss();
    systemAlert.show(
      'Change Profile Photo',
      '',
      [
        ...(photo.image ? [{ text: 'Remove Profile Photo', onPress: removeProfileImage }] : []),
        { text: 'New Profile Photo', onPress: openCameraBottomSheet },
        { text: 'Cancel', style: 'cancel' },
      ],
      { cancelable: true },
    );
  }

  // The source is also the name of the method called on imagePicker, so a further source must
  // exist there under the same name. onChange runs only after the conversion: if picking or
  // converting throws, the draft keeps its photo and the sheet stays open.
  async function showImagePicker(source: 'openCamera' | 'openPicker') {
    try {
      const picture = await imagePicker[source](PHOTO_OPTIONS);
      onChange({ image: await toDataAddress(picture), imageSource: picture.path, isModify: true });
      sheet.current?.close();
    } catch (error) {
      handleImagePickerError(error);
    }
  }

  return (
    <View>
      <Touchable onPress={showProfileImageAlert} style={styles.row}>
        <View aria-hidden style={styles.avatar}>
          <Image
            source={Helpers.getAvatar(photo.imageSource)}
            contentFit="cover"
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.strip}>
            <LagunexSvg icon="CameraSmall" width={13} height={11} color={colors.white} />
          </View>
        </View>
        <Text preset="headline" weight="bold" color="blue" style={styles.link}>
          Edit profile picture
        </Text>
      </Touchable>
      <CameraBottomSheet
        ref={sheet}
        openCamera={() => showImagePicker('openCamera')}
        openPicker={() => showImagePicker('openPicker')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  avatar: {
    width: 70,
    height: 70,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  strip: {
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['blackAlpha-30'],
  },
  link: { flex: 1 },
});
