/*
 * Shows the library's summer pass offer in a modal sheet and connects its buttons to the app. The
 * chosen version and the wish to go on are passed up to the owner, who decides what follows. The
 * payment row and the terms are handled here, both through the same `sheetRef`, as each may have
 * to move the sheet out of the way.
 */
import { colors, SummerPass, type SummerPassCopies, type SummerPassVersion } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import { PaymentMark } from '@/screens/App/memberships/purchase/PaymentMark';
import { usePaymentMethodSelection } from '@/screens/App/memberships/purchase/usePaymentMethodSelection';
import { openTerms } from './openTerms';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  summerPass: SummerPassCopies;
  /** The owner's choice, so that the sheet opens again on the offer that would be bought. */
  version?: SummerPassVersion;
  onSelectVersion(version: SummerPassVersion): void;
  /**
   * Carries no argument: the owner already knows the version from `onSelectVersion`.
   */
  onConfirm(): void;
  /** In place of dismissing the sheet. */
  onClose?(): void;
  onDismiss?(): void;
};

/**
 * Two plans take the whole height. A pass alone gets 90% with an early bird special and 80%
 * without, and a monthly plan alone gets 80%, since `passCopy` is missing then.
 */
function getHeight({ passCopy, monthlyCopy }: SummerPassCopies) {
  if (passCopy && monthlyCopy) return '100%';
  return passCopy?.earlyBirdSpecial ? '90%' : '80%';
}

export function LagunexSummerPass({
  sheetRef,
  summerPass,
  version,
  onSelectVersion,
  onConfirm,
  onClose,
  onDismiss,
}: Props) {
  const { payment, onPayWith } = usePaymentMethodSelection({ sheetRef, isOneTime: false });
  const drawPaymentMark = () => <PaymentMark icon={payment.icon} color={colors.white} />;

  return (
    <CustomSheet
      sheetRef={sheetRef}
      isModal
      accessibilityLabel="Membership offer"
      snapPoints={[getHeight(summerPass)]}
      handleComponent={null}
      // On the phone, the sheet's drag would take the touches that scroll the offer.
      enableContentPanningGesture={false}
      borderRadius={24}
      sheetBackgroundColor={colors['pass-footer-blue']}
      customContent
      customStyle={styles.content}
      onDismiss={onDismiss}
    >
      <SummerPass
        {...summerPass}
        initialVersion={version}
        paymentIcon={drawPaymentMark}
        paymentCopy={payment.description}
        onPayment={onPayWith}
        onSelectVersion={onSelectVersion}
        onCta={() => onConfirm()}
        onClose={onClose ?? (() => sheetRef.current?.dismiss())}
        onDisclaimerTerms={() => openTerms(sheetRef)}
      />
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 0 },
});
