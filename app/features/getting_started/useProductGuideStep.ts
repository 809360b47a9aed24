import { WorkspaceGetStartedStepsNorkQuery } from '#/features/home/HomeOperations';
import type { QueryOptions } from '#/graphql/WatchedQuery';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';

/** It follows the stored workspace, so most homes never load the steps. */
export function useProductGuideStep(options?: QueryOptions) {
  const isCurrent = CurrentWorkspaceHooks.useWorkspaceStepName() === 'VIEW_PRODUCT_GUIDE';
  const query = WorkspaceGetStartedStepsNorkQuery.use(undefined, { ...options, skip: !isCurrent });
  return { ...query, step: query.item?.find(({ name }) => name === 'VIEW_PRODUCT_GUIDE') };
}
