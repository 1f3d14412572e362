import { format } from 'date-fns/format';
import { monitoring } from '@/platform/monitoring';
import { getErrorMessage } from './getErrorMessage';
import { hasIgnorableErrorMessage } from './hasIgnorableErrorMessage';
import { withTechnicalWords } from './RequestFailure';
import { toLogJson } from './toLogJson';

type Report = { name?: unknown; message?: unknown; stacktrace?: unknown };

const staysOnTheDevice = (..._values: unknown[]) => {};

const SEVERITY = { debug: 0, info: 1, warn: 2, error: 3 };
const MINIMUM_SEVERITY = SEVERITY.info;

const writer =
  (level: keyof typeof SEVERITY) =>
  (...values: unknown[]) => {
    if (SEVERITY[level] < MINIMUM_SEVERITY) return;
    const now = new Date();
    setTimeout(() => console[level](`${format(now, 'yyyy-MM-dd HH:mm:ss.SSS')} |`, ...values));
  };

/** Lines for whoever watches the device's console. Nothing here leaves the device. */
const consoleLogger = {
  debug: writer('debug'),
  info: writer('info'),
  warn: writer('warn'),
  error: writer('error'),
};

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
