/*
 * Lists the basic facts of a shift as label and value rows: position, schedule, unpaid break and
 * planned total. The rows share one wrapper, which is exported along with the position row for use
 * elsewhere.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Duration } from '#/core/time/Duration';
import { ShiftFacts } from '#/features/shifts/ShiftFacts';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

/**
 * The caller's props are spread last, so they can override the fluid layout and the height of 54.
 */
export function Fact(props: ComponentProps<typeof Nork__UI_InfoRow>) {
  return (
    <Nork__UI_RowItem
      renderLeftIcon={() => null}
      renderBody={() => <Nork__UI_InfoRow fluid height={54} {...props} />}
    />
  );
}

function Position({ name, color }: { name: string; color: string }) {
  return (
    <View style={styles.position}>
      <View style={[styles.swatch, { backgroundColor: color }]} />
      <Nork__UI_Text.Body color="secondaryLabel" style={styles.name}>
        {name}
      </Nork__UI_Text.Body>
    </View>
  );
}

/**
 * Without a group the row falls back to the "not set" text, and renderValue stays undefined so
 * that no colored dot is drawn for it.
 */
export function PositionFact({ group }: Pick<FullShift, 'group'>) {
  return (
    <Fact
      label={t('position')}
      value={group?.name ?? t('not_set')}
      renderValue={group ? (name) => <Position name={name} color={group.color} /> : undefined}
    />
  );
}

/**
 * The minutes go in the third argument, the two before it being zero.
 */
const duration = (minutes: number) => Duration.durationToShortString(0, 0, minutes);

/**
 * A break of 0 reads "none" instead of a zero duration, while 45 is formatted as a duration. The
 * total comes from ShiftFacts and is not computed here.
 */
export function OtherInfo({ shift }: { shift: FullShift }) {
  const { group, schedule, breakDuration } = shift;
  return (
    <>
      <PositionFact group={group} />
      <Fact label={t('schedule')} value={schedule.name} />
      <Fact label={t('unpaid_break')} value={breakDuration === 0 ? t('none') : duration(breakDuration)} />
      <Fact label={t('total')} value={duration(ShiftFacts.plannedMinutes(shift))} />
    </>
  );
}

const styles = StyleSheet.create({
  position: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, maxWidth: '100%' },
  swatch: { width: 20, height: 20, borderRadius: 10 },
  name: { flexShrink: 1, minWidth: 0 },
});
