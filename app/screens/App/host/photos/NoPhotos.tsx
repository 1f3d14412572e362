import { Image } from 'expo-image';
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';

/** Shown while there are no photos. The button is disabled without a listing. */
export function NoPhotos({ onAdd }: { onAdd?(): void }) {
  // On a short phone, the picture would push the button out of sight.
  const hasRoom = useScreenHeight() > 700;

  return (
    <View style={styles.body}>
      {hasRoom && (
        <Image
          source={require('@/assets/gallery/gallery.webp')}
          contentFit="contain"
          style={styles.picture}
        />
      )}
      <Button
        preset="fullWidthInverseBlack"
        testID="addPhotosButton"
        text="Add photos"
        disabled={!onAdd}
        onPress={onAdd}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  picture: { alignSelf: 'center', width: '70%', maxWidth: 260, aspectRatio: 1.5 },
});
