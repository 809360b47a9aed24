import { type ChangeAction, type RecordChange, useRecordChange } from '#/features/approvals/useRecordChange';
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { useClosePage } from '#/navigation/api/useClosePage';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import type { MoreMenuItem } from '#/ui/overlays/MoreMenu';

const looks = {
  submit: ['PaperPlaneFill', 'indigo'],
  approve: ['Checkmark', 'indigo'],
  resubmit: ['PencilSquare', 'indigo'],
  update: ['PencilSquare', 'indigo'],
  withdraw: ['ArrowUturnBackwardIcon', 'indigo'],
  round: ['ClockOutlineIcon', 'indigo'],
  cancel: ['XIcon', 'pink'],
  reject: ['XIcon', 'red'],
  destroy: ['Trash', 'red'],
} as const;

function iconOf(action: keyof typeof looks) {
  const [name, color] = looks[action];
  const Icon = Nork__UI_Icon[name];
  return <Icon width={18} height={18} fill={color} stroke="none" />;
}

const closesPage: readonly ChangeAction[] = ['withdraw', 'cancel', 'destroy'];

/** `useRecordChange` for a record's page, which withdrawing, cancelling and deleting leave. */
const useChange: typeof useRecordChange = (action, record, mutation, input, options) => {
  const closePage = useClosePage();
  return useRecordChange(action, record, mutation, input, {
    isDestructive: action === 'reject',
    ...options,
    onSuccess() {
      options?.onSuccess?.();
      if (closesPage.includes(action)) closePage();
    },
  });
};

/** The menu stays open, with a spinner, until the server has answered. */
function menuItem({ action, loading, run }: RecordChange, title: PlainTextKey): MoreMenuItem {
  return {
    title: t(title),
    icon: iconOf(action),
    loading,
    type_: looks[action][1] === 'indigo' ? 'primary' : 'danger',
    keepsOpen: true,
    onPress: run,
  };
}

const editItem = (title: PlainTextKey, open: () => void): MoreMenuItem => ({
  title: t(title),
  icon: iconOf('update'),
  type_: 'primary',
  onPress: () => open(),
});

type ButtonProps = { action: 'submit' | 'approve' | 'resubmit'; onPress: () => void; loading?: boolean };

/** The `action` of the page's `CommentThread`. */
function Button({ action, onPress, loading }: ButtonProps) {
  return (
    <CommentThread.Action
      icon={iconOf(action)}
      text={t(action)}
      color="indigo"
      loading={loading}
      onPress={() => onPress()}
    />
  );
}

/**
 * What the pages of a timesheet and of a leave request can do with their record.
 *
 *     const reject = DetailsActions.useChange('reject', leave, useRejectLeave(), { leaveId }, { question });
 *     <MoreMenu items={[can('reject') && DetailsActions.menuItem(reject, 'leave_details_screen.reject_menu_item')]} />
 *     <DetailsActions.Button action="approve" loading={approve.loading} onPress={approve.run} />
 */
export const DetailsActions = { useChange, menuItem, editItem, Button };
