/*
 * Checks what the uploads send and how each kind of answer is told, with the platform's `upload`
 * mocked so that no request goes out. Most tests set an answer with `answerWith`, call
 * `uploadPhoto` or `uploadVideo`, and look at the request or the error. The last one uses fake
 * timers and an upload that ends only when its signal aborts.
 */
import { localeStore } from '@/core/localization/localeStore';
import { setAccessToken } from '@/core/session/accessToken';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { upload } from '@/platform/upload';
import {
  getUploadErrorToastMessage,
  isMaxImagesUploadError,
  MAX_IMAGES_TOAST_MESSAGE,
  uploadPhoto,
  uploadVideo,
} from './listingMedia';

jest.mock('@/platform/upload', () => ({ upload: jest.fn() }));

const answerWith = (status: number, body: string) =>
  jest.mocked(upload).mockResolvedValue({ status, statusText: 'Bad Gateway', body });
const photo = {
  imageFileURI: 'file:///pool.png',
  imageFileMIMEType: 'image/png',
  listingId: 7,
  index: 3,
  isCover: false,
};
const video = { imageFileURI: '/movies/', imageFileMIMEType: 'video/mp4', listingId: 7 };

test('a photo goes to the server of the region, under its own type', async () => {
  localeStore.setState({ region: 'AU' });
  await setAccessToken({ accessToken: 'secret' });
  answerWith(201, '{"id":5,"url":"https://pool.test/5"}');

  expect(await uploadPhoto(photo)).toEqual({ id: 5, url: 'https://pool.test/5' });
  expect(upload).toHaveBeenCalledWith({
    address: expect.stringMatching(/au\/rest\/listings\/7\/images$/),
    headers: { Authorization: 'Bearer secret' },
    file: { uri: 'file:///pool.png', name: 'image.jpg', type: 'image/png' },
    fields: { cover: 'false', index: '3', fromOnboarding: 'false' },
    patience: 120_000,
  });
});

// Each row holds the HTTP status, the body, the expected `statusCode` and the words. The second
// has the text of the photo limit but not its status 400, so the server's words stay. In the third
// the body's 422 wins as the code, while the fallback text still names the HTTP status, 400.
test.each([
  [400, { message: 'It has the Max number of images.' }, 400, MAX_IMAGES_TOAST_MESSAGE],
  [413, { message: 'It has the max number of images.' }, 413, 'It has the max number of images.'],
  [400, { message: '', statusCode: 422 }, 422, 'Upload failed: 400'],
  [502, '<html>', 502, 'Upload failed: 502'],
])('the refusal %i %j is told in words', async (status, body, statusCode, words) => {
  answerWith(status, typeof body === 'string' ? body : JSON.stringify(body));
  const error = await uploadPhoto(photo).catch((reason) => reason);
  expect(error).toMatchObject({ name: 'UploadPhotoError', statusCode });
  expect(getUploadErrorToastMessage(error)).toBe(words);
  expect(isMaxImagesUploadError(error)).toBe(words === MAX_IMAGES_TOAST_MESSAGE);
});

// Status 200 passes the status check, so the body has to give it away: a photo's fails to parse, a
// video's begins with `<`.
test("a page of the network's own tells of nothing stored", async () => {
  answerWith(200, '<html>');
  await expect(uploadPhoto(photo)).rejects.toThrow(UNANSWERED);
  await expect(uploadVideo(video)).rejects.toThrow(UNANSWERED);
});

test('a video that gets no answer is given up after five minutes', async () => {
  jest.useFakeTimers();
  jest
    .mocked(upload)
    .mockImplementation(
      ({ signal }) =>
        new Promise((_, reject) => signal?.addEventListener('abort', () => reject(new Error('Aborted')))),
    );
  // Caught at once, since the rejection comes while the timers are being advanced and would
  // otherwise count as unhandled.
  const outcome = uploadVideo(video).catch((error) => error.message);
  // One second short of the limit of 300,000 ms the signal must still be open; the next 1000 ms
  // abort it.
  await jest.advanceTimersByTimeAsync(299_000);
  expect(jest.mocked(upload).mock.lastCall?.[0]).toMatchObject({
    file: { uri: 'file:///movies/', name: 'video.mp4' },
    signal: { aborted: false },
  });
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  expect(await outcome).toBe('Video upload timed out');
});
