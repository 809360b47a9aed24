/*
 * Checks that the footer of the home list stays mounted when a list that began with one day grows
 * to a hundred.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from 'react-native';
import { Nork__HomeScreen_ShiftsAndRequests } from '#/features/home/list/Nork__HomeScreen_ShiftsAndRequests';
import { mount } from '#/testing/mount';

function Home() {
  const [days, setDays] = useState(1);
  // Ids come from the index, so the first day keeps its identity when the others are added.
  const data = Array.from({ length: days }, (_, day) => ({
    tag: 'ScheduleItem' as const,
    id: String(day),
    entries: [],
  }));
  return (
    <Nork__HomeScreen_ShiftsAndRequests
      isFetching={false}
      sectionData={[{ sectionData: 'Schedule', data }]}
      ListHeaderComponent={<Button title="Publish" onPress={() => setDays(100)} />}
      ListFooterComponent={<Text>My Team</Text>}
      onRefresh={async () => {}}
    />
  );
}

test('the links below a short home stay when it grows', async () => {
  await mount(<Home />, { as: 'employee' });
  // The same mounted list grows here, and the footer is looked for at once, without waiting: one
  // that came back later would fail.
  fireEvent.press(screen.getByText(/publish/i));
  expect(screen.getByText('My Team')).toBeOnTheScreen();
});
