import { experiments, type GroupName, groupOf } from '../accounts/experiments';
import type { Context } from '../context';
import type { InvitesExperiment } from '../data/Booking';
import type { Cents } from '../data/countries';

/** For each other adult who joins. */
export const CREDIT_PER_INVITE: Cents = 500;

const byGroup: Partial<Record<GroupName, InvitesExperiment>> = {
  booking_invites_control: 'Control',
  booking_invites_test1: 'Test1',
  booking_invites_test2: 'Test2',
  booking_invites_test3: 'Test3',
};
const byHint: Record<string, InvitesExperiment> = { test_two: 'Test2', test_three: 'Test3' };

function readHint(header: string | undefined): InvitesExperiment {
  try {
    return byHint[JSON.parse(header ?? '{}').booking_invites_exp] ?? 'Control';
  } catch {
    return 'Control';
  }
}

/** The app names the one that suits the party, which counts unless a group was set. */
export function invitesExperimentFor(userId: number, { world, headers }: Context): InvitesExperiment {
  const { groups } = experiments.find(({ name }) => name === 'booking_invites') ?? { groups: [] };
  return byGroup[groupOf(world, groups, userId)] ?? readHint(headers['x-statsig']);
}
