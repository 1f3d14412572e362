import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    DynamicForm: {
      screen: 'restroom' | 'parking' | 'privacy' | 'space-features';
      listingId?: string | number;
    };
  }
}

export function SpaceSettingDynamicFormForNavigation() {
  return <NotBuiltYet title="Space settings" />;
}
