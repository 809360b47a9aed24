/*
 * Creates a position in one or two requests: the first stores name and colour, the second adds the
 * members through the same save that the edit screen uses. The form closes only when all the
 * needed requests have succeeded.
 */
import { useRef, useState } from 'react';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { GroupForm } from '#/features/people/positions/form/GroupForm';
import { Nork__GroupFormView } from '#/features/people/positions/form/Nork__GroupFormView';
import { PositionChanges } from '#/features/people/positions/PositionChanges';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { CreateGroupsNorkMutation } from '#/graphql/SharedOperations';
import { t } from '#/i18n/I18n';

export function Nork__NewGroupScreen() {
  const [firstColor] = useState(() => SharedUtils.Fun.color());
  const [createGroups] = CreateGroupsNorkMutation.use();
  const save = PositionChanges.useSave();
  // Members join in a second request. When that one fails, the next Save must not create the position again.
  const createdId = useRef<string>(undefined);

  const form = useClosingForm(GroupForm, { name: '', color: firstColor, users: [] }, async (input, close) => {
    // Must be read before the creation sets the id; afterwards it would be true on the first try
    // as well.
    const isRetry = createdId.current !== undefined;
    if (!isRetry) {
      await createGroups({
        variables: { input: { groupsInput: [{ name: input.name, color: input.color }] } },
        onCompleted(groups) {
          createdId.current = groups?.[0]?.id;
          if (!createdId.current) FlashMessage.showDefaultError();
        },
      });
    }
    if (!createdId.current) return;
    // A first try without members needs no second request. A retry sends it even then, since the
    // name or colour may have changed after the creation: "Guide" renamed to "Host" before the
    // second Save is stored this way.
    if ((isRetry || input.users.length > 0) && !(await save(createdId.current, input))) return;
    close();
    FlashMessage.showSuccessMessage('created', 1, t('position'));
  });
  return <Nork__GroupFormView form={form} />;
}
