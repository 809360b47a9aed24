import { useTapGuard } from '#/core/useTapGuard';
import { WorkspaceOperations } from '#/features/company/WorkspaceOperations';
import type { Workspace } from '#/graphql/fragments/workspace.generated';
import type { UpdateWorkspaceInput } from '#/graphql/schema.generated';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** Saves an owner's answers on the current workspace. A second press while they are on their way sends nothing. */
export function useSaveAnswers() {
  const { id: workspaceId } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const [updateWorkspace, loading] = WorkspaceOperations.useUpdateWorkspace();
  const guard = useTapGuard();

  async function save(
    answers: Pick<UpdateWorkspaceInput, 'metadata' | 'size' | 'industry'>,
    onSaved: (workspace: Workspace | undefined) => void,
  ) {
    if (!guard.take()) return;
    await updateWorkspace({ input: { workspaceId, ...answers } }, undefined, onSaved);
    guard.release();
  }
  return [save, loading] as const;
}
