import { Button, colors, HorizontalScroll, presets, radius, TextInput, Typography } from 'korvane';
import { useDeferredValue, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { Header } from '@/components/frames/plain/Header';
import type { Exhibit } from './Exhibit';
import { SHELVES, type ShelfName } from './shelves';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Gallery: undefined;
  }
}

const SHELF_NAMES = Object.keys(SHELVES) as ShelfName[];
const EXHIBITS = Object.values(SHELVES).flat();

/** Every shared component in every variant and state. A new one gets an exhibit on its shelf. */
export function GalleryScreen() {
  const insets = useSafeAreaInsets();
  const [shelf, setShelf] = useState<ShelfName>('Foundations');
  const [typed, setTyped] = useState('');
  // One letter finds nearly everything, and drawing that must not hold up the next.
  const search = useDeferredValue(typed.trim());
  const exhibits = search ? findExhibits(EXHIBITS, search) : SHELVES[shelf];

  const openShelf = (name: ShelfName) => {
    setTyped('');
    setShelf(name);
  };

  return (
    <KeyboardAvoider enabled style={[styles.screen, { paddingTop: insets.top }]}>
      <View style={styles.top}>
        <Header title="Gallery" inlineTitle />
        <TextInput
          icon="magnifying-glass"
          accessibilityLabel="Find a component"
          placeholder="Find a component"
          autoCapitalize="none"
          autoCorrect={false}
          value={typed}
          onChangeText={setTyped}
          containerStyle={styles.search}
        />
        <HorizontalScroll role="tablist" contentContainerStyle={styles.tabs}>
          {SHELF_NAMES.map((name) => {
            const isOpen = !search && name === shelf;
            return (
              <Button
                key={name}
                role="tab"
                aria-selected={isOpen}
                size="xs"
                buttonStyle="capsule"
                variant={isOpen ? 'primary' : 'secondary'}
                onPress={() => openShelf(name)}
              >
                {name}
              </Button>
            );
          })}
        </HorizontalScroll>
      </View>
      <ScrollView
        key={search ? 'search' : shelf}
        testID="gallery"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: insets.bottom }}
      >
        {exhibits.map((exhibit) => (
          <ExhibitView key={`${exhibit.from} ${exhibit.name}`} {...exhibit} />
        ))}
        {exhibits.length === 0 && (
          <Typography color="text-secondary" style={styles.nothing}>
            Nothing here goes by “{search}”.
          </Typography>
        )}
      </ScrollView>
    </KeyboardAvoider>
  );
}

/** The exhibits that know every word of the search, those that bear one in their name first. */
function findExhibits(exhibits: Exhibit[], search: string): Exhibit[] {
  const words = search.toLowerCase().split(/\s+/);
  const hasEveryWord = (text: string) => words.every((word) => text.toLowerCase().includes(word));

  const byName = exhibits.filter(({ name }) => hasEveryWord(name));
  const byUse = exhibits.filter(({ name, use }) => !hasEveryWord(name) && hasEveryWord(`${name} ${use}`));
  return [...byName, ...byUse];
}

function ExhibitView({ name, from = 'korvane', use, Demo }: Exhibit) {
  return (
    <View testID={`exhibit-${name}`} style={styles.exhibit}>
      <View>
        <Typography role="heading" variant="title" size="sm">
          {name}
        </Typography>
        <Typography size="xs" weight="semibold" color="text-accent" selectable>
          {from}
        </Typography>
        <Typography size="sm" color="text-secondary">
          {use}
        </Typography>
      </View>
      <Demo />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  top: { borderBottomWidth: 1, borderColor: colors['border-secondary'] },
  search: {
    marginTop: presets[2],
    marginHorizontal: presets[3],
    paddingHorizontal: presets[3],
    paddingVertical: 0,
    height: 44,
    borderRadius: radius.full,
  },
  tabs: { gap: presets[2], paddingHorizontal: presets[3], paddingVertical: 12 },
  nothing: { padding: presets[5], textAlign: 'center' },
  exhibit: {
    gap: presets[3],
    paddingHorizontal: presets[3],
    paddingVertical: presets[4],
    borderBottomWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
