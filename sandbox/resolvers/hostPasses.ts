import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { listingById } from '../data/lookups';
import type { HostPass } from '../data/Pass';
import { type PassFormInput, readPassForms, savePassForm } from '../passes/passForms';
import { findSaleProblems, saveTypedPass, type TypedPassInput } from '../passes/saveTypedPass';
import { ownListing } from './passes';

const refused = (__typename: string, problems: string[]) => ({
  __typename,
  message: problems[0],
  userMessages: problems,
});

function ownPass(context: Context, passId: string): HostPass {
  const { id } = requireUser(context);
  const pass = context.world.passes.find((candidate) => candidate.id === Number(passId));
  if (!pass || listingById(context.world, pass.listingId).hostId !== id)
    return refuse("We couldn't find this pass among yours.");
  return pass;
}

export const resolvers: Resolvers = {
  Query: {
    readPassFormV3: (_root, { input }: { input: { listingId: number } }, context) =>
      readPassForms(context, ownListing(context, input.listingId)),
  },

  Mutation: {
    savePass(_root, { input }: { input: TypedPassInput & { listingId: number } }, context) {
      const saved = saveTypedPass(input, ownListing(context, input.listingId), context);
      return 'problems' in saved
        ? refused('InvalidPassError', saved.problems)
        : { __typename: 'Pass', ...saved.pass };
    },

    activatePass(_root, { input }: { input: { passId: string } }, context) {
      const pass = ownPass(context, input.passId);
      const problems = findSaleProblems(pass, listingById(context.world, pass.listingId));
      if (problems.length > 0) return refused('PassActivationError', problems);
      pass.state = 'ACTIVE';
      return { __typename: 'Pass', ...pass };
    },

    deactivatePass: (_root, { input }: { input: { passId: string } }, context) =>
      Object.assign(ownPass(context, input.passId), { state: 'INACTIVE' }),

    savePassV3(_root, { input }: { input: PassFormInput }, context) {
      const saved = savePassForm(input, ownListing(context, input.listingId), context);
      return 'problems' in saved ? refused('InvalidPassError', saved.problems) : saved;
    },
  },
};
