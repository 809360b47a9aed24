/*
 * Renders the wrapper around a text with a mocked remote configuration and a fixed installed
 * version, 1.4.0. start tells the outcome by whether the text is still there once the answer has
 * been handled.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { buildSettings } from '#/platform/buildSettings';
import { deviceFacts } from '#/platform/deviceFacts';
import { remoteConfig } from '#/platform/remoteConfig';
import { Nork__ForceUpdateWrapper } from '#/shell/Nork__ForceUpdateWrapper';

const fetchConfig = jest.spyOn(remoteConfig, 'fetch');
jest.replaceProperty(deviceFacts, 'appVersion', '1.4.0');

async function start(setting: string | undefined) {
  jest.replaceProperty(buildSettings, 'CHECK_FOR_UPDATE', setting);
  render(
    <AppStoreSetup.AppStore.Provider store={AppStoreSetup.store}>
      <Nork__ForceUpdateWrapper>
        <Text>the application</Text>
      </Nork__ForceUpdateWrapper>
    </AppStoreSetup.AppStore.Provider>,
  );
  // The children must show at once, before any answer.
  screen.getByText('the application');
  // An empty act lets the mocked promise settle and React render what follows from it.
  await act(async () => {});
  return screen.queryByText('the application') ? 'goes on' : 'must be updated';
}

// '1.10' is above 1.4.0 because 10 is compared with 4 as a number. The text ' ,' splits into two
// blank entries, which match nothing.
test.each([
  [{}, 'goes on'],
  [{ min_version_allow: '', force_update_versions: ' ,' }, 'goes on'],
  [{ min_version_allow: '1.4.0' }, 'goes on'],
  [{ min_version_allow: '1.5.0' }, 'must be updated'],
  [{ min_version_allow: '1.10' }, 'must be updated'],
  [{ force_update_versions: '1.3.9' }, 'goes on'],
  [{ force_update_versions: '1.3.9, 1.4.0' }, 'must be updated'],
])('version 1.4.0 under the rules %j %s', async (config, outcome) => {
  fetchConfig.mockResolvedValue(config as Record<string, string>);
  expect(await start('true')).toBe(outcome);
});

test('the card tells what is new', async () => {
  const config = { min_version_allow: '2.0', new_version: '2.1', new_updates: 'Faster__Prettier' };
  fetchConfig.mockResolvedValue(config);
  await start('true');
  for (const text of ['New version: 2.1', '*Current version: 1.4.0', 'Faster', 'Prettier', 'Update now'])
    screen.getByText(text);
});

test('without an answer the application goes on, and without the setting nobody asks', async () => {
  fetchConfig.mockRejectedValue(new Error('No connection'));
  expect(await start('true')).toBe('goes on');
  // Forgets the call of the first start, so that the last line counts the second alone.
  fetchConfig.mockClear();
  // The setting is compared exactly, so capitals leave the check off.
  expect(await start('TRUE')).toBe('goes on');
  expect(fetchConfig).not.toHaveBeenCalled();
});
