import { createContext, use, useLayoutEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalHeader, type ModalHeaderProps } from '@/components/BottomSheet/ModalHeader';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { readingColumn } from '@/theme';
import { translate, type TranslationKey } from '@/translations';

/** Called when a blocking sheet opens or closes. While it's open, what's behind it must be inaccessible. */
export const SetBlockedContext = createContext<(isBlocked: boolean) => void>(() => {});

interface BlockingSheetProps extends Pick<ModalHeaderProps, 'titleAlign'> {
  title: TranslationKey;
  children: ReactNode;
}

/**
 * Covers its screen until the shopper's record has what the sheet asks for. Unlike the kit's sheets, it leaves the tabs
 * accessible: the shopper can still use the shop, open the cart or log out.
 */
export function BlockingSheet({ title, titleAlign, children }: BlockingSheetProps) {
  const setBlocked = use(SetBlockedContext);
  const { top, bottom } = useUncoveredInsets();

  useLayoutEffect(() => {
    setBlocked(true);
    return () => setBlocked(false);
  }, [setBlocked]);

  return (
    // Extends behind the system bars, unlike the screen's own content.
    <View style={[StyleSheet.absoluteFill, styles.backdrop, { top: -top, bottom: -bottom }]}>
      <View role="dialog" aria-label={translate(title)} style={[styles.sheet, { paddingBottom: 24 + bottom }]}>
        <ModalHeader title={title} titleAlign={titleAlign} isClosable={false} />
        <ScrollView style={styles.body} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    ...readingColumn,
    maxHeight: '94%',
    paddingTop: 24,
    backgroundColor: 'white',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { padding: 20 },
});
