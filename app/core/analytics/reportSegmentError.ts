/*
 * Turns an analytics error into a monitoring report with a short message, while the uncut message,
 * the inner message and the cause go into the stacktrace. Network errors are not reported.
 */
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import type { AnalyticsError } from '@/platform/analytics/types';

const MAX_DETAIL_LENGTH = 160;

/** Reports are grouped by message, so response bodies stay out of it. */
function buildDistinctLowCardinalityErrorMessage({ kind, message, innerMessage }: AnalyticsError) {
  // The cut applies to the joined text, so a long message can push the inner one out. "Failed" and
  // "Full" give "Failed | Full".
  const detail = [message, innerMessage]
    .filter((text) => typeof text === 'string' && text !== '' && !text.startsWith('{'))
    .join(' | ')
    .slice(0, MAX_DETAIL_LENGTH);
  return `Segment ${kind ?? 'UnknownError'}: ${detail || 'No message'}`;
}

export function reportSegmentError(error: AnalyticsError) {
  if (error.isNetworkError) return;
  Logger.ddReport({
    name: 'Segment',
    message: buildDistinctLowCardinalityErrorMessage(error),
    stacktrace: [
      `Message: ${error.message || 'No message'}`,
      `inner message: ${error.innerMessage || 'No inner message'}`,
      `info: ${toLogJson(error.cause)}`,
    ].join(', '),
  });
}
