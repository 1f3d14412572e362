/*
 * Reduces address parts to small letters without spaces, for analytics.
 */
import { US_STATES } from './usStates';

type Text = string | null;

const compact = (text?: Text) => (text ?? '').replaceAll(' ', '').toLowerCase();

/**
 * A name outside the table, or in another case, is compacted itself. `hasOwn` keeps inherited
 * names such as "constructor" out.
 */
const getState = (name?: Text) => compact(name && Object.hasOwn(US_STATES, name) ? US_STATES[name] : name);

function getPostalCode(code: string, country?: Text): string;
function getPostalCode(code?: Text, country?: Text): string | undefined;
function getPostalCode(code?: Text, country?: Text) {
  // Punctuation goes before the cut: "90210-1234" becomes "902101234", then "90210".
  const plain = code?.toLowerCase().replace(/[^a-z\d]/g, '');
  return (country ?? 'us').toLowerCase() === 'us' ? plain?.slice(0, 5) : plain;
}

/** The parts of an address as the analytics properties named `…MetaFormat` want them. */
export const metaFormatters = { getCountryCode: compact, getCity: compact, getState, getPostalCode };
