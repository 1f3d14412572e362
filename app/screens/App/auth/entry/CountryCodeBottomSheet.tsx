/*
 * Lists the countries with their calling codes in a modal sheet and hands the code of a pressed
 * row to `onSelect`. The choice is not kept here: the caller passes it back as `selected`. A press
 * on a row does not close the sheet by itself, so that is up to the caller, who holds the ref.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text, Touchable } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, LagunexSvg, type SheetHandle, useSnapPoints } from '@/components';
import { PhoneCodes } from '@/core/localization/regionTables';

const TITLE = 'Select country code';

/**
 * `selected` is compared with the table's keys as text, so it must be bare digits: '61' marks a
 * row, '+61' none.
 */
type Props = { ref: Ref<SheetHandle>; selected: string; onSelect(code: string): void; onClose?(): void };

export function CountryCodeBottomSheet({ ref, selected, onSelect, onClose }: Props) {
  const snapPoints = useSnapPoints(30, 240);
  // Keeps only keys made of digits: '61' passes, 'AU' would not. JavaScript lists such
  // whole-number keys in ascending order, so the rows follow the code and not the country's name.
  const countries = Object.entries(PhoneCodes).filter(([code]) => /^\d+$/.test(code));

  return (
    <BottomSheet
      isModal
      forwardRef={ref}
      snapPoints={snapPoints}
      enablePanDownToClose
      backdropBehavior="close"
      accessibilityLabel={TITLE}
      onClose={onClose}
    >
      <BottomSheetScrollView>
        <Text role="heading" preset="title-4" style={styles.title}>
          {TITLE}
        </Text>
        {countries.map(([code, { countryName }], index) => (
          <View key={code} style={index > 0 && styles.divided}>
            <Touchable
              aria-current={code === selected}
              accessibilityState={{ selected: code === selected }}
              onPress={() => onSelect(code)}
              style={[styles.row, code === selected && styles.selected]}
            >
              <Text weight={code === selected ? 'bold' : 'regular'} style={styles.name}>
                {countryName} (+{code})
              </Text>
              {code === selected && (
                <LagunexSvg icon="CheckBold" width={18} height={18} color={colors['accent-500']} />
              )}
            </Touchable>
          </View>
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

/**
 * `name` takes the free width, which pushes the check mark to the end of the row.
 */
const styles = StyleSheet.create({
  title: { marginTop: presets[4], marginBottom: presets[2], marginHorizontal: presets[4] },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', paddingHorizontal: presets[4] },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-tertiary'] },
  selected: { backgroundColor: colors['gray-3'] },
  name: { flex: 1 },
});
