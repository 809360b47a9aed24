/*
 * Shows a heading with a text button that opens the employee picker. The picker gets the present
 * people as its value and hands the new selection to `onSelect`; nothing is kept here, so the
 * caller has to store it and pass it back as `users`.
 */
import { StyleSheet } from 'react-native';
import { Nork__Form_EmployeesSelect } from '#/form/pickers/Nork__Form_EmployeesSelect';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * `users` also decides the button's wording: 'add' for an empty list, 'add_more' from one person
 * on.
 */
type Props = { heading: string; users: readonly User[]; onSelect: (users: readonly User[]) => void };

/** Stands above some people, with the button that picks them. */
export function PeopleHeading({ heading, users, onSelect }: Props) {
  return (
    <Nork__Form_EmployeesSelect
      title={t('member_plural')}
      type_="all"
      value={users}
      onSelect={onSelect}
      render={(open) => (
        <GridLayout.Row style={styles.row}>
          <Nork__UI_Text.Headline>{heading}</Nork__UI_Text.Headline>
          <Nork__UI_Button.TextButton onPress={open}>
            <Nork__UI_Text.Body color="indigo">{t(users.length > 0 ? 'add_more' : 'add')}</Nork__UI_Text.Body>
          </Nork__UI_Button.TextButton>
        </GridLayout.Row>
      )}
    />
  );
}

/**
 * Aligning to the end puts the smaller button text at the foot of the heading, not at its top.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingTop: Spacing.s6,
    paddingBottom: Spacing.s2,
  },
});
