import Toast, { type ToastShowParams } from 'react-native-toast-message';
import type { ToastType } from './ToastTypes';

export type ToastRequest = Omit<ToastShowParams, 'type'> & { type: ToastType };

export function showToast(request: ToastRequest) {
  Toast.show(request);
}
