import { type ReactNode, useEffectEvent, useLayoutEffect, useState, useSyncExternalStore } from 'react';

type Content = ReturnType<typeof holdContent>;

function holdContent(first: ReactNode) {
  let current = first;
  const listeners = new Set<() => void>();
  return {
    read: () => current,
    replace(next: ReactNode, isDrawn: boolean) {
      current = next;
      if (isDrawn) for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/**
 * The library hands a sheet's new content to its host a moment after the rest is drawn. A field whose text is kept
 * outside the sheet would take back what is typed meanwhile, so the content goes there by itself, at once.
 * Only a dismissed sheet keeps what it showed, as the library has it: its owner may empty it before it is gone.
 */
export function useSheetContent(children: ReactNode, isLeaving: () => boolean): Content {
  const [content] = useState(() => holdContent(children));
  const replace = useEffectEvent((next: ReactNode) => content.replace(next, !isLeaving()));
  useLayoutEffect(() => replace(children), [children]);
  return content;
}

export const SheetContent = ({ content }: { content: Content }) =>
  useSyncExternalStore(content.subscribe, content.read);
