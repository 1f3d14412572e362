import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FansPromoMessage: undefined;
  }
}

export function FansPromoMessage() {
  return <NotBuiltYet title="Message your fans" />;
}
