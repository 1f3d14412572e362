import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../tokens/colors';
import { SummerPassContent, type SummerPassContentProps } from './SummerPassContent';
import { findOnlyVersion, type SummerPassVersion } from './SummerPassCopy';
import { SummerPassFooter, type SummerPassFooterProps } from './SummerPassFooter';
import { useGetSummerPassFooterCopy } from './useGetSummerPassFooterCopy';

export type SummerPassProps = Omit<SummerPassContentProps, 'selectedVersion'> &
  Pick<SummerPassFooterProps, 'paymentIcon' | 'paymentCopy' | 'onPayment' | 'onDisclaimerTerms'> & {
    /** Selected at first; "summer" by default. A sheet builds its content anew each time it opens. */
    initialVersion?: SummerPassVersion;
    onCta: (version: SummerPassVersion, displayPrice: string) => void;
  };

/** The body of the membership's offer sheet. It fills the height it is given and scrolls within it. */
export function SummerPass({
  passCopy,
  monthlyCopy,
  initialVersion = 'summer',
  onSelectVersion,
  paymentIcon,
  paymentCopy,
  onPayment,
  onCta,
  onDisclaimerTerms,
  ...content
}: SummerPassProps) {
  const [selectedVersion, setSelectedVersion] = useState(initialVersion);
  const onlyVersion = findOnlyVersion({ passCopy, monthlyCopy });
  // While drawing, not in an effect: no frame may show a version that is not on offer.
  if (onlyVersion && onlyVersion !== selectedVersion) setSelectedVersion(onlyVersion);

  const selection = { selectedVersion, passCopy, monthlyCopy };
  const { copy, ctaLabel, hasDiscount, displayPrice, disclaimerCopy } = useGetSummerPassFooterCopy(selection);
  if (!copy) return null;

  function select(version: SummerPassVersion) {
    setSelectedVersion(version);
    onSelectVersion(version);
  }

  return (
    <View style={styles.sheet}>
      <SummerPassContent {...content} {...selection} onSelectVersion={select} />
      <SummerPassFooter
        paymentIcon={paymentIcon}
        paymentCopy={paymentCopy}
        onPayment={onPayment}
        ctaLabel={ctaLabel}
        hasDiscount={hasDiscount}
        originalPrice={hasDiscount ? copy.price : undefined}
        onCta={() => onCta(selectedVersion, displayPrice)}
        disclaimerCopy={disclaimerCopy}
        onDisclaimerTerms={onDisclaimerTerms}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 1,
    flexShrink: 1,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: colors['dark-blue'],
  },
});
