import { useClearHeight } from '@/components/utils/device/useClearHeight';

/** Below it, fewer than two whole times would show between the usual headings and the footer. */
const LEAST_HEIGHT = 680;

export const useIsLow = () => useClearHeight() < LEAST_HEIGHT;
