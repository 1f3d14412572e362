/*
 * Draws a closable modal sheet with the logo, a heading, a short pitch and, below a divider, the
 * terms of financing. It keeps no state: whoever holds the ref that is passed in opens it, as
 * KlarnaInfoLink does on a press.
 */
import { presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomSheet,
  Divider,
  horizontalSpacing,
  LagunexSvg,
  moderateScale,
  type SheetHandle,
} from '@/components';

/**
 * Both the label of the sheet for screen readers and the visible heading, so that the two can't
 * drift apart.
 */
const TITLE = 'Pay over time with Klarna';

/** Klarna's terms, in its own words. */
export function KlarnaInfo({ sheetRef }: { sheetRef: Ref<SheetHandle> }) {
  // The content scrolls, as the terms may be taller than a small screen or grow with a large font.
  // The heading role lets a screen reader, and the test, find the title as one.
  return (
    <CustomSheet
      isModal
      canClose
      useScrollView
      enableDynamicResize
      accessibilityLabel={TITLE}
      sheetRef={sheetRef}
    >
      <View style={styles.content}>
        <LagunexSvg icon="Klarna" width={moderateScale(70)} />
        <Text role="heading" preset="title-4" weight="bold" style={styles.centred}>
          {TITLE}
        </Text>
        <Text style={styles.centred}>Pay in installments or using financing</Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          Get an instant decision on available financing with no impact to your credit score. Connect your
          debit card to make payments automatically. No extra fees if paid on time.
        </Text>
        <Divider style={styles.divider} />
        <Text preset="subheadline" color="tertiary" style={styles.centred}>
          Pay monthly financing available through Klarna, Inc. is issued by WebBank, member FDIC. It’s
          available to eligible US residents in most states. Rates (0-29.99% APR) are based on your credit.
          Missed payments are subject to late fees.
        </Text>
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[4],
  },
  centred: { textAlign: 'center' },
  divider: { marginVertical: presets[1] },
});
