/*
 * Types a hook that gets a view's ref and a `zoomNow` taking a factor and a point.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Point } from './zoomRules';

export type UseWheelZoom = (
  page: RefObject<View | null>,
  zoomNow: (factor: number, point: Point) => void,
) => void;
