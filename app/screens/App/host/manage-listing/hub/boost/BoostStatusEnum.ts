/**
 * Names the four states of a boost by the strings that stand for them, fixed as literal types.
 */
export const BoostStatusEnum = {
  NotAvailable: 'not_available',
  Available: 'available',
  InUse: 'in_use',
  Used: 'used',
} as const;
