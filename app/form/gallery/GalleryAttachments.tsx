/*
 * Shows the attachment pickers for one or several images and documents, and beneath them what they
 * returned. Images go into state of their own and are drawn as well as printed, while documents
 * and errors are only printed. Each picker gets its row through `render`, which receives the
 * function that opens it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Nork__Form_AttachmentPicker,
  type PickedImage,
} from '#/form/attachments/Nork__Form_AttachmentPicker';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Block, Side } from '#/ui/gallery/Blocks';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { SingleImagePicker, MultipleImagesPicker, SingleDocumentPicker, MultipleDocumentsPicker } =
  Nork__Form_AttachmentPicker;

/**
 * Takes the label first and returns the function that a picker calls with `open`, so one helper
 * serves all four.
 */
const row = (label: string) => (open: () => void) => <Nork__Form_RowItem label={label} onPress={open} />;

export function GalleryAttachments() {
  const [photo, setPhoto] = useState<PickedImage>();
  // A new pick replaces the list; it is not added to it.
  const [files, setFiles] = useState<readonly PickedImage[]>([]);
  const [words, setWords] = useState('');
  // Turns a result or a failure into text. An `Error` would become "{}" in JSON, because its
  // message is not enumerable, so the message is taken directly. There is one text for all, and
  // the latest overwrites the one before.
  const say = (value: unknown) => setWords(value instanceof Error ? value.message : JSON.stringify(value));
  // Until a photo is picked, its place in the printed list is undefined, which `join` writes as an
  // empty line.
  return (
    <View>
      <Block title="AttachmentPicker" wide>
        <Nork__UI_TableView.Section>
          <SingleImagePicker onPicked={setPhoto} onError={say} render={row('One photo, cut to a square')} />
          <MultipleImagesPicker
            mediaType="any"
            onPicked={setFiles}
            onError={say}
            render={row('Photos and videos')}
          />
          <SingleDocumentPicker onPicked={say} onError={say} render={row('One document')} />
          <MultipleDocumentsPicker onPicked={say} onError={say} render={row('Documents')} />
        </Nork__UI_TableView.Section>
      </Block>
      <Block title="What was picked">
        <Side>
          {photo && <Nork__UI_AvatarCircle imageUrl={photo.path} size={80} />}
          {files.map(({ path }) => (
            <Nork__UI_ProgressiveFastImage key={path} sourceUrl={path} width={80} height={80} radius={8} />
          ))}
        </Side>
        <Nork__UI_Text.Footnote color="secondaryLabel">
          {[photo, ...files].map((file) => JSON.stringify(file)).join('\n')}
          {words}
        </Nork__UI_Text.Footnote>
      </Block>
    </View>
  );
}
