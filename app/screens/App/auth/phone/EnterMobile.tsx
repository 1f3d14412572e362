import { NotBuiltYet } from '@/components/NotBuiltYet';

export function EnterMobile() {
  return <NotBuiltYet title="EnterMobile" />;
}
