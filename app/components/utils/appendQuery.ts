/** Adds parameters to an address. Pictures on the device stay as they are: a query would spoil their path or data. */
export function appendQuery(url: string, query: string): string {
  if (!query || /^(data|file|blob|content):/i.test(url)) return url;
  const [address = '', ...fragment] = url.split('#');
  const separator = !address.includes('?') ? '?' : /[?&]$/.test(address) ? '' : '&';
  return [address + separator + query, ...fragment].join('#');
}
