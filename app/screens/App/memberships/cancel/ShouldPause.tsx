/*
 * Draws two steps that come before canceling: the offer to pause, and, for a membership that is
 * paused already, the question whether to give that up. The isKeep flag chooses between them. Both
 * name the price the membership is held at, and the second sets the full price beside it once that
 * is known.
 */
import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { PER_MONTH } from '@/domain/memberships/offer/offerCopy';
import { formatDay, isRunning } from '@/screens/App/memberships/manage/membershipState';
import { usePremiumPrice } from '@/screens/App/memberships/sell/usePremiumPrice';
import { IconRow, StepPicture, StepText, StepTitle } from './StepParts';

type Props = {
  membership: Premium;
  /** Undefined until it is known. */
  creditLost?: number;
  /** For a membership that is paused already, whose holder is about to cancel it. */
  isKeep: boolean;
};

/**
 * Undefined and 0 must stay apart, so a plain truth test won't do here. Unknown credits give no
 * title at all, 0 gives a sentence without an amount, and a value such as 25 is named in it.
 */
function describeKept(creditLost?: number) {
  if (creditLost === undefined) return undefined;
  if (creditLost === 0) return 'Pause until next summer and keep your benefits.';
  const credits = Localization().formatCurrency(creditLost, { showZeroCents: true });
  return `Pause until next summer and keep your ${credits} in credits.`;
}

export function ShouldPause({ membership, creditLost, isKeep }: Props) {
  const { price } = membership;
  // Only KeepPaused uses this price, yet the hook stands before the early return because React
  // needs hooks to run in the same order at each render.
  const { isPriced, fullPrice } = usePremiumPrice({ nivloMode: false });
  const format = (amount: number) => Localization().formatCurrency(amount, { currency: price.currencyCode });
  // The membership's amount is in hundredths: 999 becomes 9.99. The fullPrice below is formatted
  // undivided, so the two must not be treated alike.
  const lockedPrice = format(price.amount / 100);
  if (isKeep)
    return (
      <KeepPaused
        membership={membership}
        lockedPrice={lockedPrice}
        fullPrice={isPriced ? format(fullPrice) : undefined}
      />
    );

  const title = describeKept(creditLost);
  return (
    <>
      <StepPicture icon="OffSeason" />
      {title && <StepTitle>{title}</StepTitle>}
      <View>
        <IconRow icon="BenefitCredits">Keep your credits for next season</IconRow>
        <IconRow icon="RenewPremiumAnytime">{"Renew Premium whenever you're ready"}</IconRow>
        <IconRow icon="BenefitCs">{`Lock in this limited time monthly price (${lockedPrice + PER_MONTH})`}</IconRow>
        <IconRow icon="PauseIcon">You can pause once per off season</IconRow>
      </View>
    </>
  );
}

type KeepPausedProps = { membership: Premium; lockedPrice: string; fullPrice?: string };

/**
 * Until the full price is known, the struck-through Text stays empty and the locked price stands
 * alone. The credits go on the end date if the membership still runs and at once if not, the same
 * choice that CreditsLost makes.
 */
const KeepPaused = ({ membership, lockedPrice, fullPrice }: KeepPausedProps) => (
  <>
    <StepPicture icon="OffSeason" />
    <StepTitle>Are you sure you want to cancel?</StepTitle>
    <StepText>
      Right now your premium is paused, you are not getting charged and are keeping all your credits for next
      summer.
    </StepText>
    <View>
      <Text weight="bold">If you cancel:</Text>
      <IconRow icon="BenefitCredits">
        {isRunning(membership)
          ? `You will lose your credits on ${formatDay(membership.endDatetimeUtc)}`
          : 'You will lose your credits immediately'}
      </IconRow>
      <IconRow icon="BenefitCs">
        You will lose your locked in premium price of <Text weight="bold">{lockedPrice}</Text>{' '}
        <Text style={styles.struck}>{fullPrice}</Text>
      </IconRow>
      <IconRow icon="PauseIcon">You won’t be able to pause again this off season.</IconRow>
    </View>
  </>
);

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
