import type { StackHeaderLeftProps } from '@react-navigation/stack';
import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';

/** Leaves the step altogether, however far it has come. */
export function LeaveStepButton(props: StackHeaderLeftProps) {
  return <HeaderButtons.HeaderBackOrCancelButton {...props} onPress={() => navigate(Routes.mainStack)} />;
}
