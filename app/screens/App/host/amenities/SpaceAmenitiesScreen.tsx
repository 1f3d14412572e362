import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SpaceAmenities:
      | { listingId?: string; enteredFrom?: string; pool?: unknown; poolId?: string; fromMyPool?: boolean }
      | undefined;
  }
}

export function SpaceAmenitiesScreen() {
  return <NotBuiltYet title="Amenities" />;
}
