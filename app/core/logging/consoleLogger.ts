import { format } from 'date-fns/format';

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
export const consoleLogger = {
  debug: writer('debug'),
  info: writer('info'),
  warn: writer('warn'),
  error: writer('error'),
};
