/*
 * Shows a modal page with the details of one timeline row: the time between its two punches, then
 * for each punch its time, photo, place, network and note. The page is open as long as a pair is
 * selected, and closing it only clears that selection in the parent. Warnings of a punch are
 * turned into texts first and then placed beside the fact they concern. Timezone, shift and the
 * sync flag come from the parent and are passed on unchanged to each punch.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { DateFormat } from '#/core/time/DateFormat';
import { Duration } from '#/core/time/Duration';
import { TimeFormatHooks } from '#/core/time/TimeFormatHooks';
import { ZonedTime } from '#/core/time/ZonedTime';
import { Remark } from '#/features/time_clock/timeline/Remark';
import type { PunchesPair } from '#/features/time_clock/timeline/TimelineItems';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import type { TimeCardPunch } from '#/graphql/fragments/time_cards.generated';
import { NorkMutation } from '#/graphql/NorkMutation';
import { PunchRecords } from '#/graphql/offline/PunchRecords';
import { t } from '#/i18n/I18n';
import { BackArrow } from '#/navigation/api/BackArrow';
import { PunchTimes } from '#/rules/PunchTimes';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_ProgressiveImage } from '#/ui/images/Nork__UI_ProgressiveImage';
import { InnerScrollView } from '#/ui/lists/InnerScrollView';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_Map } from '#/ui/map/Nork__UI_Map';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote } = Nork__UI_Text;

/** The first that applies is told. */
const timeWarnings = [
  ['EARLY_CLOCKED_IN', 'clocked_in_early'],
  ['LATE_CLOCKED_IN', 'clocked_in_late'],
  ['EARLY_FINISHED', 'clocked_out_early'],
] as const;

/**
 * Gives at most one text about the place and one about the time; either is undefined where no
 * warning fits. An OFFSITE value of 1500 reads as 1.5km.
 */
function getPunchWarnings({ warnings }: TimeCardPunch, employeeName: string) {
  const find = (wanted: string) => warnings?.find(({ type }) => type === wanted);
  const offsite = find('OFFSITE');
  const location =
    offsite &&
    t('shift_details_screen.attendance_warning.offsite', {
      employeeName,
      distance: SharedUtils.Distance.toRelativeString(offsite.value),
    });
  // flatMap goes through timeWarnings, not through the punch's warnings, so the order of that
  // table decides. With a late and an early clock-in on one punch, the early one is told, even if
  // the late one comes first in the data.
  const [time] = timeWarnings.flatMap(([type, key]) => {
    const warning = find(type);
    if (!warning) return [];
    // The value counts minutes and goes into the third place: 65 reads as 1 hour 5 minutes.
    const distance = Duration.durationToFullString(0, 0, warning.value, 0, 'hm');
    return [t(`shift_details_screen.attendance_warning.${key}`, { employeeName, distance })];
  });
  return { location, time };
}

/**
 * A kiosk is known by a mark in its photo token. Without an attachment or a token the answer is
 * false.
 */
const isFromKiosk = ({ attachment }: TimeCardPunch) => attachment?.photoToken?.includes('kiosk_') ?? false;

/**
 * Has three outcomes: the picture, a bare line saying that it is being uploaded, or nothing.
 */
function Photo({ punch }: { punch: TimeCardPunch }) {
  const { width } = useWindowDimensions();
  // A photo of blanks becomes an empty text here and counts as none.
  const photo = punch.attachment?.photo?.trim();
  const uploading = t('shift_details_screen.attendance_warning.photo_being_uploaded');
  // A photo without "http" in it is not on the web yet: it is shown all the same, with the red
  // remark under it.
  if (photo) {
    return (
      <>
        <View role="img" accessibilityLabel={t('photo')}>
          <Nork__UI_ProgressiveImage sourceUrl={photo} width={width} height={width} />
        </View>
        {!photo.includes('http') && <Remark color="red" text={uploading} />}
      </>
    );
  }
  // A token without a photo means that the picture is still to come. Kiosk punches are left out,
  // so they don't show that line.
  if (!punch.attachment?.photoToken || isFromKiosk(punch)) return null;
  return (
    <GridLayout.Row style={styles.labelRow}>
      <Body>{uploading}</Body>
    </GridLayout.Row>
  );
}

type PlaceProps = { latitude: number; longitude: number; name: string; jobSite?: FullShift['jobSite'] };

/**
 * Marks where the punch was made. With a job site, its centre and the allowed radius around it are
 * drawn too, so that the distance can be judged.
 */
function Place({ latitude, longitude, name, jobSite }: PlaceProps) {
  const radius = CurrentWorkspaceHooks.useCurrentWorkspace().settings.locationClockInRadius;
  const color = Theme.useColor('indigo');
  // Keeps the same markers and circle between renders until a value in the list below changes.
  // That is why the coordinates come in as plain numbers and not as an object made anew each time.
  const places = useMemo(() => {
    const punch = { coordinate: { latitude, longitude }, title: name };
    if (!jobSite) return { markers: [punch] };
    const center = { latitude: jobSite.geoLat, longitude: jobSite.geoLong };
    return {
      markers: [punch, { coordinate: center, title: jobSite.name, color }],
      circle: { center, radius },
    };
  }, [latitude, longitude, name, jobSite, color, radius]);
  return <Nork__UI_Map {...places} />;
}

function renderNetwork(ssid: string) {
  return (
    <View style={styles.network}>
      <Nork__UI_Icon.RoundCheckMark width={20} height={20} fill="indigo" stroke="none" />
      <Body color="secondaryLabel" style={styles.shrinking}>
        {ssid}
      </Body>
    </View>
  );
}

