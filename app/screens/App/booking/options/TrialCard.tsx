/*
 * Draws the option to start a monthly pass with this booking: the hours of the plan, a list of
 * benefits and the terms of the trial. The link in the subtitle opens a sheet that explains the
 * trial, through a ref shared by both. Selection, price and loading state are not handled here but
 * go on to BookingOptionCard.
 */
import { presets, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, type SheetHandle } from '@/components';
import { getTrialTerms } from '@/domain/passes/upsell/getTrialTerms';
import { PlanLink } from '@/domain/passes/upsell/PlanLink';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { BookingOptionCard } from './BookingOptionCard';
import { getTrialBenefits } from './getTrialBenefits';
import { HowTrialWorksSheet } from './HowTrialWorksSheet';
import { MembershipBenefitRow } from './MembershipBenefitRow';

type Props = {
  offer: UpsellPassInfo;
  /** yyyy-MM-dd */
  bookingDate?: string;
  guests: number;
  countryCode: string;
  price?: string;
  isLoading: boolean;
  hours: number;
  isSelected: boolean;
  onSelect(): void;
};

/** The booking as the first visit of a monthly pass. */
export function TrialCard({ offer, bookingDate, guests, countryCode, ...option }: Props) {
  const { hostPass, passPricing } = offer;
  const sheet = useRef<SheetHandle>(null);
  // May come back empty, in which case the divider is left out together with the text.
  const terms = getTrialTerms(passPricing, bookingDate, { countryCode });

  return (
    <>
      <BookingOptionCard
        {...option}
        title="Book a Vedu Zivu trial"
        subtitle={
          <PlanLink
            plan={`${hostPass.hoursPerMonth ?? 0} hours / month`}
            link="+ How it works"
            linkColor="blue"
            onPress={() => sheet.current?.present()}
          />
        }
      >
        {getTrialBenefits(hostPass, passPricing?.timeType, guests).map((benefit) => (
          <MembershipBenefitRow key={benefit.icon} {...benefit} />
        ))}
        {terms && (
          <View style={styles.terms}>
            <Divider />
            <Text preset="subheadline-small">{terms}</Text>
          </View>
        )}
      </BookingOptionCard>
      <HowTrialWorksSheet sheetRef={sheet} offer={offer} />
    </>
  );
}

const styles = StyleSheet.create({
  terms: { gap: presets[3] },
});
