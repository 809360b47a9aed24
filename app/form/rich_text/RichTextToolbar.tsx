/*
 * The bar of formatting buttons for the rich text editor. The editor's bridge reports its state,
 * from which lists of tools are built anew on each render: what each does, whether it is active at
 * the selection and whether it is possible there. One row shows at a time: the main tools, the
 * heading levels, or a field for a link, and the tools themselves switch between them. Pressing a
 * tool sends a command to the editor, and the buttons change when the editor reports its new
 * state.
 */
import { type BridgeState, type EditorBridge, Images, useBridgeState } from '@10play/tentap-editor';
import { useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { TextField } from '#/form/fields/TextField';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Shared by the bar and its buttons, so that a button can be pressed over the bar's full height.
 */
const height = 44;

/**
 * One button as data. `label` is what a screen reader says and also the React key, so it must be
 * unique within a row.
 */
type Tool = {
  label: string;
  image: ImageSourcePropType;
  onPress: () => void;
  /**
   * Left out for tools that act once, such as undo, which then never look switched on.
   */
  isActive?: boolean;
  /**
   * Left out means possible, as for the button that closes the headings.
   */
  isPossible?: boolean;
};

/**
 * An active tool is told to screen readers as selected and drawn with a filled background. An
 * impossible one is dimmed and can't be pressed.
 */
function ToolButton({ label, image, onPress, isActive = false, isPossible = true }: Tool) {
  const { systemFill, secondaryLabel, indigo } = Theme.useColors();
  return (
    <Nork__UI_TouchableContainer
      accessibilityLabel={label}
      accessibilityState={{ selected: isActive, disabled: !isPossible }}
      disabled={!isPossible}
      onPress={onPress}
      style={styles.button}
    >
      <View
        style={[styles.icon, isActive && { backgroundColor: systemFill }, !isPossible && styles.disabled]}
      >
        <Image source={image} tintColor={isActive ? indigo : secondaryLabel} style={styles.image} />
      </View>
    </Nork__UI_TouchableContainer>
  );
}

type EditorProps = { editor: EditorBridge; state: BridgeState };

function textTools({ editor, state }: EditorProps): Tool[] {
  // Ordinary lists and task lists have separate commands for moving an item in or out. The button
  // is possible if either applies, and the ordinary one goes first: with `canSink` false and
  // `canSinkTaskListItem` true, a press calls `sinkTaskListItem`.
  const canIndent = state.canSink || state.canSinkTaskListItem;
  const canOutdent = state.canLift || state.canLiftTaskListItem;
  return [
    {
      label: t('accessibility.code'),
      image: Images.code,
      onPress: editor.toggleCode,
      isActive: state.isCodeActive,
      isPossible: state.canToggleCode,
    },
    {
      label: t('accessibility.underline'),
      image: Images.underline,
      onPress: editor.toggleUnderline,
      isActive: state.isUnderlineActive,
      isPossible: state.canToggleUnderline,
    },
    {
      label: t('accessibility.strike'),
      image: Images.strikethrough,
      onPress: editor.toggleStrike,
      isActive: state.isStrikeActive,
      isPossible: state.canToggleStrike,
    },
    {
      label: t('accessibility.quote'),
      image: Images.quote,
      onPress: editor.toggleBlockquote,
      isActive: state.isBlockquoteActive,
      isPossible: state.canToggleBlockquote,
    },
    {
      label: t('accessibility.ordered_list'),
      image: Images.orderedList,
      onPress: editor.toggleOrderedList,
      isActive: state.isOrderedListActive,
      isPossible: state.canToggleOrderedList,
    },
    {
      label: t('accessibility.bullet_list'),
      image: Images.bulletList,
      onPress: editor.toggleBulletList,
      isActive: state.isBulletListActive,
      isPossible: state.canToggleBulletList,
    },
    {
      label: t('accessibility.indent'),
      image: Images.indent,
      onPress: state.canSink ? editor.sink : editor.sinkTaskListItem,
      isPossible: canIndent,
    },
    {
      label: t('accessibility.outdent'),
      image: Images.outdent,
      onPress: state.canLift ? editor.lift : editor.liftTaskListItem,
      isPossible: canOutdent,
    },
    { label: t('undo'), image: Images.undo, onPress: editor.undo, isPossible: state.canUndo },
    {
      label: t('accessibility.redo'),
      image: Images.redo,
      onPress: editor.redo,
      isPossible: state.canRedo,
    },
  ];
}

/**
 * `text` is the row of main tools, to which the other two return when closed.
 */
type Row = 'text' | 'headings' | 'link';

/**
 * The full row. Link and headings change the editor only through the rows they open, so they get
 * `open` as well. Link stays possible on an existing link even where a new one couldn't be set, so
 * that its address can be edited.
 */
function mainTools({ editor, state }: EditorProps, open: (row: Row) => void): Tool[] {
  return [
    {
      label: t('accessibility.bold'),
      image: Images.bold,
      onPress: editor.toggleBold,
      isActive: state.isBoldActive,
      isPossible: state.canToggleBold,
    },
    {
      label: t('accessibility.italic'),
      image: Images.italic,
      onPress: editor.toggleItalic,
      isActive: state.isItalicActive,
      isPossible: state.canToggleItalic,
    },
    {
      label: t('accessibility.link'),
      image: Images.link,
      onPress: () => open('link'),
      isActive: state.isLinkActive,
      isPossible: state.isLinkActive || state.canSetLink,
    },
    {
      label: t('accessibility.task_list'),
      image: Images.checkList,
      onPress: editor.toggleTaskList,
      isActive: state.isTaskListActive,
      isPossible: state.canToggleTaskList,
    },
    {
      label: t('accessibility.headings'),
      image: Images.Aa,
      onPress: () => open('headings'),
      isPossible: state.canToggleHeading,
    },
    ...textTools({ editor, state }),
  ];
}

/**
 * `as const` keeps the numbers as literal types, so that `h${level}` is checked as the name of an
 * image, `h1` to `h6`.
 */
const levels = [1, 2, 3, 4, 5, 6] as const;

function headingTools({ editor, state }: EditorProps, open: (row: Row) => void): Tool[] {
  return [
    { label: t('close'), image: Images.close, onPress: () => open('text') },
    ...levels.map((level) => ({
      label: t('accessibility.heading', { level }),
      image: Images[`h${level}`],
      // The row stays open after a press, so one level can be tried after another. The close
      // button leads back to the main tools.
      onPress: () => editor.toggleHeading(level),
      isActive: state.headingLevel === level,
      isPossible: state.canToggleHeading,
    })),
  ];
}

/** An address without its scheme would lead nowhere. */
const toAddress = (text: string) => (text && !/^[a-z][a-z0-9+.-]*:/i.test(text) ? `https://${text}` : text);

/**
 * The field for a link's address. It is mounted anew each time the row opens, so both states below
 * start from the editor as it is at that moment.
 */
function LinkRow({ editor, state, onClose }: EditorProps & { onClose: () => void }) {
  // On an existing link the field starts with its address. Later reports from the editor don't
  // overwrite what is being typed.
  const [address, setAddress] = useState(state.activeLink ?? '');
  // The focus in the field below takes the selection away.
  const [selection] = useState(state.selection);
  // The order matters: the link is set on whatever is selected, so the selection saved at opening
  // must be restored first. Then the focus returns to the text and the row closes. Both the
  // keyboard's submit key and the button come here.
  const insert = () => {
    editor.setSelection(selection.from, selection.to);
    editor.setLink(toAddress(address.trim()));
    editor.focus(null);
    onClose();
  };
  return (
    <View style={styles.linkRow}>
      <ToolButton label={t('close')} image={Images.close} onPress={onClose} />
      <TextField
        value={address}
        onChangeText={setAddress}
        onSubmitEditing={insert}
        placeholder={t('form.rich_text_input.link_placeholder')}
        accessibilityLabel={t('form.rich_text_input.link_placeholder')}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        style={styles.address}
      />
      <Nork__UI_Button.DoneButton buttonText={t('form.rich_text_input.insert_link')} onPress={insert} />
    </View>
  );
}

/** Formats what is selected in an editor. */
export function RichTextToolbar({ editor }: { editor: EditorBridge }) {
  const { navigationBackground, separator } = Theme.useColors();
  // Renders the bar again when the editor reports a change, which keeps the buttons in step with
  // the selection.
  const state = useBridgeState(editor) as BridgeState;
  const [row, setRow] = useState<Row>('text');
  // Anything but `headings` gives the main tools. For `link` they are built too, but the link row
  // is drawn in their place.
  const tools =
    row === 'headings' ? headingTools({ editor, state }, setRow) : mainTools({ editor, state }, setRow);
  // The tools scroll sideways when they don't fit. `keyboardShouldPersistTaps` lets a press reach
  // a button while the keyboard is up, where it would otherwise just close the keyboard.
  return (
    <View style={[styles.toolbar, { backgroundColor: navigationBackground, borderColor: separator }]}>
      {row === 'link' ? (
        <LinkRow editor={editor} state={state} onClose={() => setRow('text')} />
      ) : (
        <ScrollView horizontal keyboardShouldPersistTaps="always" contentContainerStyle={styles.tools}>
          {tools.map((tool) => (
            <ToolButton key={tool.label} {...tool} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The bar's height is fixed, so changing between the rows doesn't move the text above it.
 */
const styles = StyleSheet.create({
  toolbar: { height, borderTopWidth: StyleSheet.hairlineWidth },
  tools: { alignItems: 'center' },
  button: { height, paddingHorizontal: Spacing.s2, justifyContent: 'center' },
  icon: { borderRadius: 4 },
  image: { width: 28, height: 28, resizeMode: 'contain' },
  disabled: { opacity: 0.3 },
  linkRow: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: Spacing.s4 },
  address: { flex: 1, marginHorizontal: Spacing.s2 },
});
