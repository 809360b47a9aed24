import { use, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type Text, type TextStyle } from 'react-native';
import { PageScroll, type ScrolledPage } from '#/ui/keyboard/PageScroll';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

/** The field over its error, and some more. */
const roomAbove = 120;

type Shown = { text: Text | null; page: ScrolledPage | null | undefined };
const shown = new Set<() => Shown>();

/** After a refused submission: the errors may all lie outside of what is seen of the form. */
function scrollToFirst(): void {
  const tops = new Map<ScrolledPage, number>();
  for (const find of shown) {
    const { text, page } = find();
    const content = page?.getInnerViewRef();
    if (!page || !content) continue;
    text?.measureLayout(content, (_left, top) => {
      if (top >= (tops.get(page) ?? Number.POSITIVE_INFINITY)) return;
      tops.set(page, top);
      page.scrollTo({ y: Math.max(0, top - roomAbove), animated: true });
    });
  }
}

/** The words under a field that say what is wrong with it. */
function ErrorText({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const ref = useRef<Text>(null);
  const page = use(PageScroll.Context);
  useEffect(() => {
    const find = () => ({ text: ref.current, page: page?.current as ScrolledPage | undefined });
    shown.add(find);
    return () => void shown.delete(find);
  }, [page]);
  return (
    <Nork__UI_Text.Caption1
      ref={ref}
      color="red"
      accessibilityLiveRegion="polite"
      style={[styles.error, style]}
    >
      {text}
    </Nork__UI_Text.Caption1>
  );
}

const styles = StyleSheet.create({ error: { paddingBottom: Spacing.s2 } });

export const FieldError = Object.assign(ErrorText, { scrollToFirst });
