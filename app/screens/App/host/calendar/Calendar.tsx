import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { RootRoutes } from '@/core/navigation/routes';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    CalendarScreen:
      | {
          poolId?: string;
          isTab?: boolean;
          fromHostingTab?: boolean;
          enteredFrom?: string;
          linkHandlingID?: unknown;
        }
      | undefined;
  }
}

type Props = { route: { params?: RootRoutes['CalendarScreen'] } };

export function Calendar(_props: Props) {
  return <NotBuiltYet title="Calendar" />;
}
