import { Image } from 'react-native';
import float from './float.webp';
import logo from './logo.png';
import pool from './pool.webp';

/**
 * Fetched ahead, so that the launch screen fades to a pool and not to plain blue. In a browser's build, an
 * imported picture is its address.
 */
export function fetchIntroPictures() {
  for (const picture of [pool, float, logo]) Image.prefetch(String(picture)).catch(() => {});
}
