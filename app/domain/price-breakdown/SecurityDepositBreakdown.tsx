/*
 * Tells a guest how large the deposit is and when it comes back, and opens an explanation on
 * request. The amount is formatted once, and the text and the sheet show that same string.
 * Pressing the link reports one event and presents the sheet; when the sheet goes, a second event
 * is reported with the same data.
 */
import { presets, radius, type SpacingStep, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, palette, type SheetHandle } from '@/components';
import { GuestPressedSecurityDepositLearnMoreEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { SecurityDepositIntroSheet } from './SecurityDepositIntroSheet';

export type DepositListing = {
  id?: string | number | null;
  country_code?: string | null;
  /** In cents. */
  security_deposit_minor?: number | null;
  security_deposit_min_guests?: number | null;
};

/** Below the price of a booking that asks for a deposit. */
export function SecurityDepositBreakdown({
  listing,
  space = 5,
}: {
  listing?: DepositListing;
  space?: SpacingStep;
}) {
  // Filled by the sheet below and null until then, hence the optional call when it is presented.
  const sheet = useRef<SheetHandle>(null);
  // Cents become whole units first: 50000 is formatted as 500. A missing deposit counts as 0 and
  // the box is still drawn, so the parent decides whether it belongs on the screen.
  const deposit = Localization(listing?.country_code).formatCurrency(
    (listing?.security_deposit_minor ?? 0) / 100,
  );
  const report = { enteredFrom: EnteredFrom.Checkout, listingId: listing?.id };

  return (
    <View style={[styles.box, { marginTop: presets[space] }]}>
      <Text preset="subheadline" weight="bold">
        Refundable security deposit
      </Text>
      <Text preset="caption" color="secondary">
        A {deposit} security deposit will be collected at checkout. The deposit will be returned 24 hours
        after the booking is completed, provided that the host does not report any damage or other issues.
      </Text>
      <Touchable
        onPress={() => {
          // Without a client the event is skipped, and the sheet opens all the same.
          SegmentService.client?.guestPressedSecurityDepositLearnMore(report);
          sheet.current?.present();
        }}
        style={styles.link}
      >
        <Text preset="caption" weight="semibold" style={styles.words}>
          Learn more about how security deposits work
        </Text>
        <LagunexSvg icon="ChevronRight" width={moderateScale(8)} height={moderateScale(8)} />
      </Touchable>
      <SecurityDepositIntroSheet
        guestMode
        sheetRef={sheet}
        amount={deposit}
        threshold={listing?.security_deposit_min_guests ?? 0}
        onClose={() => SegmentService.client?.guestPressedSecurityDepositLearnMoreExit(report)}
      />
    </View>
  );
}

/**
 * The box has no padding at its foot because the link, last in it, brings room of its own: at
 * least 44 high, enough for a finger although its text is small.
 */
const styles = StyleSheet.create({
  box: {
    gap: presets[1],
    paddingTop: presets[3],
    paddingHorizontal: presets[3],
    borderRadius: radius.sm,
    backgroundColor: palette.cyanBackground,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  words: { flex: 1 },
});
