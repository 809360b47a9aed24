import { type ComponentProps, type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { DateHeaderSeparator } from '#/features/team_schedule/grid/DateHeaderSeparator';
import { DayLines } from '#/features/team_schedule/grid/DayLines';
import { ScheduleGridMetrics } from '#/features/team_schedule/grid/ScheduleGridMetrics';
import { WeekHeader } from '#/features/team_schedule/grid/WeekHeader';
import { SchedulingHooks } from '#/features/team_schedule/SchedulingHooks';
import { ScheduleNorkQuery } from '#/features/team_schedule/SchedulingOperations';
import type { User } from '#/graphql/fragments/users.generated';
import { t } from '#/i18n/I18n';
import { reach } from '#/ui/controls/reach';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { WalkthroughTooltip } from '#/ui/overlays/WalkthroughTooltip';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Footnote, Caption2 } = Nork__UI_Text;
const { employeeWidth, cellWidth, cellHeight, headerHeight } = ScheduleGridMetrics;
const { hairlineWidth } = StyleSheet;

export type SampleGridProps = { users: readonly User[]; week: Week };

function OpenCell() {
  return (
    <Footnote color="secondaryLabel" style={NorkStyles.textCenter}>
      {t('shifts_schedule_screen.open_shift')}
    </Footnote>
  );
}

function EmployeeCell({ employee: { name, avatarUrl, dataState } }: { employee: User }) {
  return (
    <>
      <Nork__UI_AvatarCircle size={28} imageUrl={avatarUrl} name={name} />
      <Footnote>
        {SharedUtils.StringEx.initialsOf(name)}
        {dataState !== 'COMPLETE' && <Caption2>⚠️</Caption2>}
      </Footnote>
    </>
  );
}

/** A row whose day cells are empty. */
function Row({ children }: { children: ReactNode }) {
  return (
    <View style={[styles.row, NorkStyles.separator(Theme.useColors())]}>
      <View style={styles.first}>{children}</View>
    </View>
  );
}

/** The week's real header, which leads nowhere here. */
function Header({ week }: { week: Week }) {
  return (
    <View {...reach.only(false)} style={styles.untouchable}>
      <WeekHeader week={week} />
      <DateHeaderSeparator week={week} loading={false} />
    </View>
  );
}

type GridProps = SampleGridProps & {
  /** `Spot`s over the rows. */
  children: ReactNode;
  /** A `Spot` over the dates. */
  overHeader?: ReactNode;
};

/** The row of open shifts, a row for each person, and the row that adds people. Nothing in it can be pressed. */
function Grid({ users, week, children, overHeader }: GridProps) {
  return (
    <View style={styles.page}>
      <Header week={week} />
      {overHeader}
      <View>
        <Row>
          <OpenCell />
        </Row>
        {users.map((user) => (
          <Row key={user.id}>
            <EmployeeCell employee={user} />
          </Row>
        ))}
        <Row>
          <Nork__UI_Icon.UserPlusIcon width={24} height={24} fill="none" stroke="indigo" />
        </Row>
        <DayLines />
        {children}
      </View>
    </View>
  );
}

type SpotProps = ComponentProps<typeof Nork__UI_WalkthroughTooltipContent> & {
  /** From 0, the row of open shifts. Absent in the header. */
  row?: number;
  /** From 0. Absent for the first cell of the row. */
  day?: number;
  isVisible: boolean;
  /** What the cell shows. */
  children?: ReactNode;
};

/** A cell that a tooltip explains. */
function Spot({ row, day, isVisible, children, ...content }: SpotProps) {
  return (
    <WalkthroughTooltip
      isVisible={isVisible}
      placement={day === undefined ? 'right' : 'bottom'}
      content={<Nork__UI_WalkthroughTooltipContent {...content} />}
      style={{
        position: 'absolute',
        top: (row ?? 0) * cellHeight,
        height: row === undefined ? headerHeight : cellHeight - hairlineWidth,
        left: day === undefined ? 0 : employeeWidth + day * cellWidth,
        width: (day === undefined ? employeeWidth : cellWidth) - hairlineWidth,
      }}
      contentStyle={day === undefined && styles.besideFirstCell}
    >
      {children}
    </WalkthroughTooltip>
  );
}

type LoaderProps = {
  Content: ComponentType<SampleGridProps>;
  /** The least number of members that the tour needs. */
  needs: number;
  /** In place of a tour that can't be given, which would otherwise stand in the way of the scheduler for ever. */
  fallback: ReactNode;
};

/** Loads the first members of the selected schedule. */
function Loader({ Content, needs, fallback }: LoaderProps) {
  const [week] = useState(() => WeekMonth.Week.make(new Date()));
  const query = ScheduleNorkQuery.use({ id: SchedulingHooks.useSelectedScheduleId() ?? '' });
  const users = query.item?.schedulesUsers.slice(0, 5).map(({ user }) => user);
  if (users && users.length >= needs) return <Content users={users} week={week} />;
  if (!query.initialLoading) return fallback;
  return (
    <View style={styles.page}>
      <Header week={week} />
      <View style={styles.spinner}>
        <Nork__UI_LoadingSpinner />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: GridMetrics.currentScreenWidth },
  untouchable: { pointerEvents: 'none' },
  row: { flexDirection: 'row', height: cellHeight },
  first: { ...NorkStyles.center, width: employeeWidth },
  besideFirstCell: { width: Math.min(GridMetrics.currentScreenWidth - employeeWidth - Spacing.s8, 340) },
  spinner: { marginTop: Spacing.s10 },
});

/** What the tours of the scheduler point at: this week, with the schedule's first members and no shifts. */
export const SampleGrid = Object.assign(Grid, { Loader, Spot, OpenCell, EmployeeCell });
