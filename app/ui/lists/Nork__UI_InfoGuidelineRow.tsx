/*
 * Draws tinted bands that explain a list until the user closes them. Each band reads its flag from
 * the `walkthrough` part of the app store and renders nothing while that flag is false; its close
 * button dispatches the matching hide action. Text-only bands come from one factory, while the
 * checklist and message board bands build richer content, and all of them hand that content to the
 * same base layout. The selectors are exported beside the components, so a screen can read the
 * very flag that a band obeys.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { WebDashboard } from '#/core/WebDashboard';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { buildSettings } from '#/platform/buildSettings';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

const { Caption1 } = Nork__UI_Text;

/**
 * The choice is made by `||` and not `??`, so a setting that is present but empty also yields the
 * default page.
 */
const messageBoardsHelpUrl =
  buildSettings.MESSAGE_BOARDS_HELP_URL || 'https://help.norvik.example/message-boards';

const Styles = {
  // The separator style is spread after the background colour, so a key it shares with that line
  // wins, while the alignment and padding below override it in turn.
  informationContainer: (palette: ThemePalette): ViewStyle => ({
    backgroundColor: ColorTools.withAlpha(palette.indigo, 0.1),
    ...NorkStyles.separator(palette),
    alignItems: 'center',
    paddingVertical: Spacing.s3,
  }),
  ...StyleSheet.create({
    information: { alignItems: 'flex-start', flex: 1, marginLeft: Spacing.s3 },
    pressable: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    button: { marginLeft: Spacing.s2, marginRight: -Spacing.s2 },
    link: { textDecorationLine: 'underline', textDecorationStyle: 'solid' },
  }),
};

type BaseProps = { content: ReactNode; onHide: () => void; onPress?: () => void };

/** Up to the edges of the band. */
const pressSlop = { left: GridMetrics.paddingSize, top: Spacing.s3, bottom: Spacing.s3 };

/** A band that explains a list, until it is closed. It can lead to more, but for its close button. */
function Base({ content, onHide, onPress }: BaseProps) {
  // A fragment, so that the icon and the content become direct flex children of whichever parent
  // receives them. That is why `pressable` repeats the row direction and centring: the `flex: 1`
  // of the content has to work the same with and without a press handler.
  const explanation = (
    <>
      <Nork__UI_Icon.InformationIcon width={24} height={24} fill="secondaryLabel" stroke="none" />
      {content}
    </>
  );
  // The close button is a sibling of the touchable and not its child, so pressing it calls
  // `onHide` without also calling `onPress`.
  return (
    <GridLayout.Row style={Styles.informationContainer(Theme.useColors())}>
      {onPress ? (
        <Nork__UI_TouchableContainer onPress={onPress} hitSlop={pressSlop} style={Styles.pressable}>
          {explanation}
        </Nork__UI_TouchableContainer>
      ) : (
        explanation
      )}
      <Nork__UI_Button.RoundButton
        size={24}
        style={Styles.button}
        onPress={onHide}
        accessibilityLabel={t('close')}
      >
        <Nork__UI_Icon.XIcon width={12} height={12} fill="secondaryLabel" stroke="none" />
      </Nork__UI_Button.RoundButton>
    </GridLayout.Row>
  );
}

/**
 * These names are spliced into store keys and action names: 'Position' reads
 * `showPositionDescription` and dispatches `HidePositionDescription`. A new member needs both to
 * exist under exactly that pattern.
 */
type Band = 'Position' | 'JobSite' | 'Schedule' | 'Checklist' | 'MessageBoard';

/**
 * The first call fixes the band and the second reads the state. The results are kept in the
 * constants below, so each selector keeps its identity from one render to the next.
 */
const isShown = (band: Band) => (state: AppStoreState) => state.walkthrough[`show${band}Description`];
const showPositionDescriptionSelector = isShown('Position');
const showJobSiteDescriptionSelector = isShown('JobSite');
const showScheduleDescriptionSelector = isShown('Schedule');
const showChecklistDescriptionSelector = isShown('Checklist');
const showMessageBoardDescriptionSelector = isShown('MessageBoard');

/** Closes a band on every screen, and for good. */
function useHide(band: Band) {
  // The action is looked up when the returned function runs: for 'Schedule' it calls
  // `AppAction.Walkthrough.HideScheduleDescription()` and dispatches the result.
  const dispatch = AppStore.useDispatch();
  return () => dispatch(AppAction.Walkthrough[`Hide${band}Description`]());
}

/**
 * Returns a new component type on every call, so it belongs at module level. Called during a
 * render, it would make React unmount and remount the band each time.
 */
function makeTextBand(band: Band, selector: (state: AppStoreState) => boolean, text: PlainTextKey) {
  return () => <TextBand band={band} selector={selector} text={text} />;
}

type TextBandProps = { band: Band; selector: (state: AppStoreState) => boolean; text: PlainTextKey };

function TextBand({ band, selector, text }: TextBandProps) {
  const shown = AppStore.useSelector(selector);
  const hide = useHide(band);
  // The early return has to stay below the hooks, since React needs them to run in the same order
  // whether the band shows or not.
  if (!shown) return null;
  const content = (
    <Caption1 color="secondaryLabel" style={Styles.information}>
      {t(text)}
    </Caption1>
  );
  return <Base content={content} onHide={hide} />;
}

function Checklist() {
  const shown = AppStore.useSelector(showChecklistDescriptionSelector);
  const hide = useHide('Checklist');
  if (!shown) return null;
  // Here only the link is pressable, because no `onPress` goes to `Base`. The link shows the bare
  // host but opens the full dashboard address, and `void` discards the result of opening it.
  const content = (
    <View style={Styles.information}>
      <Caption1 color="secondaryLabel">{t('task_lists_screen.empty.body')}</Caption1>
      <Nork__UI_Button.TextButton onPress={() => void InAppBrowserBinding.openQuietly(WebDashboard.url)}>
        <Caption1 color="indigo" style={Styles.link}>
          {WebDashboard.host}
        </Caption1>
      </Nork__UI_Button.TextButton>
    </View>
  );
  return <Base content={content} onHide={hide} />;
}

function MessageBoard() {
  const shown = AppStore.useSelector(showMessageBoardDescriptionSelector);
  const hide = useHide('MessageBoard');
  const openUrl = InAppBrowserBinding.useOpenUrl();
  if (!shown) return null;
  // The underlined words have no handler of their own; the press is taken by the whole explanation
  // through the `onPress` given to `Base`. The explicit space is needed because JSX drops
  // whitespace that contains a line break.
  const content = (
    <Caption1 color="secondaryLabel" style={Styles.information}>
      {t('inbox_screen.message_boards.instruction')}{' '}
      <Caption1 color="indigo" style={Styles.link}>
        {t('see_more')}
      </Caption1>
    </Caption1>
  );
  return <Base content={content} onHide={hide} onPress={() => openUrl(messageBoardsHelpUrl)} />;
}

export const Nork__UI_InfoGuidelineRow = {
  Base,
  Position: makeTextBand(
    'Position',
    showPositionDescriptionSelector,
    'company_management_groups_screen.description',
  ),
  JobSite: makeTextBand('JobSite', showJobSiteDescriptionSelector, 'new_job_site_screen.description'),
  Schedule: makeTextBand(
    'Schedule',
    showScheduleDescriptionSelector,
    'company_management_schedules_screen.description',
  ),
  Checklist,
  MessageBoard,
  showPositionDescriptionSelector,
  showJobSiteDescriptionSelector,
  showScheduleDescriptionSelector,
  showChecklistDescriptionSelector,
  showMessageBoardDescriptionSelector,
  Styles,
};
