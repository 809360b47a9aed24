/*
 * Runs the attachment pickers against mocked Expo modules, from the press of a button to the
 * callback that receives the result. Each test sets what the library or the file dialog will
 * answer, calls `pick`, and then looks at `onPicked` and `onError`. The platform code between the
 * pickers and Expo is not mocked, so the shape of the results is tested along with it.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Text } from 'react-native';
import { Nork__Form_AttachmentPicker } from '#/form/attachments/Nork__Form_AttachmentPicker';
import { GridMetrics } from '#/ui/theme/GridMetrics';

// Jest lifts these mocks above the imports, so the pickers load the mocked modules and not the
// native ones.
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  File: class {
    /**
     * Differs from the photo's `fileSize` of 5,000,000, so a test can tell a size measured on the
     * new file from one reported by the library.
     */
    size = 900;
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { PNG: 'png', JPEG: 'jpeg' },
  ImageManipulator: {
    // Follows the chain of calls that resizing makes. The saved file's address tells its source
    // and format, and its width and height are those that were asked for.
    manipulate: (uri: string) => ({
      resize: (size: object) => ({
        renderAsync: async () => ({
          saveAsync: async ({ format }: { format: string }) => ({ uri: `${uri}.small.${format}`, ...size }),
        }),
      }),
    }),
  },
}));

const { SingleImagePicker, MultipleImagesPicker, SingleDocumentPicker } = Nork__Form_AttachmentPicker;
const library = jest.mocked(launchImageLibraryAsync);
const files = jest.mocked(getDocumentAsync);
const photo = {
  uri: 'file:///cache/a.jpeg',
  width: 3000,
  height: 2000,
  type: 'image',
  mimeType: 'image/jpeg',
  fileSize: 5_000_000,
} as const;
const video = {
  ...photo,
  uri: 'file:///cache/b.mp4',
  type: 'video',
  mimeType: 'video/mp4',
  duration: 4200,
} as const;

const onPicked = jest.fn();
const onError = jest.fn();
const renderButton = (open: () => void) => <Text onPress={open}>Pick</Text>;
/**
 * Clears the two callbacks but not the Expo mocks, whose calls add up within a test. That is why
 * the library's options are read from `lastCall`.
 */
const pick = (
  Picker: typeof SingleImagePicker | typeof MultipleImagesPicker | typeof SingleDocumentPicker,
) => {
  onPicked.mockClear();
  onError.mockClear();
  render(<Picker onPicked={onPicked} onError={onError} render={renderButton} mediaType="any" />);
  fireEvent.press(screen.getByText('Pick'));
};

test('a single photo comes as a square as wide as the screen, several files come as they are', async () => {
  const side = GridMetrics.currentScreenWidth;
  library.mockResolvedValue({ canceled: false, assets: [photo] });
  pick(SingleImagePicker);
  // The press returns before the picker's promise settles, so the result has to be waited for.
  await waitFor(() => expect(onPicked).toHaveBeenCalled());
  expect(library.mock.lastCall?.[0]).toMatchObject({ allowsEditing: true, aspect: [1, 1] });
  // The path shows that the photo went through the resizing mock: "a.jpeg" became
  // "a.jpeg.small.jpeg". Its size is the 900 of the mocked `File`, and both sides are the screen's
  // width instead of 3000 by 2000.
  expect(onPicked.mock.lastCall[0]).toMatchObject({
    path: 'file:///cache/a.jpeg.small.jpeg',
    size: 900,
    width: side,
    height: side,
  });

  library.mockResolvedValue({ canceled: false, assets: [video, photo] });
  pick(MultipleImagesPicker);
  await waitFor(() => expect(onPicked).toHaveBeenCalled());
  // The paths are the original ones and the photo keeps its 5,000,000 bytes and width of 3000, so
  // nothing was resized. The order is that of the library.
  expect(onPicked.mock.lastCall[0]).toMatchObject([
    { path: video.uri, mime: 'video/mp4', duration: 4200 },
    { path: photo.uri, size: 5_000_000, width: 3000 },
  ]);
});

test('who chooses no photo is reported, who chooses no document is not', async () => {
  library.mockResolvedValue({ canceled: true, assets: null });
  pick(SingleImagePicker);
  // The image pickers hand `onError` straight to the promise, so a cancelled choice arrives there
  // like any other failure.
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  expect(onPicked).not.toHaveBeenCalled();

  files.mockResolvedValue({ canceled: true, assets: null });
  pick(SingleDocumentPicker);
  // Lets the pending promise callbacks run first. Checking at once would pass even if the error
  // were about to be reported.
  await new Promise((resolve) => setTimeout(resolve));
  expect(onError).not.toHaveBeenCalled();
  files.mockRejectedValue(new Error('No room left'));
  pick(SingleDocumentPicker);
  // Only `PickCancelled` is held back by the document picker; any other failure gets through. The
  // count is 1 because `pick` cleared the mock.
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
});
