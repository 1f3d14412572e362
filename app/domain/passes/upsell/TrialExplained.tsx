/*
 * Explains the trial in two lists, first its steps and then the perks of the pass. Both come ready
 * worded from one call to getPassUpsellInfo and are drawn in the order given. That call drops
 * entries it can't fill, so the lists are shorter while `pricing` is undefined.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getPassUpsellInfo } from './getPassUpsellInfo';
import { MembershipBenefit } from './MembershipBenefit';
import { MembershipTrialWorks } from './MembershipTrialWorks';

type Props = {
  /** Of the pass that is told about. */
  pricing?: ListingPass;
  pass: Pick<HostPassV2, 'maxGuests' | 'listing'>;
  loading?: boolean;
};

/** How a trial becomes a pass, and what that brings. */
export function TrialExplained({ pricing, pass, loading }: Props) {
  // No booking is at hand here, so summary and date stay undefined, and the perks are told instead
  // of the checkout texts. A null `maxGuests` is turned into undefined because only undefined lets
  // the default of 5 apply.
  const { benefits, trialWorks } = getPassUpsellInfo(pricing, undefined, undefined, {
    maxGuests: pass.maxGuests ?? undefined,
    space: pass.listing?.listingType?.name,
  });

  return (
    <>
      <Text role="heading" preset="title-4" weight="bold">
        How your Vedu Zivu trial works
      </Text>
      <View>
        {trialWorks.map((step) => (
          <MembershipTrialWorks key={step.icon} {...step} loading={loading} />
        ))}
      </View>
      <Text role="heading" preset="title-4" weight="bold">
        Vedu Zivu perks
      </Text>
      <View style={styles.perks}>
        {benefits.map((perk) => (
          <MembershipBenefit key={perk.iconName} {...perk} loading={loading} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ perks: { gap: presets[3] } });
