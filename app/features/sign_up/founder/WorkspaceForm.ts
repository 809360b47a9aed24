import { personChecks } from '#/features/sign_up/personChecks';
import { Form } from '#/form/engine/Form';
import type { WorkspaceSize } from '#/graphql/schema.generated';

export type WorkspaceInfo = { name: string; size: WorkspaceSize };

export const WorkspaceForm = Form.Make<WorkspaceInfo>()({ name: personChecks.name, size: undefined });
