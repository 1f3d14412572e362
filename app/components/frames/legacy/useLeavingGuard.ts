import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** Silently refuses whatever would remove the screen. */
export function useLeavingGuard(isOn: boolean) {
  // There is none in a sheet, which is drawn outside its screen.
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (isOn) return navigation?.addListener('beforeRemove', (event) => event.preventDefault());
  }, [isOn, navigation]);
}
