import { type IconName, isIconName } from 'korvane';

/** The icon of an offer whose own is not known. */
export const SMART_PRICING_DISCOUNT_TYPES = {
  off_peak: 'sun-wave',
  long_booking: 'discount-circle',
  same_day: 'price-tag',
} as const satisfies Record<string, IconName>;

export type SmartPricingType = keyof typeof SMART_PRICING_DISCOUNT_TYPES;

type Slot = { title?: string | null; description?: string | null; icon?: string | null };

/** An offer that is fit to be shown. */
export type ParsedSmartPricingDisplay = {
  title?: string;
  /** May hold **bold** words. */
  description: string;
  icon: IconName;
  /** The title, where the description repeats it. */
  highlightText?: string;
};

export function parseSmartPricingDisplay(
  slot: Slot | null | undefined,
  { type, requireTitle = false }: { type: SmartPricingType; requireTitle?: boolean },
): ParsedSmartPricingDisplay | undefined {
  const title = slot?.title?.trim() || undefined;
  const description = slot?.description?.trim();
  const icon = slot?.icon?.trim();
  if (!description || (requireTitle && !title)) return undefined;
  return {
    title,
    description,
    icon: isIconName(icon) ? icon : SMART_PRICING_DISCOUNT_TYPES[type],
    highlightText: title && description.includes(title) ? title : undefined,
  };
}
