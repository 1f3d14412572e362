import { Logger } from '@/core/logging/Logger';
import { zendeskService } from '@/core/zendeskService';
import { monitoring } from '@/platform/monitoring';

async function openZendesk() {
  try {
    await zendeskService.openMessagingView();
  } catch (error) {
    monitoring.log('warn', 'Error opening Zendesk messaging view', { error });
    Logger.log.error('Error opening Zendesk messaging view:', error);
  }
}

/** `openZendesk` opens the support chat, and never rejects. */
export const useZendesk = () => ({ openZendesk });
