import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { navigate } from '#/navigation/api/navigate';

/** Closes the screen that calls it, and leaves what has opened over it meanwhile. */
export function useClosePage(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(() => {
    const state = navigation.getState();
    if (navigation.isFocused()) navigate.back();
    else if (state?.routes.some((route) => route.key === key))
      navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key });
  }, [navigation, key]);
}
