import type { Region } from '../context';
import type { Marketplace } from '../marketplace';

/** What the app sends with every operation. */
export const appHeaders = {
  platform: 'android',
  'app-version': '1.0.0',
  'build-number': '1',
  mode: 'simple',
};

interface AskOptions {
  token?: string;
  variables?: Record<string, unknown>;
  region?: Region;
}

/** For tests of resolvers: sends one operation as the app would, and gives its data and its first error. */
export async function ask<Data = Record<string, unknown>>(
  marketplace: Marketplace,
  query: string,
  { token, variables, region = 'us' }: AskOptions = {},
): Promise<{ data?: Data; error?: string }> {
  const headers = token ? { ...appHeaders, authorization: `Bearer ${token}` } : appHeaders;
  const { body } = await marketplace.answer({ region, headers, body: { query, variables } });
  const { data, errors } = body as { data?: Data | null; errors?: { message: string }[] };
  return { data: data ?? undefined, error: errors?.[0]?.message };
}
