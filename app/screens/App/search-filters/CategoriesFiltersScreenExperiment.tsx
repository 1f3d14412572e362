/*
 * Registers a second route with the same params, which draws the shared filters screen as
 * generation `v2`.
 */
import type { FiltersParams } from './FiltersParams';
import { FiltersScreen } from './FiltersScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CategoriesFiltersScreenExperiment: FiltersParams;
  }
}

export const CategoriesFiltersScreenExperiment = () => <FiltersScreen generation="v2" />;
