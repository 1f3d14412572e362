import { NotBuiltYet } from '@/components/NotBuiltYet';

export function AuthIntro() {
  return <NotBuiltYet title="AuthIntro" />;
}
