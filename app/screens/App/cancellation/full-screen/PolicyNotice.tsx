/*
 * Draws a coloured box that tells a guest whether cancelling is free and quotes the host's policy.
 * The caller decides isWithinPolicy, while the booking and the Klarna fee come from
 * useCancellation. One of three texts is shown, tried in the order request, in time, too late.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import { describeDepositRefund } from '@/domain/refunds/describeDepositRefund';
import { useCancellation } from './CancellationContext';

/** Whether the guest gets the money back, and why. */
export function PolicyNotice({ isWithinPolicy }: { isWithinPolicy: boolean }) {
  const { booking, isRequest, klarnaFee } = useCancellation();
  const { poolPrivate: listing, premium_id } = booking;
  // The last argument asks just whether the booking carries a premium_id, so membership alone
  // selects the wording and no refund offer is loaded. The undefined holds the place of an
  // argument that isn't given.
  const { cancelDescription } = useCancellationPolicyDescription(
    listing.cancellation_policy,
    listing.country_code,
    undefined,
    klarnaFee,
    !!premium_id,
  );
  // A request counts as free whatever the policy says: with isWithinPolicy false and isRequest
  // true, the box is still green and the bulb has the success colour.
  const isFree = isWithinPolicy || isRequest;

  return (
    <View style={[styles.notice, isFree ? styles.free : styles.costly]}>
      <LagunexSvg
        icon="Lightbulb"
        width={24}
        height={24}
        color={colors[isFree ? 'text-success' : 'text-danger']}
      />
      <View style={styles.words}>
        {isRequest ? (
          <Words>
            You are canceling a pending reservation request. Since the host hasn't accepted this reservation,
            you won't be charged.
          </Words>
        ) : isWithinPolicy ? (
          <Words>
            You are cancelling within the grace period of your host's cancellation policy. You will be
            refunded for this reservation. {describeDepositRefund(booking)}
          </Words>
        ) : (
          <TooLate />
        )}
        {!isRequest && (
          <View>
            <Text preset="subheadline" weight="bold">
              Host's cancellation policy
            </Text>
            <Words>{cancelDescription}</Words>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Accepts nodes, which lets one text mix plain words with the deposit sentence or a bold part.
 */
const Words = ({ children }: { children: ReactNode }) => <Text preset="subheadline">{children}</Text>;

/**
 * Reads the booking from the context, so PolicyNotice has nothing to pass down.
 */
function TooLate() {
  const { booking } = useCancellation();
  return (
    <>
      <Words>
        You are cancelling outside the grace period of your host's cancellation policy and are{' '}
        <Text preset="subheadline" weight="bold">
          inelligible to receive a refund.
        </Text>{' '}
        {describeDepositRefund(booking)}
      </Words>
      <Words>
        After you cancel, you may still request a refund from the Host from the reservation page up to 48
        hours after the cancellation. Refunds are at the Host's sole discretion
      </Words>
    </>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: presets[3], padding: presets[3], borderRadius: radius.lg },
  free: { backgroundColor: colors['green-100'] },
  costly: { backgroundColor: colors['red-100'] },
  words: { flex: 1, gap: presets[3] },
});
