import type { ToastParameters } from '@/core/toast/ToastRequest';

/** What the host hands the drawing of a kind. */
export type ToastDrawingProps<Kind extends keyof ToastParameters = never> = {
  text1?: string;
  text2?: string;
  props?: ToastParameters[Kind];
  /** The host goes on drawing the last toast after it has hidden. */
  isVisible: boolean;
  hide(): void;
};
