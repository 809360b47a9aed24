/*
 * Shows where the acknowledgement of a post or a document stands: the viewer's own entry, as a
 * request or as a finished row with undo, and a tally that opens the list of readers. Nothing is
 * stored here. The buttons call handlers that the parent supplies, and the view changes once the
 * parent passes a record whose entry has gained or lost its acknowledgedAt. The parent also
 * decides who may see the tally.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import {
  type Acknowledgeable,
  AcknowledgementTally,
} from '#/features/message_boards/acknowledgements/AcknowledgementTally';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import type { Acknowledgement } from '#/graphql/fragments/documents.generated';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { List } from '#/ui/lists/List';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote, SubHead } = Nork__UI_Text;

/**
 * A hook, because it reads the theme, so components must call it on each render and before any
 * early return. The alpha of 0.12 lets the ground behind the box show through.
 */
function useTint(isDone: boolean) {
  const { green, yellow } = Theme.useColors();
  return { backgroundColor: ColorTools.withAlpha(isDone ? green : yellow, 0.12) };
}

function CheckCircle() {
  const { green } = Theme.useColors();
  return (
    <View style={[styles.circle, { borderColor: green }]}>
      <Nork__UI_Icon.Checkmark width={14} height={14} fill="green" stroke="none" />
    </View>
  );
}

/**
 * The requests belong to the parent. The two flags tell which of them is running, and put only the
 * matching button into its loading state.
 */
type Actions = {
  onAcknowledge: () => void;
  acknowledging: boolean;
  /** Called once the person has confirmed it. */
  onUndo: () => void;
  undoing: boolean;
};

type ButtonProps = Actions & { acknowledgement: Acknowledgement };

function AcknowledgementButton({ acknowledgement: { acknowledgedAt }, ...actions }: ButtonProps) {
  // The three hooks stand before the return below because acknowledgedAt can change while the
  // button is mounted, and React needs the same hooks in the same order on each render.
  const tint = useTint(!!acknowledgedAt);
  const dateAndTime = TimeFormatHooks.useDateAndTime();
  const confirm = DeviceHooks.useConfirmation();

  // An entry without a date is still a request. Past this block acknowledgedAt is known to be set,
  // which the date formatting below relies on.
  if (!acknowledgedAt) {
    return (
      <View style={[styles.box, styles.request, tint]}>
        <Footnote style={NorkStyles.textCenter}>{t('message_board_post_screen.acknowledge_note')}</Footnote>
        <Nork__UI_Button.PrimaryButton
          text={t('message_board_post_screen.acknowledge_message')}
          loading={actions.acknowledging}
          onPress={() => actions.onAcknowledge()}
          containerStyle={styles.box}
          style={styles.box}
        />
      </View>
    );
  }
  // Pressing "Undo" only opens the question. The parent's onUndo runs from onConfirm, so an
  // acknowledgement is not withdrawn by a single press.
  const askToUndo = () =>
    confirm({
      message: t('message_board_post_screen.mark_as_unacknowledged_confirmation'),
      onConfirm: () => actions.onUndo(),
    });
  return (
    <DoneRow
      text={t('message_board_post_screen.acknowledged', dateAndTime(acknowledgedAt))}
      onUndo={askToUndo}
      undoing={actions.undoing}
      style={styles.box}
    />
  );
}

type DoneRowProps = { text: string; onUndo: () => void; undoing?: boolean; style?: StyleProp<ViewStyle> };

/** The green row that says that something was done, with "Undo". */
export function DoneRow({ text, onUndo, undoing, style }: DoneRowProps) {
  // The tint hook may sit inside the style array because this component has no early return before
  // it. The caller's style comes last, so it wins over the row's own layout and the tint.
  return (
    <View style={[styles.row, useTint(true), style]}>
      <CheckCircle />
      <SubHead style={styles.label}>{text}</SubHead>
      <Nork__UI_Button.TextButton loading={undoing} onPress={() => onUndo()} style={styles.undo}>
        <SubHead color="secondaryLabel">{t('undo')}</SubHead>
      </Nork__UI_Button.TextButton>
    </View>
  );
}

