import { FlashMessage } from '#/core/FlashMessage';
import { GroupForm } from '#/features/people/positions/form/GroupForm';
import { Nork__GroupFormView } from '#/features/people/positions/form/Nork__GroupFormView';
import { PositionChanges } from '#/features/people/positions/PositionChanges';
import { useClosingForm } from '#/form/engine/useClosingForm';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useRouteParams } from '#/navigation/api/useRouteParams';

export function Nork__EditGroupScreen() {
  const { id, name, color, users } = useRouteParams<'COMPANY_MANAGEMENT_EDIT_GROUP_SCREEN'>().group;
  const save = PositionChanges.useSave();
  const form = useClosingForm(GroupForm, { name, color, users }, async (input, close) => {
    const group = await save(id, input);
    if (!group) return;
    close(() => navigate('COMPANY_MANAGEMENT_GROUP_DETAILS_SCREEN', { group }));
    FlashMessage.showSuccessMessage('updated', 1, t('position'));
  });
  return <Nork__GroupFormView form={form} />;
}
