import Toast from 'react-native-toast-message';
import type { ToastRequest } from './ToastRequest';
import { ToastTypes } from './ToastTypes';

let isFarewell = false;

/** Replaces the toast on screen, if there is one. */
export function showToast(request: ToastRequest) {
  isFarewell = !!request.isFarewell;
  // A stray finger must not lift the veil from an app that is still at work.
  const defaults = request.type === ToastTypes.TOAST_LOADING && { swipeable: false };

  // The library turns every request into JSON for its log, which throws on the circles within an element.
  Toast.show(Object.defineProperty({ ...defaults, ...request }, 'toJSON', { value: () => request.type }));
}

export function hideToast() {
  Toast.hide();
}

/** Once a session is over: what was said to its user is not for the next one. */
export function hideFormerToast() {
  if (!isFarewell) hideToast();
}
