import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GreetingAndAccess: { listingId?: string } | undefined;
  }
}

export function GreetingAndAccess() {
  return <NotBuiltYet title="Greeting and access" />;
}
