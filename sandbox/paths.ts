/** Where the sandbox answers. Every other path is left to whoever serves the app beside it. */
export const paths = {
  /** `/api/us/graphql` and `/api/au/graphql`; the REST uploads lie under `/api/<us|au>/rest`. */
  api: '/api',
  /** Drawn and uploaded pictures. */
  media: '/media',
  /** Pictures of a text, to be blended onto others. */
  text: '/~text',
  /** The static picture host. */
  static: '/static',
  /** The realtime client's `wsPath`. */
  realtime: '/realtime',
  /** The pages of the web site and the help centre. */
  web: '/web',
  /** Favourite lists that were shared: `/favorites/<id>`. */
  favorites: '/favorites',
  /** The over-the-air update service. */
  updates: '/updates',
  /** The weather service. */
  weather: '/weather',
  /** The place service. */
  places: '/places',
  /** The payment processor: `/v1/tokens`. */
  cards: '/cards',
  /** The browser's map: `/tiles/{z}/{x}/{y}.svg`. */
  tiles: '/tiles',
  /** The switches for tests. */
  control: '/control',
} as const;

export const DEFAULT_PORT = 4700;
export const REALTIME_KEY = 'sandbox';
