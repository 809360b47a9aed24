/*
 * Shows a workspace's join code as a tile that opens the share sheet, with one switch for having a
 * code at all and one for requiring approval. useJoinCode supplies the code, the values and
 * setters of the switches and the lock, and the rule that only owners may switch is added here. A
 * failed query puts a retry view in place of the page. Otherwise the layout is the same with or
 * without a code, and the rows that depend on one fold away instead of being removed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Constants } from '#/core/Constants';
import { FlashMessage } from '#/core/FlashMessage';
import { TimeFormats } from '#/core/time/TimeFormats';
import { ZonedTime } from '#/core/time/ZonedTime';
import { useJoinCode } from '#/features/sign_up/join_code/useJoinCode';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { t } from '#/i18n/I18n';
import { shareSheet } from '#/platform/shareSheet';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { QueryFailure } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';
import { useTransition } from '#/ui/theme/useTransition';

const { BigTitle, Body, Callout, Footnote, Headline } = Nork__UI_Text;

/**
 * Folds a row open or shut by animating its height and opacity together. The children stay mounted
 * while it is shut, so aria-hidden has to take them away from screen readers.
 */
function UnfoldingRow({
  isOpen,
  height,
  children,
}: {
  isOpen: boolean;
  /**
   * The full height when open. It is given by the caller because nothing here measures the
   * children.
   */
  height: number;
  children: ReactNode;
}) {
  const visibility = useTransition(isOpen);
  // Reanimated runs this again as the shared value moves, without rendering the row. Halfway, at
  // 0.5, a row with a height of 38 is 19 high and half transparent.
  const style = useAnimatedStyle(() => ({ height: visibility.value * height, opacity: visibility.value }));
  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.unfolding, style]}>
      {children}
    </Animated.View>
  );
}

/**
 * The tile shows a spinner, the code or the word for disabled. The spinner wins over the code, so
 * that the old code is not displayed while it is being destroyed. The hint below depends on the
 * code alone and folds away once there is none.
 */
function CodeButton({ code, loading }: { code: string | undefined; loading: boolean }) {
  const { gray6, indigo } = Theme.useColors();
  const { name: userName } = CurrentUserHooks.useCurrentUser();

  async function share() {
    // The touchable is disabled without a code as well, but the check also narrows the type for
    // the message below.
    if (code === undefined) return;
    // Both store links go into one text, as nothing here tells which phone the receiver has.
    const downloadAppUrl = `${Constants.appStoreUrl} | ${Constants.playStoreUrl}`;
    const outcome = await shareSheet.share({
      title: t('share_join_code_screen.join_code_message.title', { userName }),
      message: t('share_join_code_screen.join_code_message.content', { code, downloadAppUrl }),
      chooserTitle: t('share_join_code_screen.title'),
      tintColor: indigo,
    });
    // Only these two outcomes are answered with a message. After any other the function ends
    // silently.
    if (outcome === 'copied') FlashMessage.showCustomMessage({ description: t('copied') });
    if (outcome === 'failed') FlashMessage.showDefaultError();
  }

  return (
    <View style={styles.code}>
      <Nork__UI_TouchableContainer disabled={code === undefined} onPress={() => void share()}>
        <View style={[styles.tile, { backgroundColor: gray6 }]}>
          {loading ? (
            <Nork__UI_LoadingSpinner />
          ) : (
            <BigTitle color={code === undefined ? 'placeholderText' : 'secondaryLabel'}>
              {code ?? t('disabled')}
            </BigTitle>
          )}
        </View>
        <UnfoldingRow isOpen={code !== undefined} height={26.5}>
          <Footnote color="secondaryLabel" style={NorkStyles.textCenter}>
            {t('share_join_code_screen.tap_to_share')}
          </Footnote>
        </UnfoldingRow>
      </Nork__UI_TouchableContainer>
    </View>
  );
}

/** The texts break their line for a wider phone than many have. */
const flowing = (text: string) => text.replace('\n', ' ');

