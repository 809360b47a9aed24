/*
 * Defines a form over WorkspaceInfo that checks the name and gives size no check.
 */
import type { WorkspaceInfo } from '#/core/store/SessionSlice';
import { personChecks } from '#/features/sign_up/personChecks';
import { Form } from '#/form/engine/Form';

export const WorkspaceForm = Form.Make<WorkspaceInfo>()({ name: personChecks.name, size: undefined });
