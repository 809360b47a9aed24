/*
 * Lists the pay period screens to open with sample data, and as whom.
 */
import { PayPeriod } from '#/features/company/pay_periods/PayPeriodOperations.generated';
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'COMPANY_MANAGEMENT_PAYROLL_SETUP_SCREEN', as: 'owner' },
  { route: 'COMPANY_MANAGEMENT_NEW_PAY_PERIOD_SCREEN', as: 'owner' },
  {
    route: 'COMPANY_MANAGEMENT_EDIT_PAY_PERIOD_SCREEN',
    as: 'owner',
    // Read when called, through the fragment that gives the route's param its type.
    params: ({ db, read }) => ({ payPeriod: read(PayPeriod, db.PayPeriod.find({ isDefault: true })) }),
  },
];
