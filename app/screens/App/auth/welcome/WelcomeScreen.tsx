import { NotBuiltYet } from '@/components/NotBuiltYet';

export function WelcomeScreen() {
  return <NotBuiltYet title="WelcomeScreen" />;
}
