import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/components';
import { membershipStatusMap } from '@/domain/passes/guest-pass/membershipStatusMap';
import type { GuestPass } from '@/domain/passes/passFragments';
import { useRenewPass } from './useRenewPass';

type Props = {
  guestPass: GuestPass;
  /** Opens the `RepairSheets`, unless the host has changed the pass: its new terms have a checkout. */
  onRepair(): void;
  /** Beside the button for what the guest came for. */
  isSecondary?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** For a pass that was cancelled, or could not be paid for. */
export function RepairButton({ guestPass, onRepair, isSecondary = false, style }: Props) {
  const [renew, isOpening] = useRenewPass(guestPass, onRepair);
  const status = membershipStatusMap[guestPass.state];
  if (!status) return null;
  // Another card for the same purchase buys nothing anew.
  const handleAction = status.action === 'activate' ? onRepair : renew;
  return (
    <Button
      preset={isSecondary ? 'fullWidthSummerSunInverse' : 'fullWidthRed'}
      text={status.actionCta}
      loading={isOpening}
      onPress={handleAction}
      style={style}
    />
  );
}
