/*
 * Shows the pass that starts with a booking and lets the guest swap it for another plan in a
 * bottom sheet. The section holds no chosen pass of its own: it draws what upsellPassInfo says and
 * reports a saved choice through onChange. The sheet's content keeps a draft choice and prices it
 * with its own call of useCheckoutPrice, so trying out plans leaves the section's figures alone.
 * The draft leaves the sheet only by the save button, which runs save in the section; closing
 * drops it.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  CustomSheet,
  Divider,
  horizontalSpacing,
  LagunexSvg,
  ResponsiveImage,
  type SheetHandle,
} from '@/components';
import { CloseCorner } from '@/components/sheet/parts/SheetCross';
import { WaveCrest } from '@/components/sheet/wave/WaveCrest';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { Localization } from '@/core/localization/Localization';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { describeTrialTimes } from '@/domain/passes/upsell/describeTrialTimes';
import { getPassUpsellInfo } from '@/domain/passes/upsell/getPassUpsellInfo';
import { getTrialTerms } from '@/domain/passes/upsell/getTrialTerms';
import { MembershipBenefit } from '@/domain/passes/upsell/MembershipBenefit';
import { PlanLink } from '@/domain/passes/upsell/PlanLink';
import { TrialExplained } from '@/domain/passes/upsell/TrialExplained';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { costsMoreThanMonth, TOO_DEAR } from '@/domain/passes/upsell/useFittingTrial';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { SectionBand } from '@/screens/App/checkout/SectionBand';
import { useCheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';
import { PassPlanCard } from './PassPlanCard';

type Props = {
  listing: BookedListing;
  /**
   * Holds the current pass and its pricing, along with the full lists that the sheet chooses from.
   */
  upsellPassInfo: UpsellPassInfo;
  /** The checkout's price, with the pass. */
  pricingSummaryWithUpsell: PricingSummaryResult;
  /** yyyy-MM-dd */
  checkoutDate: string;
  /**
   * Called on saving alone. The plan shown changes only once the parent hands back a new
   * upsellPassInfo.
   */
  onChange(pass: HostPassV2): void;
};

/** The pass that starts with the booking: what is paid now and later, and how to leave it. */
export function MembershipCheckoutInfo({
  listing,
  upsellPassInfo,
  pricingSummaryWithUpsell: summary,
  checkoutDate,
  onChange,
}: Props) {
  const { hostPass, hostPasses, passPricing, allPassesPricing } = upsellPassInfo;
  // Subscribed to, not read once, so a change of the visit's times filters the sheet's plans anew.
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const sheet = useRef<SheetHandle>(null);
  // These rows depend on the price, so they are drawn as loading until the summary is priced.
  const { benefits } = getPassUpsellInfo(passPricing, summary, checkoutDate, {
    forCheckout: true,
    countryCode: listing.country_code,
    space: listing.listingType.name,
  });
  // Pricing may be missing, in which case the times are described from the pass alone. Only one of
  // the two results is shown below: the hours if there are any, otherwise the days.
  const { days, hours } = describeTrialTimes(hostPass, passPricing?.timeType);
  // A limit of null or 0 bookings gives the wording with hours alone. With 4 bookings and 12 hours
  // the plan reads "4 swims, monthly (12 hours)" before wordForSpace adapts it to the kind of
  // space; without a booking limit it reads "12 hours, monthly". Missing hours count as 0.
  const { maxActiveBookings, hoursPerMonth } = hostPass;
  // Some passes limit the hours alone.
  const plan = maxActiveBookings
    ? wordForSpace(
        `${maxActiveBookings} swims, monthly (${hoursPerMonth ?? 0} hours)`,
        listing.listingType.name,
      )
    : `${hoursPerMonth ?? 0} hours, monthly`;

  // Handed to the sheet as onSave. It both closes the sheet and passes the choice on, so the
  // content needs no closing of its own after a save.
  function save(pass: HostPassV2) {
    sheet.current?.dismiss();
    onChange(pass);
  }

  // Benefits are keyed by their title, so two with the same title would clash. The sheet sits
  // outside the padded section and is opened through the ref, not by state.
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
        {/* The row above tells the days. */}
        <MembershipBenefit icon="🗓️" {...(hours ?? days)} />
      </View>
      <SectionBand />
      <SelectMembershipSheet
        sheetRef={sheet}
        selectedMembership={hostPass}
        // A longer visit than before can't begin each of them.
        availablePasses={getAvailableMemberships(hostPasses, undefined, bookingConfig)}
        currentPassesPricing={allPassesPricing}
        onSave={save}
        checkoutDate={checkoutDate}
        listing={listing}
      />
    </>
  );
}

/**
 * Callers can't pass onClose, because the sheet makes its own from the ref.
 */
type SelectMembershipSheetProps = Omit<SelectMembershipSheetContentProps, 'onClose'> & {
  /**
   * Owned by the section, which presents the sheet with it and dismisses it after a save.
   */
  sheetRef: RefObject<SheetHandle | null>;
};

