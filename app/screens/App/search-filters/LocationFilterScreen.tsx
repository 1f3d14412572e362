/*
 * Wraps the location picker in a full screen with its own status bar and header. The picker gets
 * the route's `onSearch` and the navigator's `goBack`, so it can report a place and close the
 * screen itself; the close button leaves without calling `onSearch`.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ScreenStatusBar } from '@/components';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import type { ScreenProps } from '@/core/navigation/routes';
import { LocationFilter } from '@/domain/places/picker/LocationFilter';

/**
 * Merges this route into the `RootRoutes` interface of the routes module, which lets
 * `ScreenProps<'LocationFilter'>` below know its params. The module path has to match, or the
 * entry would not reach that interface.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * The route may be opened without params, hence `route.params?.onSearch` below.
     */
    LocationFilter: { onSearch?: (address: string, latitude: number, longitude: number) => void } | undefined;
  }
}

export function LocationFilterScreen({ route, navigation }: ScreenProps<'LocationFilter'>) {
  // The header is drawn here, so the screen itself has to keep it below the status bar.
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScreenStatusBar barStyle="dark-content" />
      <View style={styles.header}>
        <Touchable aria-label="Close" onPress={navigation.goBack} style={styles.end}>
          <NavGlyph name="close" />
        </Touchable>
        <Text role="heading" preset="headline" style={styles.title}>
          Select location
        </Text>
        <View style={styles.end} />
      </View>
      <View style={styles.panel}>
        <LocationFilter goBack={navigation.goBack} onSearch={route.params?.onSearch} />
      </View>
    </View>
  );
}

/**
 * `end` sizes both the close button and the empty view across from it; with equal ends, the title
 * stays in the middle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['accent-50'] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: horizontalSpacing.midLarge - 4,
  },
  end: { width: MIN_TARGET, height: MIN_TARGET, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center' },
  panel: {
    flex: 1,
    paddingTop: presets[3],
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
});
