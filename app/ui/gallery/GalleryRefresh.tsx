/*
 * Shows a scrolling list that can be pulled down to refresh, with a timer in place of real
 * loading. A pull runs refresh, which turns the spinner on and, a second later, turns it off and
 * raises the count that the 20 row titles share.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';

export function GalleryRefresh() {
  const [refreshing, setRefreshing] = useState(false);
  const [count, setCount] = useState(0);

  function refresh() {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      // Counts from the value at this moment, not the one at the pull: a row pressed during the
      // wait sets 100, and the titles then end at 101.
      setCount((now) => now + 1);
    }, 1000);
  }

  return (
    <View>
      <Block title="Pull the list down" wide>
        <ScrollView
          style={{ height: 400 }}
          refreshControl={<Nork__UI_RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        >
          <Nork__UI_TableView.Section>
            {Array.from({ length: 20 }, (_, index) => (
              <Nork__UI_TableView.NavigationRow
                key={String(index)}
                title={`Row ${index + 1}, refreshed ${count} times`}
                content="labelOnly"
                onPress={() => setCount(100)}
              />
            ))}
          </Nork__UI_TableView.Section>
        </ScrollView>
      </Block>
    </View>
  );
}
