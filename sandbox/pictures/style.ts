/*
 * Picks one set of colours and shapes for a place from the generator it is given. Still pictures,
 * films and tours can share a look by passing generators made from the same name and seed.
 */
import type { Random } from './kit/random';

export type Style = ReturnType<typeof chooseStyle>;

const schemes = [
  { wall: '#FFF8EC', accent: '#FF7A45', second: '#FFC53D' },
  { wall: '#FBC9BC', accent: '#F2607A', second: '#1FA9A0' },
  { wall: '#FFFFFF', accent: '#FFC53D', second: '#FF7A45' },
  { wall: '#F6E3C4', accent: '#0A72C9', second: '#FF8A65' },
  { wall: '#FFF3DF', accent: '#16A394', second: '#FFB03D' },
  { wall: '#F0A983', accent: '#FFC53D', second: '#1B7F8C' },
  { wall: '#DDF1EA', accent: '#F0564A', second: '#FFC53D' },
  { wall: '#FFE7A8', accent: '#FF8FA6', second: '#0A72C9' },
];

const waters = [
  { shallow: '#6FE3F2', deep: '#0E9BE0' },
  { shallow: '#7CEBE0', deep: '#0CA9C4' },
  { shallow: '#55CFF7', deep: '#0A72C9' },
  { shallow: '#8DE9F7', deep: '#1DB0E8' },
];

/** The materials and colours that make a place itself in every one of its pictures. */
export function chooseStyle(random: Random) {
  // Wall, accent and second come from one row, so they stay matched. All picks draw on one
  // generator, which a caller such as openStage goes on using for the scene, so their order
  // matters to whatever is drawn after them.
  return {
    ...random.pick(schemes),
    water: random.pick(waters),
    paving: random.pick(['#FBEBD3', '#F9D9C4', '#F6F1E6', '#EDB08A', '#F3DDB4', '#FCE4D6']),
    wood: random.pick(['#D2935A', '#B9744A', '#E0AE76']),
    lawn: random.pick(['#7CC65C', '#62BA6A', '#93CC5E']),
    leaf: random.pick(['#23905F', '#1D8670', '#3A9A52']),
    blossom: random.pick(['#F2559A', '#FF8A65', '#B58AE8', '#FFD45E']),
    roof: random.pick(['flat', 'butterfly', 'gable', 'tiled', 'stacked'] as const),
    distance: random.pick(['hills', 'mountains', 'city', 'ocean'] as const),
  };
}
