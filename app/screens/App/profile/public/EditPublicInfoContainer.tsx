import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditPublicInfo: undefined;
  }
}

export function EditPublicInfoContainer() {
  return <NotBuiltYet title="Public profile" />;
}
