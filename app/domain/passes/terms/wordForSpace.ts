import { replacePoolWords } from '@/components/utils/text/replacePoolWords';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';

/** Fits a text about swimming to another kind of space: "a swim every week" becomes a visit to a court or a hot tub. */
export function wordForSpace(text: string, space: ListingTypeName): string {
  if (!space || space === ListingType.pool) return text;
  const visits = text
    .replace('swim routines', 'routines')
    .replace(/pool day/gi, 'visit')
    .replace(/swim(s?)\b/g, 'visit$1');
  return replacePoolWords(visits, space);
}
