/*
 * Shows the workspace's pay calendars to those who may manage the company, and an error screen to
 * others. Each calendar is a row that opens its edit screen and, unless it is the default, can be
 * swiped away; a last row leads to the form for a new one. The policy is checked before the
 * component that holds the query is rendered, so control runs from permission to query to rows.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { Nork__Form_PayPeriodSelect } from '#/features/company/pay_periods/Nork__Form_PayPeriodSelect';
import { PayPeriodOperations } from '#/features/company/pay_periods/PayPeriodOperations';
import type { PayPeriod } from '#/features/company/pay_periods/PayPeriodOperations.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * The height given to the swipeable wrapper, with a hairline added for the separator.
 */
const rowHeight = 64;

/**
 * Joins the frequency, the default mark and the number of employees with commas. For a calendar
 * that isn't the default, the spread of an empty array adds no part at all, so there is no stray
 * comma.
 */
const buildContent = ({ period, isDefault, users }: PayPeriod) =>
  [
    Nork__Form_PayPeriodSelect.PayPeriodSelectable.getLabel(period),
    ...(isDefault ? [t('default')] : []),
    t('employeeWithCount', { count: users.length }),
  ].join(', ');

/**
 * The default calendar can't be swiped, so this row offers no way to delete it. The whole record
 * travels to the edit screen, which takes the id from it and uses it to begin the form.
 */
function PayPeriodRow({ payPeriod }: { payPeriod: PayPeriod }) {
  const { secondarySystemGroupedBackground } = Theme.useColors();
  // Both failure callbacks bring the row back after a confirmed swipe. Nothing is done here on
  // completion, so a success shows no message from this row.
  const [destroy] = PayPeriodOperations.useDestroyPayPeriod();
  const { id, name, isDefault } = payPeriod;
  return (
    <Nork__UI_SwipeableDeleteRow
      height={rowHeight + StyleSheet.hairlineWidth}
      swipeable={!isDefault}
      confirmationMessage={t('company_management_payroll_setup_screen.delete_confirmation', {
        payCalendarPeriodName: name,
      })}
      onConfirm={(bringBack) =>
        destroy({ variables: { input: { id } }, onError: bringBack, onFailure: bringBack })
      }
      renderBody={() => (
        <View style={{ backgroundColor: secondarySystemGroupedBackground }}>
          <Nork__UI_TableView.NavigationRow
            title={name}
            content={{ subTitle: buildContent(payPeriod) }}
            onPress={() => navigate('COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN', { payPeriod })}
          />
        </View>
      )}
    />
  );
}

/**
 * Sits inside the section after the calendars, so it is there even when the list is empty.
 */
function AddRow() {
  return (
    <Nork__UI_TableView.Row
      content="labelOnly"
      size="M"
      contentColor="indigo"
      title={SharedUtils.StringEx.toTitleCase(t('add_new'))}
      imageView={
        <View style={[styles.plus, NorkStyles.center]}>
          <Nork__UI_Icon.PlusIcon width={24} height={24} fill="none" stroke="indigo" />
        </View>
      }
      onPress={() => navigate('COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN')}
    />
  );
}

/**
 * QueryView passes the loaded calendars to its child function, so the rows are built from data
 * that has arrived.
 */
function Calendars() {
  // The pull-to-refresh spinner follows query.refetching; the promise that refetch returns is not
  // awaited.
  const query = PayPeriodOperations.PayPeriodsNorkQuery.use();
  return (
    <QueryView query={query}>
      {(payPeriods) => (
        <PageScrollView
          refreshControl={
            <Nork__UI_RefreshControl refreshing={query.refetching} onRefresh={() => void query.refetch()} />
          }
        >
          <Nork__UI_Text.Title2 accessibilityRole="header" style={styles.text}>
            {t('company_management_screen.payroll_setup')}
          </Nork__UI_Text.Title2>
          <Nork__UI_TableView.Section
            headerText={t('company_management_payroll_setup_screen.pay_period_calendars')}
            showHeaderSeparator={false}
            showFooterSeparator={false}
          >
            {payPeriods.map((payPeriod) => (
              <PayPeriodRow key={payPeriod.id} payPeriod={payPeriod} />
            ))}
            <AddRow />
          </Nork__UI_TableView.Section>
          <Nork__UI_Text.Caption1 color="secondaryLabel" style={styles.text}>
            {t('company_management_payroll_setup_screen.description')}
          </Nork__UI_Text.Caption1>
        </PageScrollView>
      )}
    </QueryView>
  );
}

/** The workspace's pay calendars. */
function PayrollSetupScreen() {
  // The query lives in Calendars and not here, because hooks can't be called conditionally. Moving
  // it up would run it even for people who are then shown the error.
  const can = PolicyHooks.useNorkGeneralPolicy();
  return can('Company_Manage') ? <Calendars /> : <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
}

const styles = StyleSheet.create({
  text: { marginHorizontal: GridMetrics.marginSize, marginVertical: Spacing.s3 },
  plus: { width: 28, height: 28, marginRight: Spacing.s3 },
});

/**
 * Attaching buildContent lets the subtitle be worked out without rendering a row.
 */
export const Nork__PayrollSetupScreen = Object.assign(PayrollSetupScreen, { buildContent });
