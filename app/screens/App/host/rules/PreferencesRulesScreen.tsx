import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PreferencesRules: { listingId?: string } | undefined;
  }
}

export function PreferencesRulesScreen() {
  return <NotBuiltYet title="House rules" />;
}
