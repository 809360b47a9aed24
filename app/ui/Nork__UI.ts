import { Nork__UI_Calendar } from '#/ui/calendar/Nork__UI_Calendar';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_CircleCheckMark } from '#/ui/controls/Nork__UI_CircleCheckMark';
import { Nork__UI_Switch } from '#/ui/controls/Nork__UI_Switch';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { SearchBar } from '#/ui/controls/SearchBar';
import { Nork__UI_EmojiIcon } from '#/ui/icons/Nork__UI_EmojiIcon';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { Nork__UI_UsersGroup } from '#/ui/images/Nork__UI_UsersGroup';
import { Nork__UI_KeyboardAccessoryNavigation } from '#/ui/keyboard/Nork__UI_KeyboardAccessoryNavigation';
import { Nork__UI_InfoGuidelineRow } from '#/ui/lists/Nork__UI_InfoGuidelineRow';
import { Nork__UI_InfoRow } from '#/ui/lists/Nork__UI_InfoRow';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import { Nork__UI_SwipeableRow } from '#/ui/lists/Nork__UI_SwipeableRow';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';
import { SwipeButtons } from '#/ui/lists/SwipeButtons';
import { Nork__UI_Map } from '#/ui/map/Nork__UI_Map';
import { Nork__UI_BottomSheet } from '#/ui/overlays/Nork__UI_BottomSheet';
import { Nork__UI_InfoModal } from '#/ui/overlays/Nork__UI_InfoModal';
import { Nork__UI_TopMenu } from '#/ui/overlays/Nork__UI_TopMenu';
import { Nork__UI_WalkthroughTooltipContent } from '#/ui/overlays/Nork__UI_WalkthroughTooltipContent';
import { RichTextRenderer } from '#/ui/rich_text/RichTextRenderer';
import { Nork__UI_Badge } from '#/ui/status/Nork__UI_Badge';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { Nork__UI_FeatureDisabled } from '#/ui/status/Nork__UI_FeatureDisabled';
import { Nork__UI_Label } from '#/ui/status/Nork__UI_Label';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { NorkFlashMessage } from '#/ui/status/NorkFlashMessage';
import { Nork__UI_Comment } from '#/ui/text/Nork__UI_Comment';
import { Nork__UI_RelativeTime } from '#/ui/text/Nork__UI_RelativeTime';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** The kit under short names. Nothing but a test imports it: screens take the single modules. */
export const Nork__UI = {
  ...Nork__UI_Text,
  TextStyles: Nork__UI_Text.Internal.Styles,
  ...GridLayout,
  ...SwipeButtons,
  Theme,
  Spacing,
  NorkStyles,
  TouchableContainer: Nork__UI_TouchableContainer,
  LoadingSpinner: Nork__UI_LoadingSpinner,
  NorkRefreshControl: Nork__UI_RefreshControl,
  Buttons: Nork__UI_Button,
  NorkButton: Nork__UI_Button,
  TableView: Nork__UI_TableView,
  SeparatorLine: Nork__UI_SeparatorLine,
  RowItem: Nork__UI_RowItem,
  InfoRow: Nork__UI_InfoRow,
  ErrorScreen: Nork__UI_ErrorScreen,
  FeatureDisabled: Nork__UI_FeatureDisabled,
  CircleCheckMark: Nork__UI_CircleCheckMark,
  Label: Nork__UI_Label,
  Badge: Nork__UI_Badge,
  Icon: Nork__UI_Icon,
  AvatarCircle: Nork__UI_AvatarCircle,
  AvatarSquare: Nork__UI_AvatarSquare,
  ProgressImage: Nork__UI_ProgressiveFastImage,
  UserRow: Nork__UI_UserRow,
  UsersGroup: Nork__UI_UsersGroup,
  RichTextHtmlRenderer: RichTextRenderer.HtmlRender,
  RichTextPlainRenderer: RichTextRenderer.TextRender,
  InfoGuidelineRow: Nork__UI_InfoGuidelineRow,
  NorkMap: Nork__UI_Map,
  TopMenu: Nork__UI_TopMenu,
  BottomSheet: Nork__UI_BottomSheet,
  ...Nork__UI_Calendar,
  WalkthroughTooltipContent: Nork__UI_WalkthroughTooltipContent,
  InfoModal: Nork__UI_InfoModal,
  SearchBar,
  NorkKeyboardAccessoryNavigation: Nork__UI_KeyboardAccessoryNavigation,
  SwipeableRow: Nork__UI_SwipeableRow,
  SwipeableDeleteRow: Nork__UI_SwipeableDeleteRow,
  CommentComponent: Nork__UI_Comment,
  RelativeTime: Nork__UI_RelativeTime,
  NorkSwitch: Nork__UI_Switch,
  EmojiIcon: Nork__UI_EmojiIcon,
  NorkFlashMessage,
};
