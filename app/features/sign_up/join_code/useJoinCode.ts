import { useState } from 'react';
import { useTapGuard } from '#/core/useTapGuard';
import { JoinCodeHooks } from '#/features/sign_up/join_code/JoinCodeHooks';
import { JoinCodeOperations } from '#/features/sign_up/join_code/JoinCodeOperations';

type Switches = { enabled: boolean; requireApproval: boolean };

/** The join code and its two switches. They say what the code says, except while a change is on its way. */
export function useJoinCode() {
  const query = JoinCodeOperations.JoinCodeNorkQuery.use({});
  const [create, creating] = JoinCodeHooks.useCreateJoinCode();
  const [destroy, destroying] = JoinCodeHooks.useDestroyJoinCode();
  const [update] = JoinCodeOperations.UpdateJoinCodeNorkMutation.use();
  const [wanted, setWanted] = useState<Switches>();
  const guard = useTapGuard();
  const joinCode = query.item;

  async function change(switches: Switches, send: () => Promise<void>) {
    if (!guard.take()) return;
    setWanted(switches);
    await send();
    guard.release();
    setWanted(undefined);
  }

  // The change may have been made and only its answer lost, or the code replaced on another phone.
  const reload = () => void query.refetch();
  const outcomes = { onError: reload, onFailure: reload };

  function setEnabled(enabled: boolean) {
    const switches = { enabled, requireApproval: false };
    if (enabled) {
      void change(switches, () => create({ variables: { input: { requireApproval: false } }, ...outcomes }));
    } else if (joinCode) {
      void change(switches, () =>
        destroy({ variables: { input: { joinCodeId: joinCode.id } }, ...outcomes }),
      );
    }
  }

  function setRequireApproval(requireApproval: boolean) {
    if (!joinCode) return;
    const input = { joinCodeId: joinCode.id, requireApproval };
    void change({ enabled: true, requireApproval }, () => update({ variables: { input }, ...outcomes }));
  }

  return {
    query,
    joinCode,
    ...(wanted ?? { enabled: !!joinCode, requireApproval: joinCode?.requireApproval ?? false }),
    setEnabled,
    setRequireApproval,
    /** Nobody knows yet which code there is. */
    isCodePending: query.initialLoading || creating || destroying,
    isLocked: query.initialLoading || wanted !== undefined,
  };
}
