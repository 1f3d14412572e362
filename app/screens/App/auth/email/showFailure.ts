import { getErrorMessage, UNEXPECTED_ANSWER } from '@/core/logging/getErrorMessage';
import { showError } from '@/core/toast/showError';

/** Without an `error`, the server has answered, but not with a yes. */
export const showFailure = (error?: unknown) => showError(error ? getErrorMessage(error) : UNEXPECTED_ANSWER);
