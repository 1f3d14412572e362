import { OnMethod } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Provider } from '@/core/enums/account';
import { clientRef } from '@/core/graphql/clientRef';
import type { SsoAuthMutation, SsoAuthMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { cleanUpAccessToken, getAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { signIn as signInWithGoogle } from '@/core/session/signInWithGoogle';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { getAuthId } from '@/domain/account/gate/authId';
import { SignOnCancelled } from '@/platform/SignOnCancelled';
import { handleAuthUser } from '@/screens/App/auth/flow/handleAuthUser';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { AppleService } from './AppleService';
import { FacebookService } from './FacebookService';

type Account = NonNullable<SsoAuthMutation['SsoAuth']>;

/** Signs on by the store's `signOnMethod`. Resolves when the provider has answered, before the server has. */
export async function handleSso() {
  if (useAuthStore.getState().loading) return;
  const signOn = beginSignOn();

  const login = await logInAtProvider(signOn.method).catch((error) => {
    // The providers' own error texts are written for developers.
    if (!(error instanceof SignOnCancelled))
      showError(`We couldn't sign you in with ${signOn.method}. Please try again or choose another way.`);
  });
  if (!login || !signOn.isAwaited()) return signOn.end();

  if (login.names) useAuthStore.getState().setProfileDetails(login.names);
  void ssoAuth(login.provider, login.token, signOn);
}

async function logInAtProvider(method?: OnMethod) {
  switch (method) {
    case OnMethod.Apple: {
      // Apple tells the names to the app, never to the server.
      const { token, firstName, lastName } = await AppleService.signIn();
      return { provider: Provider.APPLE, token, names: { firstname: firstName, lastname: lastName } };
    }
    case OnMethod.Facebook:
      return { provider: Provider.FACEBOOK, token: await FacebookService.login() };
    case OnMethod.Google:
      return { provider: Provider.GOOGLE, token: (await signInWithGoogle()).token };
    default:
      return undefined;
  }
}

async function ssoAuth(provider: Provider, token: string, signOn: SignOn) {
  try {
    await dropTokenWithoutUser();
    const answer = await clientRef.client?.mutate({
      mutation: ssoAuthMutation,
      variables: { data: { provider, token } },
      context: { skipGenericErrorHandler: true },
      fetchPolicy: 'no-cache',
    });
    if (!signOn.isAwaited()) return signOn.end();
    const account = answer?.data?.SsoAuth;
    if (!account) throw new Error();

    if (account.new_user) continueWithNewAccount(account, provider, signOn);
    else await enterKnownAccount(account, signOn);
  } catch (error) {
    showError((error as Error)?.message || 'An error ocurred');
    signOn.end();
  }
}

async function enterKnownAccount(account: Account, signOn: SignOn) {
  setAuthData(account);
  SegmentService.client?.userLeadExistingAccountSignOnSuccess({
    authId: getAuthId(),
    existingAccountID: account.id,
    signOnMethod: signOn.method,
  });
  const { afterInAppPrompt } = useAuthStore.getState();
  await (afterInAppPrompt ?? handleAuthUser)().catch(async (error) => {
    await dropTokenWithoutUser();
    // The server's refusal has been shown already.
    if (!isServerRefusal(error)) throw error;
    signOn.end();
  });
}

function continueWithNewAccount(account: Account, provider: Provider, signOn: SignOn) {
  const flow = useAuthStore.getState();
  signOn.end();
  setAuthData(account);
  if (provider === Provider.APPLE) {
    // Apple tells the names only once, and nobody else would remember them.
    const { firstname, lastname } = flow.profileDetails ?? {};
    flow.typeProfile({ firstname, lastname });
  } else {
    const { firstname, lastname, date_birthday, img_url } = account;
    // What is missing is sent as "", or the form would keep that of an earlier attempt.
    flow.setProfileDetails({
      firstname: firstname ?? '',
      lastname: lastname ?? '',
      date_birthday,
      description: '',
      img_url,
    });
  }
  if (account.id) {
    flow.setIsCreatingAccount(true);
    flow.setUserProfile({ id: account.id });
  }
  SegmentService.client?.userLeadCompletedAccountCreationMethod({
    authId: getAuthId(),
    creationMethod: signOn.method,
    userId: account.id,
  });
  RootNavigation.navigate('Authentication', {
    screen: account.mobile_number ? 'CompleteProfile' : 'EnterMobile',
  });
}

/** Whoever looks signed out must not send requests as the account of an attempt that came to nothing. */
async function dropTokenWithoutUser() {
  // Where there is none, nobody signs out, and what a visitor has begun goes on.
  if (!userStore.getState().user && (await getAccessToken())) void cleanUpAccessToken();
}

type SignOn = {
  method?: OnMethod;
  /** False once the flow was reset or its screen left, as a link can do while a provider's dialog is open. */
  isAwaited(): boolean;
  /** Takes the loader down, unless a later sign-on has raised it again. */
  end(): void;
};

let latest: SignOn | undefined;

/** Raises the loader for one sign-on. */
function beginSignOn(): SignOn {
  const { signOnMethod, setLoading } = useAuthStore.getState();
  const routeKey = whereabouts.frontKey();
  const signOn: SignOn = {
    method: signOnMethod,
    isAwaited: () =>
      latest === signOn && useAuthStore.getState().loading && whereabouts.frontKey() === routeKey,
    end() {
      if (latest === signOn) setLoading(false);
    },
  };
  latest = signOn;
  setLoading(true);
  return signOn;
}

const ssoAuthMutation: TypedDocumentNode<SsoAuthMutation, SsoAuthMutationVariables> = gql`
  mutation ssoAuth($data: SsoAuthInput!) {
    SsoAuth(data: $data) {
      id
      access_token
      new_user
      firstname
      lastname
      date_birthday
      img_url
      mobile_number
    }
  }
`;
