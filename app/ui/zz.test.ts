/*
 * Pins the exact set of names that the UI kit exports, so that adding, removing or renaming one
 * has to be matched in the list here.
 */
import { Nork__UI } from './Nork__UI';
test('x', () => {
  const names = 'RichTextHtmlRenderer RichTextPlainRenderer BigTitle LargeTitle Title1 Title2 Title2Bold Title2SemiBold Title2Regular Title3 Headline Body Callout SubHead Footnote Caption1 Caption2 AnimatedText TextStyles Internal deepMergeStyles SwipeButton RevertedSwipeButton Theme Grid Row Col AnimatedRow AnimatedCol Spacing NorkStyles TouchableContainer LoadingSpinner NorkRefreshControl Buttons NorkButton TableView SeparatorLine RowItem InfoRow ErrorScreen FeatureDisabled CircleCheckMark Label Badge Icon AvatarCircle AvatarSquare ProgressImage UserRow UsersGroup InfoGuidelineRow NorkMap TopMenu BottomSheet Calendar CalendarDateSelect CalendarRangeSelect CalendarWeekSelect WalkthroughTooltipContent InfoModal SearchBar NorkKeyboardAccessoryNavigation SwipeableRow SwipeableDeleteRow CommentComponent RelativeTime NorkSwitch EmojiIcon NorkFlashMessage'.split(' ');
  // A name fails when its value is missing or falsy.
  expect(names.filter((n) => !(Nork__UI as any)[n])).toEqual([]);
  // The opposite direction: an export that the list doesn't name fails too.
  expect(Object.keys(Nork__UI).filter((n) => !names.includes(n))).toEqual([]);
});
