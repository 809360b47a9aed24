import type { FullRole } from '#/graphql/fragments/abilities.generated';
import { t } from '#/i18n/I18n';

const codes = ['owner', 'schedule_manager', 'payroll_admin', 'employee', 'contractor'] as const;

/** What a role is called, and what it allows. One that this version doesn't know keeps the server's English words. */
export function roleTexts({ code, name, description }: FullRole): {
  title: string;
  description?: string | null;
} {
  const known = codes.find((each) => each === code.toLowerCase());
  if (!known) return { title: name, description };
  return { title: t(`access_roles.${known}.name`), description: t(`access_roles.${known}.description`) };
}
