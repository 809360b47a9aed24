import { useNavigation } from '@react-navigation/native';

/** For navigating after an answer: somebody who has gone elsewhere meanwhile stays there. */
export function useWhileInFront() {
  const navigation = useNavigation();
  return (go: () => unknown) => {
    if (navigation.isFocused()) go();
  };
}
