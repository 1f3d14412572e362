import { showError } from '@/core/toast/showError';

/** For whoever wants to go on with a listing that has no step left to do. */
export const tellCompleted = () => showError('This listing is already completed');
