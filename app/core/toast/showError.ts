/*
 * Shows a single line of text as an error toast.
 */
import { showToast } from './showToast';
import { ToastTypes } from './ToastTypes';

export const showError = (text1: string) => showToast({ type: ToastTypes.API_ERROR, text1 });
