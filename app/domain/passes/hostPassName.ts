import type { PassType } from '@/core/enums/passes';
import type { HostPassV2 } from './passFragments';
import { passTypeConfig } from './passTypeConfig';

/** As its host knows it, also before there is a pass of this type. */
export const hostPassName = (type: PassType, pass?: Pick<HostPassV2, 'name'>): string =>
  pass?.name ?? passTypeConfig[type]?.name ?? '';
