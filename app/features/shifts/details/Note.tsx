/*
 * Shows the note written for a shift together with notices derived from its state, break and
 * workspace settings. The notices are gathered as a list of conditional texts, from which the
 * absent ones are filtered out. Each group appears only if it has content, and the whole row
 * disappears when both are empty.
 */
import { StyleSheet, View } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline, Footnote } = Nork__UI_Text;

/**
 * A break is announced only in these states; an OPENING shift with a 30 minute break gets no break
 * notice.
 */
const statesWithBreakNotice = ['CONFIRMED', 'READY', 'LATE', 'ON_SHIFT', 'ON_BREAK', 'UNFINISHED'];

/**
 * Accepts the results of the && chains below, which may be false or null, and also drops texts
 * made of whitespace only. As a type guard it lets filter return string[].
 */
const isPresent = (text: string | false | null): text is string => !!text && text.trim() !== '';

/**
 * The order of the array is the order on screen: break, claim approval, system note. With a
 * breakDuration of 30 in state READY, the first entry names a duration of 30 minutes, and the
 * workspace setting decides which of two wordings is used.
 */
function useNotices({ state, breakDuration, requireClaimApproval, systemNote }: FullShift): string[] {
  const { autoDeductUnpaidBreaks } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  return [
    breakDuration > 0 &&
      statesWithBreakNotice.includes(state) &&
      t(
        `shift_details_screen.${autoDeductUnpaidBreaks ? 'auto_deduct_unpaid_break_note' : 'unpaid_break_note'}`,
        {
          duration: Duration.durationToFullString(0, 0, breakDuration, 0, 'hm'),
        },
      ),
    state === 'OPENING' && requireClaimApproval && t('shift_details_screen.require_claim_approval_note'),
    systemNote,
  ].filter(isPresent);
}

/** The managers' note, and what the application has to add. */
export function Note({ shift }: { shift: FullShift }) {
  const color = Theme.useColor('label');
  const notices = useNotices(shift);
  const { note } = shift;
  // Comes after the hooks, so their order stays the same whether or not there is something to
  // show.
  if (!isPresent(note) && notices.length === 0) return null;
  return (
    <DetailRow
      line="above"
      isTall
      icon={<Nork__UI_Icon.PlusBubbleIcon width={20} height={20} fill="gray" stroke="none" />}
    >
      <View style={styles.groups}>
        {isPresent(note) && (
          <View style={styles.group}>
            <Headline>{t('shift_details_screen.manager_notes')}</Headline>
            <AutoLinkText.AutoLink text={note} style={[Nork__UI_Text.Internal.Styles.footnote, { color }]} />
          </View>
        )}
        {notices.length > 0 && (
          <View style={styles.group}>
            <Headline color="secondaryLabel">{t('shift_details_screen.norvik_notices')}</Headline>
            {notices.map((notice) => (
              <Footnote key={notice} color="secondaryLabel">
                {notice}
              </Footnote>
            ))}
          </View>
        )}
      </View>
    </DetailRow>
  );
}

const styles = StyleSheet.create({ groups: { gap: Spacing.s4 }, group: { gap: Spacing.s1 } });
