/*
 * Lets an owner confirm or change the size and industry of the current workspace, saves both at
 * once, and then decides where to go from the workspace that the save hands back. New businesses
 * go to the congratulations, those with unanswered questions to the purpose step, and others to
 * the main tabs.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppAction } from '#/core/store/AppAction';
import { AppStore } from '#/core/store/AppStore';
import { IndustryChoice, SizeChoice } from '#/features/sign_up/BusinessChoices';
import { useSaveAnswers } from '#/features/sign_up/questions/useSaveAnswers';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/** Asks for the size and the industry of a workspace that was created without them. */
export function Nork__SignUp_Business_UpdateWorkpaceScreen() {
  const { name } = CurrentUserHooks.useCurrentUser();
  const workspace = CurrentWorkspaceHooks.useCurrentWorkspace();
  // Starts from the saved value, or from a preset if there is none. Pressing Done without touching
  // anything therefore saves the presets.
  const [size, setSize] = useState(workspace.size ?? 'LESS_THAN_TEN');
  const [industry, setIndustry] = useState(workspace.industry ?? 'FOOD_BEVERAGES');
  const [save, saving] = useSaveAnswers();
  const dispatch = AppStore.useDispatch();
  // The route hides its header, so the screen itself keeps its content below the status bar.
  const { top } = useSafeAreaInsets();

  // The order of the checks matters: a workspace without sample data goes to the congratulations
  // even if its metadata is null. An empty metadata object counts as answered, so only null or
  // undefined leads to the questions. If no workspace comes back, the main tabs open.
  function leadOn(saved: Workspace | undefined) {
    if (saved && !saved.settings.hasSampleData) {
      dispatch(AppAction.Session.MarkPendingBusinessOnboarding());
      navigate('NEW_BUSSINESS_CONGRATS_SCREEN');
    } else if (saved && saved.metadata == null) navigate('NEW_BUSINESS_PURPOSE_AND_PAYROLL_SCREEN');
    else navigate('MAIN_BOTTOM_TAB');
  }

  return (
    <View style={[NorkStyles.flex, { paddingTop: top }]}>
      <SignUpPage.Content>
        <SignUpPage.Titles
          greeting={t('sign_up_business_new_workspace_screen.title', { name })}
          title={t('sign_up_business_new_workspace_screen.subtitle')}
        />
        <SizeChoice value={size} onChange={setSize} />
        <IndustryChoice value={industry} onChange={setIndustry} />
      </SignUpPage.Content>
      <SignUpPage.FixedButton
        text={t('done')}
        loading={saving}
        onPress={() => void save({ industry, size }, leadOn)}
      />
    </View>
  );
}
