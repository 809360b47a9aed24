import { FlashMessage } from '#/core/FlashMessage';

/** Makes the `onCompleted` of a form's mutation: with a record it says so and closes the screen, without one it stays. */
export const closeWhenSaved =
  (verb: 'created' | 'updated', noun: string, close: () => void) => (saved: object | undefined) => {
    if (!saved) return FlashMessage.showDefaultError();
    FlashMessage.showSuccessMessage(verb, 1, noun);
    close();
  };
