import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { GuestPassState } from '@/core/enums/passes';
import { useQuery } from '@/core/graphql/hooks';
import { guestPassChargeInfoV2Query } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatPassAmount } from '@/domain/passes/prices/passFigures';

type Props = { guestPass?: Pick<GuestPass, 'id' | 'state'> & { pass: Pick<GuestPass['pass'], 'price'> } };

/** The first booking with a pass that is still being bought pays for the pass too. */
export function MembershipGettingChargedWarning({ guestPass }: Props) {
  const isPending = guestPass?.state === GuestPassState.PENDING;
  const { data } = useQuery(guestPassChargeInfoV2Query, {
    variables: { input: { guestPassId: guestPass?.id ?? '' } },
    skip: !isPending || !guestPass?.id,
  });
  const answer = data?.guestPassChargeInfoV2;
  const charge = answer?.__typename === 'GuestPassChargeInfo' ? (answer.activationChargeAmount ?? 0) : 0;
  if (!isPending || charge <= 0) return null;

  const amount = formatPassAmount(guestPass, charge, { showZeroCents: true });
  return (
    <View style={styles.row}>
      <LagunexSvg icon="Error" color={colors['red-500']} />
      <Text preset="caption" color="red" style={styles.words}>
        You will additionally be charged {amount} when this booking is confirmed to complete the purchase of
        your Pass.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2], marginBottom: presets[2] },
  words: { flexShrink: 1 },
});
