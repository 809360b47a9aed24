/*
 * Shows the three containers that form fields are put in: a modal page, a picker that unfolds
 * under its row, and a group of rows with a total. The containers take render functions and pass
 * them what opens, closes or toggles them, so the sample rows need no state. The exception is the
 * folding group, whose open state is held here. The sample rows and the icon are built once, when
 * the module loads.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Nork__Form_GroupInputs } from '#/form/fields/Nork__Form_GroupInputs';
import { Nork__Form_InlineContainer } from '#/form/fields/Nork__Form_InlineContainer';
import { Nork__Form_Modal } from '#/form/fields/Nork__Form_Modal';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

const { Body } = Nork__UI_Text;

/**
 * A plain call that returns an element and not a component, so it can run outside a render and its
 * result can be used in several rows.
 */
const clock = Nork__Form_GroupInputs.renderIcon(
  <Nork__UI_Icon.ClockOutlineIcon width={24} height={24} fill="indigo" stroke="none" />,
);

/**
 * The label is also the key, as the rows are handed over in an array, so two parts need different
 * labels. The icon is 24 high; the margins of -12 above and below take the same 24 away again, so
 * that it does not make the row higher.
 */
function part(label: string, time: string) {
  return (
    <Nork__Form_RowItem
      key={label}
      label={label}
      renderLabel={(text) => (
        <View style={{ flexDirection: 'row', alignItems: 'center', marginVertical: -12 }}>
          {clock}
          <Body>{text}</Body>
        </View>
      )}
      renderValue={() => <Body color="secondaryLabel">{time}</Body>}
      showAccessory={false}
    />
  );
}
/**
 * Both groups below get these same elements. That works because elements are only descriptions,
 * and React mounts each use by itself.
 */
const parts = [part('Worked', '8h 30m'), part('Unpaid break', '30m'), part('Paid break', '15m')];

const total = (label: string) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 20 }}>
    <Body>{label}</Body>
    <Body color="secondaryLabel">8h</Body>
  </View>
);

export function GalleryContainers() {
  const { gray6 } = Theme.useColors();
  // Belongs to the first group only. The second is fixed open and cannot fold.
  const [isOpen, setOpen] = useState(false);
  // The "Repeat" modal has another modal as its body, to show a page opened from a page. Its
  // `headerRight` gets `close` from the modal, so the button needs no state here. Among the inline
  // containers, the open one is told a height of 120 while its body is 216 high, which shows a
  // height that differs from the content. Their props differ, so their JSON can serve as keys.
  return (
    <View>
      <Block title="Modal: with the default header, with buttons of its own" wide>
        <Nork__UI_TableView.Section>
          <Nork__Form_Modal
            title="Colour"
            renderInputRow={(open) => <Nork__Form_RowItem label="Colour" onPress={open} />}
            renderBody={() => <Body style={{ margin: 16 }}>The page of the field</Body>}
          />
          <Nork__Form_Modal
            title="Repeat"
            headerRight={(close) => <Nork__UI_Button.DoneButton onPress={close} />}
            renderInputRow={(open) => <Nork__Form_RowItem label="Repeat" onPress={open} />}
            renderBody={() => (
              <Nork__Form_Modal
                title="Until"
                renderInputRow={(open) => <Nork__Form_RowItem label="Until" onPress={open} />}
                renderBody={() => <Body style={{ margin: 16 }}>A page over a page</Body>}
              />
            )}
          />
        </Nork__UI_TableView.Section>
      </Block>
      <Block title="InlineContainer: closed, open, with an error" wide>
        {[{}, { showPicker: true, inlinePickerHeight: 120 }, { error: 'Please choose a later date' }].map(
          (props) => (
            <Nork__Form_InlineContainer
              key={JSON.stringify(props)}
              {...props}
              renderRow={(toggle) => <Nork__Form_RowItem label="Date" onPress={toggle} />}
              renderBody={() => (
                <View style={{ height: 216, backgroundColor: gray6, padding: 16 }}>
                  <Body>A picker</Body>
                </View>
              )}
            />
          ),
        )}
      </Block>
      <Block title="GroupInputs: folding, always open" wide>
        <Nork__Form_GroupInputs isOpen={isOpen} onPress={() => setOpen(!isOpen)} items={parts}>
          {total('Total hours')}
        </Nork__Form_GroupInputs>
        <Nork__Form_GroupInputs isOpen collapsable={false} showAccessory={false} items={parts}>
          {total('Total hours, all parts')}
        </Nork__Form_GroupInputs>
      </Block>
    </View>
  );
}
