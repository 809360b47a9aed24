/*
 * Serves as a menu and as the pages behind it, on one route. Without a known part it lists the
 * names in parts, and a press pushes the same route again with that name, so going back returns to
 * the list. The part with the sample screens loads its rows when it is first drawn and groups them
 * by folder.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { FormGallery } from '#/form/gallery/FormGallery';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import type { SampleScreen } from '#/shell/RemoteControl';
import { ScreenGallery } from '#/shell/ScreenGallery';
import { KitGallery } from '#/ui/gallery/KitGallery';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/**
 * Serves both the loading of the list and the opening of a sample, so a failure shows as a message
 * and the gallery stays usable.
 */
const showError = (error: Error) => FlashMessage.showErrorMessage(error.message);

/** Each row of the `screens.sample.ts` files, as its person and with its parameters; also what nothing leads to. */
function Screens() {
  const [samples, setSamples] = useState<SampleScreen[]>([]);
  // An effect may return only a cleanup, so void drops the promise. If loading fails, the list
  // stays empty.
  useEffect(() => void getRemoteControl().listSamples().then(setSamples, showError), []);
  // A Set keeps the order of first appearance: folders a, b, a give the sections a, b.
  const folders = [...new Set(samples.map(({ folder }) => folder))];
  return (
    <ScrollView>
      {folders.map((folder) => (
        <Nork__UI_TableView.Section key={folder} headerText={folder.replaceAll('_', ' ')}>
          {samples
            // The gallery takes no steps.
            .filter((sample) => sample.folder === folder && !sample.steps)
            .map(({ name, route, as = 'signed out', state }) => (
              <Nork__UI_TableView.NavigationRow
                key={name}
                title={route}
                content={{ subTitle: state ? `${as}, ${state}` : as }}
                onPress={() => void getRemoteControl().openSample(name).catch(showError)}
              />
            ))}
        </Nork__UI_TableView.Section>
      ))}
    </ScrollView>
  );
}

/**
 * A key is both the title of the row and the route's parameter, so renaming it here changes both
 * together.
 */
const parts: Record<string, ComponentType> = {
  Kit: KitGallery,
  'Form kit': FormGallery,
  'A list screen': ScreenGallery,
  Screens,
};

/** What screens are made of, and ways to what can't be reached yet. It opens from the developer menu. */
export function Gallery() {
  const { part = '' } = useRouteParams<'GALLERY_SCREEN'>();
  const Part = parts[part];
  // A name that is not among the parts ends up at the list below, just as no name does.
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
