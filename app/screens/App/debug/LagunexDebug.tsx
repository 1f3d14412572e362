import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LagunexDebug: undefined;
  }
}

export function LagunexDebug() {
  return <NotBuiltYet title="Lagunex Debug" />;
}
