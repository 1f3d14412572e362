import type { BookabilityScoreStatus as KorvaneStatus } from 'korvane';
import type { BookabilityScoreStatus } from '@/core/enums/performance';

/** The gauge's name for the server's. A newer server may know more of them: then take `GOOD`. */
export const bookabilityScoreStatusToKorvaneStatus: { [Status in BookabilityScoreStatus]?: KorvaneStatus } = {
  AT_RISK: 'AT_RISK',
  NEEDS_WORK: 'NEEDS_WORK',
  GOOD: 'GOOD',
  GREAT: 'GREAT',
  EXCELLENT: 'EXCELLENT',
};
