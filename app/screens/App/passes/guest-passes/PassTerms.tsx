/*
 * Shows the terms of one pass as a title with pills beneath it. When folded, the title is a button
 * that opens and closes the pills; otherwise the title is plain and the pills stand open. The
 * pills can present the sheet of amenities, through a ref held here.
 */
import { presets, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type SheetHandle } from '@/components';
import { IncludedAmenitiesSheet } from '@/domain/passes/amenities/IncludedAmenitiesSheet';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { GuestPassPills } from '@/domain/passes/pills/GuestPassPills';

const TITLE = 'When can you book for free';

/** What a guest gets with a pass, at once or after a press. */
export function PassTerms({ pass, isFolded }: { pass: HostPassV2; isFolded: boolean }) {
  const [isOpened, setIsOpened] = useState(false);
  // With `isFolded` false this is true whatever `isOpened` holds, so the terms spread out by
  // themselves if the list shrinks and its cards stop folding.
  const isOpen = isOpened || !isFolded;
  const amenitiesSheet = useRef<SheetHandle>(null);
  const title = (
    <Text preset="subheadline" weight="bold">
      {TITLE}
    </Text>
  );

  // The amenities sheet is mounted outside the fold, so closing the pills does not unmount it.
  return (
    <View style={styles.terms}>
      {isFolded ? (
        <Touchable
          drawnHeight={LINE}
          aria-expanded={isOpen}
          onPress={() => setIsOpened(!isOpened)}
          style={styles.fold}
        >
          {title}
          <View style={isOpen && styles.turned}>
            <LagunexSvg icon="ChevronDown" />
          </View>
        </Touchable>
      ) : (
        title
      )}
      {isOpen && (
        <View style={styles.pills}>
          <GuestPassPills
            pass={pass}
            amenities={pass.passAmenityNames ?? []}
            onPresentAmenitiesSheet={() => amenitiesSheet.current?.present()}
          />
        </View>
      )}
      <IncludedAmenitiesSheet sheetRef={amenitiesSheet} pass={pass} />
    </View>
  );
}

/**
 * Must stay above `styles`, which reads it while the module loads.
 */
const LINE = 24;

const styles = StyleSheet.create({
  terms: { gap: presets[3] },
  fold: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: LINE,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  pills: { gap: presets[2] },
});
