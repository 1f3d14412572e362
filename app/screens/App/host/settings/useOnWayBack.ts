import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

// A sign-out or a link that takes the screen away is nobody's way back to its opener.
const WAYS_BACK = ['GO_BACK', 'POP'];

/** Tells a screen's opener that the host is coming back, by whichever button. */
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
