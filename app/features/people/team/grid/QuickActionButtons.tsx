/*
 * Shows a card with buttons that lead to the ways of adding people, and nothing to a user without
 * the `People_Manage` permission. The grid uses it as a footer in two forms: with all three
 * actions for a small team, and with the join code alone under the missing-info filter. Each
 * action only navigates, so the work itself is done on the screens it opens.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type ActionProps = { Icon: typeof Nork__UI_Icon.PersonBadgePlus; title: string; onPress: () => void };

function Action({ Icon, title, onPress }: ActionProps) {
  const { indigo } = Theme.useColors();
  // The tint is a layer of its own because opacity on the wrapper would fade the icon as well. It
  // comes first so that the icon is drawn over it. The layer's background takes the resolved
  // colour, the icon the colour's name.
  const icon = (
    <View style={styles.icon}>
      <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: indigo }]} />
      <Icon width={24} height={24} fill="indigo" stroke="none" />
    </View>
  );
  return (
    <Nork__UI_TableView.Row
      imageView={icon}
      title={title}
      content="labelOnly"
      size="M"
      wraps
      onPress={onPress}
    />
  );
}

/**
 * An omitted `title` falls back to the general description, which is translated on each render and
 * so follows the current language.
 */
type Props = { title?: string; shareJoinCodeOnly?: boolean };

/** The ways to add members, for those who may. */
export function QuickActionButtons({
  title = t('add_your_team_screen.description'),
  shareJoinCodeOnly = false,
}: Props) {
  const can = PolicyHooks.useNorkGeneralPolicy();
  const { systemBackground: backgroundColor } = Theme.useColors();
  // This exit has to stay below the hooks, since React needs them called in the same order on each
  // render.
  if (!can('People_Manage')) return null;
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Nork__UI_Text.Footnote color="secondaryLabel" style={styles.title}>
        {title}
      </Nork__UI_Text.Footnote>
      {!shareJoinCodeOnly && (
        <>
          <Action
            Icon={Nork__UI_Icon.PersonBadgePlus}
            title={t('add_your_team_screen.add_team_member')}
            onPress={() => navigate('NEW_MEMBER_SCREEN')}
          />
          <Action
            Icon={Nork__UI_Icon.BookCloseIcon}
            title={t('add_your_team_screen.import_from_contacts')}
            onPress={() => navigate('CONTACTS_SELECT_SCREEN')}
          />
        </>
      )}
      <Action
        Icon={Nork__UI_Icon.LinkBadgePlus}
        title={t('add_your_team_screen.share_join_code')}
        onPress={() => navigate('SHARE_JOIN_CODE_SCREEN', { headerBackTitle: t('workspace_screen.people') })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '75%', alignSelf: 'center', paddingVertical: Spacing.s5 },
  title: { textAlign: 'center', marginBottom: Spacing.s4 },
  icon: { ...NorkStyles.center, width: 36, height: 36, marginRight: Spacing.s2 },
  tint: { borderRadius: 6, opacity: 0.1 },
});
