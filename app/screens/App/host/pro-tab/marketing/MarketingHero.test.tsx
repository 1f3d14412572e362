/*
 * Presses one share card of the hero and compares everything that then left the app with what was
 * expected. The helper share sets up the phone, renders a hero whose single card is named after
 * the way to share, presses it and returns the recorded calls as pairs of action and details. The
 * table runs through each way with and without what it needs, and the tests after it cover a
 * picture that loads late, the clipboard and the QR code.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { config } from '@/core/config';
import { clipboard } from '@/platform/clipboard';
import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { type SimulatorSettings, simulator } from '@/platform/simulator';
import { exportQrCode } from './exportQrCode';
import { MarketingHero } from './MarketingHero';

// A test has nothing to draw the code with.
jest.mock('./exportQrCode');

const LINK = 'https://pools.test/7?utm_source=manage_share_button&utm_medium=app&utm_campaign=7';
const COVER = 'https://pools.test/cover.jpg';
/**
 * Where the cover ends up once it is downloaded: its address ends in .jpg, which decides both the
 * file's ending and the type.
 */
const FILE = { url: `file://${files.cachesFolder}/listing-picture.jpg`, type: 'image/jpeg' };

/**
 * Each name is the card's target and its title too, so the button can be found by it.
 */
const WAYS = ['Facebook', 'Instagram', 'Stories', 'Email', 'Text', 'ShareTo', 'QrCode'] as const;

/**
 * What differs from the usual case, which is a cover, a text, an app id and a download that
 * succeeds at once.
 */
type Case = {
  coverImage?: string | null;
  phone?: Partial<SimulatorSettings>;
  body?: string;
  appId?: string;
  download?: Promise<{ status: number }>;
};

/** What left the app after a press. */
async function share(
  way: (typeof WAYS)[number],
  { coverImage = COVER, phone = {}, body = 'Swim!', appId = '1', download }: Case,
) {
  // Replaced before the render and put back by restoreAllMocks after each test, as are the spies
  // below.
  jest.replaceProperty(config, 'FB_APP_ID', appId);
  jest.spyOn(clipboard, 'copy').mockResolvedValue();
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  jest.spyOn(files, 'download').mockReturnValue(download ?? Promise.resolve({ status: 200 }));
  const card = {
    __typename: 'ProShareCard',
    isMobile: true,
    isDesktop: null,
    isFull: null,
    icon: null,
  } as const;
  await renderWithApp(
    <MarketingHero
      listingId="7"
      shareInfo={{
        __typename: 'ProShare',
        title: null,
        subtitle: null,
        directBookings: null,
        link: 'https://pools.test/7',
        coverImage,
        cards: [{ ...card, title: way, target: way, subject: 'A pool & you', subjectPreview: null, body }],
      }}
    />,
  );
  // Has to come before the press, since the ways to share find out what the phone can do only when
  // they are tried.
  simulator.set(phone);
  // The async act lets the chain of promises behind the press run on before the calls are read. A
  // download that is still pending doesn't hold it up.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: way })));
  // The share calls come first and the opened links second, whatever their order in time.
  return [...simulator.calls('share'), ...simulator.calls('links')].map(({ action, details }) => [
    action,
    details,
  ]);
}

afterEach(() => jest.restoreAllMocks());

/**
 * The apps get the text and the link with a space between them, while the share sheet and emails
 * get a line break.
 */
const post = { title: 'A pool & you', subject: 'A pool & you', message: `Swim! ${LINK}` };
const instagram = ['instagram', { ...FILE, message: `Swim! ${LINK}` }];
const sheetWithPicture = ['open', { ...FILE, message: `Swim!\n${LINK}`, failOnCancel: false }];
/**
 * Without a picture the link goes out alone: the card's text is left out here, though it has one.
 */
const sheet = ['open', { message: LINK, failOnCancel: false }];
const story = [
  'instagramStories',
  expect.objectContaining({ attributionURL: LINK, backgroundImage: expect.stringMatching(/^file:/) }),
];
/**
 * The exclamation mark stays as it is, because encodeURIComponent doesn't escape it.
 */
const dialog = `https://www.facebook.com/sharer/sharer.php?u=${encodeURIComponent(LINK)}&quote=Swim!`;
const mail = (text: string) => `mailto:?subject=A%20pool%20%26%20you&body=${encodeURIComponent(text)}`;

// The last column is the full list of calls, so one call too many fails as well. Where an app is
// missing, the attempt to reach it is still recorded, followed by what came in its place.
test.each<[(typeof WAYS)[number], string, Case, unknown[]]>([
  ['Facebook', 'with its app', {}, [['facebook', post]]],
  [
    'Facebook',
    'without',
    { phone: { hasFacebook: false } },
    [
      ['facebook', post],
      ['open', dialog],
    ],
  ],
  ['Instagram', 'with its app', {}, [instagram]],
  ['Instagram', 'without', { phone: { hasInstagram: false } }, [instagram, sheetWithPicture]],
  ['Instagram', 'without a picture', { coverImage: null }, [sheet]],
  ['Stories', 'with its app', {}, [story]],
  ['Stories', 'without', { phone: { hasInstagram: false } }, [story, sheetWithPicture]],
  ['Stories', 'without an id there', { appId: '' }, [sheetWithPicture]],
  ['Email', 'with a text', {}, [['open', mail(`Swim!\n${LINK}`)]]],
  ['Email', 'without', { body: '' }, [['open', mail(LINK)]]],
  ['Text', 'with its app', {}, [['textMessage', { recipient: '', message: `Swim! ${LINK}` }]]],
  [
    'Text',
    'without',
    { phone: { hasTextApp: false }, body: '' },
    [['textMessage', { recipient: '', message: LINK }], sheet],
  ],
  ['ShareTo', 'any app', {}, [sheet]],
])('by %s, %s', async (way, _how, given, sent) => {
  expect(await share(way, given)).toEqual(sent);
});

test.each(['Instagram', 'Stories'] as const)(
  'a slow picture for %s stays here if the host has gone',
  async (way) => {
    // Replaced as soon as the promise is made, since its executor runs at once. The test can then
    // finish the download when it likes.
    let arrive = () => {};
    const download = new Promise<{ status: number }>((resolve) => {
      arrive = () => resolve({ status: 200 });
    });
    await share(way, { download });
    await screen.unmountAsync();
    await act(async () => arrive());
    // Neither Instagram nor the share sheet that stands in for it may open after the unmount.
    expect(simulator.calls('share')).toEqual([]);
  },
);

test('who posts a story can paste the words that Instagram does not take', async () => {
  await share('Stories', {});
  expect(clipboard.copy).toHaveBeenCalledWith(`Swim!\n${LINK}`);
});

test('the code is shared as a picture, or the host hears that it is not', async () => {
  const draw = jest.mocked(exportQrCode).mockResolvedValueOnce('UE5H');
  // The name has to match the cacheBasename in useMarketingShare.
  const address = `file://${files.cachesFolder}/marketing-hero-qr-share.png`;
  expect(await share('QrCode', {})).toEqual([
    ['open', { url: address, type: 'image/png', failOnCancel: false }],
  ]);
  // The file holds just what the export returned.
  expect(await files.readBase64(address)).toBe('UE5H');

  // The same hero is pressed again, this time with an export that fails. The host gets a message
  // rather than the share sheet.
  draw.mockRejectedValueOnce(new Error('It has not been drawn yet.'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'QrCode' })));
  expect(screen.getByText('Could not share QR code')).toBeOnTheScreen();
});
