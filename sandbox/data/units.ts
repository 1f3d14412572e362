import type { Country } from './countries';

const METRES_IN_FOOT = 0.3048;

export const inMetres = (feet: number) => feet * METRES_IN_FOOT;
export const inSquareMetres = (squareFeet: number) => squareFeet * METRES_IN_FOOT ** 2;

const inCelsius = (fahrenheit: string) => Math.round((Number(fahrenheit) - 32) / 1.8);

/** A host's words as they would say them at home. Canadians and New Zealanders measure their pools in feet, too. */
export function inOwnUnits(text: string, country: Country): string {
  if (country === 'US') return text;
  const warm = text.replace(/(\d+)°F/g, (_, degrees) => `${inCelsius(degrees)}°C`);
  if (country !== 'AU') return warm;
  return warm
    .replace(/([\d,]+) square feet/g, (_, size) => {
      const metres = inSquareMetres(Number(size.replace(',', '')));
      return `${Math.round(metres / 10) * 10} square metres`;
    })
    .replace(/(\d+) (by|to) (\d+) feet/g, (_, one, word, other) => {
      const [first, second] = [one, other].map((feet) => inMetres(Number(feet)).toFixed(1));
      return `${first} ${word} ${second} metres`;
    });
}
