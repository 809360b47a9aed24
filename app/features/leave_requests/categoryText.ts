import type { LeaveRequest } from '#/graphql/Fragments';
import { t } from '#/i18n/I18n';

/** "Vacation • Paid" */
export const categoryText = ({ leaveCategory, paid }: Pick<LeaveRequest, 'leaveCategory' | 'paid'>) =>
  `${leaveCategory.name} • ${t(paid ? 'paid' : 'unpaid')}`;
