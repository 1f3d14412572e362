/*
 * The colours shared by the passes, each a set of three shades under a name that the artwork picks
 * from.
 */
import type { Tones } from '../kit/sticker';

export const WHITE = '#FFFFFF';
export const INK = '#001124';

/**
 * Runs from light to dark, and the drawings rely on it: they take the last shade for edges and
 * shadows. `night` is also recognised by identity when a card chooses its trim, so pass it on
 * without copying.
 */
export const tones = {
  snow: ['#FFFFFF', '#F2FAFE', '#BCDDF2'],
  cream: ['#FFFBEA', '#FFEDB8', '#FFD27A'],
  sunrise: ['#FFFBEA', '#FFE9C4', '#FF9C8A'],
  duck: ['#FFE07A', '#FFC53D', '#F5A017'],
  coral: ['#FFA071', '#FF7A45', '#E5502A'],
  flamingo: ['#FFB9C6', '#FF8FA6', '#F2607A'],
  water: ['#8DE9F7', '#2BB8EE', '#0E8FDD'],
  pool: ['#2C9DEC', '#0A72C9', '#095293'],
  navy: ['#1B5A8C', '#0B3558', '#07233C'],
  lagoon: ['#7CEBE0', '#25C2C0', '#0A8F9E'],
  teal: ['#19B0B5', '#0A8B9A', '#0A5F70'],
  lime: ['#F6FF9E', '#DAF03F', '#9CC41E'],
  mint: ['#D5F7C8', '#8FDD96', '#45B878'],
  lawn: ['#86D160', '#4FB257', '#23834A'],
  clay: ['#F79566', '#E8703F', '#B44A24'],
  leather: ['#FFAB55', '#F77F24', '#D2500F'],
  maple: ['#FFE0A8', '#F5BE77', '#C98543'],
  gold: ['#FFF0B8', '#F5C451', '#C2851C'],
  night: ['#263A59', '#14233C', '#0A162A'],
} satisfies Record<string, Tones>;
