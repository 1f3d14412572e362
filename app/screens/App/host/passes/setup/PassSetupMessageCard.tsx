import type { ComponentProps } from 'react';
import { MessageCard } from '@/components/banners/MessageCard';

/** What a host may fear of the step's choice, and needn't. */
export const PassSetupMessageCard = (props: ComponentProps<typeof MessageCard>) => (
  <MessageCard title="For your peace of mind:" {...props} />
);
