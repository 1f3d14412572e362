import { NotBuiltYet } from '@/components/NotBuiltYet';

export function CompleteProfile() {
  return <NotBuiltYet title="CompleteProfile" />;
}
