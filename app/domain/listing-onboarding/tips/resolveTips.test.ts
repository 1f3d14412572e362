/*
 * Checks which source wins for each word of the banner: the server, the step's fixed words or the
 * screen's own.
 */
import { resolveTips, type TipsCopy } from './resolveTips';

type Words = Parameters<typeof resolveTips>[2];

const AVAILABILITY = 'V2_AvailabilitySettings';
const own = {
  expandLabel: 'Own label',
  collapseLabel: 'Own hide',
  description: 'Own tip',
  buttonLabel: 'Go',
};
/**
 * Builds one property of the server's; a tip may come in the sublabel or in the label.
 */
const says = (fieldName: string, sublabel: string | null, label: string | null = null) => ({
  fieldName,
  label,
  sublabel,
});

// Each row holds a name, the screen, its own words, the server's words and the expected result.
test.each<[string, string | undefined, TipsCopy, Words, TipsCopy]>([
  ['only the screen', undefined, own, undefined, own],
  [
    'a step with fixed words',
    AVAILABILITY,
    own,
    [],
    {
      expandLabel: 'Show tips for availability',
      collapseLabel: 'Hide',
      description: expect.stringMatching(/^The more days/),
      buttonLabel: 'Go',
    },
  ],
  [
    'a server that gives the tip alone, as a label',
    AVAILABILITY,
    own,
    [says('vexta_ai', '  ', 'Open early. '), says('vexta_ai_button', null, 'Open now')],
    {
      expandLabel: 'Show tips',
      collapseLabel: 'Hide',
      description: 'Open early.',
      buttonLabel: 'Open now',
    },
  ],
  [
    'a server that gives the label alone',
    AVAILABILITY,
    {},
    [says('vexta_ai_title', 'Ask me')],
    { expandLabel: 'Ask me', collapseLabel: 'Hide', description: expect.stringMatching(/^The more days/) },
  ],
])('the words are those of %s', (_case, screenName, given, words, expected) => {
  // `toEqual` passes over undefined properties, so the last row need not list the button label
  // that it lacks.
  expect(resolveTips(screenName, given, words)).toEqual(expected);
});
