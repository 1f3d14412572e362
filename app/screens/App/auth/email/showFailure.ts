import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { showError } from '@/core/toast/showError';

export const UNEXPECTED_ANSWER = 'Something went wrong. Please try again.';

/** Without an error, the server answered, but not with a yes. */
export const showFailure = (error?: unknown) => showError(error ? getErrorMessage(error) : UNEXPECTED_ANSWER);
