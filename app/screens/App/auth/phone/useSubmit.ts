import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useOneAtATime } from '@/';

/** A step's request, once at a time. `isInFront` tells it whether the person is still there for the answer. */
export function useSubmit(work: (isInFront: () => boolean) => Promise<void>) {
  const navigation = useNavigation();
  const { run, isBusy } = useOneAtATime();
  // A sheet's stack goes away whole, with its top step still focused.
  const isMounted = useRef(false);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const isInFront = () => isMounted.current && navigation.isFocused();
  return [() => run(() => work(isInFront)), isBusy] as const;
}
