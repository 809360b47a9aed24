/*
 * Lists the shifts that accompany this one, one compact line each with avatar, name and position.
 * A line with an assignee opens that employee's page when pressed; a line for an open shift is
 * plain. Without partners the row is left out.
 */
import { StyleSheet, View } from 'react-native';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import { OpenShiftAvatar } from '#/features/shifts/OpenShiftAvatar';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import type { ShiftPartner } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

const { SubHead } = Nork__UI_Text;

function Partner({ partner: { assignee, group } }: { partner: ShiftPartner }) {
  // The line is built once and used in both cases, so open and assigned shifts look alike apart
  // from the chevron and the touch area.
  const line = (
    <View style={styles.line}>
      {assignee ? (
        <Nork__UI_AvatarCircle size={16} imageUrl={assignee.avatarUrl} name={assignee.name} />
      ) : (
        <OpenShiftAvatar size={16} />
      )}
      <SubHead numberOfLines={1} style={NorkStyles.flex}>
        {assignee?.name ?? t('opening')}
      </SubHead>
      <SubHead color="secondaryLabel" numberOfLines={1} style={styles.position}>
        {ShiftFacts.positionName(group)}
      </SubHead>
      <View style={styles.chevron}>
        {assignee && <Nork__UI_Icon.RightChevron width={6} height={12} fill="separator" stroke="none" />}
      </View>
    </View>
  );
  // Past this point the assignee is known to exist, which the navigation parameters rely on.
  if (!assignee) return line;
  return (
    <Nork__UI_TouchableContainer
      touchableType="highlight"
      onPress={() => navigate('EMPLOYEE_SCREEN', { employee: assignee, employeeId: assignee.id })}
    >
      {line}
    </Nork__UI_TouchableContainer>
  );
}

/** Who else works at the same time. */
export function PartnerNotes({ partners }: { partners?: readonly ShiftPartner[] | null }) {
  // Covers null, undefined and an empty list in one check.
  if (!partners?.length) return null;
  return (
    <DetailRow
      line="above"
      isTall
      icon={<Nork__UI_Icon.UserGroupsIcon width={24} height={24} fill="gray2" stroke="none" />}
    >
      <View style={styles.lines}>
        {partners.map((partner) => (
          <Partner key={partner.id} partner={partner} />
        ))}
      </View>
    </DetailRow>
  );
}

/**
 * The chevron's box keeps its width of 6 even when it is empty, so the texts of open and assigned
 * lines end at the same edge. The position is capped at 106 to leave room for the name, which
 * takes up the remaining width.
 */
const styles = StyleSheet.create({
  lines: { gap: Spacing.s1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, minHeight: 28 },
  position: { maxWidth: 106 },
  chevron: { width: 6 },
});
