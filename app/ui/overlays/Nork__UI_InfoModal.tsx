/*
 * Shows a centred card with a title over a dark ground, and on it a text with one or two buttons.
 * `Card` brings the modal, the ground and the title and takes any children; `InfoModal` fills it
 * with body and buttons. Neither holds state: a press only calls back, and the card goes when the
 * caller changes the flag that shows it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/i18n/I18n';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { reach } from '#/ui/controls/reach';
import { ModalLayer } from '#/ui/overlays/ModalLayer';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

/**
 * The radius is more than half the height of a button, which makes its ends round. Both buttons
 * have the border, so the filled one is as tall as the outlined one.
 */
const pill = {
  width: '100%',
  borderWidth: 1,
  borderRadius: 100,
  paddingVertical: Spacing.s3,
  ...NorkStyles.center,
} as const;

/**
 * What needs the palette is a function, called at each render so that it follows the theme. The
 * rest is fixed.
 */
const Styles = {
  container: (palette: ThemePalette): ViewStyle => ({
    backgroundColor: palette.secondarySystemGroupedBackground,
    borderRadius: 8,
    justifyContent: 'space-between',
    paddingHorizontal: GridMetrics.paddingSize,
    paddingVertical: Spacing.s5,
  }),
  button: (palette: ThemePalette): ViewStyle => ({
    ...pill,
    borderColor: palette.indigo,
    backgroundColor: palette.indigo,
  }),
  // Without a background the card shows through. Its container doesn't stretch, so text and
  // padding give the width, and the other button takes what is left of the row.
  cancelButton: (palette: ThemePalette): ViewStyle => ({
    ...pill,
    borderColor: palette.indigo,
    paddingHorizontal: Spacing.s6,
  }),
  ...StyleSheet.create({
    backdrop: {
      flex: 1,
      justifyContent: 'center',
      padding: GridMetrics.marginSize,
      backgroundColor: 'rgba(0, 0, 0, 0.7)',
    },
    contentContainer: { width: '100%', alignItems: 'center' },
    title: { alignSelf: 'center' },
    body: { width: '100%', marginTop: Spacing.s5, marginBottom: Spacing.s8 },
    buttonsContainer: { flexDirection: 'row', justifyContent: 'center' },
    buttonContainer: { borderRadius: 100, flex: 1 },
    cancelButtonContainer: { borderRadius: 100 },
    separator: { width: Spacing.s3 },
  }),
};

/**
 * Both props are taken from the layer's own type, so a change there is noticed here.
 */
type CardProps = Pick<ComponentProps<typeof ModalLayer>, 'isShown' | 'onBack'> & {
  title: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The card and its title over a dark ground. */
function Card({ title, style, children, ...layer }: CardProps) {
  const palette = Theme.useColors();
  return (
    <ModalLayer {...layer} animation="fade">
      <View style={Styles.backdrop}>
        <View {...reach.onOpening} style={[Styles.container(palette), style]}>
          <Nork__UI_Text.Title2 accessibilityRole="header" style={[NorkStyles.textCenter, Styles.title]}>
            {title}
          </Nork__UI_Text.Title2>
          {children}
        </View>
      </View>
    </ModalLayer>
  );
}

type Props = {
  isVisible: boolean;
  title: string;
  /**
   * Plain text only. For anything richer use `Card` with children of its own.
   */
  body: string;
  buttonText: string;
  onButtonPressed: () => void;
  /** Adds a cancel button, which the phone's back key presses too. */
  onCancelPressed?: () => void;
};

/** A card that asks or tells something. Its buttons close it, through the caller. */
function InfoModal({ isVisible, title, body, buttonText, onButtonPressed, onCancelPressed }: Props) {
  // Without `onCancelPressed` there is neither a cancel button nor a handler for the back key,
  // which leaves the one button as the answer.
  const palette = Theme.useColors();
  return (
    <Card isShown={isVisible} onBack={onCancelPressed} title={title}>
      <View style={Styles.contentContainer}>
        <View style={Styles.body}>
          <Nork__UI_Text.Callout>{body}</Nork__UI_Text.Callout>
        </View>
      </View>
      <View style={Styles.buttonsContainer}>
        {onCancelPressed && (
          <>
            <Nork__UI_Button.RectButton
              containerStyle={Styles.cancelButtonContainer}
              style={Styles.cancelButton(palette)}
              onPress={onCancelPressed}
            >
              <Nork__UI_Text.Headline color="indigo">{t('cancel')}</Nork__UI_Text.Headline>
            </Nork__UI_Button.RectButton>
            <View style={Styles.separator} />
          </>
        )}
        <Nork__UI_Button.RectButton
          containerStyle={Styles.buttonContainer}
          style={Styles.button(palette)}
          onPress={onButtonPressed}
        >
          <Nork__UI_Text.Headline color="white">{buttonText}</Nork__UI_Text.Headline>
        </Nork__UI_Button.RectButton>
      </View>
    </Card>
  );
}

/**
 * Lets other dialogs use the same card and button styles with other content.
 */
export const Nork__UI_InfoModal = Object.assign(InfoModal, { Card, styles: Styles });
