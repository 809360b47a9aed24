import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { type PlainTextKey, t } from '#/i18n/I18n';
import type { RouteName } from '#/navigation/api/Routes';
import { recordOf } from '#/navigation/api/recordOf';
import { ScreenFrame } from '#/navigation/stacks/ScreenFrame';
import { ScreenToCome } from '#/navigation/stacks/ScreenToCome';
import { Theme, type ThemeColor, type ThemePalette } from '#/ui/theme/Theme';

type Params = { readonly [name: string]: unknown };

export type ScreenEntry = {
  /** Until there is one, the name of the page shows. */
  screen?: ComponentType;
  /** Without a title the screen sets its own, or has none. */
  title?: PlainTextKey;
  header?: 'hidden' | 'without line';
  /** The page's colour. */
  ground?: ThemeColor;
  options?: StackNavigationOptions | ((params: Params) => StackNavigationOptions);
};

/** The screens of a stack, first the one on which it opens. */
export type ScreenTable = { readonly [Name in RouteName]?: ScreenEntry };

type Props = {
  screens: ScreenTable;
  /** Of every screen. An entry's own come on top. */
  options: StackNavigationOptions;
  initialRouteName?: RouteName;
};

const Stack = createStackNavigator();

const text = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

type Shared = { options: StackNavigationOptions; palette: ThemePalette };

function optionsOf({ title, header, ground, options }: ScreenEntry, shared: Shared, params: Params) {
  const own = typeof options === 'function' ? options(params) : options;
  const line = header === 'without line' && { borderBottomWidth: 0 };
  return {
    title: title ? t(title) : '',
    headerShown: header !== 'hidden',
    headerBackTitle: text(params.headerBackTitle) ?? shared.options.headerBackTitle,
    ...own,
    headerStyle: [shared.options.headerStyle, line, own?.headerStyle],
    cardStyle: [
      shared.options.cardStyle,
      ground && { backgroundColor: Theme.getColor(ground, shared.palette) },
      own?.cardStyle,
    ],
  } satisfies StackNavigationOptions;
}

/** A stack made of a table: one line a screen. */
export function StackOfScreens({ screens, options, initialRouteName }: Props) {
  const shared = { options, palette: Theme.useColors() };
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={options}
      screenLayout={({ route, children }) => (
        // Another person's page doesn't begin with what was typed or loaded on the first one's.
        <ScreenFrame key={recordOf(route.name, route.params)} name={route.name}>
          {children}
        </ScreenFrame>
      )}
    >
      {(Object.entries(screens) as [RouteName, ScreenEntry][]).map(([name, entry]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={entry.screen ?? ScreenToCome}
          options={({ route }) => optionsOf(entry, shared, (route.params ?? {}) as Params)}
        />
      ))}
    </Stack.Navigator>
  );
}
