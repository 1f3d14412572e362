import { NotBuiltYet } from '@/components/NotBuiltYet';

export function VerifyMobile() {
  return <NotBuiltYet title="VerifyMobile" />;
}
