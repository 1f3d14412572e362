import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { FindASpaceParams } from './FindASpaceParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FindASpaceScreenExperiment: FindASpaceParams;
  }
}

export function FindASpaceScreenExperiment() {
  return <NotBuiltYet title="Find a space" />;
}
