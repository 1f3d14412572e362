import { presets, Text } from 'korvane';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, horizontalSpacing, LagunexSvg, type SheetHandle } from '@/components';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getPassUpsellInfo } from '@/domain/passes/upsell/getPassUpsellInfo';
import { MembershipBenefit } from '@/domain/passes/upsell/MembershipBenefit';
import { PlanLink } from '@/domain/passes/upsell/PlanLink';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { wordForSpace } from '@/domain/passes/wordForSpace';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { SectionBand } from '@/screens/App/checkout/SectionBand';
import {
  SelectMembershipSheetContent,
  type SelectMembershipSheetContentProps,
} from './SelectMembershipSheetContent';

type Props = {
  listing: BookedListing;
  upsellPassInfo: UpsellPassInfo;
  /** The checkout's price, with the pass. */
  pricingSummaryWithUpsell: PricingSummaryResult;
  /** yyyy-MM-dd */
  checkoutDate: string;
  onChange(pass: HostPassV2): void;
};

/** The pass that starts with the booking: what is paid now, what later, and the way out. */
export function MembershipCheckoutInfo({
  listing,
  upsellPassInfo,
  pricingSummaryWithUpsell: summary,
  checkoutDate,
  onChange,
}: Props) {
  const { hostPass, hostPasses, passPricing, allPassesPricing } = upsellPassInfo;
  const sheet = useRef<SheetHandle>(null);
  const { benefits } = getPassUpsellInfo(passPricing, summary, checkoutDate, {
    forCheckout: true,
    countryCode: listing.country_code,
    space: listing.listingType.name,
  });
  const { maxActiveBookings, hoursPerMonth } = hostPass;
  // Some passes limit the hours alone.
  const plan = maxActiveBookings
    ? wordForSpace(
        `${maxActiveBookings} swims, monthly (${hoursPerMonth ?? 0} hours)`,
        listing.listingType.name,
      )
    : `${hoursPerMonth ?? 0} hours, monthly`;

  function save(pass: HostPassV2) {
    sheet.current?.dismiss();
    onChange(pass);
  }

  return (
    <>
      <View style={styles.section}>
        <View style={styles.header}>
          <View style={styles.words}>
            <Text role="heading" preset="title-4" weight="bold">
              Your Pass
            </Text>
            <PlanLink plan={plan} link="Edit plan" onPress={() => sheet.current?.present()} />
          </View>
          <LagunexSvg icon="PassesColoredWithBg" />
        </View>
        {benefits.map((benefit) => (
          <MembershipBenefit key={benefit.title} {...benefit} loading={!summary.isPriced} />
        ))}
      </View>
      <SectionBand />
      <SelectMembershipSheet
        sheetRef={sheet}
        selectedMembership={hostPass}
        availablePasses={hostPasses}
        currentPassesPricing={allPassesPricing}
        onSave={save}
        checkoutDate={checkoutDate}
        listing={listing}
      />
    </>
  );
}

type SelectMembershipSheetProps = Omit<SelectMembershipSheetContentProps, 'onClose'> & {
  sheetRef: RefObject<SheetHandle | null>;
};

/** Another plan for the pass that starts with the booking. */
function SelectMembershipSheet({ sheetRef, ...content }: SelectMembershipSheetProps) {
  return (
    <CustomSheet
      isModal
      customContent
      customStyle={{ paddingBottom: 0 }}
      handleComponent={null}
      borderRadius={14}
      snapPoints={['90%']}
      sheetRef={sheetRef}
      accessibilityLabel="Select a Vedu Zivu"
    >
      {/* Built anew each time it opens, so that a choice which was not saved is gone. */}
      <SelectMembershipSheetContent {...content} onClose={() => sheetRef.current?.dismiss()} />
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: 2 },
});
