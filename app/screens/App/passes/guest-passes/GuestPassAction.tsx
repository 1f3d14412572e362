import { Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, type SheetHandle, useAppNavigation } from '@/components';
import { GuestPassState } from '@/core/enums/passes';
import { Localization } from '@/core/localization/Localization';
import { setCheckoutId } from '@/core/session/storedValues';
import { membershipStatusMap } from '@/domain/passes/membershipStatusMap';
import type { GuestPass } from '@/domain/passes/passFragments';
import { MembershipPaymentSuccess } from '@/screens/App/passes/for-you/MembershipPaymentSuccess';
import { MembershipReactivateCard } from '@/screens/App/passes/for-you/MembershipReactivateCard';
import { useChargeInfo } from '@/screens/App/passes/for-you/useChargeInfo';
import { getPassPhase } from './getPassPhase';

type Props = { guestPass: GuestPass; isReplaced: boolean; isOpeningRenewal: boolean; onRenew(): void };

/** What a pass is good for now, or what it lacks. */
export function GuestPassAction(props: Props) {
  const repairSheet = useRef<SheetHandle>(null);
  const successSheet = useRef<SheetHandle>(null);
  const [isActivation, setIsActivation] = useState(false);

  function repair() {
    setIsActivation(props.guestPass.state === GuestPassState.ACTIVATION_FAILED);
    repairSheet.current?.present();
  }

  // Once it is paid for the button changes, below the sheets.
  return (
    <>
      <Action {...props} onRepair={repair} />
      <MembershipReactivateCard
        sheetRef={repairSheet}
        item={props.guestPass}
        onSuccess={() => successSheet.current?.present()}
      />
      <MembershipPaymentSuccess sheetRef={successSheet} isPayment={isActivation} />
    </>
  );
}

function Action({
  guestPass,
  isReplaced,
  isOpeningRenewal,
  onRenew,
  onRepair,
}: Props & { onRepair(): void }) {
  const navigation = useAppNavigation();
  const phase = getPassPhase(guestPass);

  async function book() {
    await setCheckoutId();
    navigation.navigate('PoolDetailsLong', { poolId: String(guestPass.pass.listingId), isSearched: false });
  }

  if (phase === 'running') {
    return <Button preset="fullWidthBlue" text="Book Now" onPress={() => void book()} />;
  }
  if (phase === 'pending') return <FirstCharge guestPass={guestPass} />;
  if (phase === 'unpaid') {
    const { actionCta } = membershipStatusMap[guestPass.state];
    return <Button preset="fullWidthBlue" text={actionCta} onPress={onRepair} />;
  }
  if (isReplaced) return null;
  if (guestPass.renewAvailable) {
    return (
      <Button preset="fullWidthInverse" text="Renew Pass" loading={isOpeningRenewal} onPress={onRenew} />
    );
  }
  return <Note>Pass discontinued</Note>;
}

/** What the pass will cost, less the visit with which it began. */
function FirstCharge({ guestPass: { id, pass } }: Pick<Props, 'guestPass'>) {
  const { info } = useChargeInfo(id);
  if (!info?.activationChargeAmount || !info.activationChargeDate) return null;
  const { formatCurrency, formatDate } = Localization();
  const amount = formatCurrency(info.activationChargeAmount, { currency: pass.price.currencyCode });
  const date = formatDate(new Date(info.activationChargeDate), { dateStyle: 'long' });
  return <Note>{`You’ll be charged ${amount} on ${date}`}</Note>;
}

const Note = ({ children }: { children: string }) => (
  <Text weight="bold" color="tertiary" style={styles.note}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ note: { paddingVertical: 12, textAlign: 'center' } });
