/*
 * Shows the plain form rows (text fields, modal texts, label rows, switches and phone numbers)
 * side by side in the states their block titles name. GalleryFormRows holds four pieces of state
 * and hands the same piece to several rows, so an edit in one row shows up in the others that read
 * it. Rows that have nothing to store get the shared no-op handler instead. The errors are fixed
 * strings, so they stay on screen whatever is typed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Nork__Form_RowItem } from '#/form/fields/Nork__Form_RowItem';
import { Nork__Form_SwitchInput } from '#/form/fields/Nork__Form_SwitchInput';
import { Nork__Form_TextModalInput } from '#/form/fields/Nork__Form_TextModalInput';
import { PhoneNumberInput } from '#/form/fields/PhoneNumberInput';
import { TextInput } from '#/form/fields/TextInput';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';

const { Section } = Nork__UI_TableView;
/**
 * Fills the handler props of rows whose changes are not kept here, such as the locked text and the
 * phone inputs. A text passed as a constant next to it, like the locked one, therefore stays as
 * given.
 */
const nothing = () => {};
/**
 * Long enough to try how rows cope with a long text; it serves as a description, as a row value
 * and inside the note. It has no full stop of its own, so the note's template adds one after each
 * copy.
 */
const long = 'Bring the keys for the back door, and lock it when you leave';

/**
 * Passed uncalled as renderIcon, so the row decides when to draw it. Declared at module level, it
 * stays the same function between renders. The margin keeps the icon off the text to its right.
 */
const pin = () => (
  <View style={{ marginRight: 12 }}>
    <Nork__UI_Icon.MapPinIcon width={24} height={24} fill="indigo" stroke="none" />
  </View>
);
/**
 * Takes the text first and returns the render function that renderValue expects: value('Barista')
 * draws nothing yet, it gives a function that draws Barista when the row calls it. Passing value
 * itself would hand the row a function that returns another function.
 */
const value = (text: string) => () => <Nork__UI_Text.Body color="secondaryLabel">{text}</Nork__UI_Text.Body>;

export function GalleryFormRows() {
  // Shared by the Name and the Address fields, so typing in one fills the other as well. The
  // locked field has a constant text and doesn't follow it.
  const [name, setName] = useState('');
  // Starts as an unfinished address to go with the error shown under it. No check is run here:
  // completing the address leaves the error where it is.
  const [email, setEmail] = useState('helen@');
  // Two lines from the start, so the multiline field has something to wrap and break. Three rows
  // write to it: the multiline field, the modal with a value, and the modal titled Description,
  // which gets no value and yet replaces the note when it reports a text.
  const [note, setNote] = useState(`${long}.\n${long}.`);
  // Drives four switches. The second shows the opposite and has to negate on the way back too:
  // with isOn true it shows off; turning it on reports next = true, stores false, and then the
  // first shows off and the second on. Dropping either negation would make it jump back when
  // touched. The Disabled switch is fixed to on and ignores this state.
  const [isOn, setOn] = useState(true);
  return (
    <View>
      <Block title="TextInput: empty, with an error, with an icon, locked, several lines" wide>
        <Section>
          <TextInput value={name} onChangeText={setName} placeholder="Name" />
          <TextInput
            value={email}
            onChangeText={setEmail}
            placeholder="Email"
            keyboardType="email-address"
            clearButtonMode="always"
            error="Please enter a valid email"
          />
          <TextInput value={name} onChangeText={setName} placeholder="Address" renderIcon={pin} />
          <TextInput
            value="Locked while it is sent"
            placeholder="Name"
            onChangeText={nothing}
            editable={false}
          />
          <TextInput value={note} onChangeText={setNote} placeholder="Note" multiline />
        </Section>
      </Block>
      <Block title="TextModalInput: empty, with a text, with an error" wide>
        <Section>
          <Nork__Form_TextModalInput onChangeText={setNote} placeholder="Description" renderIcon={pin} />
          <Nork__Form_TextModalInput value={note} onChangeText={setNote} placeholder="Note" />
          <Nork__Form_TextModalInput
            onChangeText={nothing}
            placeholder="Reason"
            error="Please enter a reason"
          />
        </Section>
      </Block>
      <Block title="RowItem: value, description, error, not touchable, long" wide>
        <Section>
          <Nork__Form_RowItem label="Position" renderValue={value('Barista')} />
          <Nork__Form_RowItem label="Approver" description={long} renderValue={value('Ann')} />
          <Nork__Form_RowItem label="Schedule" renderValue={value('None')} error="Please select a schedule" />
          <Nork__Form_RowItem
            label="Total"
            renderValue={value('8h 30m')}
            touchable={false}
            showAccessory={false}
          />
          <Nork__Form_RowItem
            label="Note"
            renderValue={value(long)}
            extra={<Nork__UI_Text.Caption1>An extra element</Nork__UI_Text.Caption1>}
          />
        </Section>
      </Block>
      <Block title="SwitchInput: on, off, loading, disabled, description" wide>
        <Section>
          <Nork__Form_SwitchInput label="Notify the team" value={isOn} onValueChange={setOn} />
          <Nork__Form_SwitchInput
            label="Notify the team"
            value={!isOn}
            onValueChange={(next) => setOn(!next)}
          />
          <Nork__Form_SwitchInput label="Saving" value={isOn} onValueChange={setOn} loading />
          <Nork__Form_SwitchInput label="Disabled" value onValueChange={nothing} disabled />
          <Nork__Form_SwitchInput label="Described" value={isOn} onValueChange={setOn} description={long} />
        </Section>
      </Block>
      <Block title="PhoneNumberInput: with a number, without a country, with an error, disabled" wide>
        <Section>
          <PhoneNumberInput
            defaultCode="VN"
            defaultValue="912345678"
            onChangeText={nothing}
            onChangeCountry={nothing}
          />
          <PhoneNumberInput placeholder="Phone number" onChangeText={nothing} onChangeCountry={nothing} />
          <PhoneNumberInput
            defaultCode="DE"
            defaultValue="12"
            onChangeText={nothing}
            onChangeCountry={nothing}
            error="Please enter a valid phone number"
          />
          <PhoneNumberInput
            defaultCode="FR"
            defaultValue="612345678"
            onChangeText={nothing}
            onChangeCountry={nothing}
            disabled
          />
        </Section>
      </Block>
    </View>
  );
}
