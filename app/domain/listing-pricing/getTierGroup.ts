/*
 * Turns a tier's exact, case-sensitive title into the group that analytics knows. A title outside
 * the table is logged as an error rather than thrown, so tracking cannot stop its caller.
 */
import { Group } from '@/core/analytics/plan/enums';
import { Logger } from '@/core/logging/Logger';

const GROUPS: Record<string, Group> = {
  'Small groups': Group.The0,
  'Large groups': Group.The1,
  'Small gatherings': Group.The2,
  'Large gatherings': Group.The3,
  'Small events': Group.The4,
  'Large events': Group.The5,
  'Huge events': Group.The6,
};

/** What analytics calls a size of party. */
export function getTierGroup(title: string): Group | undefined {
  if (!Object.hasOwn(GROUPS, title)) Logger.error(`${title} not supported`);
  return GROUPS[title];
}
