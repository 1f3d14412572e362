import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GoOffseason: { listing: unknown; isDeepLink?: boolean };
  }
}

export function GoOffSeason() {
  return <NotBuiltYet title="Go off-season" />;
}
