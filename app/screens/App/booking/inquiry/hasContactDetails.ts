const EMAIL = /[^\s@]+@[^\s@]+\.[a-z]{2,}/i;
// Only well-known endings, as in "host.com". In "It is open.We come" a stop merely lacks its blank.
const LINK = /https?:\/\/|\bwww\.|[a-z0-9-]+\.(com|net|org|info|biz|app|io|co|me|us|ca|au|nz|ly)(?![\w-])/i;
// A day, as in 2027-07-04, has fewer digits than a number with its area code.
const PHONE = /(?:\d[\s().-]{0,2}){9}|(?<![\d-])\d{3}[-.]\d{4}(?![\d-])/;

/** Whether a message seems to hold a phone number, an e-mail address or a link. */
export const hasContactDetails = (message: string) =>
  [EMAIL, LINK, PHONE].some((pattern) => pattern.test(message));
