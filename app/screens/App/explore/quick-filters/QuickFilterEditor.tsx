import { useSelector } from '@xstate/react';
import { Button, colors, IconButton, presets, Row, radius, Typography } from 'korvane';
import pluralize from 'pluralize';
import { type ReactNode, useRef, useState, useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ActorRefFrom } from 'xstate';
import { horizontalSpacing, useMaxSheetHeight } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { createPendingCalls, type PendingCalls } from '@/core/debounce';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { CountButton } from '@/domain/search/count/CountButton';
import type { filterMachine } from '@/domain/search/count/filterMachine';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { QuickFilterSheetKey } from '@/domain/search/quick-filters/quickFilterDefinitions';
import { createQuickFilterEdits } from './createQuickFilterEdits';
import { isFieldFocused } from './isFieldFocused';
import { QuickFilterSheetContent } from './QuickFilterSheetContent';
import { QuickFilterTestIds } from './QuickFilterTestIds';
import { createQuickFilterSnapshot } from './quickFilterSnapshot';
import { useQuickFilterSearch } from './useQuickFilterSearch';

type Props = {
  activeKey: QuickFilterSheetKey;
  title: string;
  histogramData?: HistogramData | null;
  onClose(): void;
};

/** An open quick filter: the choice so far, and how many listings it would find. */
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

/**
 * A number box reports what was typed only when it loses the focus, which on a phone a press elsewhere does
 * not take. `leaveField` does, and runs its action after that report. `onFocus` and `onBlur` go to the view
 * around the box.
 */
function useLeaveField() {
  const waiting = useRef<() => void>(undefined);
  const [isTyping, setIsTyping] = useState(false);

  return {
    isTyping,
    leaveField(act: () => void) {
      const isInField = isTyping && isFieldFocused();
      // A second press can come while the report is still on its way.
      if (!isInField && !waiting.current) return act();
      waiting.current = act;
      Keyboard.dismiss();
    },
    onFocus: () => setIsTyping(isFieldFocused()),
    onBlur() {
      setIsTyping(false);
      const act = waiting.current;
      waiting.current = undefined;
      act?.();
    },
  };
}

type QuickFilterSheetFrameProps = {
  title: string;
  footer: ReactNode;
  children: ReactNode;
  onClose(): void;
  /** Given to the view around the content's fields. */
  fieldHandlers: { onFocus(): void; onBlur(): void };
};

/**
 * As high as its content, within the room that the window and a keyboard leave. Beyond that the content
 * scrolls.
 */
function QuickFilterSheetFrame({
  title,
  footer,
  children,
  onClose,
  fieldHandlers,
}: QuickFilterSheetFrameProps) {
  const { bottom } = useSafeAreaInsets();
  const maxHeight = useMaxSheetHeight();

  return (
    <KeyboardAvoider enabled offset={-bottom} style={{ maxHeight }}>
      <View style={styles.header}>
        <Typography role="heading" variant="title" size="sm" emphasized style={styles.title}>
          {title}
        </Typography>
        <IconButton icon="x" accessibilityLabel="Close" onPress={onClose} testID={QuickFilterTestIds.close} />
      </View>
      <ScrollBody {...fieldHandlers} style={styles.body} contentContainerStyle={styles.content}>
        {children}
      </ScrollBody>
      <View style={[styles.footer, { paddingBottom: bottom + presets[3] }]}>{footer}</View>
    </KeyboardAvoider>
  );
}

type QuickFilterFooterProps = {
  counter: ActorRefFrom<typeof filterMachine>;
  pendingEdits: PendingCalls;
  /** Somebody types in a field, which reports its number only when it is left. */
  isTyping: boolean;
  onReset(): void;
  onApply(): void;
};

/** A component of its own, so that a new count redraws nothing else. */
function QuickFilterFooter({ counter, pendingEdits, isTyping, onReset, onApply }: QuickFilterFooterProps) {
  const isCounting = useSelector(counter, (state) => !state.matches('idle'));
  const isEditing = useSyncExternalStore(pendingEdits.subscribe, pendingEdits.isWaiting) || isTyping;
  const counted = useSelector(counter, ({ context }) => (context.hasFailed ? undefined : context.total));
  // The last count says nothing of a change that is still to be reported.
  const total = isEditing ? undefined : counted;
  const spaceType = useCategoryStore((state) => state.selectedSpaceType?.space_type);
  const kind = spaceType ? arenaForListingType(spaceType.listing_type) : 'listing';

  return (
    <Row style={styles.buttons}>
      <Button
        variant="outline"
        typographyProps={{ weight: 'bold' }}
        onPress={onReset}
        testID={QuickFilterTestIds.reset}
        style={styles.button}
      >
        Clear
      </Button>
      <CountButton
        label={`Show ${total === undefined ? pluralize(kind) : pluralize(kind, total, true)}`}
        isCounting={isCounting}
        onPress={onApply}
        testID={QuickFilterTestIds.apply}
        style={[styles.button, styles.apply]}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[4],
    paddingBottom: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: {
    paddingTop: presets[3],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  footer: {
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
  buttons: { gap: presets[2] },
  button: { flex: 1, minWidth: 0, minHeight: 52, paddingHorizontal: presets[2], borderRadius: radius.md },
  apply: { backgroundColor: colors['background-accent'] },
});
