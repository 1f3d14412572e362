import type { SavePassMutation } from '@/core/graphql/generated';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import type { HostPassV2 } from '@/domain/passes/passFragments';

const NOT_SAVED = 'Your pass was not saved.';

type Answer = { data?: SavePassMutation | null; error?: unknown };

/** The pass as it is now, or nothing once the host has been told why it isn't. */
export function readSavedPass(answer: Answer): HostPassV2 | undefined {
  const saved = answer.data?.savePass;
  if (saved?.__typename === 'Pass') return saved;
  if (saved) {
    showToast({ type: ToastTypes.API_ERROR, text1: NOT_SAVED, text2: saved.userMessages.join('\n') });
  } else tellRefusal(answer, { words: NOT_SAVED });
  return undefined;
}
