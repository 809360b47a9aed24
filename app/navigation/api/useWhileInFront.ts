import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** For navigating after an answer: somebody who has gone elsewhere meanwhile stays there. */
export function useWhileInFront(): (go: () => unknown) => void {
  const navigation = useNavigation();
  return useCallback(
    (go) => {
      if (navigation.isFocused()) go();
    },
    [navigation],
  );
}
