/*
 * Starts one search machine for each mounted provider and shares it with the panels, footer and
 * sheets, along with the sheet refs, the active day tab and the waiting edits. Changes from
 * outside reach the machine as events: a new slug in the category store, or a clock that may have
 * moved on. Consumers go through the hook, which throws outside the provider.
 */
import { useActorRef } from '@xstate/react';
import { createContext, type ReactNode, type RefObject, use, useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { createPendingCalls, type PendingCalls } from '@/core/debounce';
import { useApolloClient } from '@/core/graphql/hooks';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { useEachDay } from '@/domain/search/useEachDay';
import type { FindASpaceParams } from './FindASpaceParams';
import { type FindASpaceActor, findASpaceMachine } from './findASpaceMachine';

type DayPanelTab = 'spontaneous' | 'dates';

/** What the screen shares with its panels and sheets. */
export type FindASpace = {
  interpreter: FindASpaceActor;
  locationRef: RefObject<SheetHandle | null>;
  /** Only the older generation has a calendar sheet. */
  calendarRef: RefObject<SheetHandle | null>;
  dayPanelActiveTab: DayPanelTab;
  setDayPanelActiveTab(tab: DayPanelTab): void;
  /** Edits that panels have not sent yet: sent before the search is read, dropped before it is reset. */
  pendingEdits: PendingCalls;
};

const FindASpaceContext = createContext<FindASpace | undefined>(undefined);

export function useFindASpace() {
  const shared = use(FindASpaceContext);
  if (!shared) throw new Error('useFindASpace must be used inside a FindASpaceProvider');
  return shared;
}

type Props = Pick<FindASpaceParams, 'input' | 'extraParams' | 'location'> & {
  mapLocation?: string;
  children: ReactNode;
};

/**
 * Gives undefined when no type is selected. Comparing slugs keeps a replaced object of the same
 * type from counting as a change.
 */
const slugOf = ({ selectedSpaceType }: ReturnType<typeof useCategoryStore.getState>) =>
  selectedSpaceType?.space_type.slug;

/** The search starts with the first properties. Later ones change nothing. */
export function FindASpaceProvider({ children, ...search }: Props) {
  const client = useApolloClient();
  const interpreter = useActorRef(findASpaceMachine, { input: { ...search, client } });
  // `subscribe` returns its own unsubscribe, which the effect passes on as its cleanup.
  useEffect(
    () =>
      useCategoryStore.subscribe((current, previous) => {
        if (slugOf(current) !== slugOf(previous)) interpreter.send({ type: 'space type changed' });
      }),
    [interpreter],
  );
  const lookAtClock = () => interpreter.send({ type: 'time passed' });
  useEachDay(lookAtClock);
  useOnReturn(lookAtClock);
  const [dayPanelActiveTab, setDayPanelActiveTab] = useState<DayPanelTab>('spontaneous');
  // Passed as an initializer, so the same collection is kept through later renders.
  const [pendingEdits] = useState(createPendingCalls);
  const locationRef = useRef<SheetHandle>(null);
  const calendarRef = useRef<SheetHandle>(null);
  const shared = {
    interpreter,
    locationRef,
    calendarRef,
    dayPanelActiveTab,
    setDayPanelActiveTab,
    pendingEdits,
  };

  // The collection goes down twice: on its own context for debounced calls, and in `shared` for
  // whoever flushes or cancels them.
  return (
    <PendingCallsContext value={pendingEdits}>
      <FindASpaceContext value={shared}>{children}</FindASpaceContext>
    </PendingCallsContext>
  );
}
