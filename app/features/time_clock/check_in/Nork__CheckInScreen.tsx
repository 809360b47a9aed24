/*
 * Takes a proof of presence, if the workspace asks for one, and sends a punch when the worker
 * slides. The panel of the chosen method reports its proof or the camera's status upwards, and
 * together with the policy that enables the slide. A slide runs handleVerify, which takes a
 * picture first where the method is a selfie, and then sendPunch. A punch that is made ends in
 * closeCheckInScreen; a failed one puts the slide back for another try. The screen for a disabled
 * feature shares only the header and the dismissal rule.
 */
import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlashMessage } from '#/core/FlashMessage';
import { Nork__CheckInScreen_CameraCheckin } from '#/features/time_clock/check_in/Nork__CheckInScreen_CameraCheckin';
import { Nork__CheckInScreen_LocationCheckin } from '#/features/time_clock/check_in/Nork__CheckInScreen_LocationCheckin';
import { Nork__CheckInScreen_Overlay } from '#/features/time_clock/check_in/Nork__CheckInScreen_Overlay';
import { Nork__CheckInScreen_WifiCheckin } from '#/features/time_clock/check_in/Nork__CheckInScreen_WifiCheckin';
import { Slides } from '#/features/time_clock/check_in/Slides';
import { useClockInMethods } from '#/features/time_clock/check_in/useClockInMethods';
import { useIsDueElsewhere } from '#/features/time_clock/check_in/useIsDueElsewhere';
import { Veil } from '#/features/time_clock/check_in/Veil';
import type { VerifyData } from '#/features/time_clock/check_in/VerifyData';
import { useSendPunch } from '#/features/time_clock/useSendPunch';
import { TextInput } from '#/form/fields/TextInput';
import { CacheRecords } from '#/graphql/cache/CacheRecords';
import { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { PunchRecords } from '#/graphql/offline/PunchRecords';
import { TimeCardSyncHooks } from '#/graphql/offline/TimeCardSyncHooks';
import type { TimeCardPunchAttachmentInput } from '#/graphql/schema.generated';
import { useEndOverKeyboard } from '#/hooks/useEndOverKeyboard';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useLeaveGuard } from '#/navigation/api/useLeaveGuard';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { crashReports } from '#/platform/crashReports';
import type { CameraHandle, CameraStatus } from '#/platform/LiveCamera';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { SegmentedControl } from '#/ui/controls/SegmentedControl';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** A clock-out this close to the shift's end is taken for the end of work. */
const nearEnd = 15 * 60_000;
/** A camera that takes longer has hung. */
const longestCapture = 15_000;
/**
 * Room kept below the top inset when there is no proof panel, so that the note does not start
 * under the absolutely placed back button.
 */
const headerHeight = 56;

/**
 * The white arrow needs the dark strip behind it, so the two go together; without the overlay the
 * arrow takes the label colour. Both callers render this after their content, which keeps it on
 * top.
 */
function Header({ overlay = true }: { overlay?: boolean }) {
  const color = Theme.useColor(overlay ? 'white' : 'label');
  return (
    <>
      {overlay && <Nork__CheckInScreen_Overlay />}
      <View style={[styles.back, { top: useSafeAreaInsets().top + Spacing.s2 }]}>
        <Nork__UI_Button.RoundButton size={44} accessibilityLabel={t('back')} onPress={navigate.back}>
          <Nork__UI_Icon.LeftArrowIcon width={22} height={18} fill={color} stroke={color} />
        </Nork__UI_Button.RoundButton>
      </View>
    </>
  );
}

/** However the screen is left without a punch, a card that was made for this visit goes with it. */
function useDismissal(hasPunch: boolean) {
  const { timeCard, destroyTimeCardOnDismiss } = useRouteParams<'CHECK_IN_SCREEN'>();
  const [destroyTimeCard] = TimeCardSyncHooks.useDestroyTimeCard();
  // The guard is used for its onDiscard and for the leave function it returns, not to ask a
  // question, hence the false condition and the empty message.
  return useLeaveGuard({
    when: false,
    message: '',
    onDiscard() {
      // A card that existed before this visit is left alone, and the screen closes in the ordinary
      // way.
      if (!destroyTimeCardOnDismiss) return;
      // Nobody is waiting on this screen for the answer any more, so the request is not awaited
      // and its errors are not shown.
      if (!hasPunch)
        void destroyTimeCard({ variables: { input: { timeCardId: timeCard.id } }, showErrors: false });
      // Goes past the new-card screen, which is still in the stack below this one.
      navigate('MAIN_STACK');
    },
  });
}

function MobileAttendanceDisabled() {
  // Called for its effect alone: a card made for this visit must go here too, and no punch can be
  // sent from this view.
  useDismissal(false);
  return (
    <>
      <Nork__UI_FeatureDisabled />
      <Header overlay={false} />
    </>
  );
}

