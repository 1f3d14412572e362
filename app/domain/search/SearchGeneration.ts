/** Of the search's screens: the experiment chooses "v2" (see `searchV2Experiment.ts`). */
export type SearchGeneration = 'v1' | 'v2';
