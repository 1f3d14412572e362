import { colors, presets } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CameraSheet } from '@/components/camera/CameraSheet';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { showError } from '@/core/toast/showError';

type Props = {
  /** Stored ones by their address, new ones as data addresses. */
  photos: readonly string[];
  /** Called once for each photo, in their order. */
  onAdd(photo: string): void;
  /** Means every copy of it. */
  onRemove(photo: string): void;
  /** Under the photos. */
  drawAddButton(openCamera: () => void): ReactNode;
};

/** All photos are sent with each save, so new ones are no larger than what fills a phone's screen sharply. */
const SENT_SIZE = { width: 1440, height: 1440 };

/** The photos of the way in, to add to and to remove from. */
export function AccessPhotoGrid({ photos, onAdd, onRemove, drawAddButton }: Props) {
  const cameraBottomSheet = useRef<SheetHandle>(null);

  return (
    <>
      {photos.length > 0 && (
        <View style={styles.grid}>
          {withKeys(photos).map(({ key, photo }, index) => (
            <View key={key} style={styles.cell}>
              <ResponsiveImageV2
                source={photo}
                accessibilityLabel={`Photo ${index + 1} of ${photos.length}`}
                containerStyle={styles.photo}
              />
              <Button
                preset="smallFab"
                accessibilityLabel={`Remove photo ${index + 1}`}
                onPress={() => onRemove(photo)}
                style={styles.remove}
              >
                <OutlineGlyphIcon name="close" size={14} color={colors['text-primary']} />
              </Button>
            </View>
          ))}
        </View>
      )}
      {drawAddButton(() => cameraBottomSheet.current?.present())}
      <CameraSheet
        isModal
        allowMultiple
        forwardRef={cameraBottomSheet}
        limitSize={SENT_SIZE}
        photoCallback={(photo, { error }) => {
          if (photo) onAdd(photo);
          else if (error) showError(error);
        }}
      />
    </>
  );
}

const TAIL = 60;

/** A photo may be there twice, and keeps its picture when another goes. The end of its address tells it apart. */
function withKeys(photos: readonly string[]) {
  const copies = new Map<string, number>();
  return photos.map((photo) => {
    const tail = photo.slice(-TAIL);
    const copy = (copies.get(tail) ?? 0) + 1;
    copies.set(tail, copy);
    return { key: `${tail} ${copy}`, photo };
  });
}

const HALF_GAP = presets[1];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -HALF_GAP },
  cell: { width: `${100 / 3}%`, padding: HALF_GAP },
  photo: { aspectRatio: 4 / 5, borderRadius: 10, backgroundColor: colors['accent-50'] },
  remove: { position: 'absolute', top: HALF_GAP + presets[1], left: HALF_GAP + presets[1] },
});
