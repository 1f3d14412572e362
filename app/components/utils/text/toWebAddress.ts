/** People write addresses without a scheme. */
const BARE_ADDRESS = /^[\w-]+(\.[\w-]+)+(\/|$)/;

/** The address of a web page, if the text is one: no script, and no file of the phone. */
export function toWebAddress(text: string | null | undefined) {
  if (!text) return undefined;
  const address = BARE_ADDRESS.test(text) ? `https://${text}` : text;
  return /^https?:\/\//i.test(address) ? address : undefined;
}
