/** Muted throughout: the pins are to be the only loud things on the map. */
export const colours = {
  land: '#F1EDE4',
  country: '#EAEDDC',
  leafy: '#E6EBD7',
  woods: '#DFE9CF',
  park: '#D2E6C0',
  mountain: '#D7E7C5',
  height: '#6F9F66',
  sand: '#F6EFD9',
  water: '#B3DAEE',
  airfield: '#E6E3E0',
  runway: '#D6D3D2',
  street: '#FFFFFF',
  kerb: '#E3DDD1',
  freeway: '#FBEFCF',
  freewayEdge: '#E0CD9F',
  halo: '#F8F5EE',
};

/**
 * Tiles rely on fonts the system already has, so the width of a name varies and labels.ts has to
 * estimate it.
 */
export const FONTS = "system-ui,Roboto,'Helvetica Neue',Arial,sans-serif";

/**
 * The keys are the kinds a label can have. Size sets both the drawn text and the room reserved for
 * it, so a larger size can crowd other names off the map.
 */
export const lettering = {
  metropolis: { size: 18, weight: 600, fill: '#4F535B' },
  town: { size: 13.5, weight: 500, fill: '#666A72' },
  neighbourhood: { size: 13, weight: 400, fill: '#797B82' },
  park: { size: 12, weight: 400, fill: '#5F8A5B' },
  water: { size: 13, weight: 400, fill: '#5F98B8' },
  avenue: { size: 10.5, weight: 400, fill: '#8D8A84' },
  freeway: { size: 9, weight: 500, fill: '#94876A' },
};

/** In pixels at zoom 12. */
export const roadWidths = { side: 0.55, through: 1, main: 1.7, avenue: 2.1, freeway: 2.9 };
