/*
 * Stacks the text lines of a job site's row in a fragment, so the layout around them is the
 * parent's to decide. JobSiteSummary fills in substitutes for absent values and hands each short
 * text to Fact, which pairs it with an icon.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Body, Footnote } = Nork__UI_Text;

type FactProps = {
  icon: 'WifiIcon' | 'ExclamationMarkBubbleIcon' | 'DollarSignCircle';
  size?: number;
  text: string;
};

/**
 * Returns a fragment, so icon and text become direct children of the view around it. That view
 * must lay out in a row: the text's flexShrink then lets a long text give way while the icon keeps
 * its width.
 */
function Fact({ icon, size = 15, text }: FactProps) {
  const Icon = Nork__UI_Icon[icon];
  return (
    <>
      <View>
        <Icon width={size} height={size} fill="secondaryLabel" stroke="none" />
      </View>
      <Footnote color="secondaryLabel" numberOfLines={1} style={styles.fact}>
        {text}
      </Footnote>
    </>
  );
}

type Props = { jobSite: JobSite; payRate?: string; nameLines?: number };

/** The texts of a job site's row: name, address, a line with its network and note, and perhaps its pay rate. */
export function JobSiteSummary({ jobSite: { name, address, wifiSsid, note }, payRate, nameLines }: Props) {
  // A network or note that is null or empty reads as not set, but payRate is compared with
  // undefined alone, so an empty string still draws its line. Without nameLines the name wraps
  // freely.
  return (
    <>
      <Body numberOfLines={nameLines}>{name}</Body>
      <Footnote color="secondaryLabel" numberOfLines={2} style={styles.address}>
        {address}
      </Footnote>
      <View style={styles.facts}>
        <Fact icon="WifiIcon" size={18} text={wifiSsid || t('not_set')} />
        <View style={styles.dot}>
          <Body color="secondaryLabel">•</Body>
        </View>
        <Fact
          icon="ExclamationMarkBubbleIcon"
          text={note ? SharedUtils.StringEx.truncate(note, 16) : t('not_set')}
        />
      </View>
      {payRate !== undefined && (
        <View style={styles.payRate}>
          <Fact icon="DollarSignCircle" size={18} text={payRate} />
        </View>
      )}
    </>
  );
}

/**
 * The fixed height keeps the line of facts equally tall for its icons of 18 and 15.
 */
const styles = StyleSheet.create({
  address: { marginTop: Spacing.s1 },
  facts: { flexDirection: 'row', alignItems: 'center', height: 24, marginTop: Spacing.s1 },
  payRate: { flexDirection: 'row', alignItems: 'center' },
  fact: { flexShrink: 1, marginLeft: Spacing.s1 },
  dot: { width: Spacing.s5, alignItems: 'center' },
});
