/*
 * Fetches the address of a calendar feed and lets the person copy it with a tap, above the
 * instructions for using it. The route decides whose shifts the feed holds, and that choice goes
 * both into the description and into the query. One button serves every state: it retries when
 * there is no address, and copies when there is one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { HowToUse } from '#/features/schedule_views/calendar_address/HowToUse';
import { ScheduleIcalUrlNorkQuery } from '#/features/schedule_views/calendar_address/ScheduleIcalUrlOperations';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { clipboard } from '#/platform/clipboard';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { PageScrollView } from '#/ui/lists/PageScrollView';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { BigTitle, Body, Footnote, Headline } = Nork__UI_Text;

const texts = 'shift_schedule_export_screen.sync_with_gg_calendar';
/**
 * Milliseconds for which the label says "Copied" before it invites a tap again.
 */
const copiedFor = 1500;

function Address({ smso }: { smso: boolean }) {
  const { gray6 } = Theme.useColors();
  const { item: url, loading, refetch } = ScheduleIcalUrlNorkQuery.use({ smso });
  // A failed query and an answer without an address look the same here: both offer a retry once
  // loading ends.
  const isMissing = !url && !loading;
  const [copied, setCopied] = useState(false);
  // The timer starts when `copied` turns true, and is cleared if the component goes away first. A
  // second tap after 1000 ms sets the same value, so the effect does not run again and the label
  // still changes back at 1500 ms.
  useEffect(() => {
    if (!copied) return undefined;
    const timer = setTimeout(() => setCopied(false), copiedFor);
    return () => clearTimeout(timer);
  }, [copied]);

  async function copy() {
    // The button can be pressed while the address is still loading, and then does nothing.
    if (!url) return;
    // The label waits for the clipboard's answer, so that a failed copy is never announced as
    // "Copied".
    if (await clipboard.copy(url)) setCopied(true);
    else FlashMessage.showDefaultError();
  }

  return (
    <Nork__UI_Button.RectButton onPress={isMissing ? refetch : copy} style={styles.address}>
      <View style={[styles.urlContainer, { backgroundColor: gray6 }]}>
        {loading && <Nork__UI_LoadingSpinner />}
        {isMissing && (
          <Footnote color="secondaryLabel" style={NorkStyles.textCenter}>
            {t('something_went_wrong')}
          </Footnote>
        )}
        {url && !loading ? (
          <Headline color="secondaryLabel" numberOfLines={2} style={styles.url}>
            {url}
          </Headline>
        ) : null}
      </View>
      <Footnote color={isMissing ? 'indigo' : 'secondaryLabel'} accessibilityLiveRegion="polite">
        {isMissing ? t('retry') : t(copied ? 'copied' : 'tap_to_copy')}
      </Footnote>
    </Nork__UI_Button.RectButton>
  );
}

/** The address to which a calendar application subscribes. `smso` is "show my shifts only". */
export function Nork__ShiftScheduleIcalUrlScreen() {
  // A route that does not say otherwise gets the address of the person's own shifts.
  const { smso = true } = useRouteParams<'SHIFT_SCHEDULE_ICAL_URL_SCREEN'>();
  return (
    <PageScrollView>
      <View style={styles.top}>
        <BigTitle accessibilityRole="header">{t(`${texts}.title`)}</BigTitle>
        <Body color="secondaryLabel">{t(`${texts}.description.${smso ? 'my_shifts' : 'schedules'}`)}</Body>
        <Address smso={smso} />
      </View>
      <Nork__UI_SeparatorLine marginLeft={0} />
      <HowToUse />
    </PageScrollView>
  );
}

/**
 * The fixed height of `urlContainer` keeps the page from moving when the spinner gives way to the
 * address or to the error.
 */
const styles = StyleSheet.create({
  top: { gap: Spacing.s3, paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s4 },
  address: { gap: Spacing.s2, marginTop: Spacing.s2 },
  urlContainer: {
    width: '100%',
    height: 72,
    borderRadius: 8,
    paddingHorizontal: Spacing.s4,
    ...NorkStyles.center,
  },
  url: { maxWidth: '100%' },
});
