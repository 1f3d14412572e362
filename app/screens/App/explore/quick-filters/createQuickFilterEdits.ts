import type { ActorRefFrom } from 'xstate';
import type { PendingCalls } from '@/core/debounce';
import { isDeepEqual } from '@/core/isDeepEqual';
import type { filterMachine } from '@/domain/search/count/filterMachine';
import type { SelectedFilterValue } from '@/domain/search/filters/SearchFilter';
import type { QuickFilterSheetKey } from '@/domain/search/quick-filters/quickFilterDefinitions';
import { commitDraftToStores } from './commitDraftToStores';
import {
  buildPreviewFromDraft,
  mergeDraftForActiveSheet,
  resetActiveSheetInSnapshot,
} from './quickFilterDraft';
import type { QuickFilterSnapshot } from './quickFilterSnapshot';

/** `contentKey` changes when the draft was replaced under a number that is still being typed. */
export type QuickFilterDraft = QuickFilterSnapshot & { contentKey: number };

type Setup = {
  activeKey: QuickFilterSheetKey;
  opening: QuickFilterDraft;
  counter: ActorRefFrom<typeof filterMachine>;
  pendingEdits: PendingCalls;
  /** Has the sheet redrawn. The edits themselves never wait for that. */
  onDraftChange(draft: QuickFilterDraft): void;
};

/** What the guest does in an open sheet. The search changes only with `handleApply`. */
export function createQuickFilterEdits({ activeKey, opening, counter, pendingEdits, onDraftChange }: Setup) {
  let draft = opening;
  let isApplied = false;

  function change(edited: Partial<QuickFilterDraft>) {
    const next = { ...draft, ...edited };
    // A number box reports whenever it is left.
    if (isApplied || isDeepEqual(next, draft)) return;
    draft = next;
    onDraftChange(draft);
    const preview = buildPreviewFromDraft(mergeDraftForActiveSheet(activeKey, draft));
    counter.send({ type: 'setPreview', preview });
    counter.send({ type: 'updateWithoutTracking' });
  }

  return {
    change,

    handleFilterChange(key: string, value: SelectedFilterValue) {
      change({ selectedFilters: { ...draft.selectedFilters, [key]: value } });
    },

    handleReset() {
      pendingEdits.cancel();
      change({ ...resetActiveSheetInSnapshot(activeKey), contentKey: draft.contentKey + 1 });
    },

    handleApply() {
      if (isApplied) return;
      pendingEdits.flush();
      isApplied = true;
      // Else the button would show a new count while the sheet closes.
      counter.stop();
      commitDraftToStores(mergeDraftForActiveSheet(activeKey, draft));
    },
  };
}

export type QuickFilterEdits = ReturnType<typeof createQuickFilterEdits>;
