/*
 * Adds a row to a shift's page that counts the notes on its client and leads to them. `Entry`
 * decides from the shift whether there is a row, and `Content` loads the count and draws it.
 */
import { ClientCommentsNorkQuery } from '#/features/shifts/ClientCommentsOperations';
import { DetailRow } from '#/features/shifts/details/DetailRow';
import type { FullShift } from '#/graphql/fragments/shifts.generated';
import { isAwaited } from '#/graphql/isAwaited';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

function Content({ client: { id: clientId } }: { client: { id: string } }) {
  // The query lives here and not in `Entry`, because a hook can't stand behind a condition. A
  // shift without a client, or a person without the right, thus never asks for comments.
  const query = ClientCommentsNorkQuery.use({ clientId });
  return (
    <DetailRow
      line="below"
      icon={<Nork__UI_Icon.PencilSquare width={24} height={24} fill="tertiaryLabel" stroke="none" />}
      value={
        isAwaited(query) ? (
          <Nork__UI_LoadingSpinner />
        ) : (
          <Nork__UI_Text.Body color="secondaryLabel">
            {query.result.data?.comments.totalCount}
          </Nork__UI_Text.Body>
        )
      }
      onPress={() => navigate('CLIENT_DETAILS_SCREEN', { clientId })}
    >
      <Nork__UI_Text.Body>{t('client_details_screen.title')}</Nork__UI_Text.Body>
    </DetailRow>
  );
}

function Entry({ shift }: { shift: FullShift }) {
  const can = PolicyHooks.useNorkShiftPolicy(shift);
  return shift.client && can('addClientNotes') ? <Content client={shift.client} /> : null;
}

/**
 * `Content` is also reachable by itself, for a place that has a client but no shift. The policy
 * check is then up to that place.
 */
export const ClientNotes = Object.assign(Entry, { Content });
