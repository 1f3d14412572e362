import { RootNavigation } from './RootNavigation';

const FIRST_SCREENS = ['IntroScreen', 'GuestView', 'HostView'];

/** Opens the home view. A screen that a link has opened before it stays on top. */
export function openHome(home: 'GuestView' | 'HostView') {
  const [first, ...opened] = RootNavigation.openRoutes();
  const next = first?.name === 'SplashScreen' ? opened[0]?.name : undefined;

  if (!first || !next || next === 'IntroScreen') RootNavigation.navigate(home);
  else if (!FIRST_SCREENS.includes(next)) {
    const routes = [first, { name: home }, ...opened];
    RootNavigation.reset({ index: routes.length - 1, routes } as never);
  }
}
