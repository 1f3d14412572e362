import { handleLinkUrl, LinkType } from './handleLinkUrl';

/** Also what is encoded several times, as an address within an address within another is: "%252F". */
const decode = (text: string) =>
  text.replace(/%(?:25)*([\da-f]{2})/gi, (_, code) => String.fromCharCode(Number(`0x${code}`)));

/**
 * Whether a link signs whoever follows it in to somebody else's account. Only support sends these, and not through the
 * app, so none can be pressed in what another user wrote.
 */
export function isSignInLink(link: string) {
  if (handleLinkUrl(link).type === LinkType.Ghost) return true;
  // A site may forgive another spelling, or lead on to an address within its own.
  const address = decode(link);
  return /\/ghost\b/i.test(address) && /[?&]a=/i.test(address);
}
