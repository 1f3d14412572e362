export type DeepLinkParts = {
  host?: string;
  /** The path split on "/": the first segment is element 1. */
  pathParams: string[];
  queryParams: Record<string, string>;
};

/** Nothing for a link whose query is not validly percent-encoded. */
export function parseDeepLink(link: string): DeepLinkParts | undefined {
  const [, address = '', query] = link.match(/^([^?]*)(?:\?(.*))?$/s) ?? [];
  try {
    return {
      host: link.match(/:\/\/(.[^/]+)/)?.[1],
      pathParams: address.match(/:\/\/.[^/]+(\/.*)/)?.[1]?.split('/') ?? [],
      queryParams: Object.fromEntries(query?.split('&').map(toEntry) ?? []),
    };
  } catch {
    return undefined;
  }
}

function toEntry(piece: string) {
  const [key = '', value = ''] = piece.split('=');
  return [key, decodeURIComponent(value)];
}
