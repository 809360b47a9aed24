import type { EmployeeGetStartedStep, WorkspaceGetStartedStep } from '#/graphql/fragments/profiles.generated';

type GetStartedStep = EmployeeGetStartedStep | WorkspaceGetStartedStep;

/** The first one that is not finished, in the server's order. */
export const currentStepOf = <Step extends GetStartedStep>(steps: readonly Step[] | undefined) =>
  steps?.find(({ state }) => state !== 'FINISHED');

/** The last two steps are a card and a banner, not rows. */
export const isSetUpStep = ({ name }: GetStartedStep) =>
  name !== 'VIEW_PRODUCT_GUIDE' && name !== 'TRY_WEB_APP';
