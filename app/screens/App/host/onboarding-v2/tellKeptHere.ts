import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/** For a host who leaves a step with something that no other phone knows of. */
export const tellKeptHere = (why: string) =>
  showToast({
    type: ToastTypes.INFO,
    text1: why,
    text2: 'We’ve kept it on this phone for when you come back.',
  });

export const tellAddressKept = () => tellKeptHere('Your address isn’t saved yet');
