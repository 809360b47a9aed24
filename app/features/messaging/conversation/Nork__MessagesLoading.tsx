import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';

/** In place of a list of messages that loads for the first time. */
export function Nork__MessagesLoading() {
  return <Nork__UI_LoadingSpinner fullScreen />;
}