/**
 * The sync flag speaks for the time card as a whole, not for a single punch.
 */
type Common = { timezone: string; shift?: FullShift; syncErrorVisible: boolean };

/**
 * One punch with its proofs. The red remark needs the flag of the card and an optimistic id on
 * this very punch, so a synced punch stays unmarked beside one that is still waiting.
 */
function PunchDetail({ punch, timezone, shift, syncErrorVisible }: Common & { punch: TimeCardPunch }) {
  const formatHourMin = TimeFormatHooks.useFormatHourMin();
  // Moved into the given timezone before formatting, so that the row doesn't follow the clock of
  // the device.
  const time = ZonedTime.utcToZonedTime(punch.atTime, timezone);
  // Stands in the warning texts and as the title of the map marker; without a shift or an assignee
  // a general word takes its place.
  const name = shift?.assignee?.name ?? t('employee');
  const warnings = getPunchWarnings(punch, name);
  // Without an attachment all three are undefined, and the map and the network row drop out. The
  // coordinates are compared with null further down because 0 is a valid latitude and longitude.
  const { geoLat, geoLong, wifiSsid } = punch.attachment ?? {};
  return (
    <>
      <View style={[styles.band, { backgroundColor: Theme.useColor('gray6') }]}>
        <Footnote color="secondaryLabel" style={NorkStyles.textUppercase}>
          {PunchRecords.nameOf(punch.punchType)}
        </Footnote>
      </View>
      {syncErrorVisible && NorkMutation.isOptimisticResponse(punch.id) && (
        <Remark color="red" text={t('shift_details_screen.attendance_warning.sync_failed')} />
      )}
      <Nork__UI_InfoRow
        height={52}
        label={t('time')}
        // "AM" stays beside its time where the two don't fit into one line.
        value={DateFormat.unbroken(`${DateFormat.formatShortDate(time)} ${formatHourMin(time)}`)}
      />
      {warnings.time && <Remark color="orange" text={warnings.time} />}
      <Photo punch={punch} />
      {geoLat != null && geoLong != null && (
        <>
          <Place latitude={geoLat} longitude={geoLong} name={name} jobSite={shift?.jobSite} />
          {warnings.location && <Remark color="orange" text={warnings.location} />}
        </>
      )}
      {wifiSsid ? (
        <Nork__UI_InfoRow
          height={52}
          label={t('timeclock.wifi')}
          value={wifiSsid}
          renderValue={renderNetwork}
        />
      ) : null}
      <Nork__UI_InfoRow
        height={52}
        label={t('note')}
        value={punch.note || t(isFromKiosk(punch) ? 'shift_details_screen.from_kiosk' : 'not_set')}
      />
    </>
  );
}

type Props = Common & {
  selectedPunchesPair: PunchesPair | undefined;
  setSelectedPunchesPair: (pair: undefined) => void;
};

/** The punches of one row of the timeline, with their proofs. */
function PairDetails({ selectedPunchesPair, setSelectedPunchesPair, ...common }: Props) {
  const { label } = Theme.useColors();
  // The page keeps its content while it slides away.
  const [shown, setShown] = useState(selectedPunchesPair);
  // Setting state while rendering makes React render again at once, before the children are drawn.
  // The comparison ends this after one round, and an undefined selection is skipped, so the last
  // pair stays in place.
  if (selectedPunchesPair && selectedPunchesPair !== shown) setShown(selectedPunchesPair);
  const close = () => setSelectedPunchesPair(undefined);
  // A lone punch has no second one, and before the first selection there is neither; the duration
  // then reads "--".
  const [first, second] = shown ?? [];
  return (
    <Nork__Form_Modal.Page isVisible={selectedPunchesPair !== undefined} close={close}>
      <Nork__Form_Modal.ModalHeader
        title={t('shift_details_screen.punch_details')}
        headerStyle={styles.header}
        headerLeft={
          <Nork__UI_Button.RoundButton
            size={44}
            accessibilityLabel={t('back')}
            onPress={close}
            style={styles.back}
          >
            <BackArrow tintColor={label} />
          </Nork__UI_Button.RoundButton>
        }
        headerRight={<View style={styles.balance} />}
      />
      <InnerScrollView tabIndex={0}>
        <Nork__UI_InfoRow
          label={t('duration')}
          value={
            first && second ? Duration.secondsToShortString(PunchTimes.secondsBetween(first, second)) : '--'
          }
        />
        {shown?.map((punch) => (
          <PunchDetail key={punch.id} punch={punch} {...common} />
        ))}
      </InnerScrollView>
    </Nork__Form_Modal.Page>
  );
}

/**
 * The back button is 44 wide and pulled out by Spacing.s3, so the empty view on the right gets 44
 * - Spacing.s3. Both sides then take up equal room and the title stays in the middle.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 6, paddingBottom: 6 },
  back: { marginLeft: -Spacing.s3 },
  balance: { width: 44 - Spacing.s3 },
  band: { paddingTop: Spacing.s5, paddingBottom: Spacing.s2, paddingHorizontal: GridMetrics.marginSize },
  labelRow: { paddingVertical: Spacing.s4 },
  network: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s2, maxWidth: '100%' },
  shrinking: { flexShrink: 1 },
});

/**
 * The helpers hang on the component so that they can be reached through it, as the test of the
 * warnings does.
 */
export const PunchesPairDetails = Object.assign(PairDetails, { PunchDetail, getPunchWarnings });
