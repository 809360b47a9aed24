import { useNavigationState as useState } from '@react-navigation/native';

/** The navigator that holds the screen: what is open in it, and which of that is in front. */
const useNavigationState = () => useState((state) => state);

function useCurrentRoute() {
  const { routes, index } = useNavigationState();
  return routes[index]!;
}

/** The navigator around a screen. Nothing imports it yet. */
export const Native = { useNavigationState, useCurrentRoute };
