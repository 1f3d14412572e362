/*
 * Finds the copy under a key, or undefined without content or match.
 */
import type { CopyEntryKey } from '@/domain/hosting/manage/CopyEntryKey';
import type { HubContent } from './useHubContent';

export const findCopy = (content: HubContent | undefined, wanted: CopyEntryKey) =>
  content?.copy.find(({ key }) => key === wanted)?.value;
