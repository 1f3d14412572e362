/*
 * Lets hosts read the pass form, save passes and switch single passes on and off. Ownership comes
 * first: ownListing checks it where the input names a listing, ownTypedPass where it names a pass.
 * A save that finds problems answers with an error object that lists them, and orRefused gives a
 * thrown refusal the same shape, except in deactivatePass, where the refusal leaves the resolver.
 */
import { attempt, type Context, type Resolvers, refuse, requireUser } from '../context';
import { listingById } from '../data/lookups';
import type { HostPass } from '../data/Pass';
import { isCurrent } from '../passes/currentPass';
import { findSaleProblems } from '../passes/findSaleProblems';
import { type PassFormInput, readPassForms, savePassForm } from '../passes/passForms';
import { saveTypedPass, type TypedPassInput } from '../passes/saveTypedPass';
import { isTyped } from '../passes/typedPassLimits';
import { ownListing } from './passes';

/**
 * The list must hold at least one problem, because message is its first entry.
 */
const refused = (__typename: string, problems: string[]) => ({
  __typename,
  message: problems[0],
  userMessages: problems,
});

/** Turns a refusal into the other member of the mutation's union. */
const orRefused = <Answer>(__typename: string, act: () => Answer) =>
  attempt(act, (message) => refused(__typename, [message]));

/** Bundles and forms go on sale by their own saves, and former terms never again. */
function ownTypedPass(context: Context, passId: string): HostPass {
  const { world } = context;
  const { id } = requireUser(context);
  const pass = world.passes.find((candidate) => candidate.id === Number(passId));
  const isOwn = !!pass && listingById(world, pass.listingId).hostId === id;
  // An unknown id, a pass of another host, an untyped pass and one that is no longer current all
  // get the same answer, so the caller can't tell which it was.
  return isOwn && isTyped(pass.type) && isCurrent(world, pass)
    ? pass
    : refuse("We couldn't find this pass among yours.");
}

export const resolvers: Resolvers = {
  Query: {
    readPassFormV3: (_root, { input }: { input: { listingId: number } }, context) =>
      readPassForms(context, ownListing(context, input.listingId)),
  },

  Mutation: {
    savePass: (_root, { input }: { input: TypedPassInput & { listingId: number } }, context) =>
      orRefused('InvalidPassError', () => {
        const saved = saveTypedPass(input, ownListing(context, input.listingId), context);
        return 'problems' in saved
          ? refused('InvalidPassError', saved.problems)
          : { __typename: 'Pass', ...saved.pass };
      }),

    activatePass: (_root, { input }: { input: { passId: string } }, context) =>
      orRefused('PassActivationError', () => {
        const pass = ownTypedPass(context, input.passId);
        // This has to come before the state changes, so that a pass with problems keeps the state
        // it had.
        const problems = findSaleProblems(pass, listingById(context.world, pass.listingId), pass);
        if (problems.length > 0) return refused('PassActivationError', problems);
        pass.state = 'ACTIVE';
        return { __typename: 'Pass', ...pass };
      }),

    deactivatePass(_root, { input }: { input: { passId: string } }, context) {
      const pass = ownTypedPass(context, input.passId);
      // A pass in another state comes back as it is, so a second call changes nothing.
      if (pass.state === 'ACTIVE') pass.state = 'INACTIVE';
      return pass;
    },

    savePassV3: (_root, { input }: { input: PassFormInput }, context) =>
      orRefused('InvalidPassError', () => {
        const saved = savePassForm(input, ownListing(context, input.listingId), context);
        return 'problems' in saved ? refused('InvalidPassError', saved.problems) : saved;
      }),
  },
};
