/*
 * Shows the pricing methods as a group of radio cards in a bottom sheet. A press on a card only
 * moves the local choice; the footer button hands that choice to onConfirm. The caller supplies
 * the methods, opens the sheet through forwardRef and dismisses it after either callback.
 */
import { managePricing, presets } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { PricingScheme } from '@/core/enums/listing';
import { OptionCard } from '@/domain/hosting/OptionCard';
import { EditorSheetHeader } from '@/domain/listing-editors/EditorSheetHeader';
import { SettingSheet } from '@/domain/listing-settings/controls/sheets/SettingSheet';
import { SettingSheetButton } from '@/domain/listing-settings/controls/sheets/SettingSheetButton';
import type { PricingMethod } from './pricingMethods';

type ChoiceProps = {
  methods: readonly PricingMethod[];
  /** Selected each time the sheet opens. */
  selectedMethod: PricingScheme;
  /**
   * Called from the header. The choice made so far is not reported, so the caller's scheme stays
   * as it was.
   */
  closeBottomSheet(): void;
  /** The caller dismisses the sheet. */
  onConfirm(method: PricingScheme): void;
};

const { title, cta } = managePricing.changeModal;
const FRAME_HEIGHT = 178;
/**
 * Added once per method to the frame's height, so the sheet grows with the list: three methods
 * give 178 + 120 * 3 = 538. Adjust both constants when the header, the footer or the cards change
 * in height.
 */
const METHOD_HEIGHT = 120;

/** Lets the host choose a pricing scheme: by group size, per guest, or for a full day. */
export const PricingMethodSheet = ({
  forwardRef,
  ...choice
}: ChoiceProps & { forwardRef: Ref<SheetHandle> }) => (
  <SettingSheet
    rawContent
    forwardRef={forwardRef}
    title={title}
    snapPoints={useSnapPoints(65, FRAME_HEIGHT + METHOD_HEIGHT * choice.methods.length)}
  >
    <MethodChoice {...choice} />
  </SettingSheet>
);

function MethodChoice({ methods, selectedMethod, closeBottomSheet, onConfirm }: ChoiceProps) {
  // The bottom inset is added to the footer's own padding, which keeps the button clear of the
  // system's home indicator.
  const { bottom } = useSafeAreaInsets();
  // useState reads selectedMethod only on mount. A later change of the prop doesn't move the
  // choice while this component stays mounted.
  const [chosen, setChosen] = useState(selectedMethod);

  return (
    <View style={styles.sheet}>
      <EditorSheetHeader title={title} onClose={closeBottomSheet} />
      <SheetScroll role="radiogroup" aria-label={title} contentContainerStyle={styles.methods}>
        {methods.map(({ id, description, ...method }) => (
          <OptionCard
            key={id}
            {...method}
            description={[{ text: description }]}
            selected={id === chosen}
            onPress={() => setChosen(id)}
          />
        ))}
      </SheetScroll>
      <LinedFooter style={{ paddingBottom: presets[3] + bottom }}>
        <SettingSheetButton onPress={() => onConfirm(chosen)}>{cta}</SettingSheetButton>
      </LinedFooter>
    </View>
  );
}

/**
 * The sheet's content fills the height it is given, with the scrolling list between header and
 * footer.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  methods: { paddingHorizontal: horizontalSpacing.midLarge },
});
