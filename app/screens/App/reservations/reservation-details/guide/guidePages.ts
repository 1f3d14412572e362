import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { guideTips, type Tip } from './guideTips';
import GuestArriving from './pictures/guest-arriving.svg';
import GuestLeaving from './pictures/guest-leaving.svg';
import GuestSafety from './pictures/guest-safety.svg';
import HostPreparing from './pictures/host-preparing.svg';
import HostProtected from './pictures/host-protected.svg';
import HostWelcoming from './pictures/host-welcoming.svg';

export enum GuidePage {
  One = 1,
  Two,
  Three,
}

/** A page without tips is about safety. */
type Look = { Banner: ComponentType<SvgProps>; tips?: Tip[] };

export const guidePages: Record<'guest' | 'host', Record<GuidePage, Look>> = {
  guest: {
    [GuidePage.One]: { Banner: GuestArriving, tips: guideTips.guestArriving },
    [GuidePage.Two]: { Banner: GuestSafety },
    [GuidePage.Three]: { Banner: GuestLeaving, tips: guideTips.guestLeaving },
  },
  host: {
    [GuidePage.One]: { Banner: HostPreparing, tips: guideTips.hostPreparing },
    [GuidePage.Two]: { Banner: HostProtected },
    [GuidePage.Three]: { Banner: HostWelcoming, tips: guideTips.hostWelcoming },
  },
};
