/*
 * Shows the photos picked for an upload and lets the user add more or take one away. The list
 * belongs to the parent: picks and removals leave through `onChange` as functions from the current
 * list to the next one, and the result comes back as `photos`. A single picker serves both
 * layouts, handing its `pick` callback to the dashed box while the list is empty and to the strip
 * of thumbnails after that.
 */
import { StyleSheet, View } from 'react-native';
import {
  Nork__Form_AttachmentPicker,
  type PickedImage,
} from '#/form/attachments/Nork__Form_AttachmentPicker';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_ProgressiveImage } from '#/ui/images/Nork__UI_ProgressiveImage';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote } = Nork__UI_Text;
/**
 * Two grid columns and the gutter between them.
 */
const thumbnailWidth = 2 * GridMetrics.columnSize + GridMetrics.gutterSize;

/** Each pick copies its files to new paths, so the same photo is known by its bytes and its size. */
const isSamePhoto = (one: PickedImage, other: PickedImage) =>
  one.path === other.path ||
  (!!one.size && one.size === other.size && one.width === other.width && one.height === other.height);

/**
 * Keeps the first of each set of equal photos. The old ones stand in front, so a photo picked
 * again is dropped and the one already shown keeps its place. With [A, B] and a pick of [B again,
 * C], the second B finds index 1 instead of its own 2, and [A, B, C] remains.
 */
const withAdded = (photos: readonly PickedImage[], added: readonly PickedImage[]) =>
  [...photos, ...added].filter(
    (photo, index, all) => all.findIndex((one) => isSamePhoto(one, photo)) === index,
  );

/**
 * Without `onRemove` there is no delete button. `index` counts from 0 and the spoken label from 1,
 * so a screen reader tells the buttons apart by the photo's place in the strip.
 */
function Thumbnail({ path, index, onRemove }: { path: string; index: number; onRemove?: () => void }) {
  const { systemBackground } = Theme.useColors();
  return (
    <View>
      <Nork__UI_ProgressiveImage sourceUrl={path} width={thumbnailWidth} height={138} radius={8} />
      {onRemove && (
        <Nork__UI_Button.RoundButton
          size={28}
          accessibilityLabel={`${t('delete')}: ${t('photo')} ${index + 1}`}
          onPress={onRemove}
          style={[styles.remove, { backgroundColor: systemBackground }]}
        >
          <Nork__UI_Icon.XCircleIcon width={24} height={24} fill="gray" stroke="white" />
        </Nork__UI_Button.RoundButton>
      )}
    </View>
  );
}

type Props = {
  photos: readonly PickedImage[];
  /**
   * Takes a function and not a finished list, so a change is worked out from the list it is
   * handed, not from the `photos` of an earlier render.
   */
  onChange: (change: (photos: readonly PickedImage[]) => readonly PickedImage[]) => void;
  /** False while the photos are being sent. */
  editable: boolean;
  error?: string;
};

/** The picked photos, or the box that asks for the first ones. */
export function PhotoArea({ photos, onChange, editable, error }: Props) {
  const { indigo } = Theme.useColors();
  // Compares the objects themselves, which works because `withAdded` passes them on uncopied. A
  // photo that is already gone changes nothing.
  const remove = (photo: PickedImage) => onChange((all) => all.filter((one) => one !== photo));

  const renderBox = (pick: () => void) => (
    <GridLayout.Row>
      <Nork__UI_Button.RectButton onPress={pick} style={[styles.box, { borderColor: indigo }]}>
        <Nork__UI_Icon.Export width={32} height={32} fill="indigo" stroke="none" />
        <Body color="indigo">{t('upload_schedule_photos.select_photos')}</Body>
      </Nork__UI_Button.RectButton>
    </GridLayout.Row>
  );
  // The path can serve as the key, since `withAdded` never leaves two photos with the same one.
  const renderStrip = (pick: () => void) => (
    <>
      <InnerScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {photos.map((photo, index) => (
          <Thumbnail
            key={photo.path}
            path={photo.path}
            index={index}
            onRemove={editable ? () => remove(photo) : undefined}
          />
        ))}
      </InnerScrollView>
      <GridLayout.Row>
        <Nork__UI_Button.RectButton onPress={pick} disabled={!editable} style={styles.more}>
          <Nork__UI_Icon.PlusIcon width={20} height={20} fill="none" stroke="indigo" />
          <Body color="indigo">{t('upload_schedule_photos.add_more_photos')}</Body>
        </Nork__UI_Button.RectButton>
      </GridLayout.Row>
    </>
  );

  return (
    <View>
      <Nork__Form_AttachmentPicker.MultipleImagesPicker
        mediaType="photo"
        onPicked={(picked) => onChange((all) => withAdded(all, picked))}
        render={photos.length === 0 ? renderBox : renderStrip}
      />
      {error && (
        <Footnote color="red" accessibilityRole="alert" style={styles.error}>
          {error}
        </Footnote>
      )}
    </View>
  );
}

/**
 * The delete button hangs `s2` over the top and right edges of its thumbnail. The strip's
 * `paddingTop` of the same size keeps it inside the scroll view, which would cut it off otherwise.
 */
const styles = StyleSheet.create({
  box: { flex: 1, height: 142, gap: Spacing.s2, borderWidth: 1, borderStyle: 'dashed', borderRadius: 8 },
  strip: { gap: Spacing.s4, paddingTop: Spacing.s2, paddingHorizontal: GridMetrics.paddingSize },
  remove: { position: 'absolute', top: -Spacing.s2, right: -Spacing.s2 },
  more: { ...NorkStyles.row, height: Nork__UI_Button.buttonSize, gap: Spacing.s1 },
  error: { marginTop: Spacing.s2, marginHorizontal: GridMetrics.marginSize },
});
