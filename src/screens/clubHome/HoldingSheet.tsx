import { createContext, use, useLayoutEffect, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalHeader, type ModalHeaderProps } from '@/components/BottomSheet/ModalHeader';
import { useOpenEdges } from '@/components/SafeAreaView/useOpenEdges';
import { readingColumn } from '@/theme';
import { translate, type TranslationKey } from '@/translations';

/** Hears whether the screen is held: what's behind the sheet must be out of reach then. */
export const HoldContext = createContext<(isHeld: boolean) => void>(() => {});

interface HoldingSheetProps extends Pick<ModalHeaderProps, 'titleAlign'> {
  title: TranslationKey;
  children: ReactNode;
}

/**
 * Lies over its screen until the shopper's record has what it asks for. It leaves the tabs in reach, unlike the kit's
 * sheets: whoever doesn't want to answer still has the shop, her cart and the logout.
 */
export function HoldingSheet({ title, titleAlign, children }: HoldingSheetProps) {
  const hold = use(HoldContext);
  const { top, bottom } = useOpenEdges();

  useLayoutEffect(() => {
    hold(true);
    return () => hold(false);
  }, [hold]);

  return (
    // Behind the system's bars too, where the screen's own content doesn't go.
    <View style={[StyleSheet.absoluteFill, styles.shade, { top: -top, bottom: -bottom }]}>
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
  shade: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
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
