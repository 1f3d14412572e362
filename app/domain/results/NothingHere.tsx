import { ListNotice } from '@/components';

export const NOTHING_HERE = 'Nothing in this area';
export const TRY_ELSEWHERE = 'Try a different location or adjusting your filters';

/** In place of the results, where there are none. */
export const NothingHere = () => (
  <ListNotice picture="DeflatedBall" title={NOTHING_HERE} message={TRY_ELSEWHERE} />
);
