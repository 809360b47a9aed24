import { StyleSheet, View } from 'react-native';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

/** `isVivid` writes the body in indigo too. */
type Props = { headline: string; body: string; isVivid?: boolean };

/** The empty state of a list of shifts. */
export function EmptySchedule({ headline, body, isVivid = false }: Props) {
  return (
    <View style={styles.container}>
      <Nork__UI_Icon.SchedulingEmptyIcon width={77} height={77} fill="indigo" stroke="none" />
      <Nork__UI_Text.Title2 color="indigo" style={styles.headline}>
        {headline}
      </Nork__UI_Text.Title2>
      <Nork__UI_Text.Body color={isVivid ? 'indigo' : 'secondaryLabel'} style={styles.body}>
        {body}
      </Nork__UI_Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: GridMetrics.currentScreenWidth, alignItems: 'center', paddingTop: 72 },
  headline: { ...NorkStyles.textCenter, marginTop: Spacing.s6, marginHorizontal: GridMetrics.marginSize },
  body: { ...NorkStyles.textCenter, width: '80%', marginTop: Spacing.s3 },
});
