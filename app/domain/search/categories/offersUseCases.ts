import { isSearchV2Experiment } from '@/domain/search/searchV2Experiment';

/** The older tabs show none under "All", where a use case would narrow the search with no way to take it back. */
export const offersUseCases = (spaceType?: string) => Boolean(spaceType) || isSearchV2Experiment();
