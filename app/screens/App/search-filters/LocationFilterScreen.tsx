import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LocationFilter: { onSearch?: (address: string, latitude: number, longitude: number) => void } | undefined;
  }
}

export function LocationFilterScreen() {
  return <NotBuiltYet title="Choose a location" />;
}