/** The workspace's join code, to be shared by managers and switched by owners. It fills a screen. */
export function ShareJoinCode() {
  // What is left over as switches are enabled, requireApproval and their two setters. While a
  // change is on its way these values are the wanted ones, so a switch stays where the user put
  // it, and joinCode is still the one from the query.
  const { query, joinCode, isCodePending, isLocked, ...switches } = useJoinCode();
  // Gates the two switches but not the tile: a manager can share the code and change nothing.
  const isOwner = CurrentUserHooks.useIsOwner();
  // The expiry date is reckoned in the workspace's zone, not in the phone's. For example, 02:00
  // UTC on the 5th is still the 4th in a zone five hours behind.
  const { timezone } = CurrentWorkspaceHooks.useCurrentWorkspace();
  // "Disabled" would invite a new code, which ends the one that the team has been sent.
  if (query.failed) return <QueryFailure loading={query.loading} onRetry={query.refetch} />;

  // Changing the approval locks the switches but leaves isCodePending alone, so the code stays
  // readable meanwhile. The date in the expiry row needs its own guard, because the row's children
  // are rendered even when it is folded and there is no code. The steps are a const tuple so that
  // each key, from how_to_use_step_1 to how_to_use_step_4, keeps its literal type.
  return (
    <PageScrollView>
      <View style={styles.texts}>
        <BigTitle accessibilityRole="header">{t('share_join_code_screen.title')}</BigTitle>
        <Body color="secondaryLabel">{t('share_join_code_screen.description')}</Body>
      </View>
      <CodeButton code={joinCode?.code} loading={isCodePending} />
      <Nork__Form_SwitchInput
        label={t('share_join_code_screen.enable')}
        description={flowing(t('share_join_code_screen.enable_description'))}
        value={switches.enabled}
        onValueChange={switches.setEnabled}
        disabled={!isOwner || isLocked}
      />
      <Nork__UI_SeparatorLine marginLeft={0} />
      <Nork__Form_SwitchInput
        label={t('share_join_code_screen.require_approval')}
        description={flowing(t('share_join_code_screen.require_approval_description'))}
        value={switches.requireApproval}
        onValueChange={switches.setRequireApproval}
        disabled={!isOwner || isLocked}
      />
      <Nork__UI_SeparatorLine marginLeft={0} />
      <UnfoldingRow isOpen={!!joinCode} height={38}>
        <Footnote color="secondaryLabel" style={styles.expiry}>
          {t('share_join_code_screen.expired_on')}{' '}
          <Footnote color="secondaryLabel" style={NorkStyles.textBold}>
            {joinCode &&
              TimeFormats.formatShortDate(ZonedTime.utcToZonedTime(joinCode.effectiveUntil, timezone))}
          </Footnote>
        </Footnote>
      </UnfoldingRow>
      <View style={styles.texts}>
        <Headline accessibilityRole="header">{t('share_join_code_screen.how_to_use')}</Headline>
        {([1, 2, 3, 4] as const).map((step) => (
          <Callout key={step} color="secondaryLabel">
            {step}. {t(`share_join_code_screen.how_to_use_step_${step}`)}
          </Callout>
        ))}
        <Footnote style={styles.warning}>{t('share_join_code_screen.warning')}</Footnote>
      </View>
    </PageScrollView>
  );
}

/**
 * The hidden overflow makes a folding row clip its text instead of letting it spill over what
 * follows. The tile has a fixed size, so that spinner, code and label can take each other's place
 * without moving the page.
 */
const styles = StyleSheet.create({
  texts: { gap: Spacing.s2, paddingTop: Spacing.s4, paddingHorizontal: GridMetrics.marginSize },
  code: { alignItems: 'center', marginTop: Spacing.s6, marginBottom: Spacing.s3 },
  tile: { width: 240, height: 72, borderRadius: 13, ...NorkStyles.center },
  unfolding: { overflow: 'hidden', justifyContent: 'center' },
  expiry: { paddingHorizontal: GridMetrics.marginSize },
  warning: { marginTop: Spacing.s3, marginBottom: Spacing.s6 },
});
