/*
 * Shows a warning row and a notice about members without an e-mail address, both worded with the
 * same count. A press on the row is left to the parent, while the notice is a modal of its own
 * beside it.
 */
import { JoinCodeModal } from '#/features/people/JoinCodeModal';
import { useMissingEmailCount } from '#/features/people/useMissingEmailCount';
import { t } from '#/i18n/I18n';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

/** Tells a manager how many members have no e-mail address. */
function MissingInfoEmployees({ onPress }: { onPress: () => void }) {
  const count = useMissingEmailCount();
  // Below one, the modal is not mounted either, so it can't open before somebody is known to lack
  // an address.
  if (count <= 0) return null;
  return (
    <>
      <Nork__UI_TableView.NavigationRow
        imageView={<Nork__UI_Text.Title2 style={{ marginRight: Spacing.s3 }}>⚠️</Nork__UI_Text.Title2>}
        title={t('people_screen.people_tab.missing_info_member', { count })}
        content={{ subTitle: t('people_screen.people_tab.missing_info_member_desc') }}
        wraps
        onPress={onPress}
      />
      <JoinCodeModal
        title={t('people_screen.people_tab.missing_info_modal.title', { count })}
        body={t('people_screen.people_tab.missing_info_modal.desc', { count })}
      />
    </>
  );
}

export const Nork__PeopleScreen_PeopleTab_MissingInfoEmployees = Object.assign(MissingInfoEmployees, {
  JoinCodeModal,
});
