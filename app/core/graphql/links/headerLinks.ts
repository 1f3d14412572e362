/*
 * Adds headers in two steps, each reading stored values anew for every request:
 * `requestContextLink` puts in an anonymous id and the position, `authLink` the token, the app's
 * version and the mode.
 */
import { SetContextLink } from '@apollo/client/link/context';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getAccessToken } from '@/core/credentials/accessToken';
import { getGhostUserStatus } from '@/core/credentials/ghostUser';
import { getUserLocation } from '@/core/localization/getUserLocation';
import { device } from '@/platform/device';

type Headers = Record<string, string | number | null | undefined>;

/**
 * Drops only null and undefined: a 0 stays and is sent as "0".
 */
const withoutEmpty = (headers: Headers) =>
  Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  );

export const requestContextLink = new SetContextLink(async ({ headers }) => {
  const position = await getUserLocation();
  const anonymousId = SegmentService.client?.userInfo.get().anonymousId;
  // Headers the request brings come last and win.
  return { headers: { ...withoutEmpty({ 'X-ID': anonymousId, ...position }), ...headers } };
});

export const authLink = new SetContextLink(async ({ headers, formerToken }) => {
  const [token, isGhost] = await Promise.all([getAccessToken(), getGhostUserStatus()]);
  // A `formerToken` goes before the stored one, and its request is never sent as a ghost's.
  const accessToken = formerToken ?? token?.accessToken;
  return {
    headers: withoutEmpty({
      ...headers,
      authorization: accessToken && `Bearer ${accessToken}`,
      'app-version': device.appVersion(),
      'build-number': device.buildNumber(),
      platform: 'android',
      mode: isGhost && !formerToken ? 'ghost' : 'simple',
    }),
  };
});
