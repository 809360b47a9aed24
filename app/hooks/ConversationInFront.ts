import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

let channelInFront: string | undefined;

/** For the screen of a conversation. */
const useNote = (channelId: string) =>
  useFocusEffect(
    useCallback(() => {
      channelInFront = channelId;
      return () => {
        channelInFront = undefined;
      };
    }, [channelId]),
  );

/** Which conversation somebody has before their eyes: a message to it needs no banner. */
export const ConversationInFront = { useNote, is: (channelId: string) => channelId === channelInFront };
