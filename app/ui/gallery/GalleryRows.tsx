/*
 * Shows the row components of the lists with fixed texts: table rows, navigation rows, RowItem and
 * InfoRow. The samples vary one thing after another, such as the form of the content, a value at
 * the side or an image, and repeat some with a text too long for its place. Nothing here holds
 * state, so the rows look the same on each render.
 */
import { View } from 'react-native';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Row, NavigationRow, Section } = Nork__UI_TableView;
/**
 * The navigation rows need a press handler; this one leaves the page as it is.
 */
const nothing = () => {};
/**
 * Serves as title, value and label in turn, so that either side of a row, or both at once, runs
 * out of room. The two-line subtitle and the note use it twice over.
 */
const long = 'A rather long text that has no room beside the others on a narrow phone';

/**
 * Made once when the module loads, outside any component, so no hook can be called here. A colour
 * that depends on the scheme has to be resolved inside the icon.
 */
const bell = (
  <View style={{ marginRight: Spacing.s3 }}>
    <Nork__UI_Icon.BellIcon width={24} height={24} fill="indigo" stroke="none" />
  </View>
);

/**
 * The null among the first section's rows is what a condition such as `shown && <Row />` can leave
 * behind; Section has to cope with a child that is no element. The RowItem samples use their props
 * as JSON for a key, for example {"hasSeparator":false}, so two equal sets would clash. Their
 * props are spread first, which lets the container style and the render functions written after
 * them win.
 */
export function GalleryRows() {
  return (
    <View>
      <Block title="Section with header, footer and rows of every kind" wide>
        <Section headerText="Notifications" footerText="Nobody is told at night.">
          <Row title="Label only" content="labelOnly" />
          <Row title="Label and value" content={{ labelValue: '8 h 30 min' }} />
          <Row title="Subtitle" content={{ subTitle: 'Below the title' }} />
          <Row title="Subtitle, two lines" size="XL" content={{ subTitle: `${long}, ${long}` }} />
          <Row
            title="Custom"
            content={{ custom: <Nork__UI_Text.Body color="orange"> and its own element</Nork__UI_Text.Body> }}
          />
          {null}
          <Row title="Red" content={{ subTitle: 'Both texts' }} contentColor="red" />
        </Section>
      </Block>
      <Block title="Navigation rows" wide>
        <Section>
          <NavigationRow title="Profile" content="labelOnly" onPress={nothing} />
          <NavigationRow title="Language" content="labelOnly" value="English" onPress={nothing} />
          <NavigationRow
            title="Reminders"
            titleType="headline"
            imageView={bell}
            content={{ subTitle: 'An hour before' }}
            onPress={nothing}
          />
          <NavigationRow title={long} content={{ labelValue: long }} onPress={nothing} />
          <NavigationRow title={long} content="labelOnly" value={long} onPress={nothing} />
        </Section>
      </Block>
      <Block title="RowItem: with and without separator, fluid" wide>
        {[{}, { hasSeparator: false }, { fluid: true, leftIconStyle: { marginHorizontal: 12 } }].map(
          (props) => (
            <Nork__UI_RowItem
              key={JSON.stringify(props)}
              {...props}
              containerStyle={{ alignItems: 'center', height: 56 }}
              renderLeftIcon={() => (
                <Nork__UI_Icon.CalendarIcon width={24} height={24} fill="indigo" stroke="none" />
              )}
              renderBody={() => <Nork__UI_Text.Body>Opening hours</Nork__UI_Text.Body>}
            />
          ),
        )}
      </Block>
      <Block title="InfoRow" wide>
        <Nork__UI_InfoRow label="Position" value="Barista" />
        <Nork__UI_InfoRow label="Note" value={`${long}. ${long}.`} />
        <Nork__UI_InfoRow label={long} value="Barista" />
      </Block>
    </View>
  );
}
