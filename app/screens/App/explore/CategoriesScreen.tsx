import { NotBuiltYet } from '@/components/NotBuiltYet';

export function CategoriesScreen() {
  return <NotBuiltYet title="Explore" />;
}
