import type { AlertButton } from '#/platform/alert';

const isCancel = ({ style }: AlertButton) => style === 'cancel';

/** Where Android has its buttons: what goes on stands last, at the right. */
export const cancelFirst = (buttons: AlertButton[]) => [
  ...buttons.filter(isCancel),
  ...buttons.filter((button) => !isCancel(button)),
];
