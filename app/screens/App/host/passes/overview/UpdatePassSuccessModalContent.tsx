/*
 * Fills the sheet that follows a change of a pass: a check mark, the pass's name, a sentence on
 * whom the change concerns, and a button to close. The name is made from the stored pass, and the
 * sentence from the number of purchasers alone. Closing is left to the parent through onDismiss.
 */
import { presets } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { hostPassName } from '@/domain/passes/host/hostPassName';
import type { TypedPassType } from '@/domain/passes/host/passesDefaults';
import { RingedCheck } from '@/domain/passes/steps/RingedCheck';
import { usePassesStore } from '@/screens/App/host/passes/store/passesStore';

type Props = {
  passType: TypedPassType;
  listingID: number;
  /** Absent until they are counted. */
  numberOfPurchasers?: number;
  onDismiss(): void;
};

/** Says whom a change of a pass on sale concerns. */
export function UpdatePassSuccessModalContent({ passType, listingID, numberOfPurchasers, onDismiss }: Props) {
  // The bottom inset is added to the padding, so that the button stays clear of the system's home
  // indicator.
  const { bottom } = useSafeAreaInsets();
  const pass = usePassesStore((state) => state.getStoredPass(listingID, passType));

  return (
    <View style={[styles.content, { paddingBottom: bottom + presets[3] }]}>
      <RingedCheck />
      <CentredText role="heading" preset="title-3" weight="extrabold">
        Your {hostPassName(passType, pass)} is updated!
      </CentredText>
      <CentredText color="secondary">{describeUpdate(numberOfPurchasers)}</CentredText>
      <Button preset="fullWidthPrimary" text="Done" onPress={onDismiss} style={styles.button} />
    </View>
  );
}

function describeUpdate(purchasers?: number) {
  // Compared with 0 strictly, because undefined means "not counted yet" and must not be told as
  // nobody.
  if (purchasers === 0) return 'New purchasers will see your updated Pass.';
  // Passing true puts the number in front: 1 gives "1 guest" and 3 gives "3 guests". Without a
  // count the wording does without a number.
  const holders = purchasers === undefined ? 'current passholders' : pluralize('guest', purchasers, true);
  return `New purchasers will see your updated Pass; however, ${holders} will still be able to use the Pass they previously purchased.`;
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  button: { marginTop: presets[2] },
});
