import { config } from '@/core/config';

/** Where Instagram sends the host back to, in every region. The page there is never opened. */
export const INSTAGRAM_REDIRECT = `${config.WEB_URL_US}instagram/auth/mobile`;

const SCOPE = [
  'instagram_business_basic',
  'instagram_business_content_publish',
  'instagram_business_manage_messages',
  'instagram_business_manage_comments',
].join(',');

/** Where Instagram asks the host. It knows the redirect address by its plain letters. */
export const INSTAGRAM_AUTHORIZATION = `${config.INSTAGRAM_SITE}/oauth/authorize?client_id=${config.INSTAGRAM_APP_ID}&redirect_uri=${INSTAGRAM_REDIRECT}&scope=${SCOPE}&response_type=code`;

/** What an address says of the host's answer: nothing while they are still asked, and no code where they said no. */
export function readInstagramAnswer(url: string): { code?: string } | undefined {
  if (!url.startsWith(INSTAGRAM_REDIRECT)) return undefined;
  const [, query] = /^\/?(?:\?([^#]*))?(?:#.*)?$/.exec(url.slice(INSTAGRAM_REDIRECT.length)) ?? [];
  const code = query
    ?.split('&')
    .find((pair) => pair.startsWith('code='))
    ?.slice('code='.length);
  return { code: code && decode(code) };
}

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}
