/*
 * Lays out the top strip of a sheet: a grab bar with a back arrow over its left edge. A press
 * force-closes the sheet through the caller's ref and does nothing while that ref is empty.
 */
import { colors, MIN_TARGET, Touchable } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type SheetHandle } from '@/components';
import { GrabBar } from '@/screens/App/memberships/purchase/GrabBar';

type Props = { sheetRef: RefObject<SheetHandle | null> };

export function LagunexPremiumStickyHeader({ sheetRef }: Props) {
  return (
    <View style={styles.row}>
      <GrabBar />
      <Touchable aria-label="Back" onPress={() => sheetRef.current?.forceClose()} style={styles.back}>
        <LagunexSvg icon="ArrowLeft" width={24} height={24} color={colors.white} />
      </Touchable>
    </View>
  );
}

/**
 * The arrow is positioned absolutely, so it takes no room in the row.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, justifyContent: 'center' },
  back: {
    position: 'absolute',
    left: 12,
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
