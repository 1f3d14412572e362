import { NotBuiltYet } from '@/components/NotBuiltYet';

export function RecoverPassword() {
  return <NotBuiltYet title="RecoverPassword" />;
}
