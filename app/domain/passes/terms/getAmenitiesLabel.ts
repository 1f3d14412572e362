const NAMES_SHOWN = 2;

/** A truncated label ends with a blank, after which the caller puts a link to the rest. */
export function getAmenitiesLabel(names: readonly string[], truncate?: boolean) {
  if (!truncate) return { label: names.join(', '), amountRemaining: 0 };
  const amountRemaining = names.length - NAMES_SHOWN;
  const rest = amountRemaining > 0 ? `and ${amountRemaining} more ` : '';
  return { label: `${names.slice(0, NAMES_SHOWN).join(', ')} ${rest}`, amountRemaining };
}
