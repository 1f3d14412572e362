import { colors, HorizontalScroll, presets, Touchable, Typography } from 'korvane';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header } from '@/components/layout/Header';
import { ExhibitView } from './ExhibitView';
import { SHELVES, type ShelfName } from './shelves';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Gallery: undefined;
  }
}

const SHELF_NAMES = Object.keys(SHELVES) as ShelfName[];

export function GalleryScreen() {
  const insets = useSafeAreaInsets();
  const [shelf, setShelf] = useState<ShelfName>('Foundations');

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <Header title="Gallery" inlineTitle />
      <HorizontalScroll role="tablist" contentContainerStyle={styles.tabs}>
        {SHELF_NAMES.map((name) => (
          <Touchable key={name} role="tab" aria-selected={name === shelf} onPress={() => setShelf(name)}>
            <Typography>{name}</Typography>
          </Touchable>
        ))}
      </HorizontalScroll>
      <ScrollView key={shelf} testID="gallery" keyboardShouldPersistTaps="handled">
        {SHELVES[shelf].map((exhibit) => (
          <ExhibitView key={exhibit.name} {...exhibit} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  tabs: { gap: presets[2], padding: presets[3] },
});
