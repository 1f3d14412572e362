/*
 * Fills the plan sheet: a picture header, the plans as radio cards, an explanation of the trial,
 * and a footer with the sum and the save button. The chosen pass is local state, and the header,
 * price, terms and explanation all follow from it on each render. Tapping a card changes only that
 * state; the owner hears of it when onSave is called with the choice.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, Divider, horizontalSpacing, LagunexSvg, ResponsiveImage } from '@/components';
import { CloseCorner } from '@/components/sheet/CloseCorner';
import { WaveCrest } from '@/components/sheet/WaveCrest';
import { Localization } from '@/core/localization/Localization';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getTrialTerms } from '@/domain/passes/upsell/getTrialTerms';
import { TrialExplained } from '@/domain/passes/upsell/TrialExplained';
import { useCheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';
import { PassPlanCard } from './PassPlanCard';

export type SelectMembershipSheetContentProps = {
  /** Chosen at first. */
  selectedMembership: HostPassV2;
  /**
   * Never altered here; the cards are drawn from a sorted copy.
   */
  availablePasses: readonly HostPassV2[];
  /**
   * Looked up by pass id, both for the cards and for the chosen plan's terms.
   */
  currentPassesPricing: readonly ListingPass[];
  /**
   * Only reports the choice. Closing the sheet afterwards is up to the caller.
   */
  onSave(pass: HostPassV2): void;
  /** yyyy-MM-dd */
  checkoutDate: string;
  listing: BookedListing;
  /**
   * Switches today's sum from the guest's total to the subtotal, and is passed on to the terms and
   * the cards.
   */
  hideFees?: boolean;
  onClose(): void;
};

export function SelectMembershipSheetContent({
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
  // Starts from the prop and then goes its own way, so a fresh start needs a fresh mount.
  const [chosen, setChosen] = useState(selectedMembership);
  // Converting both ids to strings lets a numeric 7 match "7". A pass without pricing still gets
  // its card, as the card accepts undefined.
  const priceOf = (pass: HostPassV2) => currentPassesPricing.find(({ id }) => String(id) === String(pass.id));
  const pricing = priceOf(chosen);

  // Prices the whole booking with the chosen pass, so the sum changes with the selection before
  // anything is saved.
  const { summary } = useCheckoutPrice({ listing, upsellPassId: chosen.id });
  const money = { countryCode: listing.country_code, hideFees };
  const today = Localization(listing.country_code).formatCurrency(
    hideFees ? summary.subtotal : summary.guestTotal,
  );
  const terms = getTrialTerms(pricing, checkoutDate, money);
  // Fewest hours first, with missing hours taken as 0. The spread is needed because sort would
  // otherwise reorder the caller's array.
  const plans = [...availablePasses].sort((a, b) => (a.hoursPerMonth ?? 0) - (b.hoursPerMonth ?? 0));

  // Until the price is in, the sum is filtered out of the footer and the terms stand alone. The
  // bottom padding is the larger of the safe area and the usual spacing, so devices without an
  // inset still get a margin.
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
          {[summary.isPriced && `${today} today.`, terms].filter(Boolean).join(' ')}
        </Text>
        <Button preset="fullWidthPrimary" text="Save trial plan" onPress={() => onSave(chosen)} />
      </View>
    </View>
  );
}

/**
 * A null, missing or empty picture is skipped, leaving the coloured box.
 */
type PlanSheetHeaderProps = { picture?: string | null; onClose(): void };

/** The space that the pass is for, running out into the sheet. */
function PlanSheetHeader({ picture, onClose }: PlanSheetHeaderProps) {
  return (
    <View style={styles.header}>
      {!!picture && <ResponsiveImage source={picture} containerStyle={StyleSheet.absoluteFill} />}
      <WaveCrest fill={colors.white} style={styles.wave} />
      <CloseCorner onPress={onClose} />
    </View>
  );
}

/**
 * The sheet's flex of 1 fills the height it is given, with the footer below the scrolling part.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  content: {
    gap: presets[3],
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: presets[5],
  },
  plans: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2], marginBottom: presets[2] },
  footer: { gap: presets[2], paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  header: { height: 144, overflow: 'hidden', backgroundColor: colors['accent-200'] },
  wave: { position: 'absolute', left: 0, right: 0, bottom: -1 },
});
