import type { RefObject } from 'react';
import type { View } from 'react-native';

/** In pixels, whatever the size of the view. */
export type CaptureSize = { width: number; height: number };

/** Draws a view, and all that it holds, into a temporary PNG file and gives that file's address. */
export type CaptureView = (view: RefObject<View | null>, size: CaptureSize) => Promise<string>;
