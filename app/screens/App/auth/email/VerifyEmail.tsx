import { NotBuiltYet } from '@/components/NotBuiltYet';

export function VerifyEmail() {
  return <NotBuiltYet title="VerifyEmail" />;
}
