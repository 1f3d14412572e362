/*
 * Picks the terms by the device's region at each call: Australia has its own.
 */
import { TERMS_CONDITIONS, TERMS_CONDITIONS_AU } from '@/core/constants';
import { Localization } from './Localization';
import { Region } from './Region';

export const getTermsUrl = () =>
  Localization().getRegion() === Region.AU ? TERMS_CONDITIONS_AU : TERMS_CONDITIONS;
