import { config } from '@/core/config';

/** Line breaks arrive both escaped and as they are. */
const BLANK_LINES = ['\\n\\n', '\n\n'];

/** Parts a message to fans from the listing's short link at its end. The link keeps the breaks before it. */
export function splitFansMessageParts(message: string): [message: string, link: string | undefined];
export function splitFansMessageParts<Absent extends null | undefined = undefined>(
  message?: string | Absent,
): [message: string | Absent, link: string | undefined];
export function splitFansMessageParts(message?: string | null) {
  for (const breaks of BLANK_LINES) {
    const at = message?.indexOf(breaks + config.ONELINK_URL) ?? -1;
    if (message && at >= 0) return [message.slice(0, at), message.slice(at)];
  }
  return [message, undefined];
}
