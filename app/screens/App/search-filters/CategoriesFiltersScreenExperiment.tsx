import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { FiltersParams } from './FiltersParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CategoriesFiltersScreenExperiment: FiltersParams;
  }
}

export function CategoriesFiltersScreenExperiment() {
  return <NotBuiltYet title="Filters" />;
}
