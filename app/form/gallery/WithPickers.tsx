/*
 * Lets a page whose rows open picker screens work both inside an application's navigation and
 * alone. WithPickers looks for a surrounding navigation context: if there is one, the page is
 * drawn as it is; if not, it becomes the first screen of a small stack that also registers the
 * picker screens. The shared navigate reference is attached to that stack's container, so calls
 * made through it arrive there.
 */
import { NavigationContainer, NavigationContext } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useContext } from 'react';
import { View } from 'react-native';
import { Nork__EmployeeSelectScreen } from '#/form/pickers/Nork__EmployeeSelectScreen';
import { Nork__EmployeesSelectScreen } from '#/form/pickers/Nork__EmployeesSelectScreen';
import { Nork__EmployeeWithSettingSelectScreen } from '#/form/pickers/Nork__EmployeeWithSettingSelectScreen';
import { Nork__GroupSelectScreen } from '#/form/pickers/Nork__GroupSelectScreen';
import { Nork__GroupsSelectScreen } from '#/form/pickers/Nork__GroupsSelectScreen';
import { Nork__JobSiteSelectScreen } from '#/form/pickers/Nork__JobSiteSelectScreen';
import { Nork__LeaveCategorySelectScreen } from '#/form/pickers/Nork__LeaveCategorySelectScreen';
import { Nork__LRApproverSelectScreen } from '#/form/pickers/Nork__LRApproverSelectScreen';
import { Nork__ScheduleSelectScreen } from '#/form/pickers/Nork__ScheduleSelectScreen';
import { Nork__SchedulesSelectScreen } from '#/form/pickers/Nork__SchedulesSelectScreen';
import type { PickerName } from '#/form/pickers/Pickers';
import { navigate } from '#/navigation/api/navigate';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Theme } from '#/ui/theme/Theme';

/**
 * Made once at module level. Creating it during a render would give new component types each time
 * and remount the screens with their state.
 */
const Stack = createStackNavigator();

/**
 * The mapped type asks for a component for each PickerName, so adding a name there without a
 * screen here fails to compile. The keys become the route names, and they are what usePicker is
 * given, as in 'LEAVE_CATEGORY_SELECT_SCREEN'.
 */
const screens: { readonly [Name in PickerName]: ComponentType } = {
  EMPLOYEE_SELECT_SCREEN: Nork__EmployeeSelectScreen,
  EMPLOYEES_SELECT_SCREEN: Nork__EmployeesSelectScreen,
  SCHEDULE_SELECT_SCREEN: Nork__ScheduleSelectScreen,
  SCHEDULES_SELECT_SCREEN: Nork__SchedulesSelectScreen,
  JOB_SITE_SELECT_SCREEN: Nork__JobSiteSelectScreen,
  LEAVE_CATEGORY_SELECT_SCREEN: Nork__LeaveCategorySelectScreen,
  EMPLOYEE_WITH_SETTING_SELECT_SCREEN: Nork__EmployeeWithSettingSelectScreen,
  LR_APPROVER_SELECT_SCREEN: Nork__LRApproverSelectScreen,
  GROUP_SELECT_SCREEN: Nork__GroupSelectScreen,
  GROUPS_SELECT_SCREEN: Nork__GroupsSelectScreen,
};

type Props = { page: ComponentType };

/**
 * A page with rows that open pickers. The running application has those screens; where this is looked at alone, they
 * come with it.
 */
export function WithPickers({ page: Page }: Props) {
  // React Navigation refuses a container nested in another one by default, so the second branch
  // must not be taken inside an existing navigator. The prop is renamed to Page because JSX treats
  // a lower-case name as a built-in element.
  return useContext(NavigationContext) ? <Page /> : <PageAndScreens page={Page} />;
}

function PageAndScreens({ page }: Props) {
  const { systemBackground, navigationBackground, label } = Theme.useColors();
  // Applied to the whole stack, so the page and the pickers follow the theme's colours alike.
  const options = {
    cardStyle: { backgroundColor: systemBackground },
    headerStyle: { backgroundColor: navigationBackground },
    headerTintColor: label,
  };
  // The explicit height matters because the stack fills its parent, and inside a scroll view there
  // is no bounded height to fill. The page comes first and is therefore the initial route. With
  // documentTitle off, the container leaves the browser tab's title alone on the web.
  return (
    <View style={{ height: GridMetrics.currentScreenHeight - 54 }}>
      <NavigationContainer ref={navigate.ref} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={options}>
          <Stack.Screen name="Gallery" component={page} />
          {Object.entries(screens).map(([name, screen]) => (
            <Stack.Screen key={name} name={name} component={screen} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}
