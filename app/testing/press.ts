import { act, fireEvent, screen } from '@testing-library/react-native';

/** Presses a text, the one in front where there are several, and waits for the next frame: it takes effect on that. */
export const press = (text: string) =>
  act(async () => {
    fireEvent.press(screen.getAllByText(text).at(-1)!);
    await new Promise(requestAnimationFrame);
  });
