/*
 * Runs the Android path of `requestLocation` twice, before and after a refusal, with the phone's
 * answers mocked.
 */
import { Alert, TurboModuleRegistry } from 'react-native';
import { check, requestMultiple } from 'react-native-permissions';
import { permissions } from '#/platform/permissions';

const exact = 'android.permission.ACCESS_FINE_LOCATION';
const rough = 'android.permission.ACCESS_COARSE_LOCATION';
const rationale = {
  title: 'Location',
  message: 'It is compared with the job site.',
  buttonPositive: 'Allow',
};

test.each([
  ['at first', false],
  ['after a refusal, with the reason', true],
])('the exact position is asked for together with the rough one %s', async (_, wasRefused) => {
  jest.mocked(check).mockResolvedValue('denied');
  const phone: object = { shouldShowRequestRationale: async () => wasRefused };
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(phone);
  // Presses the button at once, because the explanation's promise resolves only in `onPress`. The
  // expectation inside holds the order: the reason comes before the system's question.
  const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, [button] = []) => {
    expect(requestMultiple).not.toHaveBeenCalled();
    button?.onPress?.();
  });
  // Calls from the first run would otherwise fail that expectation in the second.
  jest.mocked(requestMultiple).mockClear();
  // The answers differ to show that the exact position's one is returned.
  jest.mocked(requestMultiple).mockResolvedValue({ [exact]: 'blocked', [rough]: 'granted' } as never);

  expect(await permissions.requestLocation(rationale)).toBe('blocked');
  expect(requestMultiple).toHaveBeenCalledWith([exact, rough]);
  expect(alert).toHaveBeenCalledTimes(wasRefused ? 1 : 0);
});
