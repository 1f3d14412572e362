import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { backButton } from '@/platform/backButton';

/**
 * From the moment at which a sheet is asked for until it is up. The back button is the sheet's already, or it would
 * leave the screen beneath; and a sheet whose screen is left meanwhile would open over the next one.
 */
export function useEarlyClose(callOff: () => void, onRequestClose?: () => void) {
  const screen = use(NavigationContext);
  const stop = useRef<() => void>(null);

  const handleBack = useEffectEvent(() => {
    onRequestClose?.();
    return onRequestClose !== undefined;
  });

  const end = () => {
    stop.current?.();
    stop.current = null;
  };
  useEffect(() => () => stop.current?.(), []);

  return {
    begin() {
      end();
      const releaseBack = backButton.onPress(() => handleBack());
      const releaseScreen = screen?.addListener('blur', callOff);
      stop.current = () => {
        releaseBack();
        releaseScreen?.();
      };
    },
    end,
  };
}
