import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageAutomatedMessagesV2: { listingId: string };
  }
}

export function ManageAutomatedMessagesV2() {
  return <NotBuiltYet title="Automated messages" />;
}
