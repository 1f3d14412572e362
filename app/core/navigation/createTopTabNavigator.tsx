/*
 * Makes a navigator of tabs whose bar is drawn by the caller. The tab router's state says which
 * route is in front; the bar receives it with each route's options and answers through `jumpTo`,
 * which leads to a new state. Beside that, the component keeps the keys of the tabs opened so far:
 * they decide what is mounted, and the styles decide which of it is seen.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationHelpers,
  type ParamListBase,
  type RouteProp,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type TopTabOptions = {
  /** The route's name without it. */
  title?: string;
  /** Drawn beside the label. */
  tabBarBadge?(): ReactNode;
};

type State = TabNavigationState<ParamListBase>;

export type TopTabBarProps = {
  state: Pick<State, 'index' | 'routes'>;
  descriptors: Record<string, { route: RouteProp<ParamListBase>; options: TopTabOptions }>;
  /** Shows the tab of that key. */
  jumpTo(key: string): void;
};

type Events = Record<string, { data?: unknown }>;
type Helpers = NavigationHelpers<ParamListBase, Events> & TabActionHelpers<ParamListBase>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  TopTabOptions,
  Events,
  unknown
> &
  TabRouterOptions & { tabBar(props: TopTabBarProps): ReactNode };

function TopTabNavigator({ tabBar, ...options }: Props) {
  // The caller's options are spread last, so a `backBehavior` of theirs replaces "none", under
  // which going back does not step through the tabs.
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    Events
  >(TabRouter, { backBehavior: 'none', ...options });
  const shown = state.routes[state.index];

  // A tab is built when it is first looked at, and then stays as it was left.
  const [opened, setOpened] = useState<string[]>([]);
  // Setting state while rendering makes React render again before it goes on to the children. The
  // check for the key ends this after one extra pass.
  if (shown && !opened.includes(shown.key)) setOpened([...opened, shown.key]);

  function jumpTo(key: string) {
    const route = state.routes.find((each) => each.key === key);
    // The router jumps by name, so the key is looked up first, and an unknown key does nothing.
    if (route) (navigation as Helpers).jumpTo(route.name, route.params);
  }

  return (
    <NavigationContent>
      {tabBar({ state, descriptors, jumpTo })}
      <View style={styles.tabs}>
        {state.routes
          .filter(({ key }) => opened.includes(key))
          .map(({ key }) => (
            <View key={key} style={key === shown?.key ? styles.tab : styles.hidden}>
              {descriptors[key]?.render()}
            </View>
          ))}
      </View>
    </NavigationContent>
  );
}

/** Tabs under a bar of one's own, for a page within a screen. They stand in an `IndependentTabs`. */
export const createTopTabNavigator = <Routes extends ParamListBase>() =>
  createNavigatorFactory(TopTabNavigator)() as unknown as TypedNavigator<{
    /**
     * The cast brings back the caller's route names and parameters, which the factory's result
     * does not carry. Nothing checks it at run time.
     */
    ParamList: Routes;
    NavigatorID: undefined;
    State: TabNavigationState<Routes>;
    ScreenOptions: TopTabOptions;
    EventMap: Events;
    NavigationList: { [Name in keyof Routes]: unknown };
    Navigator: typeof TopTabNavigator;
  }>;

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  tab: { flex: 1 },
  hidden: { display: 'none' },
});
