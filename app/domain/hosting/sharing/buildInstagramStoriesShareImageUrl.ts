import { colors } from 'korvane';
import { appendQuery } from '@/components/utils/appendQuery';
import { config } from '@/core/config';

/** `btoa` alone takes no letters beyond Latin. Throws for half an emoji. */
const toBase64 = (text: string) =>
  btoa(encodeURIComponent(text).replace(/%(..)/g, (_, hex) => String.fromCharCode(Number.parseInt(hex, 16))));

/** The address of a picture in a story's shape, with a text written on it. Where that can't be, the picture's own. */
export function buildInstagramStoriesShareImageUrl(imageUrl: string, overlayText: string) {
  const text = overlayText.trim();
  const [, origin, authority = ''] = /^(https?:\/\/([^/?#]+))/i.exec(imageUrl) ?? [];
  if (!text || !isImageService(authority.replace(/:\d+$/, '').toLowerCase())) return imageUrl;

  try {
    const textPicture = toQuery({
      fm: 'png',
      w: '920',
      'txt-size': '44',
      txt64: toBase64(text),
      'txt-align': 'center',
      'txt-color': 'ffffff',
      'txt-pad': '32',
      'txt-lead': '12',
      'txt-font': 'bold',
      bg: colors['background-accent'].replace('#', ''),
    });
    const story = toQuery({
      w: '1080',
      ar: '9:16',
      fit: 'crop',
      auto: 'format,compress',
      blend64: toBase64(`${origin}/~text?${textPicture}`),
      'blend-align': 'bottom,center',
      'blend-pad': '250',
      'blend-mode': 'normal',
    });
    return appendQuery(imageUrl, story);
  } catch {
    return imageUrl;
  }
}

/** Whether the host name, without its port, is that of the image service, which alone can write on a picture. */
function isImageService(host: string) {
  const domain = config.IMAGE_CDN_DOMAIN.toLowerCase();
  return host === domain || host.endsWith(`.${domain}`);
}

const toQuery = (values: Record<string, string>) =>
  Object.entries(values)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');
