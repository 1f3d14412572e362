/*
 * Answers a sign-in in place of Apple, Facebook or Google. The answer comes from the simulator's
 * setting if there is one, then from a chooser panel where there is a document, and otherwise it
 * is the newcomer. It ends as an error, as `undefined`, or as a token with the person's names and
 * email.
 */
import { element } from '@/platform/element';
import { showPanel } from '@/platform/showPanel';
import { simulator } from '@/platform/simulator';
import { type Person, type PersonName, people } from './people';

type SignOnAnswer = PersonName | 'cancelled' | 'failed';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** How Apple, Facebook and Google answer. Unset, a browser asks and a test gets the newcomer. */
    signOnAnswer: SignOnAnswer;
  }
}

type ProviderName = 'Apple' | 'Facebook' | 'Google';

/**
 * The provider goes in lower case before the colon, so 'Google' gives a token that begins with
 * `google:`. The same person thus has a different token at each provider.
 */
export const tokenOf = (provider: ProviderName, { email }: Person) => `${provider.toLowerCase()}:${email}`;

/** A provider's login. Resolves to nothing when the user backs out. */
export async function simulateSignOn(provider: ProviderName, note = 'Choose who answers.') {
  const answer =
    simulator.get('signOnAnswer') ??
    (globalThis.document
      ? await showAccountChooser(`Sign in with ${provider}`, `This is a simulation. ${note}`)
      : 'newcomer');
  // Both endings must be dealt with before the lookup below, since `people` has no entry for them.
  if (answer === 'failed') throw new Error(`${provider} is not available`);
  if (answer === 'cancelled') return undefined;

  const { firstName, lastName, email } = people[answer];
  return { token: tokenOf(provider, people[answer]), firstName, lastName, email };
}

function showAccountChooser(title: string, subtitle: string) {
  return new Promise<SignOnAnswer>((resolve) => {
    // Closing the panel without a choice counts as 'cancelled'. This also runs after a choice, but
    // by then the promise is settled.
    const panel = showPanel({ title, subtitle, onClose: () => resolve('cancelled') });

    const button = (style: string, answer: SignOnAnswer, content: (Node | string)[]) => {
      // `detail` counts clicks in a row: 0 from the keyboard and 1 from a single click pass, 2
      // does not.
      const onclick = ({ detail }: MouseEvent) => {
        // A double click on the app's button must not choose whatever has appeared under it.
        if (detail > 1) return;
        // The answer has to go first, because closing the panel resolves with 'cancelled'.
        resolve(answer);
        panel.close();
      };
      return element('button', style, { onclick }, content);
    };

    // The people appear in the order of their entries in `people`, and a new entry there gets its
    // button without a change here.
    panel.body.append(
      ...(Object.keys(people) as PersonName[]).map((name) =>
        button(STYLES.person, name, drawPerson(people[name])),
      ),
      element('div', STYLES.endings, {}, [
        button(STYLES.ending, 'failed', ['Make it fail']),
        button(STYLES.ending, 'cancelled', ['Cancel']),
      ]),
    );
  });
}

/**
 * The initials are hidden from screen readers because the full name follows them.
 */
const drawPerson = ({ firstName, lastName, about, tint }: Person) => [
  element('span', `${STYLES.initials}; background: ${tint}`, { ariaHidden: 'true' }, [
    firstName.charAt(0) + lastName.charAt(0),
  ]),
  element('span', '', {}, [
    element('span', STYLES.name, {}, [`${firstName} ${lastName}`]),
    element('span', STYLES.about, {}, [about]),
  ]),
];

/**
 * Stands below the functions that use it, which works because they read it only when called, after
 * the module has loaded.
 */
const STYLES = {
  person: `display: flex; align-items: center; gap: 14px; padding: 10px 12px; border: 1px solid #d9e5ef;
    border-radius: 18px; background: #fff; font: inherit; color: inherit; text-align: left; cursor: pointer`,
  initials: `flex: none; width: 44px; border-radius: 22px; font: 16px/44px proxima-extrabold, system-ui;
    color: #0b3558; text-align: center`,
  name: 'display: block; font-family: proxima-bold, system-ui',
  about: 'display: block; font-size: 14px; line-height: 19px; color: #465f74',
  endings: 'display: flex; gap: 8px; margin-top: 8px',
  ending: `flex: 1; min-height: 48px; border: 0; border-radius: 24px; background: #eef4f9;
    font: 16px proxima-bold, system-ui; color: #12283a; cursor: pointer`,
};
