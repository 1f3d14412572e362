import { Logger } from '@/core/logging/Logger';
import { uncaughtErrors } from '@/platform/uncaughtErrors';

const REPORT_NAMES = { exception: 'Uncaught error', rejection: 'Unhandled promise rejection' };

export function installGlobalErrorHandlers() {
  uncaughtErrors.listen((error, origin) => {
    // Anything can be thrown, and a report without a message would be dropped.
    const { message, stack } = Object(error) as Partial<Error>;
    Logger.ddReport({
      name: REPORT_NAMES[origin],
      message: message || (typeof error === 'string' && error) || REPORT_NAMES[origin],
      stacktrace: stack,
    });
  });
}
