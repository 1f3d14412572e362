// React Native's `URL` isn't safe here: it can take a host from the query.
const ADDRESS = /^https?:\/\/(?:[^/\\?#]*@)?([^/\\?#]+)([^?#]*)/i;

function locate(url: string) {
  const [, host, path] = ADDRESS.exec(url) ?? [];
  return host ? { host: host.toLowerCase(), folder: `${path}/`.replace(/\/+$/, '/') } : undefined;
}

/** Whether a page belongs to a site, given as a host (subdomains included) or as a folder of one. */
export function isOnSite(url: string, site: string): boolean {
  const page = locate(url);
  const home = locate(site);
  if (!page || !home || !page.folder.startsWith(home.folder)) return false;
  return page.host === home.host || page.host.endsWith(`.${home.host}`);
}
