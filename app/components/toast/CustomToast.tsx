import { presets } from 'korvane';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast, { type ToastConfig } from 'react-native-toast-message';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { ApiError, ApiSuccess } from './ApiToast';
import { StandardToast } from './StandardToast';

const VISIBILITY_TIME = 2500;

const standard: ToastConfig[string] = (toast) => <StandardToast {...toast} />;

// The host calls these as plain functions, so each returns an element and uses no hook itself.
const kinds: ToastConfig = {
  // A kind that the host does not know would throw.
  ...Object.fromEntries(Object.values(ToastTypes).map((kind) => [kind, standard])),
  [ToastTypes.SUCCESS]: (toast) => <StandardToast {...toast} edge="green" />,
  [ToastTypes.ERROR]: (toast) => <StandardToast {...toast} edge="light-orange" text1Lines={5} />,
  [ToastTypes.API_ERROR]: (toast) => <ApiError {...toast} />,
  [ToastTypes.API_SUCCESS]: (toast) => <ApiSuccess {...toast} />,
};

/** The app's one toast host. Mount it after the screens, so that it draws above them. */
export function CustomToast() {
  const insets = useSafeAreaInsets();

  return (
    <Toast
      config={kinds}
      visibilityTime={VISIBILITY_TIME}
      topOffset={insets.top + presets[2]}
      bottomOffset={insets.bottom + presets[4]}
    />
  );
}
