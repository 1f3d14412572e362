/*
 * Draws the `favoritesSaved` kind as a standard toast, wrapped in a slot from `createSlot`.
 */
import { createSlot } from '@/components/createSlot';
import { StandardToast } from './StandardToast';
import type { ToastDrawingProps } from './ToastDrawingProps';

export const FavoritesSavedSlot = createSlot<ToastDrawingProps<'favoritesSaved'>>((toast) => (
  <StandardToast {...toast} />
));
