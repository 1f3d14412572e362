import { monitoring } from '@/platform/monitoring';
import { LOGGED_URI_LENGTH } from './handleImageError';

const LOADABLE = /^(https?:\/\/|data:|file:\/\/)/;

/** Whether an image view can load this. With a `context`, which names the caller, a refusal is logged. */
export function isValidImageUri(uri: unknown, context?: string): uri is string {
  if (typeof uri === 'string' && LOADABLE.test(uri)) return true;
  if (context) monitoring.log('warn', 'Invalid image URI blocked', { context, ...describeRefused(uri) });
  return false;
}

function describeRefused(uri: unknown) {
  if (uri === null) return { uriType: 'null', uriValue: '(null)' };
  if (uri === undefined) return { uriType: 'undefined', uriValue: '(undefined)' };
  if (typeof uri === 'string' && uri.trim()) {
    return { uriType: 'invalid_scheme', uriValue: uri.slice(0, LOGGED_URI_LENGTH) };
  }
  return { uriType: typeof uri, uriValue: uri === '' ? '(empty string)' : String(uri) };
}
