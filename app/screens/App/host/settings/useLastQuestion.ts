import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useOwnListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { forgetStatusReason } from './forgetStatusReason';

/** For the screens that ask for confirmation after the host has given a reason. Going back clears the reason. */
export function useLastQuestion() {
  const navigation = useNavigation();
  const settings = useOwnListingSettings();
  const isGoingOn = useRef(false);

  useEffect(
    () => () => {
      if (!isGoingOn.current) forgetStatusReason(settings);
    },
    [settings],
  );

  return {
    goBack: () => navigation.goBack(),
    /** Closes this screen before the next step, which belongs to the screen below. */
    goOn(next?: () => void) {
      if (!navigation.isFocused()) return;
      isGoingOn.current = true;
      navigation.goBack();
      next?.();
    },
  };
}
