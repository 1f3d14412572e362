import { refuse } from '../context';
import { noteAnswers } from '../data/answers';
import type { Listing } from '../data/Listing';
import { speakOf } from '../data/speakOf';
import type { World } from '../data/World';
import { settingsOf } from './catalogue';

export interface Answer {
  listingTypePropertyId: string;
  value: string;
}

/**
 * All or nothing. The app may load one category and save it under another's name, so the setting's id alone
 * says what is meant.
 */
export function saveSettings(world: World, listing: Listing, answers: readonly Answer[]) {
  const ids = new Map(answers.map(({ listingTypePropertyId: id, value }) => [id, value]));
  // In their own order: a later one may build on an earlier one.
  const settings = settingsOf(listing.type).filter(({ id }) => ids.has(`${id}`));
  if (settings.length < ids.size)
    refuse('Some of these settings are not of this listing. Please open them again.');

  const changes = settings
    .map((setting) => ({ setting, value: ids.get(`${setting.id}`) ?? '' }))
    .filter(({ setting, value }) => value !== (setting.read(listing, world) ?? ''));
  for (const { setting, value } of changes) {
    const fault = setting.findFault(value, listing);
    if (fault) refuse(`“${speakOf(listing.type, setting.label)}” ${fault}.`);
  }
  for (const { setting, value } of changes) setting.write(listing, value, world);
  noteAnswers(
    world,
    listing,
    settings.map(({ fieldName }) => fieldName),
  );
  return settings;
}
