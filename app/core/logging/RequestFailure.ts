import { UNEXPECTED_ANSWER } from './getErrorMessage';

/** A request that failed without a word of the server's own. Its message is for people, its cause for the log. */
export class RequestFailure extends Error {
  override readonly cause: Error;
  readonly statusCode?: number;
  readonly bodyText?: string;

  constructor(cause: Error & { statusCode?: number; bodyText?: string }) {
    super(UNEXPECTED_ANSWER);
    this.cause = cause;
    this.statusCode = cause.statusCode;
    this.bodyText = cause.bodyText;
  }
}

export const withTechnicalWords = (value: unknown) => (value instanceof RequestFailure ? value.cause : value);
