import { NotBuiltYet } from '@/components/NotBuiltYet';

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

export function Calendar() {
  return <NotBuiltYet title="Calendar" />;
}
