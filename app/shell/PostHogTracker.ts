/*
 * Mirrors the session into the analytics client through effects and renders nothing. A user or
 * workspace without an id counts as absent and is not reported.
 */
import { useEffect } from 'react';
import { UpdateHooks } from '#/core/UpdateHooks';
import { postHog } from '#/platform/postHog';
import { CurrentUserHooks } from '#/session/CurrentUserHooks';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** Tells the product analytics who uses the application, and when they no longer do. */
export function PostHogTracker() {
  const client = postHog.useClient();
  const user = CurrentUserHooks.useCurrentUser();
  const workspace = CurrentWorkspaceHooks.useCurrentWorkspace();

  // Depends on the id alone, so a changed name or role doesn't lead to a reset.
  UpdateHooks.useDidUpdateEffect1(() => {
    if (!user.id) client?.reset();
  }, [user.id]);

  useEffect(() => {
    if (!workspace.id) return;
    const { id, name, size, industry, timezone, createdAt } = workspace;
    client?.group('workspace', id, { name, size, industry, timezone, createdAt: createdAt.toISOString() });
  }, [client, workspace]);

  useEffect(() => {
    if (!user.id) return;
    const { id, email, name, roles } = user;
    // The roles become one text, in their order and with repeats: two Owner roles give
    // 'Owner|Owner'.
    client?.identify(id, { email, name, roles: roles.map((role) => role.name).join('|') });
  }, [client, user]);

  return null;
}
