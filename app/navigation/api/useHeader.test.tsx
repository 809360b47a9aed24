/*
 * Mounts two tabs that both call useHeader and checks that the header shows the button of the
 * active one, with current state behind it, and none once neither is active.
 */
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useHeader } from '#/navigation/api/useHeader';
import { mount } from '#/testing/mount';
import { press } from '#/testing/press';

function Tab({ name, isActive }: { name: string; isActive: boolean }) {
  const [count, setCount] = useState(0);
  // This handler closes over count, so an outdated one would set 1 again on the second press
  // instead of 2.
  const right = <Text onPress={() => setCount(count + 1)}>Add to {name}</Text>;
  useHeader(isActive ? { title: `${name} ${count}`, right } : {});
  return null;
}

function Tabs() {
  const [tab, setTab] = useState('A');
  return ['A', 'B', 'C'].map((name) => (
    <Text key={name} onPress={() => setTab(name)}>
      {name}
      {name !== 'C' && <Tab name={name} isActive={name === tab} />}
    </Text>
  ));
}

test('the header follows the active tab, and inline handlers see the latest state', async () => {
  await mount(<Tabs />);
  await press('Add to A');
  await press('Add to A');
  expect(screen.getByText('A 2')).toBeTruthy();

  // Both tabs stay mounted, and getByText fails on two matches, so the inactive tab's button must
  // be gone.
  for (const name of ['B', 'A']) {
    await press(name);
    expect(screen.getByText(/Add to/)).toHaveTextContent(`Add to ${name}`);
  }
  await press('C');
  expect(screen.queryByText(/Add to/)).toBeNull();
});
