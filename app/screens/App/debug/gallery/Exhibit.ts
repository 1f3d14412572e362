import type { ComponentType } from 'react';

export type Exhibit = {
  /** The name under which it is imported. */
  name: string;
  /** The path that it is imported from, unless that is korvane. Several things share a name. */
  from?: string;
  /** When to reach for it, in a line. The search reads it too. */
  use: string;
  /** Shows every variant and state, in working order. */
  Demo: ComponentType;
};
