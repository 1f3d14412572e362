/*
 * Holds the content of the guide as data: a banner for each role and page, and tips for the pages
 * that have them. The screen looks up one entry at a time and decides from the presence of `tips`
 * whether to list them or to show its safety sections. Changing the order or wording of the guide
 * is done here, while the safety texts live with the screen.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import GuestArriving from './pictures/guest-arriving.svg';
import GuestLeaving from './pictures/guest-leaving.svg';
import GuestSafety from './pictures/guest-safety.svg';
import HostPreparing from './pictures/host-preparing.svg';
import HostProtected from './pictures/host-protected.svg';
import HostWelcoming from './pictures/host-welcoming.svg';

/**
 * The numbers are used as they are: the title shows them as "1 of 3", analytics receives them, and
 * turning the page adds one. They must stay consecutive and start at 1, and `Three` must remain
 * the last, since it ends the guide.
 */
export enum GuidePage {
  One = 1,
  Two,
  Three,
}

/** A page without tips is about safety. */
type Look = { Banner: ComponentType<SvgProps>; tips?: Tip[] };

type Tip = {
  /**
   * Also the React key of the tip, so it must be unique within its page.
   */
  heading: string;
  /**
   * Shown for every space unless `dryText` is given and the listing has no water. "Clean water, a
   * swept floor and wiped seats" then becomes "A swept floor and wiped seats".
   */
  text: string;
  /** For spaces without water, if the text speaks of it. */
  dryText?: string;
};

/** The tips beside those on safety. They promise nothing that a reservation does not show. */
const guideTips = {
  guestArriving: [
    {
      heading: 'Know the way in',
      text: 'The address, the access instructions and where to park are all in your reservation. Have a look before you set off.',
    },
    {
      heading: 'Pack for the day',
      text: 'Towels don’t always come with the space. If they aren’t among your amenities, bring one for everybody.',
    },
    {
      heading: 'Running late?',
      text: 'Send your host a quick message. Your reservation still ends at the time you booked.',
    },
  ],
  guestLeaving: [
    {
      heading: 'Be a good neighbor',
      text: 'Sound travels far outdoors. Keep the music low, and leave driveways and gates clear.',
    },
    {
      heading: 'Leave it as you found it',
      text: 'Take your trash with you, put the chairs back, and close the gate behind you.',
    },
    {
      heading: 'Tell us how it was',
      text: 'After your stay you can rate your host. It helps the guests who come next.',
    },
  ],
  hostPreparing: [
    {
      heading: 'Make it sparkle',
      text: 'Clean water, a swept floor and wiped seats are what guests notice first.',
      dryText: 'A swept floor and wiped seats are what guests notice first.',
    },
    {
      heading: 'Clear the way in',
      text: 'Leave the path and the parking free, and check that the code in your access instructions still works.',
    },
    {
      heading: 'Set out the extras',
      text: 'Your reservation lists the amenities that your guests have booked. Have them ready before they arrive.',
    },
  ],
  hostWelcoming: [
    {
      heading: 'Be easy to reach',
      text: 'Keep your phone close. A quick answer at the gate is the best welcome there is.',
    },
    {
      heading: 'Say hello, then let them be',
      text: 'A friendly word goes a long way. After that, your guests will enjoy having the space to themselves.',
    },
    {
      heading: 'Take a look around',
      text: 'Check the space once your guests have left. If something isn’t right, take photos and contact support from your reservation.',
    },
  ],
} satisfies Record<string, Tip[]>;

/**
 * The record types demand an entry for both roles on every page, so a page added to the enum fails
 * to compile until each role has one. Page two has no tips for either role, which makes it the
 * safety page. Because `guideTips` is checked with `satisfies`, its exact keys are kept, and a
 * misspelled one is a compile error here.
 */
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
