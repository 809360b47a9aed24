import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImagePicker } from '#/form/ImagePicker';
import { TextInput } from '#/form/TextInput';
import type { FullTimeCard } from '#/graphql/fragments/time_cards.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { TimeCardOperations } from '#/graphql/TimeCardOperations';
import { TimeCardSyncHooks } from '#/graphql/TimeCardSyncHooks';
import { GridMetrics } from '#/ui/GridMetrics';
import { Nork__UI_Button } from '#/ui/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/Nork__UI_Text';
import { NorkStyles } from '#/ui/NorkStyles';
import { QueryView } from '#/ui/QueryView';
import { Spacing } from '#/ui/Spacing';

function TimeCard({ timeCard: { id: timeCardId, state, punches } }: { timeCard: FullTimeCard }) {
  const [syncPunches] = TimeCardSyncHooks.useSyncTimeCardPunches();
  const [syncPhoto] = TimeCardSyncHooks.useSyncTimeCardPunchAttachment();
  const takePhoto = ImagePicker.useSingleImageCamera();

  async function clockIn() {
    const { path: photoKey } = await takePhoto();
    const atTime = GraphQLScalars.ISO8601DateTime.serialize(new Date());
    syncPunches({ variables: { input: { punches: [{ timeCardId, atTime, punchType: 'CLOCK_IN' }] } } });
    syncPhoto({ variables: { input: { timeCardId, atTime, photoKey } } });
  }

  return (
    <View style={styles.card}>
      <Nork__UI_Text.Body>
        {state}, {punches.filter(({ attachment }) => attachment?.photo).length} photos
      </Nork__UI_Text.Body>
      <Nork__UI_Button.PrimaryButton text="Clock in with a photo" onPress={clockIn} />
    </View>
  );
}

/** Punches on any time card, until there is a time clock. */
export function PunchGallery() {
  const [id, setId] = useState('');
  const query = TimeCardOperations.TimeCardNorkQuery.use({ id }, { skip: id === '' });
  return (
    <View style={NorkStyles.flex}>
      <TextInput placeholder="Id of a time card" value={id} onChangeText={setId} />
      {id !== '' && <QueryView query={query}>{(timeCard) => <TimeCard timeCard={timeCard} />}</QueryView>}
    </View>
  );
}

const styles = StyleSheet.create({ card: { margin: GridMetrics.marginSize, gap: Spacing.s4 } });
