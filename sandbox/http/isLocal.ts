import type { IncomingMessage } from 'node:http';

// 10.0.2.2 is this machine's loopback as the Android emulator sees it.
const LOCAL_HOST = /^(localhost|127\.0\.0\.1|\[::1\]|10\.0\.2\.2)(:\d+)?$/i;

/** Listening on loopback is not enough: any page in the user's browser can send requests there. */
export function isLocal({ headers: { host = '', origin } }: IncomingMessage): boolean {
  return LOCAL_HOST.test(host) && (origin === undefined || origin === `http://${host}`);
}
