/*
 * Lists the schedules as cards below a heading, and offers to add one where the person's policy
 * allows it. That one answer steers both the plus button in the header and the button of the empty
 * state. The query goes to the list as a whole, beside its items, and the cards get a flag that
 * holds back their maps until the screen has arrived.
 */
import { StyleSheet, View } from 'react-native';
import { SchedulesNorkQuery } from '#/features/company/ScheduleOperations';
import { Nork__SchedulesScreen_ScheduleItem } from '#/features/company/schedules/Nork__SchedulesScreen_ScheduleItem';
import { Nork__JobSitesScreen_Empty } from '#/form/pickers/Nork__JobSitesScreen_Empty';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useHasArrived } from '#/navigation/api/useHasArrived';
import { useHeader } from '#/navigation/api/useHeader';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { List } from '#/ui/lists/List';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { Title2, Headline, Caption1 } = Nork__UI_Text;

/**
 * Defined outside the components, so both buttons share one stable function. It takes no
 * arguments, which keeps the press event from reaching navigate as params.
 */
const add = () => navigate('COMPANY_MANAGEMENT_NEW_SCHEDULE_SCREEN');

/**
 * Stands in for the cards when there are no schedules. Someone who may not create one sees the
 * icon and the text without the button.
 */
function EmptySchedules({ canCreate }: { canCreate: boolean }) {
  return (
    <View style={styles.empty}>
      <Nork__UI_Icon.MapPinIcon width={118} height={98} fill="none" stroke="tertiaryLabel" />
      <Headline style={styles.emptyText}>{t('company_management_schedules_screen.description')}</Headline>
      {canCreate && (
        <Nork__JobSitesScreen_Empty.AddButton
          text={t('company_management_schedules_screen.add_button')}
          onPress={add}
        />
      )}
    </View>
  );
}

/**
 * The title is part of the list's header and so scrolls away with the cards.
 */
export function Nork__SchedulesScreen() {
  // The hook returns a function that answers for one action at a time. The cards ask the same
  // policy about 'destroy'.
  const canCreate = PolicyHooks.useNorkSchedulePolicy()('create');
  // A hook must run on every render, so the condition picks its argument and does not surround the
  // call. Without the right to create, the header gets no plus button.
  useHeader(canCreate ? { right: <Nork__UI_Button.PlusButton onPress={add} /> } : {});
  // Maps would make the opening transition stutter.
  const renderMap = useHasArrived();
  // The request carries no filter.
  const query = SchedulesNorkQuery.use({});
  return (
    <List
      query={query}
      items={query.items}
      renderItem={(schedule) => (
        <Nork__SchedulesScreen_ScheduleItem schedule={schedule} renderMap={renderMap} />
      )}
      separator={false}
      initialNumToRender={4}
      onRefresh={false}
      header={
        <View style={styles.header}>
          <Title2 accessibilityRole="header">{t('company_management_schedules_screen.title')}</Title2>
          <Caption1 color="secondaryLabel">{t('company_management_schedules_screen.description')}</Caption1>
        </View>
      }
      empty={<EmptySchedules canCreate={canCreate} />}
    />
  );
}

/**
 * flex: 1 lets the empty state take the free height, so there is room to centre its content in.
 */
const styles = StyleSheet.create({
  header: { gap: Spacing.s2, marginHorizontal: GridMetrics.marginSize, marginVertical: Spacing.s6 },
  empty: { flex: 1, ...NorkStyles.center, padding: GridMetrics.marginSize },
  emptyText: { ...NorkStyles.textCenter, marginTop: Spacing.s4 },
});
