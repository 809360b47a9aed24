/*
 * Holds the changes to positions that several screens share, as hooks. Saving and deleting each
 * run a mutation and then adjust the scheduler's filter, so that the store does not go on naming
 * the old position. Callers learn the result in different ways: a save returns the position or
 * undefined, a deletion calls one of two callbacks.
 */
import { FlashMessage } from '#/core/FlashMessage';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import type { GroupInput } from '#/features/people/positions/form/GroupForm';
import { DestroyGroupNorkMutation } from '#/features/people/positions/GroupOperations';
import { UpdateGroupNorkMutation } from '#/features/people/positions/UpdateGroupOperations';
import type { FullGroup, Group } from '#/graphql/fragments/groups.generated';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';

/** The scheduler's filter keeps its own copy of a position. */
function useSchedulerFilter() {
  const filter = AppStore.useSelector((state) => state.scheduling.filter);
  const dispatch = AppStore.useDispatch();
  return function replace(id: string, group: Group | undefined) {
    // Only a filter on this very position is touched: with a filter on position 7, a change to 8
    // dispatches nothing. An undefined `group` clears the position but keeps the filter's other
    // fields.
    if (filter?.group?.id === id) dispatch(AppAction.Scheduling.SetFilter({ ...filter, group }));
  };
}

/** `save` gives the changed position, or nothing once the banner has said why not. */
function useSave() {
  const replaceInFilter = useSchedulerFilter();
  const [updateGroup] = UpdateGroupNorkMutation.use();
  return async function save(groupId: string, { name, color, users }: GroupInput) {
    // Filled in by onCompleted, so it is read only after the await; a refusal leaves it undefined.
    let saved: FullGroup | undefined;
    await updateGroup({
      variables: { input: { groupId, color, name, userIds: users.map(({ id }) => id) } },
      onCompleted(group) {
        if (!group) return FlashMessage.showDefaultError();
        saved = group;
        // The copy takes the name and colour from the answer, not from the form, and leaves out
        // the members.
        replaceInFilter(groupId, { __typename: 'Group', id: groupId, name: group.name, color: group.color });
      },
    });
    return saved;
  };
}

/**
 * `onKept` covers each way of not deleting: an empty answer, an error or a failure.
 */
type Outcomes = { onDeleted?: () => void; onKept?: () => void };

function useDelete({ id, name }: Group) {
  const replaceInFilter = useSchedulerFilter();
  const [destroyGroup, deleting] = DestroyGroupNorkMutation.use();
  const run = ({ onDeleted, onKept }: Outcomes) =>
    destroyGroup({
      variables: { input: { groupId: id } },
      onCompleted(group) {
        if (!group) {
          FlashMessage.showDefaultError();
          return onKept?.();
        }
        replaceInFilter(id, undefined);
        FlashMessage.showSuccessMessage('deleted', 1, t('position'));
        onDeleted?.();
      },
      onError: onKept,
      onFailure: onKept,
    });
  const question = t('company_management_groups_screen.delete_confirmation', { groupName: name });
  return { run, deleting, question };
}

const useCanManage = () => PolicyHooks.useNorkGroupPolicy()('update');

/** What the list, the details and the forms do to a position. */
export const PositionChanges = { useSave, useDelete, useCanManage };
