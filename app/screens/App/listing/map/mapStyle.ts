/*
 * Builds the style sheet that gives the map its colours. A small helper turns a feature, an
 * element and their stylers into one entry, and the exported array lists the entries for labels,
 * land, roads, transit and water. Where a broad selector and a narrower one cover the same
 * feature, the broad one stands first, as with 'landscape' before 'landscape.natural', so keep
 * that order when adding entries.
 */
import type { MapViewProps } from '@/platform/maps/types';

/**
 * Collects the trailing arguments into the stylers array in the order they are written. For
 * example, rule('water', 'geometry.fill', { hue: '#00b3ff' }) gives an entry whose stylers are [{
 * hue: '#00b3ff' }].
 */
const rule = (featureType: string, elementType: string, ...stylers: object[]) => ({
  featureType,
  elementType,
  stylers,
});

/** Pale land without shops or signs, so that the pin stands out. Stylers apply in their order. */
export const mapStyle: NonNullable<MapViewProps['customStyle']> = [
  rule('all', 'labels.text.fill', { saturation: 36 }, { color: '#333333' }, { lightness: 40 }),
  rule('all', 'labels.text.stroke', { visibility: 'on' }, { color: '#ffffff' }, { lightness: 16 }),
  rule('all', 'labels.icon', { visibility: 'off' }),
  rule('administrative', 'geometry.fill', { color: '#fefefe' }, { lightness: 20 }),
  rule('administrative', 'geometry.stroke', { color: '#fefefe' }, { lightness: 17 }, { weight: 1.2 }),
  rule('landscape', 'geometry', { color: '#ffffff' }, { lightness: 20 }),
  rule('landscape', 'geometry.fill', { color: '#eeede9' }),
  rule('landscape.natural', 'geometry.fill', { hue: '#ff0000' }),
  rule('landscape.natural.terrain', 'geometry', { color: '#82afc2' }),
  rule('landscape.natural.terrain', 'geometry.fill', { color: '#82afc2' }),
  rule('poi', 'geometry', { color: '#dbd8d2' }, { lightness: 21 }),
  rule('road', 'geometry.fill', { color: '#c8c5be' }),
  rule('road.highway', 'geometry.fill', { color: '#c8c5be' }, { lightness: 17 }),
  rule('road.highway', 'geometry.stroke', { color: '#c8c5be' }, { lightness: 29 }, { weight: 0.2 }),
  rule('road.arterial', 'geometry', { color: '#dedede' }, { lightness: 18 }),
  rule('road.arterial', 'geometry.fill', { color: '#c8c5be' }),
  rule('road.local', 'geometry', { color: '#ffffff' }, { lightness: 16 }),
  rule('road.local', 'geometry.fill', { color: '#c8c5be' }),
  rule('transit', 'geometry', { color: '#f2f2f2' }, { lightness: 19 }),
  rule('transit', 'geometry.fill', { color: '#ff0000' }, { visibility: 'off' }),
  rule('water', 'geometry', { color: '#a0d6d1' }, { lightness: 17 }),
  rule('water', 'geometry.fill', { hue: '#00b3ff' }),
];
