/** Hands the kit the pieces that it draws but may not import. */
export function fillSlots() {}
