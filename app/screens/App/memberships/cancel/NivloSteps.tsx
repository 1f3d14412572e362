/*
 * Draws the offer to switch to the Nivlo pass, and the welcome that follows a switch. The price is
 * loaded by CancelSteps and handed in, so the offer and the footer's button go by the same isTold.
 * Until it is told, the sentences simply leave the price out.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { Localization } from '@/core/localization/Localization';
import { PER_MONTH } from '@/domain/memberships/offer/offerCopy';
import { usePremiumCurrency } from '@/screens/App/memberships/sell/usePremiumCurrency';
import type { usePremiumPrice } from '@/screens/App/memberships/sell/usePremiumPrice';
import { IconRow, StepPicture, StepText, StepTitle } from './StepParts';

/**
 * Taken from the hook's return type, so it follows any change there. The import is for types only
 * and brings in no code.
 */
type Props = { price: ReturnType<typeof usePremiumPrice> };

export function SwitchToNivlo({ price: { isTold, monthlyPrice } }: Props) {
  const currency = usePremiumCurrency();
  // Begins with a space so that it can follow a word directly. When it is empty, the title closes
  // up to 'switch to Nivlo Pass!' without a gap. The monthlyPrice is formatted as it comes,
  // without the division by 100 that ShouldPause applies to a membership's own price.
  const forPrice = isTold
    ? ` for ${Localization().formatCurrency(monthlyPrice, { currency })}${PER_MONTH}`
    : '';

  return (
    <>
      <StepPicture icon="NivloNew" />
      <StepTitle>{`Beat winter and switch to Nivlo Pass${forPrice}!`}</StepTitle>
      <StepText>
        Escape the cold with Lagunex Nivlos and enjoy the same benefits as Premium exclusively on winter-ready
        Lagunex’s!
      </StepText>
      <View>
        <Text weight="bold" color="dark-blue">
          Nivlo pass benefits
        </Text>
        <IconRow icon="StarFour">{`Get all the benefits of Premium${forPrice}`}</IconRow>
        <IconRow icon="SealCheck">{'Access to exclusive Hot tubs, Indoor pools & more.'}</IconRow>
        <IconRow icon="BenefitCredits">Keep your Premium credits!</IconRow>
      </View>
      <View style={styles.box}>
        <LagunexSvg icon="Nivlo" />
        <Text preset="subheadline" color="secondary" style={styles.boxText}>
          Nivlos include hot tubs, indoor pools, year round heated pools and saunas.
        </Text>
      </View>
    </>
  );
}

/**
 * Needs no figures or dates, so it can be drawn whatever has loaded. CancelSteps centres it in a
 * sheet of at most 460 points.
 */
export const WelcomeToNivlo = () => (
  <>
    <StepPicture icon="NivloNew" />
    <CentredText role="heading" preset="headline">
      Welcome to Lagunex Nivlo!
    </CentredText>
    <CentredText preset="caption" color="secondary">
      Enjoy your Nivlo pass benefits.
    </CentredText>
  </>
);

/**
 * The flex on boxText makes the sentence wrap in the room beside the icon; without it, a long text
 * in a row can run past the edge.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['gray-3'],
  },
  boxText: { flex: 1 },
});
