import { drawing } from '@/components/icon/drawing';

/** Solid, to be read at a glance on a coloured disc. */
export const mapMarkerAssets = {
  Pool: drawing(() => require('@phosphor-icons/core/fill/swimming-pool-fill.svg')),
  Home: drawing(() => require('@phosphor-icons/core/fill/house-fill.svg')),
  Pickleball: drawing(() => require('korvane/icons/drawings/pickleball.svg')),
  TennisCourt: drawing(() => require('@phosphor-icons/core/fill/tennis-ball-fill.svg')),
  BasketballCourt: drawing(() => require('@phosphor-icons/core/fill/basketball-fill.svg')),
  Discover: drawing(() => require('@phosphor-icons/core/fill/binoculars-fill.svg')),
};
