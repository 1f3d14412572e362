import { monitoring } from '@/platform/monitoring';
import { consoleLogger } from './consoleLogger';
import { getErrorMessage } from './getErrorMessage';
import { hasIgnorableErrorMessage } from './hasIgnorableErrorMessage';
import { withTechnicalWords } from './RequestFailure';
import { toLogJson } from './toLogJson';

type Report = { name?: unknown; message?: unknown; stacktrace?: unknown };

const staysOnTheDevice = (..._values: unknown[]) => {};

export const Logger = {
  debug: staysOnTheDevice,
  info: staysOnTheDevice,
  warn: staysOnTheDevice,
  error: staysOnTheDevice,
  log: consoleLogger,

  /** Reports an unexpected failure, as `{ name, message, stacktrace }` or as the caught error. Never throws. */
  ddReport(given: unknown) {
    try {
      const report = withTechnicalWords(given);
      const { name, message, stacktrace } = (report ?? {}) as Report;
      const text = getErrorMessage(report);
      if ([text, report, message, stacktrace].some(hasIgnorableErrorMessage)) return;
      monitoring.reportError({
        message: text,
        kind: typeof name === 'string' ? name : '',
        stack: toLogJson(stacktrace ?? ''),
      });
    } catch {
      // A report must never break the code that sends it.
    }
  },
};
