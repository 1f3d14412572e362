import { colors } from 'korvane';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import type { SearchFilterChoice } from './SearchFilter';

type ColorsBySlug = Readonly<Partial<Record<string, string>>>;

/** For each generation of the filters screen. A slug without a row takes its reader's own colour. */
export const SpaceTypeColorMap: Record<SearchGeneration, ColorsBySlug> = {
  v1: {
    pool: '#00B2FF',
    home: '#C7016C',
    tennis: '#00AF54',
    pickleball: '#00538E',
    hoops: '#F86848',
    discover: '#00B2FF',
  },
  v2: {
    pool: colors['background-accent'],
    home: colors['lagunex-brand-pink'],
    tennis: colors['green-500'],
    pickleball: colors['accent-800'],
    hoops: colors['light-orange'],
    discover: colors['background-accent'],
  },
};

export const FilterSliderDebounceMilliseconds = 100;
export const FilterSearchDebounceMilliseconds = 300;

/** For a distance filter that arrives without choices. */
export const DISTANCE_FILTER_CHOICES: readonly SearchFilterChoice[] = [
  { id: 0, key: '1', label: '< 1 mile' },
  { id: 0, key: '5', label: '< 5 miles' },
  { id: 0, key: '10', label: '< 10 miles' },
  { id: 0, key: '30', label: '< 30 miles' },
  { id: 0, key: '50', label: '< 50 miles' },
];
