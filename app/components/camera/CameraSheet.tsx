import { colors, presets, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import type { IconKey } from '@/components/icon/icons';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Text } from '@/components/text/Text';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { CameraSheetProps } from './CameraSheetProps';
import { useMediaPick } from './useMediaPick';

const SNAP_POINTS = ['22%'];

/** Offers the camera and the gallery, for photos or for a video. */
export function CameraSheet(props: CameraSheetProps) {
  const { forwardRef, isModal, isVideoUploader } = props;
  const pick = useMediaPick(props);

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
          <SourceRow icon="recordVideo" label="Record a video" onPress={() => pick('camera')} />
        ) : (
          <>
            <SourceRow icon="takePhoto" label="Take a photo" onPress={() => pick('camera')} />
            <View style={styles.separator} />
          </>
        )}
        <SourceRow icon="photoGallery" label="Upload from gallery" onPress={() => pick('library')} />
      </View>
    </BottomSheet>
  );
}

function SourceRow({ icon, label, onPress }: { icon: IconKey; label: string; onPress(): void }) {
  return (
    <Touchable testID={icon} pressedOpacity={0.5} onPress={onPress} style={styles.row}>
      <Icon icon={icon} containerStyle={styles.icon} />
      <Text preset="p" weight="regular" style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );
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
  separator: { height: 1, backgroundColor: colors['border-secondary'] },
});
