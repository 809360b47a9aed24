/*
 * Draws the shared buttons next to each other in fixed states, to be compared by eye. Loading and
 * disabled come from props alone, so pressing a button changes nothing here and a loading one
 * stays that way. Where several buttons share the same states, a row of them is drawn once for
 * each entry of `states`; the others are written out one by one with the props that set them
 * apart.
 */
import { View } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Block, Side } from '#/ui/gallery/Blocks';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Theme } from '#/ui/theme/Theme';

/**
 * Taken out of the namespace once, when the module loads, so that the JSX below can use the short
 * names.
 */
const {
  BaseButton,
  RoundButton,
  RectButton,
  TextButton,
  MoreButton,
  PlusButton,
  CloseIconButton,
  DoneButton,
  SaveButton,
  CancelButton,
  EditButton,
  ResetButton,
  FloatApproveAll,
  PrimaryButton,
} = Nork__UI_Button;

/**
 * Stands in for the action of a button that is only looked at.
 */
const nothing = () => {};
/**
 * Spread into the buttons of a row. As JSON the two differ, `{}` and `{"loading":true}`, which is
 * what makes them usable as React keys; a state added here needs to differ in the same way.
 */
const states = [{}, { loading: true }];

/**
 * `ResetButton` is not given the state, so it looks the same in both rows of its block.
 */
export function GalleryButtons() {
  const palette = Theme.useColors();
  // Shape and colour for the buttons that are shown with a bare text inside. Its height of 44
  // equals the `size` of the round button, so that they line up in a row.
  const box = { height: 44, paddingHorizontal: 20, borderRadius: 8, backgroundColor: palette.gray5 };
  return (
    <View>
      <Block title="PrimaryButton: ready, loading, disabled, own colours">
        <View style={{ gap: 12 }}>
          <PrimaryButton text="Clock in" onPress={nothing} />
          <PrimaryButton text="Clock in" onPress={nothing} loading />
          <PrimaryButton text="Clock in" onPress={nothing} disabled />
          <PrimaryButton text="Decline" textColor="red" backgroundColor="gray6" onPress={nothing} />
        </View>
      </Block>
      <Block title="BaseButton, RectButton, RoundButton, TextButton: ready and loading">
        <View style={{ gap: 12 }}>
          {states.map((state) => (
            <Side key={JSON.stringify(state)}>
              <BaseButton {...state} onPress={nothing} style={box}>
                <Nork__UI_Text.Body>Base</Nork__UI_Text.Body>
              </BaseButton>
              <RectButton {...state} onPress={nothing} style={box} containerStyle={{ borderRadius: 8 }}>
                <Nork__UI_Text.Body>Rect</Nork__UI_Text.Body>
              </RectButton>
              <RoundButton {...state} size={44} onPress={nothing} style={{ backgroundColor: palette.gray5 }}>
                <Nork__UI_Text.Body>R</Nork__UI_Text.Body>
              </RoundButton>
              <TextButton {...state} onPress={nothing}>
                <Nork__UI_Text.Body color="indigo">Text</Nork__UI_Text.Body>
              </TextButton>
            </Side>
          ))}
        </View>
      </Block>
      <Block title="MoreButton, PlusButton, CloseIconButton">
        <Side>
          <MoreButton onPress={nothing} />
          <MoreButton onPress={nothing} dotColor={palette.gray} />
          <PlusButton onPress={nothing} />
          <CloseIconButton onPress={nothing} />
          <CloseIconButton onPress={nothing} iconColor="indigo" />
          <CloseIconButton onPress={nothing} backgroundColor={palette.indigo} />
        </Side>
      </Block>
      <Block title="DoneButton, SaveButton, CancelButton, EditButton, ResetButton">
        <View style={{ gap: 12 }}>
          {states.map((state) => (
            <Side key={JSON.stringify(state)}>
              <DoneButton {...state} onPress={nothing} />
              <DoneButton {...state} onPress={nothing} buttonType="create" />
              <SaveButton {...state} onPress={nothing} />
              <CancelButton {...state} onPress={nothing} />
              <EditButton {...state} onPress={nothing} color="blue" />
              <ResetButton onPress={nothing} />
            </Side>
          ))}
        </View>
      </Block>
      <Block title="FloatApproveAll: ready and loading">
        <View style={{ gap: 12 }}>
          <FloatApproveAll text="Approve all" stickyBottom={false} onPress={nothing} />
          <FloatApproveAll text="Approve all" stickyBottom={false} onPress={nothing} loading />
        </View>
      </Block>
    </View>
  );
}
