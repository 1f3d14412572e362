/*
 * Puts one tier's price into an AmountSheet and reports the change to analytics before passing it
 * on. Nothing is stored here: the new price goes to onSave, and the sheet's end to close.
 */
import { Group } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import type { PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { getGuestString } from '@/domain/listing-pricing/guestTexts';
import { AmountSheet } from './AmountSheet';

type Props = {
  item: PriceTier;
  listingId?: string | number;
  countryCode?: string;
  onSave(price: number): void;
  close(): void;
};

/** What an hour costs one size of party. */
export function SetPrice({ item, listingId, countryCode, onSave, close }: Props) {
  const guests = getGuestString(item.min_guests, item.max_guests).toLowerCase();
  // A missing or zero default gives a falsy value, and the sheet then has no hint.
  const suggested = item.default_price && Localization(countryCode).formatCurrency(item.default_price);

  // The tier passed in still has its old price here, so the event can carry both. With no
  // analytics client, the optional call skips its arguments too, and the title isn't looked up.
  function save(newPrice: number) {
    SegmentService.client?.hostTieredPricingSetGroupPrice({
      group: getTierGroup(item.title),
      listingId,
      newPrice,
      oldPrice: item.hourly_price,
    });
    onSave(newPrice);
  }

  return (
    <AmountSheet
      title={`Set your price for ${guests}`}
      hint={suggested ? `We recommend ${suggested}/hr` : undefined}
      amount={item.hourly_price}
      per="hr"
      countryCode={countryCode}
      onSave={save}
      close={close}
    />
  );
}

/**
 * Keyed by the exact title of a tier. A title that is reworded elsewhere has to be changed here as
 * well.
 */
const GROUPS: Record<string, Group> = {
  'Small groups': Group.The0,
  'Large groups': Group.The1,
  'Small gatherings': Group.The2,
  'Large gatherings': Group.The3,
  'Small events': Group.The4,
  'Large events': Group.The5,
  'Huge events': Group.The6,
};

/** What analytics calls a size of party. */
function getTierGroup(title: string): Group | undefined {
  // An unknown title, such as "Tiny groups", is logged and gives undefined, so the event goes out
  // without a group.
  if (!Object.hasOwn(GROUPS, title)) Logger.error(`${title} not supported`);
  return GROUPS[title];
}
