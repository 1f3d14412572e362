/*
 * Shows an account's picture over a placeholder and, when editing is allowed, lets the person
 * replace it. The picture and the small add button open the same camera sheet through its ref. The
 * sheet hands its result to a callback, which reports it to analytics and then passes it to the
 * parent. No photo is stored here, so a new picture shows only once the parent passes a new
 * `photoUrl`.
 */
import { Image } from 'expo-image';
import { colors, radius, shadows, Touchable, type TouchableProps } from 'korvane';
import { useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  Button,
  CameraSheet,
  LagunexSvg,
  moderateScale,
  type PhotoMetadata,
  type SheetHandle,
} from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getAuthId } from '@/domain/account/gate/authId';
import Placeholder from './profile-placeholder.svg';

/**
 * Kept outside the component, so that the sheet gets the same object at each render.
 */
const LIMIT = { width: 1024, height: 1024 };

type ProfilePhotoProps = TouchableProps & {
  photoUrl?: string | null;
  /**
   * When off, the picture is a disabled image, and neither the add button nor the camera sheet is
   * mounted.
   */
  allowEditing?: boolean;
  /** `image` is a data address. */
  onUpdatePhoto?(image: string, metadata: PhotoMetadata): void;
  /**
   * Goes on the picture's circle itself, while `style` goes on the outer frame.
   */
  errorStyle?: StyleProp<ViewStyle>;
};

/** The round picture of an account, centred in its column. */
export function ProfilePhoto({
  photoUrl,
  allowEditing = false,
  onUpdatePhoto,
  errorStyle,
  style,
  onLayout,
  ...rest
}: ProfilePhotoProps) {
  // Stays null while editing is off, since the sheet is then not mounted; hence the optional call
  // below.
  const cameraSheet = useRef<SheetHandle>(null);

  // The event goes out before the sheet opens, so it also counts attempts that end without a
  // photo.
  const choosePhoto = () => {
    SegmentService.client?.userAccountInitiatedAddPhoto({ authId: getAuthId() });
    Keyboard.dismiss();
    cameraSheet.current?.present();
  };

  const takePhoto = (image: string | null, metadata: PhotoMetadata) => {
    // Without an image nothing is reported and the parent is not called, so the present picture
    // stays.
    if (!image) return;
    // Sent before the parent gets the image, so it says nothing of whether the parent manages to
    // save it.
    SegmentService.client?.userAccountAddedPhotoSuccess({
      photoFileExtension: metadata.mime,
      photoFileSize: metadata.size,
      authId: getAuthId(),
    });
    onUpdatePhoto?.(image, metadata);
  };

  // `rest` comes after the defaults, so a caller can replace the label, the role or even
  // `onPress`; the add button keeps `choosePhoto` in any case.
  return (
    <View onLayout={onLayout} style={[styles.frame, style]}>
      <Touchable
        role={allowEditing ? 'button' : 'img'}
        aria-label="Profile picture"
        pressedOpacity={0.7}
        disabled={!allowEditing}
        onPress={choosePhoto}
        {...rest}
        style={styles.round}
      >
        <View aria-hidden style={[styles.picture, errorStyle]}>
          {/* The placeholder also shows while a photo loads, and when it cannot. */}
          <Placeholder width="100%" height="100%" />
          {!!photoUrl && (
            <Image source={{ uri: photoUrl }} transition={150} style={StyleSheet.absoluteFill} />
          )}
        </View>
      </Touchable>
      {allowEditing && (
        <>
          <Button
            preset="fab"
            testID="profileAddButton"
            aria-label={photoUrl ? 'Change picture' : 'Add a picture'}
            onPress={choosePhoto}
            style={styles.add}
          >
            <LagunexSvg icon="Add" width={22} height={22} color={colors['accent-500']} />
          </Button>
          <CameraSheet
            forwardRef={cameraSheet}
            isModal
            cropping
            limitSize={LIMIT}
            photoCallback={takePhoto}
          />
        </>
      )}
    </View>
  );
}

const SIZE = moderateScale(150);

const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  round: { borderRadius: radius.full },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
  add: {
    position: 'absolute',
    top: -moderateScale(10),
    right: 0,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
