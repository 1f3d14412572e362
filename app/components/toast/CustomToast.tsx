/*
 * Maps each kind of toast to its drawing and mounts the library's host over the app. A request
 * reaches the host, which looks its kind up in `kinds` and calls that function with the toast's
 * texts, visibility and `hide`. The drawing puts its content in a `ToastCard`. How long a toast
 * stays is left to `useAutoHide`, not to the library.
 */
import { presets, useReducedMotion } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { type ToastConfig } from 'react-native-toast-message';
import type { ToastRequest } from '@/core/toast/ToastRequest';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { ApiError, ApiSuccess } from './ApiToast';
import { CheckoutError } from './CheckoutToast';
import { FansSuccess } from './FansSuccess';
import { FavoritesSavedSlot } from './FavoritesSavedSlot';
import { FavoritesSuccess } from './FavoritesSuccess';
import { IconSuccessToast } from './IconSuccessToast';
import { InvitesSent } from './InvitesSent';
import { StandardToast } from './StandardToast';
import { SubscriptionSuccess } from './SubscriptionSuccess';
import { ToastLoading } from './ToastLoading';
import { useAutoHide } from './useAutoHide';

const SUCCESS_EDGE = '#69C779';
const ERROR_EDGE = '#FE6301';
/**
 * Replaces the library's slide for people who have asked for less motion: the toast is simply
 * there, then gone.
 */
const AT_ONCE = { type: 'timing', duration: 0 } as const;

// The library throws on a kind that is missing here. It calls these as plain functions, so they use no hooks.
const kinds: Record<ToastRequest['type'], ToastConfig[string]> = {
  [ToastTypes.SUCCESS]: (toast) => <StandardToast {...toast} edgeColor={SUCCESS_EDGE} />,
  // Errors may take five lines of `text1` instead of the standard two, so that a longer reason is
  // not cut short.
  [ToastTypes.ERROR]: (toast) => <StandardToast {...toast} edgeColor={ERROR_EDGE} text1Lines={5} />,
  [ToastTypes.INFO]: (toast) => <StandardToast {...toast} />,
  [ToastTypes.API_ERROR]: (toast) => <ApiError {...toast} />,
  [ToastTypes.API_SUCCESS]: (toast) => <ApiSuccess {...toast} />,
  checkoutError: (toast) => <CheckoutError {...toast} />,
  [ToastTypes.SUBSCRIPTION_SUCCESS]: (toast) => <SubscriptionSuccess {...toast} />,
  [ToastTypes.INVITE_SENT]: (toast) => <InvitesSent {...toast} />,
  [ToastTypes.FAVORITES_SAVED]: (toast) => <FavoritesSavedSlot {...toast} />,
  // Saving and removing share one drawing and differ only in the `text1` that they bring.
  [ToastTypes.FAVORITES_SUCCESS]: (toast) => <FavoritesSuccess {...toast} />,
  [ToastTypes.FAVORITES_REMOVED]: (toast) => <FavoritesSuccess {...toast} />,
  [ToastTypes.FANS_SUCCESS]: (toast) => <FansSuccess {...toast} />,
  [ToastTypes.FANS_ERROR]: (toast) => <StandardToast {...toast} edgeColor={ERROR_EDGE} text1Lines={5} />,
  [ToastTypes.ICON_SUCCESS]: (toast) => <IconSuccessToast {...toast} />,
  [ToastTypes.TOAST_LOADING]: (toast) => <ToastLoading {...toast} />,
};

/** The app's one toast host. Mount it beside the screens, directly in the sheet host. */
export function CustomToast() {
  const insets = useSafeAreaInsets();
  const reducesMotion = useReducedMotion();
  // Called by the host whenever it shows a toast. The library's `autoHide` is off below, as a
  // second timer could end a toast before this one.
  const startTimer = useAutoHide();

  return (
    <View style={styles.layer}>
      <Toast
        config={kinds}
        autoHide={false}
        onShow={startTimer}
        topOffset={insets.top + presets[2]}
        bottomOffset={insets.bottom + presets[4]}
        animationConfig={reducesMotion ? AT_ONCE : undefined}
      />
    </View>
  );
}

/**
 * The layer covers the whole screen, so `box-none` is needed to let touches beside the toast
 * through to the screens. Clipping hides a toast that has been moved past the edge.
 */
const styles = StyleSheet.create({
  // The sheet host draws its sheets after all of its children, this one too.
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, overflow: 'hidden', pointerEvents: 'box-none' },
});