function takeSelfie(camera: CameraHandle | null): Promise<string> {
  // A promise settles once, so a picture that arrives after the time limit is ignored, and so is a
  // timeout after a picture. Clearing the timer keeps it from running on after an answer.
  return new Promise((resolve, reject) => {
    // Rejecting here sends a missing camera down the same path as a failed picture.
    if (!camera) return reject(new Error('There is no camera'));
    const timer = setTimeout(() => reject(new Error('The camera did not answer')), longestCapture);
    camera
      .takePicture({ quality: 0.5 })
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

/**
 * Without a proof the attachment is an empty object. What is not a location is taken for Wi-Fi, so
 * a new kind of proof needs its own branch here.
 */
function toAttachment(proof: VerifyData | undefined): TimeCardPunchAttachmentInput {
  if (proof?.kind === 'location') return { geoLat: proof.geoLat, geoLong: proof.geoLong };
  return proof ? { wifiSsid: proof.ssid, wifiBssid: proof.bssid } : {};
}

/**
 * The slide and the veil's text are chosen together, so that both name the same act. The veil
 * holds a translation key, not the text.
 */
const looks = {
  in: { Slide: Slides.SlideToClockIn, veil: 'timeclock.clocking_in' },
  out: { Slide: Slides.SlideToClockOut, veil: 'timeclock.clocking_out' },
  finish: { Slide: Slides.SlideToFinish, veil: 'timeclock.finishing' },
} as const;

function CheckInContent() {
  const { shift, finish, destroyTimeCardOnDismiss, ...params } = useRouteParams<'CHECK_IN_SCREEN'>();
  // The route's card is only the starting point. A refused punch can replace it with a newer one
  // from the cache, which may turn a clock-in into a clock-out.
  const [timeCard, setTimeCard] = useState(params.timeCard);
  const { cache } = useApolloClient();
  const can = PolicyHooks.useNorkTimeCardPolicy(timeCard);
  const isClockingOut = timeCard.state === 'CLOCKED_IN';
  // Being due elsewhere matters only for a clock-out; a clock-in still needs its proof of place.
  const canProvePlace = !(useIsDueElsewhere(shift) && isClockingOut);
  // Without proof of place only the selfie is left. If that is not asked for either, the list is
  // empty and the policy alone decides.
  const methods = useClockInMethods(shift).filter(({ key }) => canProvePlace || key === 'selfie');
  const [methodIndex, setMethodIndex] = useState(0);
  // Shared by the location and Wi-Fi panels. Each takes its proof back when it unmounts, so
  // changing tabs does not carry one over.
  const [verifyData, setVerifyData] = useState<VerifyData>();
  const [cameraStatus, setCameraStatus] = useState<CameraStatus>('PENDING_AUTHORIZATION');
  const [comment, setComment] = useState('');
  UnsavedInput.useHold(comment !== '');
  const [isTakingPicture, setTakingPicture] = useState(false);
  // A new key mounts a fresh slide, which brings it back to its start.
  const [slideKey, setSlideKey] = useState(0);
  const camera = useRef<CameraHandle>(null);
  const scrollView = useEndOverKeyboard(250);
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  // The function is declared further down and hoisted. It uses leave, which is set on the next
  // line, so it must not be called during this render.
  const { send, sending, isDone, isOverdue, goOn } = useSendPunch(closeCheckInScreen);
  // A punch on its way already counts as one: leaving now must not destroy the card it belongs to.
  const leave = useDismissal(sending);

  const method = methods[methodIndex];
  // For a selfie the camera's status stands in for the proof, as the picture is taken only after
  // the slide. A refused permission, unlike a broken camera, keeps the slide disabled. For the
  // other methods the proof must be of the chosen kind.
  const hasProof =
    method?.key === 'selfie'
      ? // A broken camera keeps nobody from work.
        cameraStatus === 'READY' || cameraStatus === 'NOT_AVAILABLE'
      : method && verifyData?.kind === method.key;
  const isEnabled = can(isClockingOut ? 'clockOut' : 'clockIn') && (methods.length === 0 || hasProof);
  const { Slide, veil } = looks[isClockingOut ? (finish ? 'finish' : 'out') : 'in'];

  function closeCheckInScreen() {
    // With an end at 17:00, a clock-out at 16:45 counts as the end of work and one at 16:44 does
    // not. Without a shift only the finish parameter can say so. The finish screen replaces this
    // one, so going back from it does not lead here.
    const isWorkOver = finish || (shift && isClockingOut && Date.now() >= +shift.endTime - nearEnd);
    // What has opened over this screen meanwhile stays in front.
    if (!isFocused) leave();
    else if (isWorkOver) leave(() => navigate.replace('FINISH_TIME_CARD_SCREEN', { id: timeCard.id }));
    else if (destroyTimeCardOnDismiss) leave(() => navigate('MAIN_STACK'));
    else leave();
  }

  // Runs after a failed punch. Where no camera is mounted there is no preview to resume.
  function reset() {
    setSlideKey((key) => key + 1);
    camera.current?.resumePreview();
  }

  async function sendPunch(photoKey?: string) {
    // Taken once, because the same string is both the punch's time and the token of its photo; two
    // readings of the clock could differ.
    const atTime = GraphQLScalars.ISO8601DateTime.serialize(new Date());
    // A note of nothing but spaces is trimmed to an empty string and then left out. With a photo
    // the token is the whole attachment.
    const punch = {
      timeCardId: timeCard.id,
      atTime,
      punchType: isClockingOut ? 'CLOCK_OUT' : 'CLOCK_IN',
      note: comment.trim() || undefined,
      attachment: photoKey ? { photoToken: atTime } : toAttachment(verifyData),
    } as const;
    const isMade = await send({
      photoKey,
      punch,
      showErrors: false,
      // The refusal is described from the punch that was sent, before the card is replaced. If the
      // cache no longer has the card, the old one stays.
      onError(errors) {
        const refusal = PunchRecords.describeRefusal(cache, punch);
        FlashMessage.showErrorMessage(FlashMessage.getErrorText(errors[0], refusal));
        // Another phone may have punched meanwhile.
        setTimeCard((before) => CacheRecords.readFragment(cache, FullTimeCard, before.id) ?? before);
      },
    });
    // Only a failure needs this, since a punch that was made closes the screen.
    if (!isMade) reset();
  }

  function handleVerify() {
    if (method?.key !== 'selfie') return void sendPunch();
    // Shows the veil during the capture, before there is a punch to wait for.
    setTakingPicture(true);
    takeSelfie(cameraStatus === 'READY' ? camera.current : null).then(
      (photoKey) => {
        // Sending starts before the picture flag is cleared, so that the veil can pass from one
        // reason to the other without a gap.
        void sendPunch(photoKey);
        setTakingPicture(false);
      },
      (error) => {
        // A failed picture does not cost the worker the punch: the error is reported, the punch
        // goes out without a photo, and the warning says so.
        crashReports.report(error);
        void sendPunch();
        setTakingPicture(false);
        FlashMessage.showCustomMessage({
          type: 'warning',
          // Long enough to be read after the screen has closed.
          duration: 6000,
          message: t('warning'),
          description: t('timeclock.sent_without_photo'),
        });
      },
    );
  }

  // One panel is mounted at a time, chosen by the method's key, so the camera or a reading belongs
  // to the open tab only. The header, the slide and the veil come after the scroll view and stay
  // put while it scrolls.
  return (
    <>
      <KeyboardScrollView ref={scrollView} style={NorkStyles.flex} contentContainerStyle={styles.content}>
        <View style={methods.length > 0 ? styles.proof : { height: top + headerHeight }}>
          {method?.key === 'selfie' && (
            <Nork__CheckInScreen_CameraCheckin ref={camera} setCameraStatus={setCameraStatus} />
          )}
          {method?.key === 'location' && (
            <Nork__CheckInScreen_LocationCheckin
              location={shift?.jobSite ?? undefined}
              setVerifyData={setVerifyData}
            />
          )}
          {method?.key === 'wifi' && (
            <Nork__CheckInScreen_WifiCheckin
              configuredWifi={method.configuredWifi}
              setVerifyData={setVerifyData}
            />
          )}
        </View>
        {methods.length > 1 && (
          <View style={styles.tabs}>
            <SegmentedControl.NorkSegmentedControl
              values={methods.map(({ name }) => name)}
              selectedIndex={methodIndex}
              onIndexChange={setMethodIndex}
            />
          </View>
        )}
        <TextInput
          multiline
          placeholder={t('timeclock.comment_placeholder')}
          value={comment}
          onChangeText={setComment}
          containerStyle={styles.note}
        />
      </KeyboardScrollView>
      <Header overlay={methods.length > 0} />
      <Slide key={slideKey} onVerify={handleVerify} disabled={!isEnabled} />
      <Nork__UI_KeyboardAccessoryNavigation />
      <Veil
        isShown={isTakingPicture || (sending && !isDone)}
        text={t(veil)}
        isOverdue={isOverdue}
        onLeave={goOn}
      />
    </>
  );
}

/** Records one punch with its proof: a clock-in, or a clock-out, which also starts a break. */
export function Nork__CheckInScreen() {
  // Any answer other than ENABLED shows the notice. The two views are separate components, so the
  // hooks of the check-in run only where the feature is on.
  const isEnabled = CurrentWorkspaceHooks.useFeatureEnabled('TIME_ATTENDANCE') === 'ENABLED';
  return <View style={NorkStyles.flex}>{isEnabled ? <CheckInContent /> : <MobileAttendanceDisabled />}</View>;
}

/**
 * The proof is a square as wide as the screen, and the note grows into the height that is left.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', left: Spacing.s2 },
  content: { flexGrow: 1 },
  proof: { width: '100%', aspectRatio: 1, overflow: 'hidden' },
  tabs: { paddingTop: Spacing.s3, paddingHorizontal: GridMetrics.marginSize },
  note: { flexGrow: 1, alignItems: 'flex-start' },
});
