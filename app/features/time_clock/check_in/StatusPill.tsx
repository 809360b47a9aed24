/*
 * Shows a short message near the foot of a proof view, with an icon and perhaps an action.
 * Loading, Permission and OfReading all end in Pill, which decides from onPress alone whether it
 * can be tapped. OfReading picks the message from the kind of a reading that isn't available, and
 * its caller supplies the texts and the way to read again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { permissions } from '#/platform/permissions';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { black, white } = Theme.Palette.light;

type Props = { text: string; icon?: ReactNode; onPress?: () => void; bottom?: number };

function Pill({ text, icon, onPress, bottom = Spacing.s6 }: Props) {
  const content = (
    <>
      <Nork__UI_Text.SubHead color="white" style={styles.text}>
        {text}
      </Nork__UI_Text.SubHead>
      {icon}
    </>
  );
  // Android's screen reader announces a changed text here once it has finished speaking. Without
  // onPress the pill is a plain View, so it doesn't pose as a button.
  return (
    <View accessibilityLiveRegion="polite" style={[styles.place, { bottom }]}>
      {onPress ? (
        <Nork__UI_TouchableContainer onPress={onPress} style={styles.pill}>
          {content}
        </Nork__UI_TouchableContainer>
      ) : (
        <View style={styles.pill}>{content}</View>
      )}
    </View>
  );
}

function Loading({ text }: { text: string }) {
  return <Pill text={text} icon={<Nork__UI_LoadingSpinner color={white} />} />;
}

/**
 * The press handler returns nothing, so a failure to open the settings is caught here and
 * reported; otherwise it would be an unhandled rejection.
 */
function Permission({ text }: { text: string }) {
  return (
    <Pill
      text={text}
      icon={<Nork__UI_Icon.RightArrowIcon width={16} height={14} fill={white} stroke={white} />}
      onPress={() => void permissions.openSettings().catch(crashReports.report)}
    />
  );
}

type ReadingProps = {
  kind: 'NotReady' | 'PermissionDenied' | 'NotAvailable';
  loadingText: string;
  notAvailableText: string;
  refetch: () => void;
};

/** Why there is no position or no network. */
function OfReading({ kind, loadingText, notAvailableText, refetch }: ReadingProps) {
  if (kind === 'NotReady') return <Loading text={loadingText} />;
  if (kind === 'PermissionDenied')
    return <Permission text={t('timeclock.via_location.enable_location_access')} />;
  // What is left is 'NotAvailable', the one case where reading again may help, so the whole pill
  // becomes the button for it.
  const icon = <Nork__UI_Icon.Refresh width={18} height={18} fill="white" stroke="none" />;
  return <Pill text={notAvailableText} icon={icon} onPress={refetch} />;
}

/**
 * The place spans the full width, and 'box-none' lets touches beside the pill through to the view
 * behind. A radius of 22 is half the least height of 44, which makes the ends round; a long text
 * shrinks and wraps beside its icon.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: Spacing.s4,
    right: Spacing.s4,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.s2,
    minHeight: 44,
    maxWidth: '100%',
    paddingHorizontal: Spacing.s4,
    paddingVertical: Spacing.s2,
    borderRadius: 22,
    backgroundColor: ColorTools.withAlpha(black, 0.7),
  },
  text: { flexShrink: 1, textAlign: 'center' },
});

/** Near the foot of a proof view: what it waits for, or what is in the way. */
export const StatusPill = Object.assign(Pill, { Loading, Permission, OfReading });
