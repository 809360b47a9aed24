/*
 * Fills the task screens when there is nothing to list. Both share one layout of illustration,
 * headline and body, with the texts chosen by screen, and each puts something of its own below: a
 * note on today's screen, a link to the web dashboard on the other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebDashboard } from '#/core/WebDashboard';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { EmptyState } from '#/ui/status/EmptyState';
import { InAppBrowserBinding } from '#/ui/text/InAppBrowserBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Caption1 } = Nork__UI_Text;

/**
 * `texts` is the beginning of the translation keys: 'today_tasks_screen' leads to
 * 'today_tasks_screen.empty.headline' and to the body beside it. Another value needs both texts
 * under its key.
 */
type Props = { texts: 'today_tasks_screen' | 'task_lists_screen'; children: ReactNode };

function Empty({ texts, children }: Props) {
  return (
    <EmptyState
      picture={<Illustrations.TasksIllustration width={120} height={120} fill={Theme.useColors().label} />}
      headline={t(`${texts}.empty.headline`)}
      body={t(`${texts}.empty.body`)}
    >
      {children}
    </EmptyState>
  );
}

export function Nork__TodayTasksScreen_Empty() {
  return (
    <Empty texts="today_tasks_screen">
      <View style={styles.note}>
        <Nork__UI_Icon.InformationIcon width={20} height={20} fill="secondaryLabel" stroke="none" />
        <Caption1 color="secondaryLabel" style={NorkStyles.flex}>
          {t('today_tasks_screen.note')}
        </Caption1>
      </View>
    </Empty>
  );
}

/** The link finishes the sentence above it. */
export function Nork__TaskListsScreen_Empty() {
  // The link shows only the host but opens the full address. `void` drops the result of the call,
  // since a press waits for nothing.
  return (
    <Empty texts="task_lists_screen">
      <Nork__UI_Button.TextButton onPress={() => void InAppBrowserBinding.openQuietly(WebDashboard.url)}>
        <Body color="indigo" style={styles.link}>
          {WebDashboard.host}
        </Body>
      </Nork__UI_Button.TextButton>
    </Empty>
  );
}

/**
 * `note` is stretched to the full width, which gives the flexible text beside the icon room to
 * wrap.
 */
const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: Spacing.s3,
    marginTop: Spacing.s10,
  },
  link: { textDecorationLine: 'underline' },
});
