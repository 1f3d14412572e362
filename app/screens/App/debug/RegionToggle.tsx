import { colors, radius } from 'korvane';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocaleStore } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import { DebugRow } from './DebugRow';
import { LagunexDebugContext } from './LagunexDebugContext';

const OFFERED = [Region.AU, Region.CA, Region.US];

export function RegionToggle() {
  const { close } = use(LagunexDebugContext);
  const current = useLocaleStore((state) => state.region);
  const setRegion = useLocaleStore((state) => state.setRegion);

  const choose = (region: Region) => {
    if (region === current) return;
    // Navigation starts anew, and would take the back button from a menu left open.
    close();
    setRegion(region);
  };

  return (
    <View role="radiogroup" aria-label="Active Region">
      {OFFERED.map((region) => (
        <DebugRow
          key={region}
          role="radio"
          aria-checked={region === current}
          label={region}
          mark={<View style={[styles.mark, region === current && styles.chosen]} />}
          onPress={() => choose(region)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 22,
    height: 22,
    borderRadius: radius.full,
    borderWidth: 2,
    borderColor: colors['neutralLight-600'],
    backgroundColor: colors.white,
  },
  chosen: { borderWidth: 7, borderColor: colors['border-accent'] },
});
