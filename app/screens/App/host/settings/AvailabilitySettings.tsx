import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AvailabilitySettings: {
      listingId?: string | number;
      isEditing?: boolean;
      forwardScreen?: string;
      onNavigateBack?: () => void;
    };
    ManagePoolAvailabilityScreen: {
      listingId: string | number;
      poolId?: string | number;
      enteredFrom?: string;
      isEditing?: boolean;
    };
  }
}

export function AvailabilitySettings() {
  return <NotBuiltYet title="Availability" />;
}
