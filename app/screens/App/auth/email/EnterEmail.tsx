import { NotBuiltYet } from '@/components/NotBuiltYet';

export function EnterEmail() {
  return <NotBuiltYet title="EnterEmail" />;
}
