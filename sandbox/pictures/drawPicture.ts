export function drawPicture(pathname: string): { contentType: string; body: string } | undefined {
  if (!/^\/media\/(listings|avatars)\/.+\.svg$/.test(pathname)) return undefined;
  return {
    contentType: 'image/svg+xml',
    body: '<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800"><rect width="1200" height="800" fill="#2BB8EE"/></svg>',
  };
}
