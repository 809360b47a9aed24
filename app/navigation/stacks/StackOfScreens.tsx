import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ReactNode, useLayoutEffect } from 'react';
import { t } from '#/i18n/I18n';
import type { RouteName } from '#/navigation/api/Routes';
import type { AnyRouteEntry, AnyRouteTable, StackName } from '#/navigation/api/RouteTable';
import { WireParams } from '#/navigation/api/WireParams';
import { allRoutes } from '#/navigation/stacks/allRoutes';
import { ScreenFrame } from '#/navigation/stacks/ScreenFrame';
import { TapShield } from '#/ui/overlays/TapShield';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

type Props = {
  stack: StackName;
  /** The screen on which it opens. */
  initialRouteName: RouteName;
  /** Of every screen. An entry's own come on top. */
  options: StackNavigationOptions;
  /** The navigators inside it, which are in no feature's table. */
  navigators?: AnyRouteTable;
  /** What is rendered with each screen. */
  renderBeside?: (name: string) => ReactNode;
};

const Stack = createStackNavigator();

function entriesOf(stack: StackName, navigators: AnyRouteTable | undefined) {
  const entries = Object.entries({ ...navigators, ...allRoutes });
  const isTab = stack.endsWith('Tab');
  return entries.filter(([, { stacks }]) => stacks.includes(stack) || (isTab && stacks.includes('everyTab')));
}

/** Whose page it is, by the entry's `keyParam`: somebody else's is another page, with a header and a state of its own. */
function idOfPage({ keyParam }: AnyRouteEntry, params: object | undefined): string | undefined {
  const value: unknown = keyParam && params?.[keyParam as keyof typeof params];
  if (typeof value === 'object' && value !== null && 'id' in value) return String(value.id);
  return typeof value === 'string' ? value : undefined;
}

function OpeningShield() {
  useLayoutEffect(TapShield.raise, []);
  return null;
}

type Shared = { stack: StackName; options: StackNavigationOptions; palette: ThemePalette };

function optionsOf(
  { title, header, ground, options }: AnyRouteEntry,
  shared: Shared,
  params: { headerBackTitle?: string },
) {
  const own = typeof options === 'function' ? options(params as never, shared.stack) : options;
  const background = ground && { backgroundColor: Theme.getColor(ground, shared.palette) };
  // Without its line the header is a part of the page.
  const line = header === 'without line' && { borderBottomWidth: 0, ...background };
  return {
    title: title ? t(title) : '',
    headerShown: header !== 'hidden',
    headerBackTitle: params.headerBackTitle || shared.options.headerBackTitle,
    ...own,
    headerStyle: [shared.options.headerStyle, line, own?.headerStyle],
    cardStyle: [
      // On the web a card that fills the window would grow with its content, and nothing in it would scroll.
      { flex: 1 },
      shared.options.cardStyle,
      background,
      own?.cardStyle,
    ],
  } satisfies StackNavigationOptions;
}

/** A stack with the screens whose entries name it. */
export function StackOfScreens({ stack, initialRouteName, options, navigators, renderBeside }: Props) {
  const shared = { stack, options, palette: Theme.useColors() };
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={options}
      screenListeners={{ beforeRemove: TapShield.raise }}
      screenLayout={({ route, children }) => (
        <ScreenFrame name={route.name}>
          <OpeningShield />
          {renderBeside?.(route.name)}
          {children}
        </ScreenFrame>
      )}
    >
      {entriesOf(stack, navigators).map(([name, entry]) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={entry.screen}
          getId={({ params }) => idOfPage(entry, params)}
          options={({ route }) => optionsOf(entry, shared, WireParams.read(route.params))}
        />
      ))}
    </Stack.Navigator>
  );
}
