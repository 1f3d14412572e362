import type { Panels } from '@/domain/search/findSpaceStore';

export type PanelProps = {
  /** This panel is the open one. */
  active: boolean;
  /** Opens that panel in place of the open one; none closes them all. */
  setActive(panel?: Panels): void;
  /** The panel after this one. */
  next?: Panels;
};
