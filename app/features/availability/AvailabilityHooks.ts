import { useApolloClient } from '@apollo/client/react';
import { FlashMessage } from '#/core/FlashMessage';
import { useTapGuard } from '#/core/useTapGuard';
import {
  CreateAvailabilityNorkMutation,
  DestroyAvailabilityNorkMutation,
  UpdateAvailabilityNorkMutation,
} from '#/features/availability/AvailabilityOperations';
import { CachedList } from '#/graphql/cache/CachedList';
import type { RecurrenceEditType } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';

/** Only the server knows the occurrences of a series, so a change reloads the entries of every screen. */
function useReload() {
  const client = useApolloClient();
  return () => void CachedList.reload(client, 'availabilities');
}

const useCreateAvailability = () => CreateAvailabilityNorkMutation.use({ update: useReload() });
const useUpdateAvailability = () => UpdateAvailabilityNorkMutation.use({ update: useReload() });

type Deletion = { scope?: RecurrenceEditType; onDeleted?: () => void; onKept: () => void };

/** Deletes an entry and says so. A second call is ignored unless the first was refused or has failed. */
function useDestroyAvailability(availabilityId: string) {
  const [mutate, destroying] = DestroyAvailabilityNorkMutation.use({ update: useReload() });
  const guard = useTapGuard();

  function destroy({ scope, onDeleted, onKept }: Deletion) {
    if (!guard.take()) return;
    const release = () => {
      guard.release();
      onKept();
    };
    void mutate({
      variables: { input: { availabilityId, recurrenceEditType: scope } },
      onCompleted() {
        FlashMessage.showSuccessMessage('deleted', 1, t('my_availability_screen.preference'));
        onDeleted?.();
      },
      onError: release,
      onFailure: release,
    });
  }
  return [destroy, destroying] as const;
}

export const AvailabilityHooks = { useCreateAvailability, useUpdateAvailability, useDestroyAvailability };
