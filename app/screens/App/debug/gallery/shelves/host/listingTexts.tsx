/*
 * Shows the inputs for a listing's title and description, with and without the assistant's
 * proposals and in their older and newer looks. The proposals are fixed samples, and the inputs
 * share one set of props that ignores what is typed. Nothing here keeps or saves a text.
 */
import { DescriptionInput } from '@/domain/listing-texts/DescriptionInput';
import { TitleInput } from '@/domain/listing-texts/TitleInput';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

const TITLES = [
  { value: 'Secluded pool in Venice' },
  { value: 'Your own pool for a few hours' },
  { value: 'Pool with a hammock' },
];
const DESCRIPTIONS = [
  { value: 'Take a few hours off at our secluded pool. While you are here, it is yours alone.' },
  { value: 'Looking for a quiet spot? Our pool is made for long afternoons with friends.' },
];

/**
 * Spread into all five inputs below. The handler takes no arguments, which TypeScript allows
 * wherever a callback with arguments is expected, so the same object fits both kinds of input.
 */
const props = { onChange() {} };

export const listingTexts: Exhibit[] = [
  {
    name: 'TitleInput',
    from: '@/domain/listing-texts/TitleInput',
    use: 'A listing’s title, for which the assistant has proposals.',
    // The second input also has a savedValue, which is not one of TITLES, so a host's own words
    // can be seen beside proposals that differ from them. The last one omits aiSuggestions
    // altogether instead of passing an empty list.
    Demo: () => (
      <>
        <Specimen caption="In its step">
          <TitleInput {...props} aiSuggestions={TITLES} />
        </Specimen>
        <Specimen caption="enableNewTitleUI">
          <TitleInput {...props} enableNewTitleUI aiSuggestions={TITLES} savedValue="Where the lemons grow" />
        </Specimen>
        <Specimen caption="Without proposals">
          <TitleInput {...props} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'DescriptionInput',
    from: '@/domain/listing-texts/DescriptionInput',
    use: 'A listing’s description, for which the assistant has proposals.',
    Demo: () => (
      <>
        <Specimen caption="In its step">
          <DescriptionInput {...props} aiSuggestions={DESCRIPTIONS} />
        </Specimen>
        <Specimen caption="enableNewDescriptionUI">
          <DescriptionInput {...props} enableNewDescriptionUI aiSuggestions={DESCRIPTIONS} />
        </Specimen>
      </>
    ),
  },
];
