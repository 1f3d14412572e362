import { useState } from 'react';
import { createPendingCalls } from '@/core/debounce';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import type { QuickFilterKey } from '@/domain/search/filters/quickFilterDefinitions';
import type { HistogramData } from '@/domain/search/HistogramData';
import { createQuickFilterEdits } from './createQuickFilterEdits';
import { QuickFilterFooter } from './QuickFilterFooter';
import { QuickFilterSheetContent } from './QuickFilterSheetContent';
import { QuickFilterSheetFrame } from './QuickFilterSheetFrame';
import { createQuickFilterSnapshot } from './quickFilterSnapshot';
import { useLeaveField } from './useLeaveField';
import { useQuickFilterSearch } from './useQuickFilterSearch';

type Props = {
  activeKey: QuickFilterKey;
  title: string;
  histogramData?: HistogramData | null;
  onClose(): void;
};

/** One sheet from its opening to its end: the draft, and how many listings it would find. */
export function QuickFilterEditor({ activeKey, title, histogramData, onClose }: Props) {
  const counter = useQuickFilterSearch();
  const [pendingEdits] = useState(createPendingCalls);
  const [draft, setDraft] = useState(() => ({ ...createQuickFilterSnapshot(), contentKey: 0 }));
  const [edits] = useState(() =>
    createQuickFilterEdits({
      activeKey,
      opening: draft,
      counter,
      pendingEdits,
      onDraftChange: setDraft,
    }),
  );
  const { leaveField, isTyping, ...fieldHandlers } = useLeaveField();

  function apply() {
    edits.handleApply();
    onClose();
  }

  return (
    <PendingCallsContext value={pendingEdits}>
      <QuickFilterSheetFrame
        title={title}
        onClose={onClose}
        fieldHandlers={fieldHandlers}
        footer={
          <QuickFilterFooter
            counter={counter}
            pendingEdits={pendingEdits}
            isTyping={isTyping}
            onReset={() => leaveField(edits.handleReset)}
            onApply={() => leaveField(apply)}
          />
        }
      >
        <QuickFilterSheetContent
          activeKey={activeKey}
          draft={draft}
          edits={edits}
          histogramData={histogramData}
        />
      </QuickFilterSheetFrame>
    </PendingCallsContext>
  );
}
