import type { OnMethod } from '@/core/analytics/plan/enums';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useAuthStore } from '@/core/session/authStore';

export type SignOn = {
  method?: OnMethod;
  /** False once the flow was reset or its screen left, as a link can do while a provider's dialog is open. */
  isAwaited(): boolean;
  /** Takes the loader down, unless a later sign-on has raised it again. */
  end(): void;
};

let latest: SignOn | undefined;

/** Raises the loader for one sign-on. */
export function beginSignOn(): SignOn {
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
