/*
 * Gives a label, icon and colour only where a price strictly equals the marketplace's target.
 * Without a base price the target is undefined, which no number equals, so there is no praise.
 */
import type { ColorToken, IconName } from 'korvane';
import type { BasePrice } from './serverOnboardingBasePriceV2';

type PriceFeedback = { label: string; icon: IconName; color: ColorToken };

const RECOMMENDED: PriceFeedback = { label: 'Recommended', icon: 'vexta-ai', color: 'yellow-500' };

/** Praise for the very price that the marketplace suggests. */
export const getPriceFeedback = (
  price: number,
  basePrice?: Pick<BasePrice, 'targetPriceMajor'> | null,
): PriceFeedback | undefined => (price === basePrice?.targetPriceMajor ? RECOMMENDED : undefined);
