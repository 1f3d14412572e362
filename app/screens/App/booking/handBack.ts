import { StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

/** Ends a step that edits one choice: the screen that asked for it comes back with the new values. */
export const handBack = (fromScreen: string, values: BookingFlowParams) =>
  RootNavigation.dispatch(StackActions.popTo(fromScreen, values, { merge: true }));
