import { simulator } from '@/platform/simulator';
import { type Person, people } from './people';
import { type SignOnAnswer, showAccountChooser } from './showAccountChooser';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** How Apple, Facebook and Google answer. Unset, a browser asks and a test gets the newcomer. */
    signOnAnswer: SignOnAnswer;
  }
}

type ProviderName = 'Apple' | 'Facebook' | 'Google';

export const tokenOf = (provider: ProviderName, { email }: Person) => `${provider.toLowerCase()}:${email}`;

/** A provider's login. Resolves to nothing when the user backs out. */
export async function simulateSignOn(provider: ProviderName, note = 'Choose who answers.') {
  const answer =
    simulator.get('signOnAnswer') ??
    (globalThis.document
      ? await showAccountChooser(`Sign in with ${provider}`, `This is a simulation. ${note}`)
      : 'newcomer');
  if (answer === 'failed') throw new Error(`${provider} is not available`);
  if (answer === 'cancelled') return undefined;

  const { firstName, lastName, email } = people[answer];
  return { token: tokenOf(provider, people[answer]), firstName, lastName, email };
}
