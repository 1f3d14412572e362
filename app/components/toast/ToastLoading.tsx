/*
 * Draws a loading toast as a modal loader and has its text spoken while it is visible.
 */
import { Loader } from '@/components/loader/modal/Loader';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { ToastDrawingProps } from './ToastDrawingProps';

export function ToastLoading({ text1, isVisible }: ToastDrawingProps) {
  // Once hidden it passes `undefined`, so the same text is spoken again at the next showing.
  useAnnouncement(isVisible ? text1 || 'Loading' : undefined);
  return <Loader transparent loading={isVisible} loadingText={text1} />;
}
