/*
 * Renders the claim requests for a shift as a table section and lets the viewer act on those still
 * pending. The list is ordered by state, each row shows the requester, and the end of the row
 * shows either a state label or round decision buttons, depending on the request's state and the
 * viewer's rights. A button press goes through a confirmation before its mutation runs, and a
 * message reports success. No state is kept here: the rows show whatever requests the props carry.
 */
import { StyleSheet, View } from 'react-native';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import {
  ApproveShiftClaimRequestNorkMutation,
  CancelShiftClaimRequestNorkMutation,
  RejectShiftClaimRequestNorkMutation,
} from '#/features/shifts/ShiftOperations';
import type { ShiftClaimRequest } from '#/graphql/fragments/shifts.generated';
import { t } from '#/i18n/I18n';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Used both for the avatar and for the separator's left margin, so the separators start where the
 * names do.
 */
const avatarSize = 40;
const texts = 'shift_details_screen.claim_details';

/**
 * The keys double as parts of translation keys and as indexes into the mutations, so renaming one
 * means changing those too. The color names must exist in the palette and the icon names on
 * Nork__UI_Icon; "as const" keeps them literal so that both lookups type-check.
 */
const decisions = {
  cancel: {
    label: 'withdraw',
    confirmText: 'confirm',
    color: 'secondaryLabel',
    icon: 'ArrowUturnBackwardIcon',
  },
  reject: { label: 'reject', confirmText: 'reject', color: 'red', icon: 'XIcon' },
  approve: { label: 'approve', confirmText: 'approve', color: 'indigo', icon: 'Checkmark' },
} as const;
type Decision = keyof typeof decisions;

/**
 * Each button reads its own mutation's loading flag for its spinner, while a press consults the
 * flags of all three.
 */
function Decisions({ requestId, offered }: { requestId: string; offered: Decision[] }) {
  const palette = Theme.useColors();
  const confirm = DeviceHooks.useConfirmation();
  const mutations = {
    cancel: CancelShiftClaimRequestNorkMutation.use(),
    reject: RejectShiftClaimRequestNorkMutation.use(),
    approve: ApproveShiftClaimRequestNorkMutation.use(),
  };

  function ask(decision: Decision) {
    // One request can take only one decision at a time: while a rejection is in flight, pressing
    // approve does nothing, although only the reject button shows a spinner.
    if (Object.values(mutations).some(([, loading]) => loading)) return;
    const [decide] = mutations[decision];
    // The message key is built from the decision, so "reject" reads
    // reject_shift_claim_request_confirmation. Approving keeps the default button style, whereas
    // withdrawing and rejecting are marked destructive.
    confirm({
      message: t(`${texts}.${decision}_shift_claim_request_confirmation`),
      confirmText: t(decisions[decision].confirmText),
      confirmStyle: decision === 'approve' ? undefined : 'destructive',
      onConfirm: () =>
        decide({
          variables: { input: { shiftClaimRequestId: requestId } },
          onCompleted: () =>
            FlashMessage.showCustomMessage({
              description: t(`${texts}.${decision}_shift_claim_request_success`),
            }),
        }),
    });
  }

  return (
    <View style={styles.buttons}>
      {offered.map((decision) => {
        const { label, color, icon } = decisions[decision];
        const Icon = Nork__UI_Icon[icon];
        return (
          <Nork__UI_Button.RoundButton
            key={decision}
            size={44}
            style={{ backgroundColor: palette.quaternarySystemFill }}
            accessibilityLabel={t(label)}
            loading={mutations[decision][1]}
            loadingColor={palette[color]}
            onPress={() => ask(decision)}
          >
            <Icon width={16} height={16} fill={color} stroke="none" />
          </Nork__UI_Button.RoundButton>
        );
      })}
    </View>
  );
}

type ItemProps = { shiftClaimRequest: ShiftClaimRequest };

/**
 * All hooks run before the first return, because React needs the same hook order when a request
 * moves from pending to a final state.
 */
