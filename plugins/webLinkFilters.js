/**
 * What the app opens of the web site. The rest stays with the browser: an invitation's page, a new password, or a
 * page that the app itself hands over would only lead back into the app.
 */
const PAGES = [
  ...[
    '/calendar',
    '/conversations',
    '/favorites',
    '/favs',
    '/guest-verification',
    '/hosts/onboarding',
    '/messages',
    '/notification-settings',
    '/notifications-screen',
    '/poolDetails/',
    '/pooldetails/',
    '/profile',
    '/purchase-lagunex-premium',
    '/reservation-details/',
    '/reservations/',
    '/reviews-host/',
    '/reviews/',
    '/s/',
  ].map((pathPrefix) => ({ pathPrefix })),
  ...['/ghost', '/host', '/host/manage', '/host/marketing', '/host/performance', '/invite', '/s'].map(
    (path) => ({ path }),
  ),
  // In Android's patterns, ".*" ends at the next slash here.
  ...['/host/.*/photos', '/host/.*/pool-passes', '/host/.*/video-tour'].map((pathPattern) => ({
    pathPattern,
  })),
];

/** Links to the web sites open the app, once each site names it in its `assetlinks.json`. */
const webLinkFilters = (sites) =>
  sites
    .filter((site) => site?.startsWith('https://'))
    .map((site) => {
      const { hostname: host, pathname } = new URL(site);
      // A region's site can lie in a folder.
      const folder = pathname.replace(/\/$/, '');
      return {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: PAGES.map((page) => {
          const [[kind, path]] = Object.entries(page);
          return { scheme: 'https', host, [kind]: folder + path };
        }),
      };
    });

module.exports = { webLinkFilters };
