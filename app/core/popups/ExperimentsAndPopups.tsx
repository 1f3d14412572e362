import { useEffect } from 'react';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { GetPopupsQuery, GetUserExperimentsQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { createLatestRequest } from '@/core/lateAnswers/createLatestRequest';
import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import { countAppVisit } from '@/core/review/countAppVisit';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { getPopups, getUserExperiments } from './popupDocuments';

/** Loads the user's experiments and popups, and counts the visit. Draws nothing. */
export function ExperimentsAndPopups() {
  const client = useApolloClient();
  useEffect(() => followExperimentsAndPopups(client), [client]);

  const isSignedIn = useUserStore((state) => !!state.user);
  useEffect(() => {
    if (isSignedIn) void countAppVisit();
  }, [isSignedIn]);

  return null;
}

const ANEW = { fetchPolicy: 'network-only', context: ownErrors.context } as const;

/** Keeps the user store's experiments and popups those of its user. Returns the function that ends this. */
function followExperimentsAndPopups(client: GraphQLClient) {
  const popups = createLoader(() => client.query({ query: getPopups, ...ANEW }), storePopups);
  const experiments = createLoader(
    () => client.query({ query: getUserExperiments, ...ANEW }),
    storeExperiments,
  );

  function reload() {
    popups.reload();
    experiments.reload();
  }

  // Neither changes what the intro screen shows, so they do not hold it up.
  if (userStore.getState().user) reload();
  else splashHidden.then(popups.load).then(experiments.load);

  const unsubscribe = userStore.subscribe(({ user, userExperiments, userPopups }, previous) => {
    if (user?.id !== previous.user?.id) return reload();
    if (!userExperiments) experiments.load();
    if (!userPopups) popups.load();
  });
  // Emptying the cache at sign-out cancels whatever is on its way, the reload above included.
  const stopAwaitingClears = client.onClearStore(async () => reload());

  return () => {
    unsubscribe();
    stopAwaitingClears();
    popups.stop();
    experiments.stop();
  };
}

function createLoader<Data>(ask: () => Promise<{ data?: Data }>, store: (data: Data) => void) {
  const request = createLatestRequest();
  let isOnItsWay = () => false;
  let isStopped = false;

  async function send() {
    if (isStopped) return;
    const isLate = request.begin();
    isOnItsWay = () => !isLate();
    const answer = await ask().catch(() => undefined);
    if (isLate()) return;
    isOnItsWay = () => false;
    if (answer?.data) store(answer.data);
  }

  return {
    /** Asks unless an answer is on its way. */
    load: () => void (isOnItsWay() || send()),
    /** Asks, and drops the answer that is on its way. */
    reload: () => void send(),
    stop() {
      isStopped = true;
      request.drop();
    },
  };
}

// These two store something even for a null answer: a store without popups or experiments asks again for ever.

function storePopups(data: GetPopupsQuery) {
  const popups = (data.getPopups ?? []).map(({ id, name }) => ({ id, name, isSeen: false }));
  userStore.getState().setUserPopups(popups);
}

function storeExperiments(data: GetUserExperimentsQuery) {
  const assignments = data.getUserExperiments ?? [];
  const { setUserExperiments, setUserExperimentGroups } = userStore.getState();
  setUserExperiments(
    Object.fromEntries(assignments.map(({ experiment, group }) => [experiment.name, !group.is_control])),
  );
  setUserExperimentGroups(Object.fromEntries(assignments.map(({ group }) => [group.name, true])));
}
