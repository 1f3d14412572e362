/*
 * Feeds hand-made answers to `readMutationAnswer` and checks whether it calls the mutation done,
 * and with which words. The first table passes no options, so type name, flags and status text
 * decide alone. The second passes `doneType` or `mayBeAnything`, which change how the same fields
 * count, and the last test covers failed requests, settled status texts and documents with several
 * mutations.
 */
import { readMutationAnswer } from './readMutationAnswer';

// A row without a third entry expects no message: that of `SendMessageResponse` is an object, and
// only a text that isn't empty is taken. `userMessages` come first, but an empty list joins to '',
// so 'Invalid' is found next.
test.each<[unknown, boolean, string?]>([
  [{ __typename: 'MutationResult', succeeded: true, message: 'Saved' }, true, 'Saved'],
  [{ __typename: 'MutationResult', succeeded: false, message: 'Too late' }, false, 'Too late'],
  [{ __typename: 'SendMessageResponse', succeeded: true, message: { id: '1' } }, true],
  [{ __typename: 'BaseError', message: 'No' }, false, 'No'],
  [{ __typename: 'ListingNotFoundError' }, false],
  [{ __typename: 'PassNotFound', message: 'Gone' }, false, 'Gone'],
  [
    { __typename: 'InvalidPassError', message: 'Invalid', userMessages: ['Early', 'Late'] },
    false,
    'Early\nLate',
  ],
  [{ __typename: 'InvalidPassError', message: 'Invalid', userMessages: [] }, false, 'Invalid'],
  [{ __typename: 'ConversationBlockedError', errorMessage: 'Blocked' }, false, 'Blocked'],
  [{ __typename: 'BooleanResult', value: false }, false],
  [{ __typename: 'SetStartDateResponse', result: { succeeded: true } }, true],
  [{ __typename: 'SetStartDateResponse', result: { succeeded: false, message: 'Past' } }, false, 'Past'],
  [{ __typename: 'PromoCode', id: '3' }, true],
  [{ success: null }, false],
  [{ status: 'CANCELLED_BOOKING_SUCCESSFULL', message: 'Cancelled' }, true, 'Cancelled'],
  [{ status: 'EDIT_BOOKING_FAILED', message: 'Taken' }, false, 'Taken'],
  [{ status: 'EMAIL_NOT_SENT' }, false],
  [{ status: '1' }, true],
  [{ status: '0', message: 'Already chosen' }, false, 'Already chosen'],
  [{ status: '' }, false],
  [{ status: false, message: 'Wrong password' }, false, 'Wrong password'],
  [{ status: true }, true],
  [true, true],
  [false, false],
  [null, false],
])('%j is done: %s', (save, done, message = undefined) => {
  // The `__typename` beside `save` must be skipped. Read as an answer it would be done and come
  // first, and 'Saved' would be lost.
  expect(readMutationAnswer({ data: { __typename: 'Mutation', save } })).toEqual({ done, message });
});

/**
 * `succeeded` and `success` are read before the type settles it, so they can still refuse.
 */
const activated = { doneType: 'Pass' };
/**
 * Here `isDone` returns before it would turn down the status '0', but after it has checked the
 * type's name.
 */
const unsettled = { mayBeAnything: true };

test.each<[object, unknown, boolean]>([
  [activated, { __typename: 'Pass', status: null }, true],
  [activated, { __typename: 'Pass', status: 'PAYMENT_FAILED' }, true],
  [activated, { __typename: 'Pass', succeeded: false }, false],
  [activated, { __typename: 'Pass', success: false }, false],
  [unsettled, null, true],
  [unsettled, false, true],
  [unsettled, 'OK', true],
  [unsettled, 'Invalid code', false],
  [unsettled, { status: '0', message: 'Fine' }, true],
  [unsettled, { status: 'REVIEW_FAILED', message: 'Too late' }, false],
  [unsettled, { __typename: 'ListingNotFoundError' }, false],
])('with %j, the answer %j is done: %s', (options, save, done) => {
  expect(readMutationAnswer({ data: { save } }, options).done).toBe(done);
});

test('a failed request, no answer, an unexpected status or type, or one refusal among several is not done', () => {
  const saved = { status: 'POOL_DATA_SAVED' };
  const doneStatuses = [saved.status];

  expect(readMutationAnswer({ error: new Error('Network request failed') })).toEqual({
    done: false,
    message: 'Network error',
  });
  expect(readMutationAnswer({}).done).toBe(false);
  expect(readMutationAnswer({ data: { saved } }, { doneStatuses }).done).toBe(true);
  // 'LOCKED' holds no refusing word, so without the list it would pass.
  expect(readMutationAnswer({ data: { saved: { status: 'LOCKED' } } }, { doneStatuses }).done).toBe(false);
  const typed = { data: { saved: { __typename: 'PoolDataQueued', ...saved } } };
  expect(readMutationAnswer(typed, { doneStatuses, doneType: 'PoolDataQueued' }).done).toBe(true);
  // The type is compared first, so a fitting status doesn't help.
  expect(readMutationAnswer(typed, { doneStatuses, doneType: 'PoolDataResult' }).done).toBe(false);
  const verdict = { __typename: 'MutationResult', succeeded: true };
  const wrapped = { data: { saved: { __typename: 'PoolDataQueued', result: verdict } } };
  // `doneType` holds for the outer record only. Handed on to `result`, it would refuse
  // 'MutationResult'.
  expect(readMutationAnswer(wrapped, { doneType: 'PoolDataQueued' }).done).toBe(true);
  expect(readMutationAnswer({ data: { saved, priced: { succeeded: false } } }).done).toBe(false);
});
