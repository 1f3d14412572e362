import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AddEditAutomatedMessageTemplate: {
      listingId: string;
      id?: string | number;
      title?: string;
      messageContent?: string;
      eventName?: string;
      alreadyInUseEventName?: string[];
      isEdit?: boolean;
      isConfigured?: boolean;
    };
  }
}

export function AddEditAutomatedMessageTemplate() {
  return <NotBuiltYet title="Automated message" />;
}
