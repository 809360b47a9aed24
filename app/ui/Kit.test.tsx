/*
 * Checks shared interface pieces as a person meets them, by their text, role, label and contrast.
 * Each test draws through `draw`, which wraps the element in the kit's providers. Browser, links
 * and banner are replaced by spies where a test would reach them, so a press is judged by the call
 * that it causes. The hooks put timers and spies back after each test, but not the app store.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { FlashMessageHosts } from '#/core/FlashMessageHosts';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import type { QueryStatus } from '#/graphql/NorkQuery';
import { inAppBrowser } from '#/platform/inAppBrowser';
import { KitProviders } from '#/testing/KitProviders';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { QueryView } from '#/ui/status/QueryView';
import { AutoLinkText } from '#/ui/text/AutoLinkText';
import { ColorTools } from '#/ui/theme/ColorTools';

const draw = (element: ReactElement) => render(element, { wrapper: KitProviders });
/**
 * `userEvent` waits on timers between its steps. Under the fake timers of `beforeEach` those waits
 * would never end if it didn't move the clock itself.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  // The spies sit on shared objects such as `inAppBrowser` and `Linking`, so one left in place
  // would answer in the next test too.
  jest.restoreAllMocks();
});

test('a disabled primary button is grey, and its text can be read', () => {
  draw(<Nork__UI_Button.PrimaryButton text="Send" onPress={jest.fn()} disabled />);
  const { backgroundColor, opacity = 1 } = StyleSheet.flatten(screen.getByRole('button').props.style);
  // The contrast is taken against white as the text's colour; the colour of the text itself isn't
  // read.
  expect(ColorTools.contrast(backgroundColor, '#FFFFFF')).toBeGreaterThan(3);
  // Contrast is worked out from the background colour alone. A see-through button would look paler
  // than that figure says, so full opacity is part of the check.
  expect(opacity).toBe(1);
});

test.each(['ASSIGNED', 'ON_SHIFT', 'ON_BREAK', 'LATE', 'OPENING'])('the label of %s can be read', (state) => {
  draw(<Nork__UI_Label.ShiftStateLabel state={state} text="State" />);
  const { color } = StyleSheet.flatten(screen.getByText('State').props.style);
  expect(ColorTools.contrast(color, '#FFFFFF')).toBeGreaterThan(3.3);
});

test('a loading button keeps its name, takes no press and says that it is busy', async () => {
  const onPress = jest.fn();
  const { PrimaryButton } = Nork__UI_Button;
  draw(<PrimaryButton text="Send" onPress={onPress} />);
  await user.press(screen.getByText('Send'));
  // Shows that the handler works at all; without this, the unchanged count after the second press
  // would prove nothing.
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(<PrimaryButton text="Send" onPress={onPress} loading />);
  expect(screen.getByText('Send')).not.toBeVisible();
  // `getByRole` throws when nothing matches, so this line is itself the check of name, busy and
  // disabled. The name has to survive although the text is hidden.
  const button = screen.getByRole('button', { name: 'Send', busy: true, disabled: true });
  await user.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a section puts separators between rows only', () => {
  const { Section, Row } = Nork__UI_TableView;
  draw(
    <Section showHeaderSeparator={false} showFooterSeparator={false}>
      {null}
      <Row title="One" content="labelOnly" />
      {false}
      {['Two', 'Three'].map((title) => (
        <Row key={title} title={title} content="labelOnly" />
      ))}
    </Section>,
  );
  // Three rows have two gaps, hence two hairlines. The `null` and `false` children must not count
  // as rows, and header and footer separators are off so that they don't add to the number.
  // Separators are recognised by this exact colour, so a new colour has to be changed here as
  // well.
  const hairlines = JSON.stringify(screen.toJSON()).match(/"backgroundColor":"rgba\(60, 60, 67, 0.16\)"/g);
  expect(hairlines).toHaveLength(2);
});

test('states have a translated text, also those the server adds later', () => {
  const { ShiftStateLabel, LeaveStateLabel } = Nork__UI_Label;
  draw(
    <>
      <ShiftStateLabel state="UNFINISHED" />
      <ShiftStateLabel state="ON_HOLD" />
      <LeaveStateLabel state="SUBMITTED" text="Awaiting approval" />
      <ShiftStateLabel state="READY" text="" />
    </>,
  );
  // The pattern needs at least one character, so the fourth label, with its empty text, adds no
  // entry. A text that is given wins over the state's own: 'SUBMITTED' reads "Awaiting approval".
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual([
    'Unfinished',
    'On hold',
    'Awaiting approval',
  ]);
});

test('a guideline row is closed for good without opening what it leads to', async () => {
  const open = jest.spyOn(inAppBrowser, 'open').mockResolvedValue();
  jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(true);
  const { MessageBoard, Position } = Nork__UI_InfoGuidelineRow;
  draw(
    <>
      <MessageBoard />
      <Position />
    </>,
  );
  await user.press(screen.getByText(/See more/));
  expect(open).toHaveBeenCalledTimes(1);

  await user.press(screen.getAllByLabelText('Close')[0]!);
  // Still the one call from "See more": pressing Close must not also count as a press on the row
  // around it.
  expect(open).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/See more/)).toBeNull();
  // Two rows began with a Close button each. One is left, so closing the message board's row
  // leaves the other alone, and the store keeps a flag for each.
  expect(screen.getAllByLabelText('Close')).toHaveLength(1);
  expect(AppStoreSetup.getAppState().walkthrough).toMatchObject({
    showMessageBoardDescription: false,
    showPositionDescription: true,
  });
});

describe('AutoLink', () => {
  const text = 'See https://norvik.example/help/, ask ann@norvik.com or call 555 123 4567';

  test('opens web pages inside the application, everything else outside', async () => {
    jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(true);
    const inside = jest.spyOn(inAppBrowser, 'open').mockResolvedValue();
    const outside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    draw(<AutoLinkText.AutoLink text={text} />);

    // The text holds a web address, a mail address and a phone number, but two links are expected:
    // the number stays plain text.
    expect(screen.getAllByRole('link')).toHaveLength(2);
    // The link is shown without scheme and final slash, while the address that is opened below
    // keeps both. The comma after it belongs to neither.
    fireEvent.press(screen.getByText('norvik.example/help'));
    fireEvent.press(screen.getByText('ann@norvik.com'));
    // Opening is asynchronous. The empty `act` lets pending promises settle before the spies are
    // asked.
    await act(async () => {});
    expect(inside).toHaveBeenCalledWith('https://norvik.example/help/', expect.anything());
    expect(outside).toHaveBeenCalledWith('mailto:ann@norvik.com');
  });

  test('turns to the system when the browser inside fails, and tells the person when that fails too', async () => {
    jest.spyOn(inAppBrowser, 'isAvailable').mockResolvedValue(true);
    jest.spyOn(inAppBrowser, 'open').mockRejectedValue(new Error('broken'));
    // Both ways out are made to fail, so that the banner is the last one left.
    const outside = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('nobody takes it'));
    const banner = jest.spyOn(FlashMessageHosts, 'show').mockImplementation(() => {});
    draw(<AutoLinkText.AutoLink text={text} />);

    fireEvent.press(screen.getByText('norvik.example/help'));
    await act(async () => {});
    expect(outside).toHaveBeenCalledWith('https://norvik.example/help/');
    expect(banner).toHaveBeenCalledWith(
      expect.objectContaining({
        description: 'Failed to open https://norvik.example/help/',
        autoHide: false,
      }),
    );
  });
});

describe('QueryView', () => {
  const nothing = <Nork__UI_TableView.Row title="Nothing here yet" content="labelOnly" />;
  // The state after a successful answer. Each case below spreads just its differences over it.
  const answered: QueryStatus = {
    error: undefined,
    loading: false,
    initialLoading: false,
    failed: false,
    refetching: false,
    refetch: async () => {},
  };
  const view = (status: Partial<QueryStatus>, items: string[]) => (
    <QueryView query={{ ...answered, ...status, items, fetchingMore: false }} empty={nothing}>
      <Nork__UI_TableView.Row title="The list" content="labelOnly" />
    </QueryView>
  );

  test('says "nothing here" only after an answer', async () => {
    const refetch = jest.fn(async () => {});
    draw(view({ loading: true, initialLoading: true }, []));
    expect(screen.queryByText('Nothing here yet')).toBeNull();

    // A failure with no items must offer a retry, since an empty list here doesn't mean that the
    // server has nothing.
    screen.rerender(view({ failed: true, refetch }, []));
    expect(screen.queryByText('Nothing here yet')).toBeNull();
    await user.press(screen.getByText('Retry'));
    expect(refetch).toHaveBeenCalledTimes(1);

    screen.rerender(view({}, []));
    expect(screen.getByText('Nothing here yet')).toBeTruthy();

    // What is cached stays in sight while newer data is on its way.
    screen.rerender(view({ loading: true, initialLoading: true }, ['a']));
    // The status is the same as in the first step, with `initialLoading` set; the single item
    // makes the difference.
    expect(screen.getByText('The list')).toBeTruthy();
  });
});
