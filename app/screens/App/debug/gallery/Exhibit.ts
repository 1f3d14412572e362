import type { ComponentType } from 'react';

export type Exhibit = {
  /** What one imports. */
  name: string;
  /** Where from, unless it is korvane. Several things share a name. */
  from?: string;
  /** When to reach for it, in a line. The search reads it too. */
  use: string;
  /** Every variant and state, and alive. */
  Demo: ComponentType;
};
