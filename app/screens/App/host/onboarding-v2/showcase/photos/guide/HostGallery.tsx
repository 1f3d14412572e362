/*
 * Puts a heading above a grid of pictures, or renders nothing if there are none.
 */
import { presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ImageGrid, type Pictures, toList } from './ImageGrid';

export function HostGallery({ title, gallery }: { title: string; gallery: Pictures }) {
  // Made into a list here, before ImageGrid does the same, because the heading has to go too when
  // the list is empty.
  const images = toList(gallery);
  if (images.length === 0) return null;

  return (
    <View style={styles.gallery}>
      <Typography size="sm" weight="semibold">
        {title}
      </Typography>
      <ImageGrid images={images} />
    </View>
  );
}

const styles = StyleSheet.create({ gallery: { gap: presets[2] } });
