import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { forgetStatusReason } from './forgetStatusReason';

/** For the screen between a host's reason and what they do for it. Whoever just goes back has changed their mind. */
export function useLastQuestion() {
  const navigation = useNavigation();
  const isGoingOn = useRef(false);

  useEffect(
    () => () => {
      if (!isGoingOn.current) forgetStatusReason();
    },
    [],
  );

  return {
    goBack: () => navigation.goBack(),
    /** The next step belongs to the screen that asked, so it is taken from there. */
    goOn(next?: () => void) {
      if (!navigation.isFocused()) return;
      isGoingOn.current = true;
      navigation.goBack();
      next?.();
    },
  };
}
