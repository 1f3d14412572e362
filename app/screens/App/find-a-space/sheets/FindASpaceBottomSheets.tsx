import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { DaySheet } from './DaySheet';
import { LocationSheet } from './LocationSheet';

/** The newer day panel holds its own calendar. */
export const FindASpaceBottomSheets = ({ generation }: { generation: SearchGeneration }) => (
  <>
    <LocationSheet />
    {generation === 'v1' && <DaySheet />}
  </>
);
