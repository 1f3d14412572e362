/*
 * Draws the card that invites the host to add a first photo, and leaves the adding to the caller.
 */
import { Image } from 'expo-image';
import { Button, Card, presets, Typography } from 'korvane';
import { StyleSheet } from 'react-native';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';

export function EmptyGallery({ onAdd }: { onAdd(): void }) {
  // On larger screens the second entry is false, which React Native skips. Otherwise the compact
  // padding wins by coming last.
  return (
    <Card style={[styles.card, useIsSmallScreen() && styles.compact]}>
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
 * The width is capped at 260, which at a ratio of 1.5 limits the picture to about 173 in height.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: presets[3], paddingVertical: presets[5] },
  compact: { paddingVertical: presets[3] },
  picture: { width: '70%', maxWidth: 260, aspectRatio: 1.5 },
  words: { textAlign: 'center' },
});
