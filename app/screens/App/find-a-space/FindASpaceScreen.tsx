import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { FindASpaceParams } from './FindASpaceParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FindASpaceScreen: FindASpaceParams;
  }
}

export function FindASpaceScreen() {
  return <NotBuiltYet title="Find a space" />;
}
