import { extractLinksFromString } from './extractLinksFromString';
import { getGuestsText } from './getGuestsText';
import { replacePoolWords } from './replacePoolWords';
import { toPossesive } from './toPossesive';
import { unescapeContent } from './unescapeContent';

export const textUtils = {
  extractLinksFromString,
  toPossesive,
  replacePoolWords,
  unescapeContent,
  getGuestsText,
};
