/*
 * Runs the phone's upload on React Native's own request and form, and plays the native side by
 * hand. `start` begins an upload and reads from the mocked `sendRequest` what went out and under
 * which id. The tests then emit native network events with that id, and look at how the promise
 * ends and whether the phone was told to abort.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { upload } from './index.android';

const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const { sendRequest, abortRequest } = NativeModules.Networking;

// The phone's own request and form, in place of the test environment's.
beforeAll(() => {
  // `upload` looks up both globals when it is called, so replacing them after its import is early
  // enough.
  globalThis.XMLHttpRequest = jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default;
  globalThis.FormData = installFormDataPatch(
    jest.requireActual('react-native/Libraries/Network/FormData').default,
  );
});

function start(ends: { signal?: AbortSignal; patience?: number } = {}) {
  const outcome = upload({
    address: 'https://lagunex.test/listings/7/images',
    headers: { Authorization: 'Bearer secret' },
    file: { uri: 'content://media/7', name: 'image.jpg', type: 'image/png' },
    fields: { index: '3' },
    ...ends,
  });
  // `upload` sends before it returns, so the call is already there without waiting.
  const [method, address, id, headers, body] = sendRequest.mock.lastCall;
  return { outcome, id, sent: { method, address, headers, parts: body.formData } };
}

test('a file goes by its address, under its name and type, and the answer comes back', async () => {
  const { outcome, id, sent } = start();
  expect(sent).toEqual({
    method: 'POST',
    address: 'https://lagunex.test/listings/7/images',
    headers: [['authorization', 'Bearer secret']],
    parts: [
      expect.objectContaining({
        uri: 'content://media/7',
        headers: [
          ['content-disposition', 'form-data; name="file"; filename="image.jpg"'],
          ['content-type', 'image/png'],
        ],
      }),
      expect.objectContaining({ string: '3', headers: [['content-disposition', 'form-data; name="index"']] }),
    ],
  });

  // A refusal such as 413 is an answer too, and resolves. The request's `loadend` follows its
  // `load`, so the rejection there comes too late to count.
  DeviceEventEmitter.emit('didReceiveNetworkResponse', [id, 413, {}, '']);
  DeviceEventEmitter.emit('didReceiveNetworkData', [id, 'Too large']);
  DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, null]);
  expect(await outcome).toEqual({ status: 413, statusText: '', body: 'Too large' });
});

test.each([
  ['is lost', false],
  ['takes too long', true],
])('an upload whose connection %s ends', async (_what, isTimeout) => {
  const { outcome, id } = start();
  // Neither ending fires `load`, so in both cases it is `loadend` that rejects.
  DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, 'No route to host', isTimeout]);
  await expect(outcome).rejects.toThrow();
});

test('an upload is cancelled on the phone too', async () => {
  const limit = new AbortController();
  const { outcome, id } = start({ signal: limit.signal });
  limit.abort();
  await expect(outcome).rejects.toThrow();
  expect(abortRequest).toHaveBeenCalledWith(id);
});

test('an upload ends after a time without progress, its own or that of one before it in the queue', async () => {
  jest.useFakeTimers();
  const { outcome, id } = start({ patience: 1000 });
  // This one gets no event of its own, and lives on the progress of the first.
  const queued = start({ patience: 1000 });
  const end = jest.fn();
  // Caught at once, since both reject while the clock is being moved on, before anything awaits
  // them.
  for (const each of [outcome, queued.outcome]) each.catch(end);
  // Each event comes 1 ms before the patience of 1000 runs out, so 2997 ms pass here without an
  // end.
  for (const sent of [10, 20, 100]) {
    await jest.advanceTimersByTimeAsync(999);
    DeviceEventEmitter.emit('didSendNetworkData', [id, sent, 100]);
  }
  await jest.advanceTimersByTimeAsync(999);
  expect(end).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  jest.useRealTimers();
  expect(end).toHaveBeenCalledTimes(2);
  expect(abortRequest).toHaveBeenCalledWith(id);
});
