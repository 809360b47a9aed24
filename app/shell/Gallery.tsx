import type { NavigationState, PartialState } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { FormGallery } from '#/form/gallery/FormGallery';
import { navigate } from '#/navigation/api/navigate';
import type { RouteName } from '#/navigation/api/Routes';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PunchGallery } from '#/shell/PunchGallery';
import { KitGallery } from '#/ui/gallery/KitGallery';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/** What can be opened from here: the screens of all navigators that are there. */
function getNames(state: NavigationState | PartialState<NavigationState> | undefined): string[] {
  return state
    ? [...(state.routeNames ?? []), ...state.routes.flatMap((route) => getNames(route.state))]
    : [];
}

/** Also those to which nothing leads yet. Pages of single records open empty. */
function Screens() {
  const [names] = useState(() => [...new Set(getNames(navigate.ref.getRootState()))].sort() as RouteName[]);
  return (
    <ScrollView>
      <Nork__UI_TableView.Section>
        {names.map((name) => (
          <Nork__UI_TableView.NavigationRow
            key={name}
            title={name}
            content="labelOnly"
            onPress={() => navigate(name, {} as never)}
          />
        ))}
      </Nork__UI_TableView.Section>
    </ScrollView>
  );
}

const parts: Record<string, ComponentType> = {
  Kit: KitGallery,
  'Form kit': FormGallery,
  'Time clock': PunchGallery,
  Screens,
};

/** What screens are made of, and ways to what can't be reached yet. It opens from the developer menu. */
export function Gallery() {
  const { part = '' } = useRouteParams<'GALLERY_SCREEN'>();
  const Part = parts[part];
  if (Part) {
    return (
      <View style={NorkStyles.flex}>
        <Part />
      </View>
    );
  }
  return (
    <ScrollView>
      <Nork__UI_TableView.Section>
        {Object.keys(parts).map((name) => (
          <Nork__UI_TableView.NavigationRow
            key={name}
            title={name}
            content="labelOnly"
            onPress={() => navigate.push('GALLERY_SCREEN', { part: name })}
          />
        ))}
      </Nork__UI_TableView.Section>
    </ScrollView>
  );
}
