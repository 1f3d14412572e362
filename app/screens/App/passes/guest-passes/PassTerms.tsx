import { presets, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, LagunexSvg, type SheetHandle } from '@/components';
import { PassAmenitiesSheet } from '@/domain/passes/amenities/PassAmenitiesSheet';
import { PassSetupStep } from '@/domain/passes/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { ListingPassPill } from '@/domain/passes/pills/ListingPassPill';
import { usePassPills } from '@/domain/passes/pills/usePassPills';

const TITLE = 'When can you book for free';

/** What a guest gets with a pass, at once or after a press. */
export function PassTerms({ pass, isFolded }: { pass: HostPassV2; isFolded: boolean }) {
  const [isOpened, setIsOpened] = useState(false);
  const isOpen = isOpened || !isFolded;
  const amenitiesSheet = useRef<SheetHandle>(null);
  const amenities = pass.passAmenityNames ?? [];
  const pills = usePassPills({
    currentStep: PassSetupStep.None,
    isEdit: true,
    mode: 'guest',
    skipEmpty: true,
    pass,
    amenities,
  });
  const title = (
    <Text preset="subheadline" weight="bold">
      {TITLE}
    </Text>
  );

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
          {pills.map((pill) => (
            <ListingPassPill
              key={pill.text}
              pill={pill}
              includedAmenityCount={amenities.length}
              onPresentAmenitiesSheet={() => amenitiesSheet.current?.present()}
            />
          ))}
        </View>
      )}
      <CustomSheet
        isModal
        sheetRef={amenitiesSheet}
        accessibilityLabel="Amenities included with Pass"
        snapPoints={['75%']}
        handleComponent={null}
      >
        <PassAmenitiesSheet
          listingId={pass.listingId}
          passAmenities={pass.passAmenities}
          includeFree
          hidePrice
        />
      </CustomSheet>
    </View>
  );
}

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
