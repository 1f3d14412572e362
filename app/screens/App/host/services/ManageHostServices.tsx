import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageHostServices: {
      listingId: string | number;
      listingType?: string;
      tagStoreKey?: string;
      hostServiceOptionValues?: string[];
    };
  }
}

export function ManageHostServices() {
  return <NotBuiltYet title="Host services" />;
}
