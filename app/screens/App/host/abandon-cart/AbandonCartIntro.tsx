import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AbandonCartIntro: undefined;
  }
}

export function AbandonCartIntro() {
  return <NotBuiltYet title="Win back guests" />;
}
