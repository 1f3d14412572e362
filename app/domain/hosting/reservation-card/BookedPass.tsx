/*
 * Chooses what a card says about the guest's pass: nothing without a pass name, a row of its own
 * for an upsold pass, and otherwise a pill. The name is checked first, so an upsold pass without
 * one shows nothing.
 */
import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import type { ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { MembershipUpsoldRow } from '@/domain/passes/MembershipUpsoldRow';
import { PassPill } from '@/domain/passes/PassPill';

/**
 * With -1 as `hours_left` the pill gives the pass's name; with 5, or without a `guestPass`, it
 * reads "Booked with Pass".
 */
const UNLIMITED = -1;

/** The pass that pays for a booking, or that was sold with it. */
export function BookedPass({ reservation }: { reservation: ListedReservation }) {
  const { guestPassName, guestPass, upsold_pass_id } = reservation;
  if (!guestPassName) return null;
  if (upsold_pass_id) return <MembershipUpsoldRow reservation={reservation} />;
  return (
    <PassPill>
      <Text preset="caption" weight="semibold" style={styles.words}>
        Booked with {guestPass?.hours_left === UNLIMITED ? guestPassName : 'Pass'}
      </Text>
    </PassPill>
  );
}

const styles = StyleSheet.create({ words: { flexShrink: 1 } });
