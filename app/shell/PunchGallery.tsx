/*
 * Finds a time card by a typed id and clocks in on it with a photo. PunchGallery holds the id and
 * runs the query, and QueryView hands the result to TimeCard. Its button takes the picture, then
 * passes the punch and the photo's key to the sync hook, whose callbacks say how far the punch has
 * come.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImagePicker } from '#/form/attachments/ImagePicker';
import { TextInput } from '#/form/fields/TextInput';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { TimeCardOperations } from '#/graphql/offline/TimeCardOperations';
import { TimeCardSyncHooks } from '#/graphql/offline/TimeCardSyncHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';

function TimeCard({ timeCard: { id: timeCardId, state, punches } }: { timeCard: FullTimeCard }) {
  const [syncPunches] = TimeCardSyncHooks.useSyncTimeCardPunches();
  const [progress, setProgress] = useState('');
  const takePhoto = ImagePicker.useSingleImageCamera();

  async function clockIn() {
    const { path: photoKey } = await takePhoto();
    // Read after the camera is done, so the punch carries the time when the photo was there, not
    // the time of the press.
    const atTime = GraphQLScalars.ISO8601DateTime.serialize(new Date());
    syncPunches({
      variables: { input: { punches: [{ timeCardId, atTime, punchType: 'CLOCK_IN' }] } },
      photoKey,
      // Both callbacks write the same text, so the later one replaces the earlier.
      onKept: () => setProgress('Kept on this phone'),
      onCompleted: () => setProgress('The server has it'),
    });
  }

  return (
    <View style={styles.card}>
      <Nork__UI_Text.Body>
        {state}, {punches.filter(({ attachment }) => attachment?.photo).length} photos
      </Nork__UI_Text.Body>
      <Nork__UI_Text.Body>{progress}</Nork__UI_Text.Body>
      <Nork__UI_Button.PrimaryButton text="Clock in with a photo" onPress={clockIn} />
    </View>
  );
}

/** Punches on any time card, until there is a time clock. */
export function PunchGallery() {
  const [id, setId] = useState('');
  // An empty id skips the query, and the same test below keeps QueryView out of the page until
  // something is typed.
  const query = TimeCardOperations.TimeCardNorkQuery.use({ id }, { skip: id === '' });
  return (
    <View style={NorkStyles.flex}>
      <TextInput placeholder="Id of a time card" value={id} onChangeText={setId} />
      {id !== '' && <QueryView query={query}>{(timeCard) => <TimeCard timeCard={timeCard} />}</QueryView>}
    </View>
  );
}

const styles = StyleSheet.create({ card: { margin: GridMetrics.marginSize, gap: Spacing.s4 } });
