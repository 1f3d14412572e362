import { NotBuiltYet } from '@/components/NotBuiltYet';

export function Permissions() {
  return <NotBuiltYet title="Permissions" />;
}