/**
 * One person in the list of readers. The subtitle and the check mark both follow from
 * acknowledgedAt, so they can't contradict each other.
 */
function ReaderRow({ acknowledgement: { user, acknowledgedAt } }: { acknowledgement: Acknowledgement }) {
  const dateAndTime = TimeFormatHooks.useDateAndTime();
  const subTitle = acknowledgedAt
    ? t('message_board_post_screen.acknowledged_info', dateAndTime(acknowledgedAt))
    : t('message_board_post_screen.not_acknowledged_yet');
  return (
    <Nork__UI_TableView.Row
      imageView={
        <View style={styles.avatar}>
          <Nork__UI_AvatarCircle imageUrl={user.avatarUrl} size={40} name={user.name} />
        </View>
      }
      title={user.name}
      content={{ subTitle }}
      wraps
      accessoryView={<Nork__UI_CircleCheckMark checked={!!acknowledgedAt} />}
    />
  );
}

function AcknowledgementsResult({ acknowledgements }: { acknowledgements: readonly Acknowledgement[] }) {
  // One tally feeds both the closed row and the opened modal, so their numbers agree. With three
  // of five given, the row is yellow, has no check circle and shows "3/5", while the modal's
  // header adds the word; at five of five the row turns green and gains the circle.
  const { isComplete, fraction, text } = AcknowledgementTally.of(acknowledgements);
  const tint = useTint(isComplete);
  return (
    <Nork__Form_Modal
      renderInputRow={(open) => (
        <Nork__UI_Button.RectButton containerStyle={styles.box} style={[styles.row, tint]} onPress={open}>
          {isComplete && <CheckCircle />}
          <Body style={styles.label}>{t('acknowledgement_plural')}</Body>
          <Body color="secondaryLabel">{fraction}</Body>
          {Nork__UI_TableView.disclosureIndicator}
        </Nork__UI_Button.RectButton>
      )}
      headerLeft={() => <SubHead accessibilityRole="header">{text}</SubHead>}
      headerRight={(close) => <Nork__UI_Button.DoneButton onPress={close} />}
      renderBody={() => (
        <List
          items={acknowledgements}
          renderItem={(acknowledgement) => <ReaderRow acknowledgement={acknowledgement} />}
          contentContainerStyle={styles.readers}
          // No row takes the focus, so the keyboard scrolls the list itself.
          tabIndex={0}
        />
      )}
    />
  );
}

/**
 * canSeeResults governs the tally alone. The viewer's own entry shows whatever its value.
 */
type Props = Actions & { record: Acknowledgeable; canSeeResults: boolean };

/** The viewer's own acknowledgement of a post or a document, and everybody's. Nothing where none is required. */
export function Acknowledgements({ record, canSeeResults, ...actions }: Props) {
  // Read before the early return, as a hook may not be skipped when a record stops or starts
  // requiring acknowledgement.
  const me = CurrentUserHooks.useCurrentUser();
  if (!record.acknowledgementRequired) return null;
  // Undefined when the viewer is not among those asked. Somebody who may see the results but has
  // no entry gets the tally without a button.
  const own = AcknowledgementTally.own(record, me.id);
  return (
    <View style={styles.container}>
      {own && <AcknowledgementButton {...actions} acknowledgement={own} />}
      {canSeeResults && <AcknowledgementsResult acknowledgements={record.acknowledgements ?? []} />}
    </View>
  );
}

/**
 * The circle's radius of 14 is half its side of 28, which makes it round; change them together.
 * The label takes the free width and so pushes whatever follows it to the end of the row.
 */
const styles = StyleSheet.create({
  container: { gap: Spacing.s2, marginHorizontal: GridMetrics.marginSize },
  box: { borderRadius: 8 },
  request: { gap: Spacing.s3, padding: Spacing.s5 },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s3,
    paddingHorizontal: Spacing.s4,
    paddingVertical: Spacing.s2,
  },
  label: { flex: 1, opacity: 0.7 },
  circle: { ...NorkStyles.center, width: 28, height: 28, borderRadius: 14, borderWidth: 1.5 },
  undo: { minWidth: 48, height: 48 },
  avatar: { marginRight: Spacing.s3 },
  readers: { paddingVertical: Spacing.s4 },
});
