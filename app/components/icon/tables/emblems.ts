import type { Drawing } from '@/components/icon/drawing';

export const emblems = {} satisfies Record<string, Drawing>;