function Outcome({ shiftClaimRequest: { id, state, requester } }: ItemProps) {
  const orange = Theme.useColor('orange');
  const isManager = PolicyHooks.useNorkGeneralPolicy()('Shift_Manage');
  const isRequester = CurrentUserHooks.useCurrentUser().id === requester.id;
  if (['APPROVED', 'REJECTED', 'CANCELED'].includes(state))
    return <Nork__UI_Label.ShiftRequestStateLabel state={state} />;
  // A state that is neither final nor PENDING shows nothing at the end of the row.
  if (state !== 'PENDING') return null;
  // Withdrawing belongs to the requester, the other two to managers. A manager who made the
  // request gets all three buttons, any other manager gets reject and approve, and a requester
  // without that right gets only cancel.
  const offered = (['cancel', 'reject', 'approve'] as const).filter((decision) =>
    decision === 'cancel' ? isRequester : isManager,
  );
  // Left here are viewers who neither manage shifts nor made the request.
  if (offered.length === 0) return <Nork__UI_Label text={t('awaiting_approval')} color={orange} />;
  return <Decisions requestId={id} offered={offered} />;
}

function ShiftClaimRequestItem({ shiftClaimRequest }: ItemProps) {
  const { name, avatarUrl } = shiftClaimRequest.requester;
  return (
    <GridLayout.Row style={styles.row}>
      <Nork__UI_AvatarCircle size={avatarSize} imageUrl={avatarUrl} name={name} />
      <Nork__UI_Text.Body numberOfLines={2} style={NorkStyles.flex}>
        {name}
      </Nork__UI_Text.Body>
      <Outcome shiftClaimRequest={shiftClaimRequest} />
    </GridLayout.Row>
  );
}

/**
 * Lower ranks come first: states PENDING, REJECTED, APPROVED rank 2, 1, 0 and are shown as
 * APPROVED, REJECTED, PENDING. Canceled requests share rank 2 with pending ones, and since the
 * sort is stable, equal ranks keep the order they arrived in. The caller spreads the list into a
 * new array first, because sort works in place and the prop is readonly.
 */
const rank = ({ state }: ShiftClaimRequest) => (state === 'APPROVED' ? 0 : state === 'REJECTED' ? 1 : 2);

type Props = { shiftClaimRequests: readonly ShiftClaimRequest[] };

/** Who has asked for an open shift, and where each request stands. */
function ClaimDetails({ shiftClaimRequests }: Props) {
  const { systemGroupedBackground, systemBackground } = Theme.useColors();
  if (shiftClaimRequests.length === 0) return null;
  return (
    <>
      <View style={[styles.band, { backgroundColor: systemGroupedBackground }]} />
      <Nork__UI_Text.Title3 accessibilityRole="header" style={styles.title}>
        {t(`${texts}.headline`)}
      </Nork__UI_Text.Title3>
      <Nork__UI_TableView.Section
        showHeaderSeparator={false}
        showFooterSeparator={false}
        separatorMarginLeft={GridMetrics.marginSize + avatarSize + Spacing.s3}
        containerStyle={{ backgroundColor: systemBackground }}
      >
        {[...shiftClaimRequests]
          .sort((a, b) => rank(a) - rank(b))
          .map((request) => (
            <ShiftClaimRequestItem key={request.id} shiftClaimRequest={request} />
          ))}
      </Nork__UI_TableView.Section>
    </>
  );
}

const styles = StyleSheet.create({
  band: { height: 44 },
  title: { marginHorizontal: GridMetrics.marginSize, marginTop: Spacing.s4, marginBottom: Spacing.s2 },
  row: { minHeight: 64, alignItems: 'center', gap: Spacing.s3 },
  buttons: { flexDirection: 'row', gap: Spacing.s1 },
});

/**
 * Attaches the row to the exported component, so that it can also be rendered without the section
 * around it.
 */
export const Nork__ShiftDetailsScreen_ClaimDetails = Object.assign(ClaimDetails, { ShiftClaimRequestItem });
