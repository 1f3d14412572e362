/*
 * Registers a route that takes `FiltersParams` and draws the shared filters screen as generation
 * `v1`.
 */
import type { FiltersParams } from './FiltersParams';
import { FiltersScreen } from './FiltersScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CategoriesFiltersScreen: FiltersParams;
  }
}

export const CategoriesFiltersScreen = () => <FiltersScreen generation="v1" />;
