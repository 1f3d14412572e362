type Extra = { price_amount: number; price_type?: string | null };

const priceOf = ({ price_amount, price_type }: Extra) =>
  price_amount > 0 ? `${price_amount} ${price_type}` : 'free';

/**
 * What the host has changed of an extra: all else follows what is stored. An amount and what it is paid for belong
 * together.
 */
export function findExtraChanges<Item extends Extra>(before: Item, after: Item): Partial<Item> {
  const { price_amount, price_type, ...others } = after;
  const changed = Object.entries(others).filter(([name, value]) => value !== before[name as keyof Item]);
  return {
    ...(Object.fromEntries(changed) as Partial<Item>),
    ...(priceOf(before) !== priceOf(after) && { price_amount, price_type }),
  };
}
