/*
 * Opens the support chat and turns a failure into log entries and a message on screen.
 */
import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import { NO_CONNECTION, zendeskService } from '@/core/zendeskService';
import { monitoring } from '@/platform/monitoring';

async function openZendesk() {
  try {
    await zendeskService.openMessagingView();
  } catch (error) {
    monitoring.log('warn', 'Error opening Zendesk messaging view', { error });
    Logger.log.error('Error opening Zendesk messaging view:', error);
    // Told apart by message text, so a failure whose message is anything but `NO_CONNECTION`, or
    // one that isn't an `Error`, gets the general sentence.
    const isOffline = error instanceof Error && error.message === NO_CONNECTION;
    showError(isOffline ? NO_CONNECTION : "The support chat can't be opened right now.");
  }
}

/** `openZendesk` opens the support chat, or says that it can't. It never rejects. */
export const useZendesk = () => ({ openZendesk });
