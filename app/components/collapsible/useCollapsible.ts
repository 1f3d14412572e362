/*
 * Carries a section's open state to its parts. The hook throws without a provider; reading the
 * context directly yields undefined instead.
 */
import { createContext, use } from 'react';

export const CollapsibleContext = createContext<{ open: boolean } | undefined>(undefined);
CollapsibleContext.displayName = 'Collapsible';

export const CollapsibleProvider = CollapsibleContext.Provider;

export function useCollapsible() {
  const context = use(CollapsibleContext);
  if (!context) throw new Error('useCollapsible must be used inside a Collapsible');
  return context;
}
