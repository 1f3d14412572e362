/*
 * Lays out pictures in one of three ways, depending on how many addresses it is given. The input
 * is first made into a list by toList, so one address and a list of one look the same. Each
 * address must pass isValidImageUri before it is rendered.
 */
import { presets, radius } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isValidImageUri } from '@/components/image/isValidImageUri';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { mouseDragProps } from '@/components/list/mouseDragProps';

export type Pictures = string | readonly string[] | null | undefined;

/** One picture fills the width, two form a scrolling strip, and more stand in two columns. */
export function ImageGrid({ images }: { images: Pictures }) {
  const addresses = toList(images);
  if (addresses.length < 2) {
    const [only] = addresses;
    if (!isValidImageUri(only, 'PhotoGuideSheet.single')) return null;
    return <ResponsiveImage source={only} containerStyle={styles.single} />;
  }

  // Invalid addresses are dropped, but the layout goes by the count before that: three addresses
  // with one invalid still make a grid of two cells, not a strip. The addresses are also the React
  // keys, so they should differ from one another.
  const shown = addresses.filter((address) => isValidImageUri(address, 'PhotoGuideSheet.gallery'));
  const isStrip = addresses.length === 2;
  const pictures = shown.map((address) => (
    <ResponsiveImage key={address} source={address} containerStyle={isStrip ? styles.inStrip : styles.cell} />
  ));
  if (!isStrip) return <View style={styles.grid}>{pictures}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      {...mouseDragProps}
    >
      {pictures}
    </ScrollView>
  );
}

/** The server sends one URL, several or none. */
export function toList(value: Pictures): readonly string[] {
  if (!value) return [];
  return typeof value === 'string' ? [value] : value;
}

/**
 * Two cells of 48% leave 4% for the space between the columns: in a grid 300 wide, 144 each and 12
 * between them.
 */
const styles = StyleSheet.create({
  single: { width: '100%', height: 180, borderRadius: radius.md, overflow: 'hidden' },
  strip: { gap: presets[2] },
  inStrip: { width: 160, height: 120, borderRadius: radius.sm, overflow: 'hidden' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: presets[2] },
  cell: { width: '48%', height: 160, borderRadius: radius.md, overflow: 'hidden' },
});
