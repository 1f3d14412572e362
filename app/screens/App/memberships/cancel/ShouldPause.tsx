import { Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Localization } from '@/core/localization/Localization';
import { IconRow, StepPicture, StepText, StepTitle } from './StepParts';

type Props = {
  /** Nothing while it is unknown. */
  creditLost?: number;
  /** For a membership that is paused already, whose holder is about to cancel it. */
  isKeep: boolean;
};

function describeKept(creditLost?: number) {
  if (creditLost === undefined) return undefined;
  const credits = Localization().formatCurrency(creditLost, { showZeroCents: true });
  return `Pause until next summer and keep your ${creditLost > 0 ? `${credits} in credits` : 'benefits'}.`;
}

export function ShouldPause({ creditLost, isKeep }: Props) {
  if (isKeep) return <KeepPaused />;

  const title = describeKept(creditLost);
  return (
    <>
      <StepPicture icon="OffSeason" />
      {title && <StepTitle>{title}</StepTitle>}
      <View>
        <IconRow icon="BenefitCredits">Keep your credits for next season</IconRow>
        <IconRow icon="RenewPremiumAnytime">{"Renew Premium whenever you're ready"}</IconRow>
        <IconRow icon="BenefitCs">Lock in this limited time monthly price ($19.99/mo)</IconRow>
        <IconRow icon="PauseIcon">You can pause once per off season</IconRow>
      </View>
    </>
  );
}

const KeepPaused = () => (
  <>
    <StepPicture icon="OffSeason" />
    <StepTitle>Are you sure you want to cancel?</StepTitle>
    <StepText>
      Right now your premium is paused, you are not getting charged and are keeping all your credits for next
      summer.
    </StepText>
    <View>
      <Text weight="bold">If you cancel:</Text>
      <IconRow icon="BenefitCredits">You will lose your credits immediately</IconRow>
      <IconRow icon="BenefitCs">
        You will lose your locked in premium price of <Text weight="bold">$19.99</Text>{' '}
        <Text style={styles.struck}>$39.99</Text>
      </IconRow>
      <IconRow icon="PauseIcon">You won’t be able to pause again this off season.</IconRow>
    </View>
  </>
);

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
