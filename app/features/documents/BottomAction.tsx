import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoneRow } from '#/features/message_boards/acknowledgements/Acknowledgements';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Spacing } from '#/ui/theme/Spacing';

function Pill({ onPress, ...props }: { text: string; onPress: () => void; loading?: boolean }) {
  const bottom = useSafeAreaInsets().bottom + Spacing.s4;
  return <Nork__UI_Button.FloatApproveAll {...props} onPress={() => onPress()} style={{ bottom }} />;
}

function Done(props: { text: string; onUndo: () => void; undoing?: boolean }) {
  const paddingBottom = useSafeAreaInsets().bottom + Spacing.s3;
  return <DoneRow {...props} style={{ paddingTop: Spacing.s3, paddingBottom }} />;
}

/** The foot of a task's or a document's page: a floating button, and the bar that takes its place afterwards. */
export const BottomAction = { Pill, Done, pillRoom: 56 + Spacing.s4 };
