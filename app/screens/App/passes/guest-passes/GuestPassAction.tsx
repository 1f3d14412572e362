/*
 * Shows the one button or note that fits a pass now: booking, the coming first charge, repairing a
 * payment or renewing. `GuestPassAction` holds the repair sheets next to `Action`, which picks by
 * phase and then by what is still on sale. The order of its checks decides which case wins.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Button, LoadFailure, type SheetHandle, useAppNavigation } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { GuestPassState } from '@/core/enums/passes';
import { setCheckoutId } from '@/core/session/storedValues';
import { getRenewCta } from '@/domain/passes/guest-pass/membershipStatusMap';
import { formatPassDay } from '@/domain/passes/guest-pass/passEnding';
import { getPassPhase } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount } from '@/domain/passes/prices/passFigures';
import { useChargeInfo } from '@/domain/passes/useChargeInfo';
import { RepairButton } from '@/screens/App/passes/held-pass/RepairButton';
import { RepairSheets } from '@/screens/App/passes/held-pass/RepairSheets';

type Props = { guestPass: GuestPass; isReplaced: boolean; isOpeningRenewal: boolean; onRenew(): void };

/** What a pass is good for now, or what it lacks. */
export function GuestPassAction(props: Props) {
  const repairSheet = useRef<SheetHandle>(null);
  // The button changes once the pass is paid for, while the sheets stay.
  return (
    <>
      <Action {...props} onRepair={() => repairSheet.current?.present()} />
      <RepairSheets sheetRef={repairSheet} guestPass={props.guestPass} />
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
  const { state, pass, renewAvailable } = guestPass;
  const phase = getPassPhase(guestPass);

  // Waits for the stored checkout id to be written before the listing's screen opens.
  async function book() {
    await setCheckoutId();
    navigation.navigate('PoolDetailsLong', { poolId: String(pass.listingId), isSearched: false });
  }

  // Comes first, so that a pass that is still running can be booked with even if it is replaced or
  // no longer sold. A canceled one also tells its last day, unless no hours are left.
  if (phase === 'running') {
    return (
      <>
        {state === GuestPassState.CANCELED && !!guestPass.hoursLeft && (
          <Note>{`You can book with it until ${formatPassDay(guestPass.end)}`}</Note>
        )}
        <Button preset="fullWidthBlue" text="Book Now" onPress={() => void book()} />
      </>
    );
  }
  if (phase === 'pending') return <FirstCharge guestPass={guestPass} />;
  // Below the pending case, so a replaced pass still tells of its first charge, but offers neither
  // repair nor renewal.
  if (isReplaced) return null;
  // Checked before the unpaid case: a pass that cannot be renewed is not offered for repair
  // either.
  if (!renewAvailable) return <Note>Pass discontinued</Note>;
  if (phase === 'unpaid') return <RepairButton guestPass={guestPass} onRepair={onRepair} />;
  // A state without a label of its own gets no button, as false draws nothing.
  const renewCta = getRenewCta(state);
  return (
    !!renewCta && (
      <Button preset="fullWidthInverse" text={renewCta} loading={isOpeningRenewal} onPress={onRenew} />
    )
  );
}

/** What the pass will cost, less the visit with which it began. */
function FirstCharge({ guestPass }: Pick<Props, 'guestPass'>) {
  const { info, hasFailed, retry } = useChargeInfo(guestPass.id);
  if (hasFailed) {
    return <LoadFailure message="We couldn’t load what you’ll be charged for your Pass." onRetry={retry} />;
  }
  // Without an amount or a day there is no sentence to tell; an amount of 0 counts as none.
  if (!info?.activationChargeAmount || !info.activationChargeDate) return null;
  const amount = formatPassAmount(guestPass, info.activationChargeAmount);
  return <Note>{`You’ll be charged ${amount} on ${formatPassDay(info.activationChargeDate)}`}</Note>;
}

/**
 * Takes a single string, which is why callers build their text as one template.
 */
const Note = ({ children }: { children: string }) => (
  <CentredText weight="bold" color="tertiary" style={styles.note}>
    {children}
  </CentredText>
);

const styles = StyleSheet.create({ note: { paddingVertical: 12 } });
