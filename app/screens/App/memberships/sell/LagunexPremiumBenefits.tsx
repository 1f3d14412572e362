import { Typography } from 'korvane';
import { View } from 'react-native';
import { cancelBenefits, nivloBenefits, pageBenefits, standardBenefits } from './benefits';

export type LagunexPremiumBenefitsProps = {
  /** On the membership's own page, where support can be reached. */
  isLagunexPremiumScreen?: boolean;
  hideDescription?: boolean;
  /** Where a member is about to cancel. */
  isCancelScreen?: boolean;
  isNivlo?: boolean;
};

export function LagunexPremiumBenefits({
  isLagunexPremiumScreen,
  isCancelScreen,
  isNivlo,
}: LagunexPremiumBenefitsProps) {
  const mode = isLagunexPremiumScreen ? pageBenefits : isCancelScreen ? cancelBenefits : standardBenefits;
  return (
    <View>
      {(isNivlo ? nivloBenefits : mode).map(({ title }) => (
        <Typography key={title}>{title}</Typography>
      ))}
    </View>
  );
}
