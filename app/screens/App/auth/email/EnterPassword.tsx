import { NotBuiltYet } from '@/components/NotBuiltYet';

export function EnterPassword() {
  return <NotBuiltYet title="EnterPassword" />;
}
