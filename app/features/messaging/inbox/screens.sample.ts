/*
 * Sample states of the inbox: as the employee opens it, and as the owner after the introduction's
 * button has led to the boards.
 */
import type { SampleScreen } from '#server/sample/screens';

export const screens: SampleScreen[] = [
  { route: 'INBOX_SCREEN', as: 'employee' },
  {
    route: 'INBOX_SCREEN',
    as: 'owner',
    state: 'boards',
    steps: ['walkthrough.message_board.instruction.button'],
  },
];
