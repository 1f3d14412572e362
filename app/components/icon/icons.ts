/*
 * Builds the table that Icon draws from: each key has a square size, an ink and a component that
 * loads its SVG. Icon first checks that the key is the table's own, then takes size where the
 * style gives no numeric side and ink where it gives no tintColor, so a row holds defaults that a
 * caller can replace. The rows are made while the module loads, yet a drawing's file is loaded
 * only when its row is rendered. Keys such as toggleCheckDark and toggleCheckLight share one file
 * and differ in ink alone.
 */
import { colors } from 'korvane';
import { drawing } from './drawing';

/**
 * The inks are read from the palette once, while this module loads, and each row keeps the value
 * it was given then.
 */
const DARK = colors['text-primary'];
const GREY = colors['gray-blue'];
const PRIMARY = colors['accent-500'];
const RED = colors['red-500'];
const SUN = colors['yellow-500'];
/**
 * Rows with this ink, such as checkWhite, cannot be seen on a white ground.
 */
const WHITE = colors.white;

/**
 * The size is not passed on to drawing, whose own default stays 24 by 24. It takes effect through
 * Icon, which makes a box of that size and lets the drawing fill it: poolCardStar without a style
 * gets a box of 14 by 14 and is drawn at 100% of it. Rendered without Icon, the same Drawing would
 * come out at 24. The call to drawing belongs here and not in a render, where it would make a new
 * component type each time and so mount the picture anew.
 */
const row = (size: number, ink: string, load: Parameters<typeof drawing>[0]) => ({
  size,
  ink,
  Drawing: drawing(load),
});

/**
 * Both takePhoto and recordVideo hold this one row, so a change to its size, ink or file reaches
 * both. It has to stand above the table, which reads it as soon as it is built.
 */
const camera = row(24, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/camera-duotone.svg'));

/** What `Icon` draws: each a square with a size and an ink of its own. */
export const icons = {
  arrowRight: row(16, DARK, () => require('@phosphor-icons/core/assets/bold/arrow-right-bold.svg')),
  bellDark: row(24, DARK, () => require('@phosphor-icons/core/assets/regular/bell.svg')),
  locationArrow: row(20, PRIMARY, () =>
    require('@phosphor-icons/core/assets/fill/navigation-arrow-fill.svg'),
  ),
  locationPin: row(20, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/map-pin-duotone.svg')),
  popularFire: row(20, RED, () => require('@phosphor-icons/core/assets/duotone/fire-duotone.svg')),
  recentClock: row(20, GREY, () =>
    require('@phosphor-icons/core/assets/regular/clock-counter-clockwise.svg'),
  ),
  search: row(20, PRIMARY, () => require('@phosphor-icons/core/assets/regular/magnifying-glass.svg')),
  addressHome: row(24, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/house-line-duotone.svg')),
  information: row(18, PRIMARY, () => require('@phosphor-icons/core/assets/regular/info.svg')),
  furnitureUmbrella: row(32, PRIMARY, () => require('./drawings/parasol-two-tone.svg')),
  furnitureLoungeChair: row(32, PRIMARY, () => require('./drawings/lounge-chair.svg')),
  furnitureLunchTable: row(32, PRIMARY, () =>
    require('@phosphor-icons/core/assets/duotone/picnic-table-duotone.svg'),
  ),
  accessLightbulb: row(24, PRIMARY, () =>
    require('@phosphor-icons/core/assets/duotone/lightbulb-duotone.svg'),
  ),
  accessLightbulbRed: row(24, RED, () =>
    require('@phosphor-icons/core/assets/duotone/lightbulb-duotone.svg'),
  ),
  toggleCheckDark: row(16, DARK, () => require('@phosphor-icons/core/assets/bold/check-bold.svg')),
  toggleCheckLight: row(16, WHITE, () => require('@phosphor-icons/core/assets/bold/check-bold.svg')),
  toggleCloseDark: row(16, DARK, () => require('@phosphor-icons/core/assets/bold/x-bold.svg')),
  toggleCloseLight: row(16, WHITE, () => require('@phosphor-icons/core/assets/bold/x-bold.svg')),
  priceConfettiLeft: row(40, PRIMARY, () => require('./drawings/confetti-left.svg')),
  priceConfettiRight: row(40, PRIMARY, () => require('./drawings/confetti-right.svg')),
  availabilityArrow: row(16, PRIMARY, () => require('@phosphor-icons/core/assets/bold/arrow-right-bold.svg')),
  avatarPerson: row(40, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/user-duotone.svg')),
  takePhoto: camera,
  recordVideo: camera,
  photoGallery: row(24, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/images-duotone.svg')),
  close: row(20, DARK, () => require('@phosphor-icons/core/assets/bold/x-bold.svg')),
  bottomWaveArrow: row(20, WHITE, () => require('@phosphor-icons/core/assets/bold/caret-up-bold.svg')),
  referralShareGrey: row(20, GREY, () => require('@phosphor-icons/core/assets/regular/share-network.svg')),
  referralShareWhite: row(20, WHITE, () => require('@phosphor-icons/core/assets/regular/share-network.svg')),
  searchDark: row(20, DARK, () => require('@phosphor-icons/core/assets/regular/magnifying-glass.svg')),
  settingsDark: row(20, DARK, () => require('@phosphor-icons/core/assets/regular/sliders-horizontal.svg')),
  clockDark: row(20, DARK, () => require('@phosphor-icons/core/assets/regular/clock.svg')),
  calendarDark: row(20, DARK, () => require('@phosphor-icons/core/assets/regular/calendar-blank.svg')),
  personDark: row(20, DARK, () => require('@phosphor-icons/core/assets/regular/user.svg')),
  clockPrimary: row(20, PRIMARY, () => require('@phosphor-icons/core/assets/regular/clock.svg')),
  calendarPrimary: row(20, PRIMARY, () => require('@phosphor-icons/core/assets/regular/calendar-blank.svg')),
  personPrimary: row(20, PRIMARY, () => require('@phosphor-icons/core/assets/regular/user.svg')),
  poolCardDistance: row(14, GREY, () => require('@phosphor-icons/core/assets/fill/map-pin-fill.svg')),
  poolCardGuests: row(14, GREY, () => require('@phosphor-icons/core/assets/fill/users-fill.svg')),
  poolCardStar: row(14, SUN, () => require('@phosphor-icons/core/assets/fill/star-fill.svg')),
  poolCardInstant: row(14, SUN, () => require('@phosphor-icons/core/assets/fill/lightning-fill.svg')),
  poolSearchList: row(20, DARK, () => require('@phosphor-icons/core/assets/regular/list-bullets.svg')),
  poolSearchMap: row(20, DARK, () => require('@phosphor-icons/core/assets/regular/map-trifold.svg')),
  morning: row(24, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/sun-horizon-duotone.svg')),
  afternoon: row(24, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/sun-duotone.svg')),
  evening: row(24, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/cloud-moon-duotone.svg')),
  night: row(24, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/moon-stars-duotone.svg')),
  checkWhite: row(14, WHITE, () => require('@phosphor-icons/core/assets/bold/check-bold.svg')),
  stopwatchPrimary: row(20, PRIMARY, () => require('@phosphor-icons/core/assets/duotone/timer-duotone.svg')),
  arrows: row(18, DARK, () => require('@phosphor-icons/core/assets/bold/arrows-down-up-bold.svg')),
};

/**
 * Follows the keys of the table, so removing a row makes the code that names it fail the type
 * check. A string cast to this type gets past that, which is why Icon still looks for the key at
 * run time and leaves the box empty without one.
 */
export type IconKey = keyof typeof icons;
