/*
 * Puts a button on the page for each kind of overlay: menu, sheets, dialogs and the photo viewer.
 * Apart from the photos, each button belongs to an `Opener`, which holds the open flag and passes
 * it with its setter to a function that renders the overlay. The overlays never close themselves
 * in state; they call back, and the flag changes here. The photo viewer is driven by an index
 * instead of a flag.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__PhotosViewer } from '#/ui/images/Nork__PhotosViewer';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';
import { Nork__UI_TopMenu, type TopMenuItem } from '#/ui/overlays/Nork__UI_TopMenu';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * `children` is a function, so the overlay can read and change the state that lives in the
 * `Opener` around it.
 */
type OpenerProps = { text: string; children: (isOpen: boolean, set: (isOpen: boolean) => void) => ReactNode };

/** A button, and what it opens. */
function Opener({ text, children }: OpenerProps) {
  const [isOpen, setOpen] = useState(false);
  // The function is called while closed too. The overlay thus stays mounted and receives the
  // change of its flag, rather than appearing and vanishing with it.
  return (
    <View style={{ marginBottom: Spacing.s3 }}>
      <Nork__UI_Button.PrimaryButton text={text} onPress={() => setOpen(true)} />
      {children(isOpen, setOpen)}
    </View>
  );
}

/**
 * Takes the component itself, not an element, and gives the menu icons one size. The colour is
 * indigo unless 'red' is passed.
 */
const icon = (Icon: typeof Nork__UI_Icon.Trash, color: 'indigo' | 'red' = 'indigo') => (
  <Icon width={18} height={18} fill={color} stroke="none" />
);
/**
 * Used by the Reset button in the sheet's header. It only reports an error, so the sheet stays
 * open and the message appears while it is showing.
 */
const fail = () => FlashMessage.showErrorMessage('Nothing could be reset.');
const say = (text: string) => () => FlashMessage.showCustomMessage({ description: text });

/**
 * The order matters: the menu below cuts this list after the second entry, ordinary items before
 * and 'danger' items behind. The last entry has no `onPress`, which shows an item without an
 * action.
 */
const items: TopMenuItem[] = [
  { icon: icon(Nork__UI_Icon.Search), title: 'Find a shift', onPress: say('Find') },
  {
    icon: icon(Nork__UI_Icon.Checkmark),
    title: 'Publish the week',
    description: 'Everybody gets a message',
    onPress: say('Publish'),
  },
  { icon: icon(Nork__UI_Icon.Trash, 'red'), title: 'Delete', type_: 'danger', onPress: say('Delete') },
  {
    icon: icon(Nork__UI_Icon.Trash, 'red'),
    title: 'Delete all',
    description: 'Also the past ones',
    type_: 'danger',
  },
];

/**
 * Builds a picture in memory as a data address, so no download is needed. The encoding is required
 * because the markup contains characters with a meaning in an address, such as the percent sign in
 * "100%".
 */
const photo = (color: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="80" fill="white"/></svg>`,
  )}`;
/**
 * Landscape, portrait and square pictures, to show how the viewer fits each. The third entry is
 * the only one that has to be requested from a host.
 */
const photos = [
  photo('seagreen', 800, 600),
  photo('steelblue', 600, 900),
  'https://localhost/missing.jpg',
  photo('sienna', 900, 900),
];

export function GalleryOverlays() {
  // Undefined means that no photo is active. The button sets 1, so the viewer starts at the second
  // photo, the portrait one, with neighbours on both sides; after that the viewer changes the
  // index through the same setter.
  const [photoIndex, setPhotoIndex] = useState<number>();
  // In each sheet `snapPoints` and `contentHeight` carry the same number, 220 or 400, and should
  // be changed together. In the sheet with a header, Cancel uses the `close` that the sheet hands
  // to `renderHeader`, while the rows set the flag directly. The second dialog differs from the
  // first by `onCancelPressed`, which gives it a second way out.
  return (
    <Block title="Each opens over the screen">
      <Opener text="Menu">
        {(isOpen, set) => (
          <Nork__UI_TopMenu
            visible={isOpen}
            toggleVisible={() => set(!isOpen)}
            data={[...Nork__UI_TopMenu.separate(items.slice(0, 2)), 'SeparatorBig', ...items.slice(2)]}
          />
        )}
      </Opener>
      <Opener text="Sheet">
        {(isOpen, set) => (
          <Nork__UI_BottomSheet
            isOpen={isOpen}
            close={() => set(false)}
            snapPoints={[220]}
            contentHeight={220}
            renderContent={() => <Nork__UI_Text.Body>Drag it down, or tap beside it.</Nork__UI_Text.Body>}
          />
        )}
      </Opener>
      <Opener text="Sheet with header">
        {(isOpen, set) => (
          <Nork__UI_BottomSheet
            isOpen={isOpen}
            close={() => set(false)}
            snapPoints={[400]}
            contentHeight={400}
            rowPadding={false}
            enableContentPanningGesture={false}
            renderHeader={(close) => (
              <Nork__UI_BottomSheet.Header
                title="Filter"
                headerLeft={<Nork__UI_Button.CancelButton onPress={close} />}
                headerRight={<Nork__UI_Button.ResetButton onPress={fail} />}
              />
            )}
            renderContent={() => (
              <Nork__UI_TableView.Section>
                {['Open', 'Confirmed', 'Finished'].map((title) => (
                  <Nork__UI_TableView.NavigationRow
                    key={title}
                    title={title}
                    content="labelOnly"
                    onPress={() => set(false)}
                  />
                ))}
              </Nork__UI_TableView.Section>
            )}
          />
        )}
      </Opener>
      <Opener text="Notice">
        {(isOpen, set) => (
          <Nork__UI_InfoModal
            isVisible={isOpen}
            title="Welcome to the scheduler"
            body={'Plan the week of your whole team here.\n\nNobody sees a shift before you publish it.'}
            buttonText="Got it"
            onButtonPressed={() => set(false)}
          />
        )}
      </Opener>
      <Opener text="Question">
        {(isOpen, set) => (
          <Nork__UI_InfoModal
            isVisible={isOpen}
            title="Delete your account?"
            body="This can't be undone."
            buttonText="Delete"
            onButtonPressed={() => set(false)}
            onCancelPressed={() => set(false)}
          />
        )}
      </Opener>
      <Nork__UI_Button.PrimaryButton text="Photos" onPress={() => setPhotoIndex(1)} />
      <Nork__PhotosViewer
        photoUrls={photos}
        activeIndex={photoIndex}
        setActiveIndex={setPhotoIndex}
        headerRight={(_, close) => (
          <Nork__UI_Button.MoreButton onPress={close} style={{ marginRight: GridMetrics.marginSize }} />
        )}
      />
    </Block>
  );
}