/** Another plan for the pass that starts with the booking. */
function SelectMembershipSheet({ sheetRef, ...content }: SelectMembershipSheetProps) {
  // The handle and the bottom padding are switched off because the content brings its own picture
  // header with a close button and pads its footer by the safe area.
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

type SelectMembershipSheetContentProps = {
  /** Chosen when the sheet opens. */
  selectedMembership: HostPassV2;
  /**
   * Already narrowed by the caller to the plans that suit the visit; the content only sorts them.
   */
  availablePasses: readonly HostPassV2[];
  /**
   * Matched to the passes by id, so its order doesn't matter and a pass may lack an entry.
   */
  currentPassesPricing: readonly ListingPass[];
  onSave(pass: HostPassV2): void;
  /** yyyy-MM-dd */
  checkoutDate: string;
  listing: BookedListing;
  /**
   * Left out by the section above, so its sheet shows totals with fees.
   */
  hideFees?: boolean;
  onClose(): void;
};

function SelectMembershipSheetContent({
  selectedMembership,
  availablePasses,
  currentPassesPricing,
  onSave,
  checkoutDate,
  listing,
  hideFees = false,
  onClose,
}: SelectMembershipSheetContentProps) {
  const { bottom } = useSafeAreaInsets();
  // The prop is read only when the content mounts. A later change of selectedMembership doesn't
  // move the choice, so the content has to be rebuilt on each opening.
  const [chosen, setChosen] = useState(selectedMembership);
  // Ids are compared as strings, so 2 and "2" are the same pass. The result is undefined where no
  // pricing matches.
  const priceOf = (pass: HostPassV2) => currentPassesPricing.find(({ id }) => String(id) === String(pass.id));
  const pricing = priceOf(chosen);

  // Follows the draft choice: each tap on another plan asks for the price of this booking with
  // that plan.
  const { summary } = useCheckoutPrice({ listing, upsellPassId: chosen.id });
  // Used for the terms and spread into each card, so that currency and fees are treated alike
  // throughout the sheet.
  const money = { countryCode: listing.country_code, hideFees };
  // Formatted on every render, but put on screen only once the summary is priced.
  const today = Localization(listing.country_code).formatCurrency(
    hideFees ? summary.subtotal : summary.guestTotal,
  );
  const terms = getTrialTerms(pricing, checkoutDate, money);
  // Judged only when the price is in, since an unfinished sum says nothing about the month's cost.
  // When true, it replaces the footer's text with the reason and disables saving.
  const isTooDear = summary.isPriced && costsMoreThanMonth(summary, pricing);
  // Copied first because sort works in place and the list belongs to the caller. Plans of 20,
  // unknown and 8 hours come out as unknown, 8, 20, as a missing number counts as 0.
  const plans = [...availablePasses].sort((a, b) => (a.hoursPerMonth ?? 0) - (b.hoursPerMonth ?? 0));

  // The footer stays outside the scroll view, so the sum and the save button remain in sight. Its
  // text drops whichever part is absent: before pricing only the terms stand there, afterwards
  // something like "$99 today. Continues at $660 a month". The heading is left out when there is
  // just one plan.
  return (
    <View style={styles.sheet}>
      <PlanSheetHeader picture={chosen.listing?.coverImageUrl} onClose={onClose} />
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <LagunexSvg icon="PassesColoredUpdated" width={44} height={44} />
        {plans.length > 1 && (
          <Text role="heading" preset="title-3" weight="bold">
            Select a Vedu Zivu
          </Text>
        )}
        <View role="radiogroup" aria-label="Select a Vedu Zivu" style={styles.plans}>
          {plans.map((pass) => (
            <PassPlanCard
              key={pass.id}
              pass={pass}
              pricing={priceOf(pass)}
              isSelected={pass.id === chosen.id}
              onSelect={() => setChosen(pass)}
              {...money}
            />
          ))}
        </View>
        <TrialExplained pricing={pricing} pass={chosen} loading={summary.loading} />
      </BottomSheetScrollView>
      <Divider />
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, presets[3]) }]}>
        <Text preset="subheadline-small" color="secondary">
          {isTooDear
            ? `It can't begin with this booking, as ${TOO_DEAR}.`
            : [summary.isPriced && `${today} today.`, terms].filter(Boolean).join(' ')}
        </Text>
        <Button
          preset="fullWidthPrimary"
          text="Save trial plan"
          disabled={isTooDear}
          onPress={() => onSave(chosen)}
        />
      </View>
    </View>
  );
}

/**
 * Without a picture the accent background shows in its place.
 */
type PlanSheetHeaderProps = { picture?: string | null; onClose(): void };

/** A picture of the pass's space, with a wave as its lower edge. */
function PlanSheetHeader({ picture, onClose }: PlanSheetHeaderProps) {
  return (
    <View style={styles.picture}>
      {!!picture && <ResponsiveImage source={picture} containerStyle={StyleSheet.absoluteFill} />}
      <WaveCrest fill={colors.white} style={styles.wave} />
      <CloseCorner onPress={onClose} />
    </View>
  );
}

/**
 * The wave reaches one unit below the picture box, whose hidden overflow cuts it off, so no strip
 * of the picture is left under it.
 */
const styles = StyleSheet.create({
  section: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: 2 },
  sheet: { flex: 1 },
  content: {
    gap: presets[3],
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[5],
  },
  plans: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2], marginBottom: presets[2] },
  footer: { gap: presets[2], paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  picture: { height: 144, overflow: 'hidden', backgroundColor: colors['accent-200'] },
  wave: { position: 'absolute', left: 0, right: 0, bottom: -1 },
});
