/*
 * Gives every `WakeupChecklistIcon` its drawing; a name added to that type stops this table from
 * compiling until it has an entry too.
 */
import { type Drawing, drawing } from '@/components/icon/drawing';
import type { WakeupChecklistIcon } from '@/core/enums/manage';
import { shared } from './shared';

export const WakeupChecklistIcons = {
  Bell: shared.bell,
  Calendar: shared.calendarCheck,
  Cards: drawing(() => require('@phosphor-icons/core/regular/cards.svg')),
  Gear: drawing(() => require('@phosphor-icons/core/regular/gear.svg')),
  Sliders: shared.slidersHorizontal,
} satisfies Record<WakeupChecklistIcon, Drawing>;
