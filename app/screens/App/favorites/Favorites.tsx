import { NotBuiltYet } from '@/components/NotBuiltYet';

export function Favorites() {
  return <NotBuiltYet title="For You" />;
}
