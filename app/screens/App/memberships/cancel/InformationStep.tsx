/*
 * Draws the first step: a picture, a title with a text, and the list of benefits. With at least
 * one booking the text names what was saved and earned; with none, or when the figures couldn't be
 * loaded, it describes what the membership is worth in general. While the figures are awaited,
 * skeleton blocks lie over the text.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { PremiumType } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import type { MembershipFigures } from '@/screens/App/memberships/manage/useMembershipFigures';
import { LagunexPremiumBenefits } from '@/screens/App/memberships/sell/LagunexPremiumBenefits';
import { StepPicture, StepText, StepTitle } from './StepParts';

/**
 * Partial, because CancelSteps spreads figures that may not be there yet.
 */
type Props = Partial<
  Pick<MembershipFigures, 'totalFeesSaved' | 'totalCreditsEarned' | 'totalPremiumBookings'>
> & {
  /** The figures are on their way. */
  isAwaited: boolean;
  passType: PremiumType;
};

/** What the membership has given so far, or would give. */
export function InformationStep({
  totalFeesSaved,
  totalCreditsEarned,
  totalPremiumBookings = 0,
  isAwaited,
  passType,
}: Props) {
  // Whatever isn't REGULAR counts as Nivlo, as it does for the Success step. A further PremiumType
  // would get the Nivlo words and picture too.
  const isNivlo = passType !== PremiumType.REGULAR;
  const name = isNivlo ? 'Nivlo' : 'Premium';
  const format = (amount?: number) => Localization().formatCurrency(amount, { showZeroCents: true });

  // The bookings default to 0, so the text laid out during the wait is the general one. Its height
  // is what the skeletons' 45% and 30% are measured against. Hiding it from assistive technology
  // keeps a screen reader from announcing words that may be replaced.
  return (
    <>
      <StepPicture icon={isNivlo ? 'NivloNew' : 'PremiumPool'} />
      <View>
        {/* While the figures load, the words are drawn unseen: they keep the room that they will take. */}
        <View aria-hidden={isAwaited} style={[styles.words, isAwaited && styles.hidden]}>
          {totalPremiumBookings > 0 ? (
            <>
              <StepTitle>
                {`You've saved ${format(totalFeesSaved)} and earned ${format(totalCreditsEarned)} in credits so far.`}
              </StepTitle>
              <StepText>
                <Text weight="bold">Keep your credits</Text>
                {' and '}
                <Text weight="bold">premium perks</Text>
                {' by remaining a premium member.'}
              </StepText>
            </>
          ) : (
            <>
              <StepTitle>{`${name} members get $40+ of value per booking.`}</StepTitle>
              <StepText>
                {`In just one booking,${name} pays for itself. Keep ${name} to continue enjoying your perks.`}
              </StepText>
            </>
          )}
        </View>
        {isAwaited && (
          <View style={styles.awaited}>
            <SkeletonLoader width="75%" height="45%" style={styles.block} />
            <SkeletonLoader width="90%" height="30%" style={styles.block} />
          </View>
        )}
      </View>
      <View style={styles.line} />
      <LagunexPremiumBenefits hideDescription isCancelScreen isNivlo={isNivlo} />
    </>
  );
}

/**
 * The awaited style is positioned absolutely, so the skeletons add no height of their own.
 */
const styles = StyleSheet.create({
  words: { gap: presets[3] },
  hidden: { opacity: 0 },
  awaited: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'space-around' },
  block: { borderRadius: radius.md },
  line: { height: 1, marginVertical: presets[1], backgroundColor: colors['border-secondary'] },
});
