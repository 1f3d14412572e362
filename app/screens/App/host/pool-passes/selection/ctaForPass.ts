import { poolPassesSelection } from 'korvane';
import { PassState } from '@/core/enums/passes';
import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';

const { createPassCta, launchCta, mobileEditPassCta, unpausedCta } = poolPassesSelection;

const CTAS: Record<PassState, string> = {
  ACTIVE: mobileEditPassCta,
  DRAFT: launchCta,
  INACTIVE: unpausedCta,
};

/** Whether any of the passes has been on sale, as a paused one has. */
export const hasLaunchedPass = (forms: readonly Pick<PassForm, 'state'>[]) =>
  forms.some(({ state }) => state !== PassState.DRAFT);

export const ctaForPass = ({ state }: Pick<PassForm, 'state'>, hasLaunched: boolean) =>
  hasLaunched ? CTAS[state] : createPassCta;
