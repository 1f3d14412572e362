import type { SavePassMutation } from '@/core/graphql/generated';
import { tellRefusal } from '@/core/toast/tellRefusal';
import type { HostPassV2 } from '@/domain/passes/passFragments';

type Answer = { data?: SavePassMutation | null; error?: unknown };

/** The saved pass, or nothing once the host has been told why it wasn't saved. */
export function readSavedPass(answer: Answer): HostPassV2 | undefined {
  const saved = answer.data?.savePass;
  if (saved?.__typename === 'Pass') return saved;
  tellRefusal(answer, { words: 'Your pass was not saved.', doneType: 'Pass' });
  return undefined;
}
