/*
 * Builds a form field whose editor opens as a page over the whole screen. One boolean from
 * useVisible decides whether the page shows: the row gets the function that opens it, header and
 * body get the one that closes it. The back key goes through UnsavedInput first, which is handed
 * the same close. The hook, the page and the header are also exported on the component, so other
 * fields can combine them themselves.
 */
import { type ReactNode, useCallback, useId, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { reach } from '#/ui/controls/reach';
import { useFootHeight } from '#/ui/keyboard/useFootHeight';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { UnsavedInput } from '#/ui/overlays/UnsavedInput';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemeColor } from '#/ui/theme/Theme';

type Close = () => void;

/** Whether something shows, and two functions that stay the same. */
function useVisible() {
  const [isVisible, setVisible] = useState(false);
  // The empty dependency lists hold because React keeps a state setter the same for the life of
  // the component.
  const show = useCallback(() => setVisible(true), []);
  const hide = useCallback(() => setVisible(false), []);
  return [isVisible, show, hide] as const;
}

type HeaderProps = {
  title?: string;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
};

function renderTitle(title: string) {
  return <Nork__UI_Text.Headline accessibilityRole="header">{title}</Nork__UI_Text.Headline>;
}

function ModalHeader({ title, headerLeft, headerRight, headerStyle }: HeaderProps) {
  const { navigationBackground } = Theme.useColors();
  // The caller's headerStyle comes last, so it can override the background. Without a title no
  // element is drawn for it, and the row spreads just the two sides.
  return (
    <GridLayout.Row style={[styles.header, { backgroundColor: navigationBackground }, headerStyle]}>
      {headerLeft}
      {title !== undefined && renderTitle(title)}
      {headerRight}
    </GridLayout.Row>
  );
}

type PageProps = {
  isVisible: boolean;
  close: Close;
  containerStyle?: StyleProp<ViewStyle>;
  /** Behind the status bar: that of the header. */
  topColor?: ThemeColor;
  children: ReactNode;
};

/** The page that slides up over the whole screen. */
function Page({ isVisible, close, containerStyle, topColor = 'navigationBackground', children }: PageProps) {
  const { systemBackground } = Theme.useColors();
  const backgroundColor = Theme.useColor(topColor);
  // With an inset of 47 the strip is 47 high and the children start below it. On a screen without
  // an inset it is 0 high and takes no room.
  const { top } = useSafeAreaInsets();
  const bottom = useFootHeight();
  // The same id goes to UnsavedInput.Page around the children and to UnsavedInput.leave, which
  // ties the back key to the input of this page. useId gives each mounted page its own.
  const page = useId();
  return (
    <ModalLayer
      isShown={isVisible}
      animation="slide"
      onBack={() => UnsavedInput.byBackKey(() => UnsavedInput.leave(page, close))}
    >
      <View
        {...reach.onOpening}
        style={[
          NorkStyles.flex,
          { backgroundColor: systemBackground, paddingBottom: bottom },
          containerStyle,
        ]}
      >
        <View style={{ height: top, backgroundColor }} />
        <UnsavedInput.Page value={page}>{children}</UnsavedInput.Page>
      </View>
    </ModalLayer>
  );
}

type Props = Pick<HeaderProps, 'title' | 'headerStyle'> &
  Pick<PageProps, 'topColor'> & {
    /** The field's row in the form. */
    renderInputRow: (open: () => void) => ReactNode;
    /** Drawn anew at each opening: what it holds is gone when the page closes. */
    renderBody: (close: Close) => ReactNode;
    /**
     * False leaves title, headerLeft, headerRight and headerStyle unused: the body then draws its
     * own header and has to offer a way to call close.
     */
    useDefaultHeader?: boolean;
    headerLeft?: (close: Close) => ReactNode;
    headerRight?: (close: Close) => ReactNode;
    /** Of the page. */
    containerStyle?: StyleProp<ViewStyle>;
  };

/** A form field that is edited on a page of its own. */
function FormModal({
  renderInputRow,
  renderBody,
  useDefaultHeader: hasDefaultHeader = true,
  title,
  headerLeft = (close) => <Nork__UI_Button.CancelButton onPress={close} />,
  headerRight = () => <View style={styles.balance} />,
  headerStyle,
  containerStyle,
  topColor,
}: Props) {
  const [isVisible, open, close] = useVisible();
  return (
    <>
      {renderInputRow(open)}
      <Page isVisible={isVisible} close={close} containerStyle={containerStyle} topColor={topColor}>
        {hasDefaultHeader && (
          <ModalHeader
            title={title}
            headerLeft={headerLeft(close)}
            headerRight={headerRight(close)}
            headerStyle={headerStyle}
          />
        )}
        <View style={NorkStyles.flex}>{renderBody(close)}</View>
      </Page>
    </>
  );
}

/**
 * With space-between, a header of just Cancel and a title would push the title to the right edge.
 * The empty balance view is the third child that keeps it in between.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: Spacing.s4,
    paddingBottom: Spacing.s3,
  },
  balance: { width: 50 },
});

export const Nork__Form_Modal = Object.assign(FormModal, {
  useVisible,
  Page,
  ModalHeader: Object.assign(ModalHeader, { renderTitle }),
});
