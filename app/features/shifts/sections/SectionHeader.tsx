/*
 * Builds the heading of a week in a list and draws it. The text is made apart from the component,
 * which takes a finished string and knows nothing of weeks.
 */
import { View } from 'react-native';
import { DateFormat } from '#/core/time/DateFormat';
import { type Week, WeekMonth } from '#/core/time/WeekMonth';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Theme } from '#/ui/theme/Theme';

/** "Mar 3rd - 9th", or "Mar 31st - Apr 6th". */
export function buildWeekHeaderText(week: Week): string {
  // The month is named again only where it changes: 2 March gives "Mar 2nd - 8th", 30 March "Mar
  // 30th - Apr 5th".
  return DateFormat.formatDayRange(week, WeekMonth.Week.endOfWeek(week), 'MMM do');
}

export function SectionHeader({ header }: { header: string }) {
  return (
    <View style={{ backgroundColor: Theme.useColor('systemBackground') }}>
      <GridLayout.Row height={50} style={NorkStyles.center}>
        <Nork__UI_Text.Title3 accessibilityRole="header">{header}</Nork__UI_Text.Title3>
      </GridLayout.Row>
      <Nork__UI_SeparatorLine marginLeft={0} />
    </View>
  );
}
