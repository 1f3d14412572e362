import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button, useAppNavigation } from '@/components';
import { setCheckoutId } from '@/core/session/storedValues';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getPassPhase } from './getPassPhase';

type Props = { guestPass: GuestPass; isReplaced: boolean; isOpeningRenewal: boolean; onRenew(): void };

/** What a pass is good for now. */
export function GuestPassAction({ guestPass, isReplaced, isOpeningRenewal, onRenew }: Props) {
  const navigation = useAppNavigation();
  const phase = getPassPhase(guestPass);

  async function book() {
    await setCheckoutId();
    navigation.navigate('PoolDetailsLong', { poolId: String(guestPass.pass.listingId), isSearched: false });
  }

  if (phase === 'running') {
    return <Button preset="fullWidthBlue" text="Book Now" onPress={() => void book()} />;
  }
  if (phase === 'pending') return <Note>Your Pass starts once its first month is paid</Note>;
  if (isReplaced) return null;
  if (guestPass.renewAvailable) {
    return (
      <Button preset="fullWidthInverse" text="Renew Pass" loading={isOpeningRenewal} onPress={onRenew} />
    );
  }
  return <Note>Pass discontinued</Note>;
}

const Note = ({ children }: { children: string }) => (
  <Text weight="bold" color="tertiary" style={styles.note}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ note: { paddingVertical: 12, textAlign: 'center' } });
