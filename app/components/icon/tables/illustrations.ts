/*
 * An empty table of drawings, so it has no keys to look up.
 */
import type { Drawing } from '@/components/icon/drawing';

export const illustrations = {} satisfies Record<string, Drawing>;
