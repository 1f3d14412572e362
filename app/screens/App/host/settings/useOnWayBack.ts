import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

// Not for a sign-out or a link, which also remove the screen.
const WAYS_BACK = ['GO_BACK', 'POP'];

/** Calls back when the host returns to the screen before, by whichever button. */
export function useOnWayBack(onBack: (() => void) | undefined) {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (WAYS_BACK.includes(data.action.type)) onBack?.();
      }),
    [navigation, onBack],
  );
}
