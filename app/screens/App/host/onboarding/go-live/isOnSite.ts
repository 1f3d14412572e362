// React Native's own URL looks for the host in the query, too.
const ADDRESS = /^https?:\/\/(?:[^/\\?#]*@)?([^/\\?#]+)([^?#]*)/i;

function locate(url: string) {
  const [, host, path] = ADDRESS.exec(url) ?? [];
  return host ? { host: host.toLowerCase(), folder: `${path}/`.replace(/\/+$/, '/') } : undefined;
}

/** Whether a page lies on a site, which is a host with its subdomains, or a folder of one. */
export function isOnSite(url: string, site: string): boolean {
  const page = locate(url);
  const home = locate(site);
  if (!page || !home || !page.folder.startsWith(home.folder)) return false;
  return page.host === home.host || page.host.endsWith(`.${home.host}`);
}
