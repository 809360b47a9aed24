/*
 * Declares the four routes of the home feature: their parameters, the stacks they belong to and
 * how their screens are presented. The parameter types are written once in Params, which both
 * types the table and extends the application's list of routes.
 */
import { Nork__CompanyDashboard_Filter } from '#/features/home/dashboard/Nork__CompanyDashboard_Filter';
import { Nork__CompanyDashboardScreen } from '#/features/home/dashboard/Nork__CompanyDashboardScreen';
import { Nork__WorkspaceScreen } from '#/features/home/hub/Nork__WorkspaceScreen';
import { Nork__EnhancedHomeTab } from '#/features/home/Nork__EnhancedHomeTab';
import { Nork__HomeScreen } from '#/features/home/Nork__HomeScreen';
import type { NoParams } from '#/navigation/api/RouteParams';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { ScreenOptions } from '#/navigation/api/ScreenOptions';

type Params = {
  HOME_SCREEN: NoParams;
  WORKSPACE_SCREEN: NoParams;
  COMPANY_DASHBOARD_SCREEN: NoParams;
  DASHBOARD_FILTER_SCREEN: { filterType: 'overview' | 'myDashboard' };
};

/**
 * Declaration merging adds these routes to the shared RouteParams interface, so code that uses
 * that interface knows their names and parameters without importing this module.
 */
declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

export const homeRoutes: RouteTable<Params> = {
  HOME_SCREEN: {
    stacks: ['homeTab'],
    // The arrow function reads the import when it is called, not while this module loads, so an
    // import cycle between a screen and the table does not meet an uninitialized binding.
    screen: () => Nork__HomeScreen,
    tabProvider: () => Nork__EnhancedHomeTab,
    title: 'home',
    header: 'hidden',
  },
  WORKSPACE_SCREEN: {
    stacks: ['workspaceTab'],
    screen: () => Nork__WorkspaceScreen,
    ground: 'systemGroupedBackground',
    options: ScreenOptions.leftTitle('menu', 80),
  },
  COMPANY_DASHBOARD_SCREEN: {
    stacks: ['everyTab'],
    screen: () => Nork__CompanyDashboardScreen,
    title: 'company_dashboard_screen.title',
    header: 'without line',
  },
  DASHBOARD_FILTER_SCREEN: {
    stacks: ['app'],
    screen: () => Nork__CompanyDashboard_Filter,
  },
};
