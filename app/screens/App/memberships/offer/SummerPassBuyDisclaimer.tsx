/*
 * Draws the disclaimer under a purchase as one touch target that opens the terms, with the given
 * sheet dismissed until the reader comes back.
 */
import { MIN_TARGET, SummerPassDisclaimerContent, Text, Touchable } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import type { SheetHandle } from '@/components';
import { openTerms } from './openTerms';

type Props = { sheetRef: RefObject<SheetHandle | null>; disclaimerCopy: string };

export function SummerPassBuyDisclaimer({ sheetRef, disclaimerCopy }: Props) {
  // Without copy there is nothing to press, and the minimum height would leave a gap.
  if (!disclaimerCopy) return null;

  return (
    <Touchable onPress={() => openTerms(sheetRef)} style={styles.block}>
      <Text preset="subheadline-small" color="secondary" style={styles.text}>
        <SummerPassDisclaimerContent disclaimerCopy={disclaimerCopy} />
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { minHeight: MIN_TARGET },
  text: { textAlign: 'center' },
});
