import type { ReactNode } from 'react';
import type { ToastType } from './ToastTypes';

/** The `props` of each kind that reads any. A drawing adds its own kind where only the kit knows the types. */
export interface ToastParameters {
  subscriptionSuccess: {
    /** Of the check mark. */
    color?: string;
    /** The close button does nothing else: call `hideToast` here. */
    onClose?(): void;
  };
  favoritesSaved: {
    /** The lists that now hold the listing. */
    list?: readonly { name: string; cover_image_url?: string | null }[];
    /** Shown on a listing's page, where it stands lower. */
    fromPlp?: boolean;
    variant?: 'default' | 'quick';
    onChange?(): void;
  };
  fansSuccess: { total: number };
  iconSuccess: { message?: string; boldPrefix?: string; icon?: ReactNode; showCheckBadge?: boolean };
}

/** `props` may be left out unless the kind has a required one. */
type WithParameters<Kind extends keyof ToastParameters> =
  Record<never, never> extends ToastParameters[Kind]
    ? { type: Kind; props?: ToastParameters[Kind] }
    : { type: Kind; props: ToastParameters[Kind] };

type KindAndParameters =
  | { type: Exclude<ToastType, keyof ToastParameters>; props?: never }
  | { [Kind in keyof ToastParameters]: WithParameters<Kind> }[keyof ToastParameters];

export type ToastRequest = KindAndParameters & {
  text1?: string;
  text2?: string;
  /** "top" by default. */
  position?: 'top' | 'bottom';
  /** In milliseconds; 2,500 by default. A text that takes longer to read stays longer. */
  visibilityTime?: number;
  topOffset?: number;
  bottomOffset?: number;
  /** False keeps the toast until `hideToast`. */
  autoHide?: boolean;
  swipeable?: boolean;
  /** It says why the session has ended, so it stays when the session's other toasts are taken away. */
  isFarewell?: boolean;
};
