/*
 * Checks where `photos.take` gets its photo: from the result that the system kept, otherwise from
 * the camera.
 */
import { getPendingResultAsync, launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { photos } from '#/platform/photos';

jest.mock('expo-image-picker', () => ({
  getPendingResultAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  requestCameraPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));

/**
 * With `fileSize` given, `toMedia` needn't look up the size of a file that doesn't exist.
 */
const photo = (uri: string) => ({
  canceled: false,
  assets: [{ uri, fileSize: 7, mimeType: 'image/jpeg', width: 30, height: 40 }],
});

test('a photo whose application was ended comes with the next wish for one, and only once', async () => {
  // The first call uses this up. The second gets null and goes on to the camera.
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce(photo('file:///kept.jpg') as never);
  jest.mocked(getPendingResultAsync).mockResolvedValue(null);
  jest.mocked(launchCameraAsync).mockResolvedValue(photo('file:///new.jpg') as never);
  expect((await photos.take({}))[0]?.path).toBe('file:///kept.jpg');
  expect((await photos.take({}))[0]?.path).toBe('file:///new.jpg');

  // Without a result, or with the camera closed without a photo, nothing is kept.
  jest.mocked(getPendingResultAsync).mockResolvedValue({ canceled: true, assets: null });
  // Passed on to `read`, the cancelled result would throw `PickCancelled` and the camera would
  // stay shut.
  expect((await photos.take({}))[0]?.path).toBe('file:///new.jpg');
  expect(jest.mocked(requestCameraPermissionsAsync)).toHaveBeenCalledTimes(3);
});
