import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditPrivateInfoScreen: undefined;
  }
}

export function EditPrivateInfoScreen() {
  return <NotBuiltYet title="Private info" />;
}
