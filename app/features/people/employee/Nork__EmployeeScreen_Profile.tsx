/*
 * Lays out the part of a member's page under the photo: a row of shortcut buttons, then the
 * details. The same query feeds both, but by different ways. The buttons take query.item as it is,
 * null included, so they are drawn whatever state the query is in. The note and the detail rows
 * need a real profile, so they are drawn by the function handed to QueryView, which passes them
 * the employee.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { ProfileRows } from '#/features/people/employee/ProfileRows';
import type { UserProfileNorkQuery } from '#/features/people/UserProfileNorkQuery';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * A label is held to one line, so a long translation is cut short instead of growing past the
 * fixed height of the button.
 */
function Button({ icon, text, onPress }: { icon: ReactNode; text: string; onPress: () => void }) {
  return (
    <View style={NorkStyles.flex}>
      <Nork__UI_TouchableContainer onPress={onPress} style={styles.action}>
        {icon}
        <Nork__UI_Text.Caption1 numberOfLines={1}>{text}</Nork__UI_Text.Caption1>
      </Nork__UI_TouchableContainer>
    </View>
  );
}

/**
 * Spread into the three icons below. The const assertion keeps 'indigo' and 'none' as literal
 * types instead of widening them to string.
 */
const icon = { width: 24, height: 24, fill: 'indigo', stroke: 'none' } as const;

function Actions({ employee }: { employee: UserProfile | null | undefined }) {
  // Opens no page, so it needs no profile: without one, the text uses the capitalised word for an
  // employee in place of the name.
  const showBadges = () =>
    FlashMessage.showCustomMessage({
      type: 'warning',
      message: t('nomination_screen.title'),
      description: t('nomination_screen.empty', {
        employeeName: employee?.name ?? SharedUtils.StringEx.capitalize(t('employee')),
      }),
      duration: 3000,
    });
  // The calendar and message buttons hand the whole profile to the next page, so a press does
  // nothing while there is none.
  return (
    <GridLayout.Row style={{ backgroundColor: Theme.useColors().revertButtonBackground }}>
      <Button
        icon={<Nork__UI_Icon.ScheduleIcon {...icon} />}
        text={t('calendar')}
        onPress={() => employee && navigate('EMPLOYEE_SHIFTS_SCREEN', { employee })}
      />
      <Button
        icon={<Nork__UI_Icon.ChatDotsIcon {...icon} />}
        text={t('message')}
        onPress={() => employee && navigate('DIRECT_MESSAGES_SCREEN', { recipient: employee })}
      />
      <Button icon={<Nork__UI_Icon.StarCircleIcon {...icon} />} text={t('awards')} onPress={showBadges} />
    </GridLayout.Row>
  );
}

/** Tells those who manage the member why they can't sign in. */
function Note({ employee }: { employee: UserProfile }) {
  // Asked before the early return below, since hooks must run in the same order on every render.
  const can = PolicyHooks.useNorkGeneralPolicy();
  // Sample members get the note even when their dataState is COMPLETE; others get it for a
  // dataState other than COMPLETE. The text is chosen in the same order, so a sample member with
  // incomplete data reads about sample data, not about the e-mail address.
  if (!can('People_Manage', employee) || (!employee.sampleUser && employee.dataState === 'COMPLETE'))
    return null;
  return (
    <GridLayout.Row style={styles.note}>
      <Nork__UI_Icon.InformationIcon width={20} height={20} fill="tertiaryLabel" stroke="none" />
      <Nork__UI_Text.Footnote color="secondaryLabel" style={NorkStyles.flex}>
        {employee.sampleUser
          ? t('employee_screen.sample_data_info')
          : t('employee_screen.empty_email_warning', { employeeName: employee.name })}
      </Nork__UI_Text.Footnote>
    </GridLayout.Row>
  );
}

/**
 * Derived from the hook, so a change to what the query returns is checked here by the compiler.
 */
type Props = { query: ReturnType<typeof UserProfileNorkQuery.use> };

/** What stands below a member's photo. */
export function Nork__EmployeeScreen_Profile({ query }: Props) {
  return (
    <View style={[styles.profile, { backgroundColor: Theme.useColors().systemBackground }]}>
      <Actions employee={query.item} />
      <QueryView query={query} showsBar={false}>
        {(employee) => (
          <>
            <Note employee={employee} />
            <ProfileRows employee={employee} />
          </>
        )}
      </QueryView>
    </View>
  );
}

/**
 * flexGrow lets the background reach the bottom of the page when the rows are too few to fill it.
 */
const styles = StyleSheet.create({
  profile: { flexGrow: 1 },
  action: { ...NorkStyles.center, height: 80, gap: Spacing.s1 },
  note: { alignItems: 'center', gap: Spacing.s3, paddingVertical: Spacing.s4 },
});
