/*
 * Checks which single text is read from failures of many shapes, and which of them reach
 * monitoring.
 */
import { simulator } from '@/platform/simulator';
import { getErrorMessage } from './getErrorMessage';
import { Logger } from './Logger';

const refusal = (errors: unknown, message = 'Validation failed') => ({
  graphQLErrors: [{ message, extensions: { errors } }],
});

// In the row with `code: 4`, the number is skipped and the list under `email` is taken. Its first
// item is no text, and the search does not go on to "Too short", so the error's own message is
// read.
test.each([
  [undefined, 'Server Error or No Internet Connection'],
  [{ graphQLErrors: [], message: 'Network request failed' }, 'Network error'],
  [new Error('Out of towels'), 'Out of towels'],
  [refusal({ email: ['Email is taken'] }), 'Email is taken'],
  [refusal({ code: 4, email: [{}], name: 'Too short' }), 'Validation failed'],
  [refusal('No', 'Unauthenticated.'), 'Unauthenticated.'],
  [{ errors: [{ message: 'From the client' }] }, 'From the client'],
])('%j reads "%s"', (failure, text) => {
  expect(getErrorMessage(failure)).toBe(text);
});

test('only unexpected failures are reported, and no value breaks the report', () => {
  const circular: Record<string, unknown> = {};
  circular.self = circular;

  Logger.ddReport(undefined);
  Logger.ddReport('a plain text');
  // Only the stack trace gives this one away, and only because the ignored phrases are matched
  // without regard to case.
  Logger.ddReport({ message: 'Upload', stacktrace: 'network request FAILED' });
  Logger.ddReport({ name: 'Store', message: 'Write failed', stacktrace: new Error('The disk is full') });
  Logger.ddReport({ message: 'Loop', stacktrace: circular });

  expect(simulator.calls('monitoring', 'reportError').map((call) => call.details)).toMatchObject([
    { kind: 'Store', message: 'Write failed', stack: expect.stringContaining('The disk is full') },
    { kind: '', message: 'Loop' },
  ]);
});
