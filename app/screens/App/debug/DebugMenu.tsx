import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text } from 'korvane';
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { DebugRow } from './DebugRow';
import { DebugSection } from './DebugSection';
import { ErrorTestPanel } from './ErrorTestPanel';
import { LagunexDebugContext } from './LagunexDebugContext';
import { RegionToggle } from './RegionToggle';
import { StorageRow } from './StorageRow';

const SNAP_POINTS = ['90%'];

export function DebugMenu() {
  const tools = use(LagunexDebugContext);
  const { ref, storageKeys, removeStorageKey, refresh, close } = tools;

  useEffect(() => ref?.current?.present(), [ref]);

  const removeAll = () => {
    for (const key of storageKeys) removeStorageKey(key);
  };

  const openScreen = (route: 'LagunexDebug' | 'Gallery') => {
    close();
    RootNavigation.navigate(route);
  };

  return (
    <BottomSheet
      isModal
      forwardRef={ref ?? null}
      snapPoints={SNAP_POINTS}
      accessibilityLabel="Debug menu"
      wavePreset="waveOnly"
      backdropBehavior="close"
      onChange={refresh}
    >
      {/* The sheet is drawn by the app's outermost host, outside the tools' provider. */}
      <LagunexDebugContext value={tools}>
        <BottomSheetScrollView contentContainerStyle={styles.sections}>
          <DebugSection title="Storage keys (touch to remove all)" onTitlePress={removeAll}>
            {storageKeys.map((key, index) => (
              <StorageRow key={key} storageKey={key} noMargin={index === storageKeys.length - 1} />
            ))}
            {storageKeys.length === 0 && (
              <Text color="secondary" style={styles.empty}>
                Nothing is stored.
              </Text>
            )}
          </DebugSection>
          <DebugSection title="Active Region">
            <RegionToggle />
          </DebugSection>
          <DebugSection title="Other Tools">
            <DebugRow icon="duckie" label="Lagunex Debug" onPress={() => openScreen('LagunexDebug')} />
            <DebugRow icon="images" label="Gallery" onPress={() => openScreen('Gallery')} />
            <DebugRow icon="seal-warning" label="Simulate Crash" onPress={simulateCrash} />
          </DebugSection>
          <DebugSection title="Error Handling Tests">
            <ErrorTestPanel />
          </DebugSection>
        </BottomSheetScrollView>
      </LagunexDebugContext>
      <View style={styles.footer}>
        <Button text="Okay" onPress={close} />
      </View>
    </BottomSheet>
  );
}

const simulateCrash = () => (({}) as { missingOperation(): void }).missingOperation();

const styles = StyleSheet.create({
  sections: { gap: presets[2], padding: presets[3], paddingBottom: presets[4] },
  empty: { padding: presets[3] },
  footer: { padding: presets[3], borderTopWidth: 1, borderColor: colors['border-tertiary'] },
});
