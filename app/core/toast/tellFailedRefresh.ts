import { waitOutOutage } from '@/core/graphql/connectionStore';
import { showError } from './showError';

/** For a list that was to be renewed, and stays as it was. During an outage the banner has said why. */
export async function tellFailedRefresh(text: string) {
  if (!(await waitOutOutage())) showError(text);
}
