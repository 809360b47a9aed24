import { AppState } from 'react-native';

export type AppStateName = 'active' | 'inactive' | 'background';

function toName(state: string | null): AppStateName {
  return state === 'inactive' || state === 'background' ? state : 'active';
}

/** Whether the application is in front. React Native tells it in a browser too: a hidden tab is in the background. */
export const appState = {
  current: () => toName(AppState.currentState),
  subscribe(listener: (state: AppStateName) => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => listener(toName(state)));
    return () => subscription.remove();
  },
};
