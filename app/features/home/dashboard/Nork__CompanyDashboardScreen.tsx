/*
 * Gives owners two tabs, the company overview and their own dashboard, and everybody else their
 * own dashboard alone. The index of the open tab is kept here and tells each scene whether it is
 * in front, which decides who sets the shared header.
 */
import { useState } from 'react';
import { Nork__CompanyDashboardScreen_MyDashboard } from '#/features/home/dashboard/Nork__CompanyDashboardScreen_MyDashboard';
import { Overview } from '#/features/home/dashboard/Overview';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { TabViewBinding } from '#/ui/controls/TabViewBinding';

export function Nork__CompanyDashboardScreen() {
  // Starts at the overview, the first route. The numbers compared in renderScene follow the order
  // of the routes, so reordering those means changing both.
  const [index, setIndex] = useState(0);
  // The state hook stays above this return, so the hooks keep their order if ownership changes.
  // Without tabs the dashboard is in front at all times.
  if (!CurrentUserHooks.useIsOwner()) return <Nork__CompanyDashboardScreen_MyDashboard isActive />;
  return (
    <TabViewBinding.NorkTabView
      routes={[
        { key: 'overview', title: t('company_dashboard_screen.overview_title') },
        { key: 'my-dashboard', title: t('company_dashboard_screen.my_dashboard_title') },
      ]}
      onTabIndexChange={setIndex}
      renderScene={({ route }) =>
        route.key === 'overview' ? (
          <Overview isActive={index === 0} />
        ) : (
          <Nork__CompanyDashboardScreen_MyDashboard isActive={index === 1} />
        )
      }
    />
  );
}
