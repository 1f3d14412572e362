/*
 * Keeps the one alert that the app has to draw in a small store. `show` fills it, `close` or a
 * simulator reset empties it, and components using `useAlertToDraw` render again when it changes.
 */
import { create } from 'zustand';
import { simulator } from '@/platform/simulator';
import type { SystemAlert } from './types';

const useShown = create<{ alert?: ReturnType<SystemAlert['useAlertToDraw']> }>(() => ({}));

/**
 * Only empties the store and calls no `onDismiss`.
 */
const close = () => useShown.setState({ alert: undefined });
simulator.on('reset', close);

export const systemAlert: SystemAlert = {
  show(title, message, buttons = [], options = {}) {
    const shown = { title, message, buttons: buttons.length ? buttons : [{ text: 'OK' }], options };
    simulator.record('systemAlert', 'show', shown);
    // Read before the store is overwritten. Its `onDismiss` runs after the new alert is in place,
    // so an alert raised from that callback is not overwritten by this one.
    const replaced = useShown.getState().alert;
    useShown.setState({ alert: { ...shown, close } });
    replaced?.options.onDismiss?.();
  },
  useAlertToDraw: () => useShown((state) => state.alert),
};
