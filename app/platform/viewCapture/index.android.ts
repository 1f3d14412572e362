/*
 * Lets the kit draw the view into a temporary PNG file.
 */
import { captureRef } from 'react-native-view-shot';
import type { CaptureView } from './types';

export const captureView: CaptureView = (view, size) =>
  captureRef(view, { format: 'png', quality: 1, result: 'tmpfile', ...size });
