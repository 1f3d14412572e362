/** "555-0104 ext. 4" and "555-0104,,4": what is dialed later would make it the number of somebody else. */
const LATER = /[x,;].*$/is;
/** "+44 (0)20": dialed only without the country's code. */
const HOME_ZERO = /^(\s*(?:\+|00)[\d\s-]+)\(0\)/;

/** A saved number as it is dialed. Without its "+", one from abroad would reach nobody. */
export const toDialable = (number: string) =>
  number
    .replace(HOME_ZERO, '$1')
    .replace(LATER, '')
    .replace(/[^\d+]/g, '');
