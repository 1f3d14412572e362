import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AbandonCartForm: undefined;
  }
}

export function AbandonCartForm() {
  return <NotBuiltYet title="Abandoned cart promo" />;
}
