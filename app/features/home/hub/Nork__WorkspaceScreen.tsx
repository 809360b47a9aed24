/*
 * Builds the menu as cards of rows for the workspace, the approvals, the person's own planning and
 * the rest. A press leads to a screen of the app, the in-app browser or the store. Policy
 * permissions and the viewer's role are read during render and decide which rows appear, while the
 * approvals take care of that themselves and may render nothing.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { HelpCentre } from '#/core/HelpCentre';
import { SharedUtils } from '#/core/SharedUtils';
import { HubRows } from '#/features/home/hub/HubRows';
import { ManagerialSchedulingSection } from '#/features/home/hub/ManagerialSchedulingSection';
import { useMissingEmailCount } from '#/features/people/useMissingEmailCount';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { DemoBooking } from '#/session/DemoBooking';
import { PolicyHooks } from '#/session/PolicyHooks';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { Spacing } from '#/ui/theme/Spacing';

const { Section, Row } = HubRows;

/**
 * Without a warning the row has no value, which is what people get who are neither owner nor
 * schedule manager.
 */
function MyTeamItem({ warning }: { warning?: string }) {
  return (
    <Row
      icon="UserGroupIcon"
      title="workspace_screen.people"
      value={warning}
      onPress={() => navigate('PEOPLE_SCREEN')}
    />
  );
}

/** Warns of the people who have no e-mail address. */
function ManagerTeamItem() {
  // Being in a component of its own, the hook runs just for those who get this row; called in the
  // screen, it would run for everybody.
  const count = useMissingEmailCount();
  // One person without an address gives the warning sign and a 1; at zero the value is left out
  // instead of showing a 0.
  return <MyTeamItem warning={count > 0 ? `\u26A0\uFE0F${count}` : undefined} />;
}

/**
 * The person's own records. The rows don't depend on a permission, except for the one for shifts,
 * which asks for `Shift_Manage`.
 */
function PersonalSchedulingSection() {
  const can = PolicyHooks.useNorkGeneralPolicy();
  return (
    <Section title="planning">
      <Row
        icon="ClockOutlineIcon"
        title="shifts_home_screen.my_timesheets"
        onPress={() => navigate('MY_TIMESHEETS_SCREEN')}
      />
      <Row
        icon="CalendarLeaveIcon"
        title="shifts_home_screen.my_leaves"
        onPress={() => navigate('MY_LEAVES_SCREEN')}
      />
      <Row
        icon="CalendarXIcon"
        title="shifts_home_screen.my_availability"
        onPress={() => navigate('MY_AVAILABILITY_SCREEN')}
      />
      {can('Shift_Manage') && (
        <Row icon="Calendar2Icon" title="my_shifts" onPress={() => navigate('MY_SHIFTS_SCREEN')} />
      )}
      <Row
        icon="ArrowLeftArrowRightIcon"
        title="shifts_home_screen.my_shift_requests"
        onPress={() => navigate('MY_SHIFT_REQUESTS_SCREEN')}
      />
    </Section>
  );
}

/** The menu tab: leads to every screen of the workspace that has no tab of its own. */
export function Nork__WorkspaceScreen() {
  const can = PolicyHooks.useNorkGeneralPolicy();
  const { isOwner, isScheduleManager } = CurrentUserHooks.useViewer();
  // Decides both the kind of team row and whether booking is offered. It comes from the viewer,
  // not from the policy that `can` asks.
  const isOwnerOrManager = isOwner || isScheduleManager;
  // May be undefined, in which case the booking row is left out even for an owner.
  const bookingUrl = DemoBooking.useCalendlyUrl();
  const openUrl = InAppBrowserBinding.useOpenUrl();
  const page = useRef<PageScrollView>(null);
  // Pressing the tab while it is already open scrolls the page to the top, which needs the ref to
  // be on the scroll view below.
  useScrollToTop(page);
  return (
    <PageScrollView ref={page} contentContainerStyle={styles.content}>
      <Section>
        {can('Company_Manage') && (
          <Row
            icon="SettingsIcon"
            title="workspace_screen.manage_company"
            onPress={() => navigate('COMPANY_MANAGEMENT_SCREEN')}
          />
        )}
        <Row
          icon="ChartBarIcon"
          title="workspace_screen.my_dashboard"
          onPress={() => navigate('COMPANY_DASHBOARD_SCREEN')}
        />
        {isOwnerOrManager ? <ManagerTeamItem /> : <MyTeamItem />}
      </Section>
      <ManagerialSchedulingSection />
      <PersonalSchedulingSection />
      <Section title="others">
        <Row
          icon="BookCloseIcon"
          title="workspace_screen.product_guidelines"
          onPress={() => openUrl(HelpCentre.url)}
        />
        {isOwnerOrManager && bookingUrl !== undefined && (
          <Row
            icon="LightBulbIcon"
            title="book_a_demo.title"
            onPress={() => navigate('WEB_VIEW_SCREEN', { title: t('book_a_demo.title'), uri: bookingUrl })}
          />
        )}
        <Row icon="ThumbsUpIcon" title="workspace_screen.rate_us" onPress={SharedUtils.Utils.goToStore} />
        <Row icon="InformationIcon" title="workspace_screen.about" onPress={() => navigate('ABOUT_SCREEN')} />
      </Section>
    </PageScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.s2, paddingTop: Spacing.s4, paddingBottom: 50 } });
