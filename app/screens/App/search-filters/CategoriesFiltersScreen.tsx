import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { FiltersParams } from './FiltersParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CategoriesFiltersScreen: FiltersParams;
  }
}

export function CategoriesFiltersScreen() {
  return <NotBuiltYet title="Filters" />;
}
