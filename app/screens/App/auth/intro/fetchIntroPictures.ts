import { Image } from 'react-native';
import float from './float.webp';
import logo from './logo.png';
import pool from './pool.webp';

/** So that the launch screen fades to a pool, not to plain blue. A browser's build turns a picture into its address. */
export function fetchIntroPictures() {
  for (const picture of [pool, float, logo]) Image.prefetch(String(picture)).catch(() => {});
}
