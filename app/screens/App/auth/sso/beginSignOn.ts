import type { OnMethod } from '@/core/analytics/plan/enums';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAuthStore } from '@/core/session/authStore';

export type SignOn = {
  method?: OnMethod;
  /** False once the flow was reset or its screen left, as a link can do while a provider's dialog is open. */
  isAwaited(): boolean;
  /** Takes the loader down, unless a later sign-on has raised it again. */
  end(): void;
};

let latest: SignOn | undefined;

const topRouteKey = () => RootNavigation.openRoutes().at(-1)?.key;

/** Raises the loader for one sign-on. */
export function beginSignOn(): SignOn {
  const { signOnMethod, setLoading } = useAuthStore.getState();
  const routeKey = topRouteKey();
  const signOn: SignOn = {
    method: signOnMethod,
    isAwaited: () => latest === signOn && useAuthStore.getState().loading && topRouteKey() === routeKey,
    end() {
      if (latest === signOn) setLoading(false);
    },
  };
  latest = signOn;
  setLoading(true);
  return signOn;
}
