import type { PassType } from '@/core/enums/passes';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';
import type { HostPassV2 } from '@/domain/passes/passFragments';

/** The name by which a host knows a pass, also before they have one of this type. */
export const hostPassName = (type: PassType, pass?: Pick<HostPassV2, 'name'>): string =>
  pass?.name ?? passTypeConfig[type]?.name ?? '';
